/*
 * Carries out a press on one of the sheet's buttons, either by adding to the cart or by leading to
 * the confirmation page. The press handler sends 'add-cart' to addToCart and other sources to buy.
 * A purchase first passes a check that its group still has room, or a notice that its presale
 * hasn't begun, and ends in confirm, which builds the purchase and hands it to the item kind. The
 * caller's onDone runs once the cart request has ended or the purchase is confirmed.
 */
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useWithLogin } from '@/app/shell/use-with-login';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import { postApiTradeCartBatchAdd, postApiTradeMarketGroupGroupIsSucceed } from '@/services/trade';
import { showConfirmDialog } from '@/utils/dialogs';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useSubmit } from '@/utils/hooks/use-submit';
import { SessionManage } from '@/utils/tracking/session';
import { trackEvent } from '@/utils/tracking/track';
import { type ItemDetail, useItemDetail } from './item-context';
import type { ItemKind } from './item-kind';
import { type Offer, priceFor } from './offers';
import { type PurchaseRequest, toPurchase } from './to-purchase';

/**
 * A missing response or value counts as not full, so the purchase goes on with the chosen group.
 */
const isGroupFull = async (id: number) => !!(await postApiTradeMarketGroupGroupIsSucceed({ id }))?.value;

/** Returns the press handler of the sheet's buttons. Visitors log in first. */
export function usePurchase(kind: ItemKind, onDone: () => void) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const { user, memberInfo, refresh } = useCommonData();
  const withLogin = useWithLogin();
  const item = useItemDetail();
  const leave = useLeave();
  const group = useLatestAnswer(isGroupFull);

  // The item comes in as an argument, so the request and the tracking event after it describe the
  // same variant and price.
  const [addToCart, isAdding] = useSubmit(async (chosen: ItemDetail, quantity: number) => {
    const { sku, price } = chosen.dynamicData;
    try {
      const isAdded = await postApiTradeCartBatchAdd([
        { shopSkuId: sku.id, skuQty: quantity, snapshotPrc: price },
      ]);
      // A falsy answer skips the tracking and the toast, but the finally block still refreshes the
      // cart count and calls onDone.
      if (!isAdded) return;
      if (kind.tracksCart) trackCart(chosen, quantity, user?.id);
      Toast.success(
        formatMessage({ id: 'trade.payResult.addShoppingSuccess', defaultMessage: '加入购物车成功' }),
        1,
      );
    } finally {
      // Without a response, the item may have been added all the same.
      refresh(['cartCount']);
      onDone();
    }
  });

  // Calls onDone before the item kind takes over, because kind.confirm may navigate to another
  // page.
  function confirm(request: PurchaseRequest) {
    onDone();
    kind.confirm(toPurchase(item, request), item);
  }

  const buy = useOneTap(async (request: PurchaseRequest) => {
    const { groupId } = request;
    if (groupId) {
      // Undefined if the sheet was closed in the meantime.
      const isFull = await group.ask(Number(groupId));
      if (isFull !== undefined) leave(() => (isFull ? offerNewGroup(request) : confirm(request)));
      // A purchase with a group id ends here, so the presale notice below is for purchases without
      // one.
      return;
    }
    const { singlePromotion } = item.dynamicData;
    // Only a presale that hasn't started needs the notice, which names the price that applies now.
    // Without a promotion, with another type or with a running presale, the purchase is confirmed
    // at once.
    if (singlePromotion?.promotionType !== 'PRESELL' || singlePromotion.isStart) return confirm(request);
    showConfirmDialog(
      formatMessage({ id: 'trade.payResult.warmTips', defaultMessage: '温馨提示' }),
      [
        formatMessage({ id: 'trade.payResult.activityTips', defaultMessage: '活动未开始，你需要以' }),
        formatPriceNumber({ price: priceFor(item.dynamicData, request.source, memberInfo?.isPaid) }),
        formatMessage({ id: 'trade.payResult.plummeted', defaultMessage: '购买' }),
      ].join(''),
      () => confirm(request),
    );
  });

  // The new request drops the full group's id and changes the source, so joinGroup sends
  // groupPurchasingId null and a new group is opened. It goes straight to confirm, as there is no
  // group left to check.
  const offerNewGroup = ({ quantity }: PurchaseRequest) =>
    showConfirmDialog(
      '',
      formatMessage({
        id: 'item.actionBar.reOpenGroupValid',
        defaultMessage: '当前团已满，是否需要新开团',
      }),
      () => confirm({ quantity, source: 'group-purchase-buy' }),
      {
        okText: formatMessage({ id: 'item.actionBar.reOpenGroup', defaultMessage: '确认新开' }),
        cancelText: formatMessage({ id: 'item.actionBar.reSelectGroup', defaultMessage: '重选路人团' }),
      },
    );

  const press = withLogin(({ source, groupId }: Offer, quantity: number) =>
    source === 'add-cart' ? addToCart(item, quantity) : buy({ quantity, source, groupId }),
  );
  // The flag covers the cart request and the group check, the two waits that a press can cause
  // here.
  return [press, isAdding || group.loading] as const;
}

/**
 * Missing values are sent as empty strings, because String(undefined) would report the word
 * "undefined".
 */
function trackCart({ staticData, dynamicData }: ItemDetail, quantity: number, userId?: number) {
  const { itemInfo } = staticData;
  const { sku, price } = dynamicData;
  const { Um_Key_ComponentType = '', Um_Key_ElementInfo = '' } = SessionManage.element;
  trackEvent({
    eventId: 'Um_Event_addShoppingCart',
    args: {
      Um_Key_AddQuantity: String(quantity),
      Um_Key_SalePrice: String(sku.originalPrc ?? ''),
      Um_Key_ActivityPrice: String(price),
      Um_Key_SkuID: String(sku.id),
      Um_key_ShopID: String(itemInfo.shopId ?? ''),
      Um_Key_GoodsID: String(itemInfo.shopItemId),
      Um_Key_Category: String(itemInfo.categoryId ?? ''),
      Um_Key_UserID: String(userId ?? ''),
      Um_Key_ComponentType,
      Um_Key_ElementInfo,
    },
  });
}
