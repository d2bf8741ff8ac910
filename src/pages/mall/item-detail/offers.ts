import { translate } from '@/i18n/intl';
import { formatPrice } from '@/i18n/price';
import { now } from '@/platform/china-time';
import type { ShopSku } from '@/services/types/item-detail';
import type { Id } from '@/services/types/query';
import type { GroupRecord } from '@/services/types/trade/orders';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { PRESALE_TYPE } from '@/utils/constants/promotions';
import type { ItemDetail, ItemLink, PurchaseSource } from './item-context';
import type { ItemDynamicData, ItemInfo, PromotionType, SinglePromotionData } from './item-data';

/** Data of a purchase button. */
export interface Offer {
  label: string;
  /** Shown above the label, in yuan. */
  price?: number;
  /** Promotion of the offer. It also decides on the colours of the button. */
  kind?: 'cart' | PromotionType;
  disabled?: boolean;
  source: PurchaseSource;
  /** Group to join. */
  groupId?: Id;
}

type Item = Pick<ItemDetail, 'staticData' | 'dynamicData' | 'link'>;

/** Returns the item's own promotion, unless the member price is lower. */
export function promotionFor(
  { singlePromotion, existMemberPrice, memberPrice = 0 }: ItemDynamicData,
  isPaid?: boolean,
): SinglePromotionData | undefined {
  if (!singlePromotion) return undefined;
  const { promotionType, presellPay = 0, activityPrice } = singlePromotion;
  const price = promotionType === 'PRESELL' ? presellPay : activityPrice;
  return existMemberPrice && isPaid && memberPrice < price ? undefined : singlePromotion;
}

/** Returns the amount due now for one piece. It depends on the action for which the sheet is open. */
export function priceFor(dynamicData: ItemDynamicData, source?: PurchaseSource, isPaid?: boolean) {
  const promotion = promotionFor(dynamicData, isPaid);
  if (promotion?.isStart && source !== 'buy-now-origin')
    return promotion.presellPay ?? promotion.activityPrice;
  const { price, memberPrice = price, existMemberPrice } = dynamicData;
  return isPaid && existMemberPrice ? memberPrice : price;
}

const isExpired = ({ serviceTimeTypeDict, serviceValidityExpireAt = Number.POSITIVE_INFINITY }: ItemInfo) =>
  serviceTimeTypeDict === 'TIME_RANGE' && now() > serviceValidityExpireAt;

/** Whether the stock is below the smallest quantity for sale. */
const isBelowMinimum = (stock: number, { adjustStep = 0 }: ShopSku) => !stock || stock < adjustStep;

/** Returns why the variant can't be bought, or undefined if it can. */
export function findObstacle({ staticData: { itemInfo }, dynamicData }: Item, isPaid?: boolean) {
  const { sku, selectedSkuStock } = dynamicData;
  const promotion = promotionFor(dynamicData, isPaid);
  // The button already gives the reason.
  if (promotion && isNotOnSaleYet(promotion)) return undefined;
  if (itemInfo.status === 'OFF_SHELF') {
    return translate('item.actionBar.offShelf', '该商品已下架，欢迎选购其他产品');
  }
  const isTooFew = isBelowMinimum(selectedSkuStock, sku);
  if (!isTooFew && !isExpired(itemInfo)) return undefined;
  if (!selectedSkuStock || (promotion && promotion.activityStock < 1)) {
    return translate('item.actionBar.soldOut', '该产品当前规格已售罄，请选择其他规格');
  }
  return isTooFew
    ? translate('item.actionBar.short', '该产品当前规格库存不足，请选择其他规格')
    : translate('item.actionBar.expire', '商品已过有效期，无法购买');
}

const addCart = (): Offer => ({
  label: translate('item.actionBar.addCart', '加入购物车'),
  kind: 'cart',
  source: 'add-cart',
});

const buyNow = ({ businessType, saleType }: Pick<ItemInfo, 'businessType' | 'saleType'> = {}): Offer => ({
  label:
    businessType === ITEM_BUSINESS_TYPE_DICT.luckyBag || saleType === 'COUPON_EXCHANGE'
      ? translate('item.actionBar.exchange', '立即兑换')
      : translate('item.actionBar.buyNow', '立即购买'),
  source: 'buy-now',
});

const buyAlone = (price: number): Offer => ({
  label: translate('item.groupSkill.aloneBuy', '原价购买'),
  price,
  source: 'buy-now-origin',
});

const openGroup = (): Offer => ({
  label: translate('item.actionBar.openGroupBtnLabel', '开团购买'),
  kind: 'GROUP_PURCHASING',
  source: 'group-purchase-buy',
});

const notStarted = (kind: PromotionType): Offer => ({
  label: translate('item.actionBar.activityUnStart', '活动未开始'),
  kind,
  disabled: true,
  source: 'buy-now',
});

/** Items that cost points and special products can't be added to the cart. */
const canAddToCart = ({ staticData, dynamicData }: Item) =>
  dynamicData.priceType !== 'POINT' && staticData.itemInfo.businessType === ITEM_BUSINESS_TYPE_DICT.normal;

/** Whether the item can't be bought before its promotion starts. */
export const isNotOnSaleYet = ({
  promotionType,
  isStart,
  isPreHeatStart,
  limitPreHeat,
}: SinglePromotionData) =>
  promotionType !== 'GROUP_PURCHASING' && !isStart && isPreHeatStart && !limitPreHeat;

/** Whether the item sells at its regular price besides its seckill or pre-sale. */
const sellsRegularly = (promotion?: SinglePromotionData) =>
  (promotion?.promotionType === 'SECKILL' || promotion?.promotionType === 'PRESELL') &&
  promotion.isPreHeatStart &&
  promotion.limitPreHeat;

