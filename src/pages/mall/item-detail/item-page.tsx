/*
 * Takes an item page from its link to a purchase. The link gives the ids, the item is loaded
 * together with the delivery region, and only then is the price of a variant loaded for that
 * region. Until both loads are done, a placeholder, an error or an empty page is shown. After that
 * the item, its price and the actions on them are shared through a context, which the layout, the
 * action bar and the sheet use. Whether goods or flight products are shown is decided by the given
 * kind.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { remedyFor } from '@/app/shell/load-failed';
import { PageContainer } from '@/app/shell/page-container';
import { useRouteParams } from '@/app/shell/route-params';
import { EmptyLayout } from '@/components/product/empty-layout';
import { useIntl } from '@/i18n/intl';
import { now } from '@/platform/china-time';
import { NavigationService, useIsInFront } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { getApiDistributeConfigDetail } from '@/services/distribution';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { addFootprint } from '@/services/item';
import { type RequestError, refusalReason } from '@/services/request-error';
import type { GroupRecord } from '@/services/types/trade/orders';
import { getAddressFromStorage, type ReceiveAddress } from '@/utils/delivery-region';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';
import { trackEvent } from '@/utils/tracking/track';
import { ActionBar } from './action-bar';
import { CommentLayout } from './comment-layout';
import { DistributeButton } from './distribute-button';
import { GiftBlocks } from './gift-blocks';
import { type ItemDetail, ItemDetailProvider, type ItemLink, type PurchaseSource } from './item-context';
import type { ItemDynamicData, ItemInfo, ItemStaticData } from './item-data';
import type { ItemKind } from './item-kind';
import { ItemLayout } from './item-layout';
import { itemParams, useItemLink } from './item-link';
import { loadItem } from './load-item';
import { LoadingLayout } from './loading-layout';
import { SkuSheet } from './sku-sheet';
import { useVariant } from './use-variant';

/** Page of an item. The key resets its state when another item is opened. */
export function ItemPage({ kind }: { kind: ItemKind }) {
  const link = useItemLink();
  return (
    <PageContainer trackTitle="商品详情" safeAreaViewProps={{ noBottom: false, bottomColor: themes.$white }}>
      <Item key={`${link.shopId}/${link.shopItemId}`} kind={kind} link={link} />
    </PageContainer>
  );
}

/** Loads an item, and the delivery region that its first price is for. */
async function loadPage(ids: Parameters<typeof loadItem>[0]) {
  // Loads both at the same time. If either fails the whole load fails, so a retry fetches both
  // again.
  const [item, region] = await Promise.all([loadItem(ids), getAddressFromStorage()]);
  return { item, region };
}

interface ItemProps {
  kind: ItemKind;
  link: ItemLink;
}

function Item({ kind, link }: ItemProps) {
  const { shopItemId, shopId } = link;
  // A missing id that was turned into text reads "undefined" and counts as missing. Without ids
  // there is nothing to load, and the empty page is shown.
  const hasIds = shopItemId && shopId && shopId !== 'undefined';
  const { answer, loading, error, refresh } = useRecord(
    loadPage,
    hasIds ? { shopItemId, shopId } : undefined,
  );
  const { item, region } = answer ?? {};
  useFootprint(item);
  // Items in any other status are treated as not found.
  const isShown = item?.itemInfo.itemStatus === 'CREATED';
  // Also tracks that no item was found.
  useViewTracking(kind, loading || isShown ? undefined : (item?.itemInfo ?? {}));

  if (loading) return <LoadingLayout />;
  // The order matters: an item that is already there stays on show even if a later load failed.
  if (!item && error) return <Failed error={error} onRetry={refresh} />;
  if (!item || !isShown) return <EmptyLayout />;
  return kind.isFor(item.itemInfo) ? (
    <LoadedItem kind={kind} link={link} item={item} region={region} />
  ) : (
    <FlightProductRedirect item={item} />
  );
}

/** Redirects flight products to their own page. */
function FlightProductRedirect({ item }: { item: ItemStaticData }) {
  const params = useRouteParams(itemParams);
  const { shopItemId, shopId } = item.itemInfo;
  // The ids come last so that they win over the route's own. They are needed because the link may
  // have had them only inside its URL or code.
  const move = usePersistFn(() =>
    NavigationService.replace('RandomItemDetail', { ...params, shopItemId, shopId }),
  );
  // If another page covers this one when the item arrives, the move waits until the user comes
  // back.
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) move();
  }, [isInFront]);
  return <LoadingLayout item={item} />;
}

/**
 * A reason given by the server takes precedence over the general text. The remedy depends on the
 * error and may call the retry.
 */
function Failed({ error, onRetry }: { error: RequestError; onRetry: () => void }) {
  const { formatMessage } = useIntl();
  const failed = formatMessage({ id: 'trade.itemDetail.itemError', defaultMessage: '接口出错了' });
  return <EmptyLayout emptyLabel={refusalReason(error) ?? failed} remedy={remedyFor(error, onRetry)} />;
}

/** Time in which taps don't reopen a closed sheet, in milliseconds. */
const REOPEN_DELAY = 500;

