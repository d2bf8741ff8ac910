import { PermissionsAndroid } from 'react-native';

/** Asks the user for the microphone. */
export async function requestMicrophonePermission(): Promise<boolean> {
  const { RECORD_AUDIO } = PermissionsAndroid.PERMISSIONS;
  return RECORD_AUDIO
    ? (await PermissionsAndroid.request(RECORD_AUDIO)) === PermissionsAndroid.RESULTS.GRANTED
    : false;
}