const isInvited = ({ activityId, groupId }: ItemLink, { activity }: SinglePromotionData) =>
  !!groupId && String(activityId) === String(activity.id);

/** Returns the buttons of the page's footer. Each opens the variant sheet. */
export function offersOf(item: Item, isPaid?: boolean): Offer[] {
  const { staticData, dynamicData, link } = item;
  const { itemInfo } = staticData;
  const { sku, selectedSkuStock } = dynamicData;
  if (itemInfo.itemType === 'GIFT') {
    const label = translate('item.actionBar.productIsGiftCantPurchased', '当前商品为赠品，无法单独购买');
    return [{ label, disabled: true, source: 'buy-now' }];
  }

  const isUnavailable = isBelowMinimum(selectedSkuStock, sku) || isExpired(itemInfo);
  const alone = buyAlone(priceFor(dynamicData, 'buy-now-origin', isPaid));
  const promotion = promotionFor(dynamicData, isPaid);
  if (promotion && isNotOnSaleYet(promotion)) return [notStarted(promotion.promotionType)];
  if (promotion?.isStart) {
    const { promotionType: kind, activityPrice, activityStock, presellPay = 0, activity } = promotion;
    const disabled = isBelowMinimum(activityStock, sku) || isExpired(itemInfo);
    if (kind === 'SECKILL') return [{ ...buyNow(), kind, disabled }];
    if (kind === 'PRESELL') {
      const values = { price: `¥${formatPrice({ price: presellPay })}` };
      const label =
        activity.preSellPayTypeDict === PRESALE_TYPE.deposit
          ? translate('item.actionBar.presellBtn', '订金{price} 立即预订', values)
          : translate('item.actionBar.fullPayBtn', '{price} 全款预订', values);
      return [{ label, kind, disabled, source: 'buy-now' }];
    }
    if (kind === 'GROUP_PURCHASING') {
      if (isInvited(link, promotion)) {
        const label = translate('item.actionBar.joinGroupBtn', '我要参团');
        return [{ label, kind, disabled, source: 'group-purchase-shared' }];
      }
      return [
        { ...alone, disabled: isUnavailable },
        { ...openGroup(), price: activityPrice, disabled },
      ];
    }
  }

  const isBeforeGroup = promotion?.promotionType === 'GROUP_PURCHASING';
  const disabled = isBeforeGroup && isUnavailable;
  const isRegularPrice = isBeforeGroup || sellsRegularly(dynamicData.singlePromotion);
  return [
    ...(canAddToCart(item) ? [{ ...addCart(), disabled }] : []),
    { ...(isRegularPrice ? alone : buyNow(itemInfo)), source: 'buy-now', disabled },
  ];
}

/** Whether a reduced item is added to the cart, where it has the same price. */
export const isForCart = ({ promotionType }: SinglePromotionData, source?: PurchaseSource) =>
  source === 'add-cart' && promotionType === 'STRAIGHT_DOWN';

interface SheetOptions {
  /** Action for which the sheet is open. */
  source?: PurchaseSource;
  groupInfo?: GroupRecord;
  /** Whether the choice is complete. */
  isChosen: boolean;
}

/** Returns the buttons of the variant sheet. Each adds to the cart or buys. */
export function sheetOffersOf(
  item: Item,
  { source, groupInfo, isChosen }: SheetOptions,
  isPaid?: boolean,
): Offer[] {
  const { staticData, dynamicData, link } = item;
  const { itemInfo } = staticData;
  const { sku, selectedSkuStock } = dynamicData;
  const isUnavailable = !isChosen || isExpired(itemInfo);
  const disabled = isUnavailable || isBelowMinimum(selectedSkuStock, sku);

  const promotion = promotionFor(dynamicData, isPaid);
  if (promotion && isNotOnSaleYet(promotion)) {
    const { promotionType } = promotion;
    return [promotionType === 'PRESELL' ? notStarted(promotionType) : { ...buyNow(), disabled: true }];
  }
  if (source === 'buy-now-origin') return [{ ...buyNow(itemInfo), source, disabled }];
  if (promotion?.isStart && !isForCart(promotion, source)) {
    const { promotionType: kind, activity, activityStock } = promotion;
    const offer = { kind, disabled: isUnavailable || isBelowMinimum(activityStock, sku) };
    if (kind === 'PRESELL') {
      const label =
        activity.preSellPayTypeDict === PRESALE_TYPE.deposit
          ? translate('item.actionBar.presellBtnLabel', '支付订金')
          : translate('item.actionBar.fullPresellBtnLabel', '全款预订');
      return [{ ...offer, label, source: 'buy-now' }];
    }
    if (kind !== 'GROUP_PURCHASING') return [{ ...buyNow(itemInfo), ...offer }];
    const label = translate('item.actionBar.groupPurchaseBtnLabel', '拼团购买');
    if (source === 'group-purchase-selected') {
      const canJoin = groupInfo && String(groupInfo.promotionId) === String(activity.id);
      return [canJoin ? { ...offer, label, source, groupId: groupInfo.id } : { ...openGroup(), ...offer }];
    }
    if (source !== 'group-purchase-buy' && isInvited(link, promotion)) {
      return [{ ...offer, label, source: 'group-purchase-shared', groupId: link.groupId }];
    }
    return [{ ...openGroup(), ...offer }];
  }

  const [cart, buy] = [
    { ...addCart(), disabled },
    // A disabled button has the default label.
    { ...buyNow(disabled ? undefined : itemInfo), disabled },
  ];
  if (source === 'add-cart') return [cart];
  return source === 'buy-now' || !canAddToCart(item) ? [buy] : [cart, buy];
}
