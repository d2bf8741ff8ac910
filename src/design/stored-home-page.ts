import { getCurrentLocale, type LanguageCode } from '@/i18n/language';
import type { DesignNode } from '@/services/types/design';
import { userStorage } from '@/utils/user-storage';
import type { DesignPageData } from './design-data';

// The page of the home tab is stored, so that the next start shows it at once.

interface StoredHomePage {
  language: LanguageCode;
  page: DesignPageData;
}

const isFeed = ({ path }: DesignNode) => path === 'design/water-flow';

/** Removes users' posts, which must not be stored on the phones of others. */
export function withoutFeed({ designData, serviceData, page }: DesignPageData): DesignPageData {
  const feeds = new Set(
    designData.flatMap(({ map }) => Object.values(map).filter(isFeed)).map(({ id }) => id),
  );
  const without = <Value>(byNode: Record<string, Value>) =>
    Object.fromEntries(Object.entries(byNode).filter(([id]) => !feeds.has(id)));
  return {
    designData: designData.map(part => ({ ...part, map: without(part.map) })),
    serviceData: without(serviceData),
    page,
  };
}

export async function storeHomePage(page: DesignPageData, storage: ReturnType<typeof userStorage>) {
  const stored: StoredHomePage = { language: await getCurrentLocale(), page: withoutFeed(page) };
  await storage.set('DESIGNED_HOME', JSON.stringify(stored));
}

/** Returns the stored page, or undefined if it is in another language. */
export async function readStoredHomePage() {
  const [stored, language] = await Promise.all([
    userStorage().getRecord<StoredHomePage>('DESIGNED_HOME'),
    getCurrentLocale(),
  ]);
  return stored?.language === language ? stored.page : undefined;
}
