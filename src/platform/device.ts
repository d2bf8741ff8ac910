import { expo } from '../../app.json';
import { uuidV4 } from './random';
import { appStorage } from './storage';

/** Native constants and functions about the installed app and the device. */
export interface AppInfoModule {
  DefaultChannelCode: string;
  DefaultChannelValue: string;
  DevId: string;
  AppVersion: string;
  /** The version shown to users. */
  AppVersionName: string;
  SN: string;
  getConnectionQuality(): unknown;
  getNetSpeed(): unknown;
  getDeviceId(): Promise<string>;
  getSerialNumber(): Promise<string>;
  isAccessibilityEnabled(): Promise<boolean>;
  openSettings(): void;
}

const DEVICE_ID_KEY = 'deviceId';

async function readDeviceId(): Promise<string> {
  const stored = await appStorage.get(DEVICE_ID_KEY).catch(() => null);
  if (stored) return stored;
  const created = uuidV4();
  await appStorage.set(DEVICE_ID_KEY, created).catch(() => {});
  return created;
}

let deviceId: Promise<string> | undefined;

/** Replaces the native module in browsers, in Expo Go and in builds of this repository. */
export const deviceStandIn: Partial<AppInfoModule> = {
  DefaultChannelCode: '0000',
  DefaultChannelValue: 'web',
  AppVersion: '1',
  // Part of the storage keys of consent and guide, so each new version shows them again.
  AppVersionName: expo.version,
  getDeviceId() {
    deviceId ??= readDeviceId();
    return deviceId;
  },
};
