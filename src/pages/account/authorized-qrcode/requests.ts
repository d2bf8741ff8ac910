import { quietly } from '@/services/quietly';
import {
  getApiUserWebQrcodeResolveByUid,
  postApiUserWebQrcodeAuthorize,
  postApiUserWebQrcodeCancelAuthorize,
} from '@/services/user';

/** Tells the desktop that its code was scanned. */
export const resolveCode = (uid: string) => quietly(() => getApiUserWebQrcodeResolveByUid({ uid }));
/** Logs the desktop in as the current user. */
export const login = postApiUserWebQrcodeAuthorize;
export const cancelLogin = postApiUserWebQrcodeCancelAuthorize;
