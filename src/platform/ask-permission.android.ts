import { PermissionsAndroid } from 'react-native';
import { askWithPurpose } from './events';

const NAMES = { camera: 'android.permission.CAMERA', microphone: 'android.permission.RECORD_AUDIO' } as const;

/** Requests a permission, unless it was already granted. */
export async function askPermission(permission: keyof typeof NAMES): Promise<boolean> {
  const name = NAMES[permission];
  if (await PermissionsAndroid.check(name)) return true;
  return askWithPurpose(permission, async () => (await PermissionsAndroid.request(name)) === 'granted');
}
