import { uuidV4 } from './random';

/**
 * Web views of many phones up to Android 10 don't tell which frame of a page has sent a message. There the main page signs
 * its messages with a code that the frames of other sites can't read.
 */
export function createSigner() {
  let page = { origin: '', code: '' };
  return {
    /** Returns the script that makes this page sign its messages. It does nothing in newer web views. */
    scriptFor(address: string) {
      const { origin } = new URL(address);
      if (origin !== page.origin) page = { origin, code: uuidV4() };
      return `(() => {
  const channel = window.ReactNativeWebView.channel || window.ReactNativeWebView;
  const isNewer = !!channel.addEventListener;
  if (isNewer || location.origin !== '${page.origin}') return;
  window.ReactNativeWebView = { channel, postMessage: text => channel.postMessage('${page.code}' + text) };
})();`;
    },
    /** Returns a signed message with its sender, or undefined if it isn't signed. */
    read(text: string) {
      const isSigned = !!page.code && text.startsWith(page.code);
      return isSigned ? { text: text.slice(page.code.length), sender: page.origin } : undefined;
    },
  };
}
