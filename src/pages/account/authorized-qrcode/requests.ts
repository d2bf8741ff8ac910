import { quietly } from '@/services/quietly';
import {
  getApiUserWebQrcodeResolveByUid,
  postApiUserWebQrcodeAuthorize,
  postApiUserWebQrcodeCancelAuthorize,
} from '@/services/user';

/** Tells the desktop that its code was scanned. */
export const resolveCode = (uid: string) => quietly(() => getApiUserWebQrcodeResolveByUid({ uid }));
/** Lets the desktop in as the user who is logged in here. */
export const login = postApiUserWebQrcodeAuthorize;
export const cancelLogin = postApiUserWebQrcodeCancelAuthorize;
