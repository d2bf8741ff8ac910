import { NativeModules } from 'react-native';
import { appStorage } from '@/platform/storage';
import { expo } from '../../app.json';
import {
  getAppVersionName,
  getDefaultChannelValue,
  getDeviceId,
  getNetWorkQuality,
  getPcode,
  getSerialNumber,
  setAppType,
} from './app-info';

afterEach(() => {
  // A fake left behind would also answer the calls of a later test.
  delete NativeModules.PXRBAppInfoNoPromissModule;
});

it('without the native module, returns a permanent device id and the version of the build', async () => {
  const id = await getDeviceId();
  expect(id).toMatch(/^[\da-f-]{36}$/);
  expect(await getDeviceId()).toBe(id);
  expect(await appStorage.get('deviceId')).toBe(id);
  expect([getAppVersionName(), getPcode(), getNetWorkQuality()]).toEqual([
    expo.version,
    '01020000',
    undefined,
  ]);
  await expect(getSerialNumber()).rejects.toThrow('getSerialNumber not found');
});

it('reads the native module and uses defaults for missing values', async () => {
  NativeModules.PXRBAppInfoNoPromissModule = {
    DefaultChannelCode: '',
    DevId: 'abc',
    getConnectionQuality: () => 'GOOD',
  };
  expect([getDefaultChannelValue(), getAppVersionName(), getNetWorkQuality()]).toEqual([
    'unknow',
    '',
    'GOOD',
  ]);
  expect(await getDeviceId()).toBe('abc');
  setAppType('05', '商城app');
  // App type '05', Android '02' and the default channel '0000', because the module's channel code
  // is empty.
  expect(getPcode()).toBe('05020000');
});
