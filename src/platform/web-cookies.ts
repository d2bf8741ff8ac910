import { nativeModule } from './native-module';
import { pause } from './pause';

interface Networking {
  clearCookies(done: () => void): void;
}

/** A phone whose web view is disabled or being updated never reports the end. In milliseconds. */
const MAX_WAIT = 1000;

/** Clears the web view's cookies of all sites. Does nothing in a browser. */
export async function clearWebCookies() {
  const networking = nativeModule<Networking>('Networking');
  if (!networking?.clearCookies) return;
  await Promise.race([new Promise<void>(resolve => networking.clearCookies?.(resolve)), pause(MAX_WAIT)]);
}
