import { askPermission } from './ask-permission.android';

/** Asks the user for the microphone. */
export const requestMicrophonePermission = () => askPermission('microphone');
