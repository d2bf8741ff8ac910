import { expo } from '../../app.json';
import { uuidV4 } from './random';
import { appStorage } from './storage';

/** What the native part knows about the installed app and the device, fixed when the app starts. */
export interface AppInfoModule {
  DefaultChannelCode: string;
  DefaultChannelValue: string;
  DevId: string;
  AppVersion: string;
  /** The version that users see. */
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
  const kept = await appStorage.get(DEVICE_ID_KEY).catch(() => null);
  if (kept) return kept;
  const made = uuidV4();
  await appStorage.set(DEVICE_ID_KEY, made).catch(() => {});
  return made;
}

let deviceId: Promise<string> | undefined;

/** Where the build has no such native part: in a browser, in Expo Go, and in an app that this project builds. */
export const deviceStandIn: Partial<AppInfoModule> = {
  DefaultChannelCode: '0000',
  DefaultChannelValue: 'web',
  AppVersion: '1',
  // Part of the keys under which consent and guide are remembered: each new version asks anew.
  AppVersionName: expo.version,
  getDeviceId() {
    deviceId ??= readDeviceId();
    return deviceId;
  },
};
