import { type AppInfoModule, deviceStandIn } from '@/platform/device';
import { isAndroid, isIOS, isWeb } from '@/platform/flags';
import { nativeModule } from '@/platform/native-module';
import { openSettings } from '@/platform/system';

const info = () => nativeModule<AppInfoModule>('PXRBAppInfoNoPromissModule') ?? deviceStandIn;

/**
 * `||` also replaces an empty string, which `??` would keep.
 */
export const getDefaultChannelCode = () => info().DefaultChannelCode || '0000';
export const getDefaultChannelValue = () => info().DefaultChannelValue || 'unknow';
export const getDevId = () => info().DevId || '';
export const getAppVersion = () => info().AppVersion || '';
export const getAppVersionName = () => info().AppVersionName || '';
export const getSN = () => info().SN || '';

export function getPlatformCode(): string {
  if (isIOS) return '01';
  if (isAndroid) return '02';
  return isWeb ? '00' : '';
}

export function getNetWorkQuality() {
  if (!isAndroid) throw new Error('ios do not support getNetWorkQuality()');
  return info().getConnectionQuality?.();
}

export function getNetWorkSpeed() {
  if (!isAndroid) throw new Error('ios do not support getNetWorkSpeed()');
  return info().getNetSpeed?.();
}

/**
 * Needs Android: `getNetWorkQuality` throws on other platforms, and then none of the fields are
 * returned.
 */
export const getAppInfos = () => ({
  channelCode: getDefaultChannelCode(),
  channelValue: getDefaultChannelValue(),
  devId: getDevId(),
  appVersion: getAppVersion(),
  appVersionName: getAppVersionName(),
  sn: getSN(),
  netWorkQuality: getNetWorkQuality(),
});

/**
 * `setAppType` replaces the whole object, so one fetched earlier keeps its old values.
 */
let appType = { key: '01', value: '商城app' };

export const getAppType = () => appType;

export function setAppType(key: string, value: string) {
  appType = { key, value };
}

/** App type, platform and channel in one code. */
export const getPcode = () => appType.key + getPlatformCode() + getDefaultChannelCode();

/** The device id that the back end uses for risk control. */
export async function getDeviceId(): Promise<string> {
  // Only null or undefined leads to `DevId`; an empty id from the method is returned as it is.
  return (await info().getDeviceId?.()) ?? getDevId();
}

export async function getSerialNumber(): Promise<string> {
  const serialNumber = info().getSerialNumber?.();
  if (!serialNumber) throw new Error('getSerialNumber not found');
  return serialNumber;
}

export async function isAccessibilityEnabled(): Promise<boolean> {
  // Not awaited: a promise of false is truthy, so it passes the check and reaches the caller as
  // false.
  const enabled = info().isAccessibilityEnabled?.();
  if (!enabled) throw new Error('isAccessibilityEnabled function not found');
  return enabled;
}

/** Opens the system settings of this app. */
export async function openAppSettings() {
  const { openSettings: open = openSettings } = info();
  await open();
}
