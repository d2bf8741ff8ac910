import { registerStandIn } from './stand-ins';

const camera = { allowed: true };
registerStandIn('camera', camera);

/** Asks the user for the camera. Only Android asks ahead; elsewhere the answer is that of the stand-in. */
export const requestCameraPermission = async (): Promise<boolean> => camera.allowed;
