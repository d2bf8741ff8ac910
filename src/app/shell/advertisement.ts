import { isNative, platformName } from '@/platform/flags';
import { appStorage, readRecord } from '@/platform/storage';
import { getApiBasicMobileAppStartup } from '@/services/basic';
import { FileManager } from './file-manager';

/** The launch advertisement, fetched at one start and shown at a later one. */
export interface Advertisement {
  startUpURL?: string;
  startUpImage: string;
  /** The back end no longer offers it: it is shown one last time. */
  delete?: boolean;
}
export const ADVERTISEMENT_KEY = 'advertisement';

async function fetchAdvertisement() {
  const { image, url } = (await getApiBasicMobileAppStartup({ type: platformName })) ?? {};
  if (image) {
    const startUpImage = image.startsWith('http') ? image : `https:${image}`;
    // Keeps the stored advertisement until the new picture has been downloaded.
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

/** Fetches the next advertisement in the background. A failure keeps the stored one. */
export function getAdvertisement() {
  if (isNative) fetchAdvertisement().catch(() => {});
}