interface LoadedItemProps extends ItemProps {
  item: ItemStaticData;
  /** Initial delivery region. */
  region?: ReceiveAddress;
}

/**
 * Holds what can change while the item stays the same: variant, price, region and the sheet.
 */
function LoadedItem({ kind, link, item, region }: LoadedItemProps) {
  const { dynamicData, addressInfo, markedSku, loading, error, load } = useVariant(item, region);
  // Only items with a distributor reward ask for its configuration. For others it stays an empty
  // object.
  const { answer: distributeConfig = {}, loading: isFindingReward } = useRecord(
    getApiDistributeConfigDetail,
    item.isDistributionItem ? {} : undefined,
    { hasToast: true },
  );

  // Passes no item until the price is there, so the view isn't tracked before.
  useViewTracking(kind, dynamicData && item.itemInfo, dynamicData);

  const { wanted } = useRouteParams(itemParams);
  // When the user comes from another item of the series, the sheet opens at once for the action
  // already started. This is read only on mount, which suffices because each item mounts anew.
  const [sheet, setSheet] = useState<Sheet>({ visible: !!wanted?.source, source: wanted?.source });
  const [hasComments, showComments] = useState(false);
  const closedAt = useRef(0);
  // Notes the time in a ref, as it needs no render. Source and group are kept, so the sheet
  // doesn't lose them while it disappears.
  const close = () => {
    closedAt.current = now();
    setSheet(old => ({ ...old, visible: false }));
  };

  // An error replaces the page only while there is no price yet. Once there is one, a failed
  // change leaves the old price on show.
  if (!dynamicData || !addressInfo) {
    return error ? <Failed error={error} onRetry={load} /> : <LoadingLayout item={item} />;
  }
  const value: ItemDetail = {
    staticData: item,
    dynamicData,
    // The distributor's reward must be known before the purchase.
    loading: loading || isFindingReward,
    markedSku,
    addressInfo,
    distributeConfig,
    link,
    // This and the next two actions differ only in what they change: the variant, nothing, or the
    // region. Each one loads the price again and reports a failure to the user.
    chooseSku: sku => load({ sku, showsErrors: true }),
    reload: () => load({ showsErrors: true }),
    changeAddress: region => load({ region, showsErrors: true }),
    openSkuModal(source, groupInfo) {
      // After closing at 1000 ms, a tap at 1500 is ignored and one at 1501 opens the sheet. The
      // time starts at 0, so the first tap isn't held up. Opening replaces the whole state, so no
      // group of an earlier action remains.
      if (now() - closedAt.current > REOPEN_DELAY) setSheet({ visible: true, source, groupInfo });
    },
    showComments,
  };
  const isGift = item.itemInfo.itemType === 'GIFT';
  return (
    <ItemDetailProvider value={value}>
      {hasComments ? (
        <View style={styles.page}>
          <CommentLayout />
        </View>
      ) : null}
      {/* The page stays mounted behind the comments, and keeps its scroll position. */}
      <View style={hasComments ? styles.behind : styles.page}>
        <ItemLayout Blocks={isGift ? GiftBlocks : kind.Blocks} isGift={isGift} />
        {isGift ? null : <DistributeButton />}
      </View>
      <ActionBar />
      <SkuSheet {...sheet} kind={kind} onClose={close} />
    </ItemDetailProvider>
  );
}

interface Sheet {
  visible: boolean;
  source?: PurchaseSource;
  groupInfo?: GroupRecord;
}

/** Tracks a page view once the item is loaded, and again whenever its data changes. */
function useViewTracking(
  { viewEvent, subtypeOf }: ItemKind,
  item?: Partial<ItemInfo>,
  dynamicData?: ItemDynamicData,
) {
  // Keeps its identity but reads the latest item, so the effect below can depend on the content
  // alone.
  const trackView = usePersistFn(() => {
    if (!item) return;
    trackEvent({
      eventId: viewEvent,
      args: {
        product_id: item.shopItemId,
        product_name: item.itemName,
        shop_id: item.shopId,
        shop_name: item.shopName,
        product_type: item.businessType,
        product_subtype: subtypeOf(item),
      },
    });
  });
  // Compares by content, so a new object with equal data isn't tracked again. An empty item still
  // gives a non-empty text, which is how an item that wasn't found gets tracked.
  const state = item && JSON.stringify([item, dynamicData]);
  useEffect(() => {
    if (state) trackView();
  }, [state]);
}

/** Adds the item to the user's browsing history. */
function useFootprint(item?: ItemStaticData) {
  const userId = useCommonData().user?.id;
  const targetId = item?.itemInfo.shopItemId;
  useEffect(() => {
    // Visitors have no history. If they log in on this page, the user id changes and the item is
    // added then.
    if (!userId || !targetId) return;
    addFootprint({ targetId, targetType: 'ITEM', opType: 'LOOK' }).catch(ignoreRequestError);
  }, [userId, targetId]);
}

const styles = createStyle({
  // Covers the white background, which is meant for the footer.
  page: { flex: 1, backgroundColor: '$colorBackground' },
  behind: { display: 'none' },
});
