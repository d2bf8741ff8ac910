import { askPermission } from './ask-permission.android';

export const requestMicrophonePermission = () => askPermission('microphone');
