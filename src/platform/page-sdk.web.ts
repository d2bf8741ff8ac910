import type { UlvoSdk } from './page-sdk';

const page = window as Window & { ULVO_SDK?: UlvoSdk };

/** Loads the SDK that web pages use to call the app that shows them. */
export async function getUlvoSdk(): Promise<UlvoSdk | undefined> {
  if (!page.ULVO_SDK) {
    await new Promise((resolve, reject) => {
      const script = document.createElement('script');
      Object.assign(script, { src: '/pages/sdk.js', onload: resolve, onerror: reject });
      document.head.append(script);
    });
  }
  return page.ULVO_SDK;
}
