import { askPermission } from './ask-permission.android';

export const requestCameraPermission = () => askPermission('camera');
