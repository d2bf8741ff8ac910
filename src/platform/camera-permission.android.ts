import { askPermission } from './ask-permission.android';

/** Asks the user for the camera. */
export const requestCameraPermission = () => askPermission('camera');
