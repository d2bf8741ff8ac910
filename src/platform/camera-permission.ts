import { registerStandIn } from './stand-ins';

const camera = { allowed: true };
registerStandIn('camera', camera);

/** Requests the camera permission. Only Android needs this. Elsewhere the stand-in decides. */
export const requestCameraPermission = async (): Promise<boolean> => camera.allowed;
