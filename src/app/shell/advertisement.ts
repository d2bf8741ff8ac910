import { isNative, platformName } from '@/platform/flags';
import { appStorage, readRecord } from '@/platform/storage';
import { getApiBasicMobileAppStartup } from '@/services/basic';
import { FileManager } from './file-manager';

/** The launch advertisement, fetched at one start and shown at a later one. */
export interface Advertisement {
  startUpURL?: string;
  startUpImage: string;
  /** The back end offers it no more: it shows once more and goes. */
  delete?: boolean;
}
export const ADVERTISEMENT_KEY = 'advertisement';

async function fetchAdvertisement() {
  const { image, url } = (await getApiBasicMobileAppStartup({ type: platformName })) ?? {};
  if (image) {
    const startUpImage = image.startsWith('http') ? image : `https:${image}`;
    // The advertisement of this start stays until the new picture is there.
    await FileManager.prefetch(startUpImage);
    await appStorage.set(
      ADVERTISEMENT_KEY,
      JSON.stringify({ startUpURL: url, startUpImage } satisfies Advertisement),
    );
  } else {
    const stored = await readRecord<Advertisement>(ADVERTISEMENT_KEY);
    if (stored) await appStorage.set(ADVERTISEMENT_KEY, JSON.stringify({ ...stored, delete: true }));
  }
}

/** Starts the fetch and returns at once. A failure leaves what was stored. */
export function getAdvertisement() {
  if (isNative) fetchAdvertisement().catch(() => {});
}
