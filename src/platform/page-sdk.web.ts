import type { UlvoSdk } from './page-sdk';

const page = window as Window & { ULVO_SDK?: UlvoSdk };

/** By this a web page calls the app that shows it: the script that the airline's web site offers to its pages. */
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
