import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { appStorage, readRecord } from '@/platform/storage';
import { trackEvent } from '@/utils/tracking/track';
import { useCommonData } from './common-data/common-data';
import { number, text, usePageUrl } from './route-params';

/** The last page that reported a view. The app's start forgets it. */
const PREVIOUS_PAGE_KEY = 'previousRouteName';

/** Reports each visit of the current page under this name. A page without a name reports nothing. */
export function usePageViewTrack(name?: string) {
  const common = useCommonData();
  const { routeName, url = '', params = {} } = usePageUrl();

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a page that changes its parameters isn't visited anew
    useCallback(() => {
      async function report() {
        const previous = await readRecord<{ name: string; url: string }>(PREVIOUS_PAGE_KEY);
        trackEvent({
          eventId: 'PAGE_VIEW',
          args: {
            page_name: name,
            source_page: previous?.name ?? '',
            referrer: previous?.url ?? '',
            page_url: url,
            shop_id: number(params.shopId) ?? 1,
            goods_id: text(params.shopItemId) ?? '',
            user_id: common.user?.id ?? '',
            member_id: common.memberInfo?.id ?? '',
          },
        });
        await appStorage.set(PREVIOUS_PAGE_KEY, JSON.stringify({ name, url }));
      }
      if (routeName && name) report().catch(() => console.warn('The page view could not be kept'));
    }, [common, routeName, url, name]),
  );
}
