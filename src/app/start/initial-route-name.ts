import { ADVERTISEMENT_KEY, type Advertisement } from '@/app/shell/advertisement';
import { FileManager } from '@/app/shell/file-manager';
import { versionEntryKey } from '@/app/shell/version-entry';
import { isWeb } from '@/platform/flags';
import { appStorage, readRecord } from '@/platform/storage';
import { forceShowGuide, forceShowPrivacy } from '@/utils/constants/flags';

/** What can't be read counts as not set: the app starts all the same. */
async function isSet(key: string): Promise<boolean> {
  return !!Number(await appStorage.get(key).catch(() => null));
}

async function hasAdvertisement(): Promise<boolean> {
  const advertisement = await readRecord<Advertisement>(ADVERTISEMENT_KEY);
  return !!(await FileManager.queryCache(advertisement?.startUpImage ?? '').catch(() => null));
}

/** Where the app starts; nothing means the main tabs. */
export async function initialRouteName(): Promise<'Privacy' | 'Guide' | 'Advertisement' | undefined> {
  if (isWeb) return undefined;
  const [hasAgreed, hasGuide, hasEntered, isAdvertised] = await Promise.all([
    isSet('agreePrivacy'),
    isSet('finishGuide'),
    isSet(versionEntryKey()),
    hasAdvertisement(),
  ]);
  if (!hasAgreed || (forceShowPrivacy && !hasEntered)) return 'Privacy';
  if (!hasGuide || (forceShowGuide && !hasEntered)) return 'Guide';
  return hasEntered && isAdvertised ? 'Advertisement' : undefined;
}
