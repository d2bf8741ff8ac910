import { nativeModule } from './native-module';

interface Networking {
  clearCookies(done: () => void): void;
}

/** Forgets every web site's cookies: the phone keeps one store for requests and web pages. A browser keeps its own. */
export async function clearWebCookies() {
  const networking = nativeModule<Networking>('Networking');
  await new Promise<void>(resolve => {
    if (networking?.clearCookies) networking.clearCookies(resolve);
    else resolve();
  });
}
