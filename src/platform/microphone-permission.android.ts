import { PermissionsAndroid } from 'react-native';

/** Asks the user for the microphone. */
export const requestMicrophonePermission = async (): Promise<boolean> =>
  (await PermissionsAndroid.request('android.permission.RECORD_AUDIO')) === 'granted';
