import { PermissionsAndroid } from 'react-native';

/** Asks the user for the camera. */
export async function requestCameraPermission(): Promise<boolean> {
  const { CAMERA } = PermissionsAndroid.PERMISSIONS;
  return CAMERA ? (await PermissionsAndroid.request(CAMERA)) === PermissionsAndroid.RESULTS.GRANTED : false;
}
