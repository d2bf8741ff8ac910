import { nativeModule } from './native-module';

interface Networking {
  clearCookies(done: () => void): void;
}

/** Forgets the cookies of all web sites, which the phone keeps in one store. A browser has its own. */
export async function clearWebCookies() {
  const networking = nativeModule<Networking>('Networking');
  await new Promise<void>(resolve => {
    if (networking?.clearCookies) networking.clearCookies(resolve);
    else resolve();
  });
}
