import { PermissionsAndroid } from 'react-native';

/** Asks the user for the camera. */
export const requestCameraPermission = async (): Promise<boolean> =>
  (await PermissionsAndroid.request('android.permission.CAMERA')) === 'granted';
