import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { appStorage, readRecord } from '@/platform/storage';
import { trackEvent } from '@/utils/tracking/track';
import { useCommonData } from './common-data/common-data';
import { number, text, usePageUrl } from './route-params';

/** The last tracked page. Cleared when the app starts. */
const PREVIOUS_PAGE_KEY = 'previousRouteName';

interface PageVisit {
  name: string;
  url: string;
}

/** Reports a visit together with the previous page, and stores it for the next one. */
async function reportVisit(visit: PageVisit, report: (previous: Partial<PageVisit>) => void) {
  try {
    report((await readRecord<PageVisit>(PREVIOUS_PAGE_KEY)) ?? {});
    await appStorage.set(PREVIOUS_PAGE_KEY, JSON.stringify(visit));
  } catch {
    console.warn('The page view could not be kept');
  }
}

/** Tracks each visit of the current page under this name. Pages without a name aren't tracked. */
export function usePageViewTrack(name?: string) {
  const common = useCommonData();
  const { routeName, url = '', params = {} } = usePageUrl();

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: changed parameters are no new visit
    useCallback(() => {
      if (!routeName || !name) return;
      reportVisit({ name, url }, previous =>
        trackEvent({
          eventId: 'PAGE_VIEW',
          args: {
            page_name: name,
            source_page: previous.name ?? '',
            referrer: previous.url ?? '',
            page_url: url,
            shop_id: number(params.shopId) ?? 1,
            goods_id: text(params.shopItemId) ?? '',
            user_id: String(common.user?.id ?? ''),
            member_id: String(common.memberInfo?.id ?? ''),
          },
        }),
      );
    }, [common, routeName, url, name]),
  );
}

/** Tracks visits of membership pages a second time, by route name. */
export function useMemberPageViewTrack() {
  const { user } = useCommonData();
  const { routeName, url = '', params = {} } = usePageUrl();

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a login or changed parameters are no new visit
    useCallback(() => {
      if (!routeName) return;
      reportVisit({ name: routeName, url }, previous =>
        trackEvent({
          eventId: 'Um_Event_PageView',
          args: {
            Um_Key_PageName: routeName,
            Um_Key_PageCategory: '其他',
            Um_Key_SourcePage: previous.name ?? '',
            Um_Key_ReferUrl: previous.url ?? '',
            Um_Key_Url: url,
            Um_Key_GoodsID: text(params.itemId) ?? '',
            Um_Key_UserID: String(user?.id ?? ''),
          },
        }),
      );
    }, [routeName, url]),
  );
}
