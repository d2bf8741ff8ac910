import { nativeModule } from './native-module';

interface Networking {
  clearCookies(done: () => void): void;
}

/** Clears the web view's cookies of all sites. Does nothing in a browser. */
export async function clearWebCookies() {
  const networking = nativeModule<Networking>('Networking');
  await new Promise<void>(resolve => {
    if (networking?.clearCookies) networking.clearCookies(resolve);
    else resolve();
  });
}
