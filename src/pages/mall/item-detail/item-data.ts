import { now as clock } from '@/platform/china-time';
import type {
  DistributeReward,
  HitPromotion,
  ItemFacts,
  PromotionSettings,
  PurchaseAvailability,
  RandomItem,
  SeriesItem,
  ShopRecord,
  ShopSku,
  SkuNow,
  StaticItem,
} from '@/services/types/item-detail';
import { getTimestamp } from '@/utils/dates';
import { readJson } from '@/utils/read-json';

/** What doesn't depend on who looks, where and when. */
export interface ItemStaticData {
  itemInfo: ItemInfo;
  site: Partial<ShopRecord>;
  /** The cheapest first. */
  shopSkuList: ShopSku[];
  /** The variant with which the page opens: the cheapest that is for sale. */
  firstSku: ShopSku;
  /** Behind the main image. */
  images: string[];
  itemDetail: NonNullable<StaticItem['itemDetail']>;
  /** This item among its sisters. */
  itemSeries: SeriesItem[];
  /** Of a flight that is drawn or chosen later. */
  randomItemInfo?: RandomItem;
  isDistributionItem: boolean;
  distributionReward?: number;
  distributionRewardType?: DistributeReward['rewardType'];
  distributeRewardInfo: NonNullable<StaticItem['distributeRewardInfo']>;
}

export interface ItemInfo extends Omit<ItemFacts, 'id'> {
  itemId?: number;
  shopItemId: number;
  shopId?: number;
  shopName?: string;
  itemStatus?: StaticItem['itemStatus'];
  status?: StaticItem['statusDict'];
  skuAttributes: NonNullable<ItemFacts['skuAttributes']>;
}

/** The item as its page knows it. Nothing when no variant of it is for sale. */
export function toStaticData(item: StaticItem, randomItemInfo?: RandomItem): ItemStaticData | undefined {
  const { itemRenderTO: facts, distributeRewardInfo = {} } = item;
  const site: Partial<ShopRecord> = item.shopRenderTO ?? {};
  const shopSkuList = [...(item.shopSkuList ?? [])].sort(
    (one, other) => (one.salePrc ?? 0) - (other.salePrc ?? 0),
  );
  const firstSku = shopSkuList.find(({ skuStatusDict }) => skuStatusDict === 'ENABLED');
  if (!firstSku) return undefined;
  return {
    itemInfo: {
      ...facts,
      itemId: facts?.id,
      shopItemId: item.id,
      shopId: site.id,
      shopName: site.shopName,
      itemStatus: item.itemStatus,
      status: item.statusDict,
      // In a group without values there is nothing to choose.
      skuAttributes: (facts?.skuAttributes ?? []).filter(({ attributes }) => attributes.length),
    },
    site,
    shopSkuList,
    firstSku,
    randomItemInfo,
    distributeRewardInfo,
    images: (facts?.mainImageAttachment?.files ?? []).map(({ url }) => url),
    itemDetail: item.itemDetail ?? {},
    itemSeries: (item.recommendGroupTO?.recommendGroupDetailList ?? []).filter(Boolean),
    isDistributionItem: !!item.isDistributionItem,
    distributionReward: item.distributionReward,
    distributionRewardType: item.distributionRewardType,
  };
}

/** What a variant is called beside its item: by its values, or the flight that it sells. */
export function nameSku({ randomItemInfo }: ItemStaticData, { id, attributes = [] }: ShopSku) {
  const route = randomItemInfo?.itemDetailForApp?.find(({ skuId }) => skuId === id);
  return route
    ? [route.originatingPlace, route.destination].join(' – ')
    : attributes.map(({ attrVal }) => attrVal).join(' ');
}

export interface PromotionActivity extends Omit<HitPromotion, 'playConfig'>, PromotionSettings {
  /** Milliseconds of the back end's clock. */
  startAt?: number;
  expiredAt?: number;
}

/** What an item's own promotion is: it changes the price of the item itself. */
const SINGLE_PROMOTION_TYPE = ['SECKILL', 'STRAIGHT_DOWN', 'GROUP_PURCHASING', 'PRESELL'] as const;
export type PromotionType = (typeof SINGLE_PROMOTION_TYPE)[number];

export interface SinglePromotionData {
  promotionType: PromotionType;
  activity: PromotionActivity;
  /** Goes with the order. */
  activityTag?: string;
  activityPrice: number;
  /** How much there is of it at that price. */
  activityStock: number;
  /** For `useCountDown({ until })`. */
  startsAt: number;
  endsAt: number;
  isStart: boolean;
  /** It is announced some time before its start, and whether that time has come. */
  hasPreHeat: boolean;
  isPreHeatStart: boolean;
  /** Until the start it sells at its ordinary price. */
  limitPreHeat: boolean;
  /** Of a pre-sale: what is paid at once for each piece. */
  presellPay?: number;
}

/** What the variant on show costs this buyer now, at the place of delivery. Amounts are in yuan. */
export interface ItemDynamicData {
  sku: ShopSku;
  /** Without promotion and membership. Beside points it is what is paid in money. NaN when nobody knows it. */
  price: number;
  priceType: ShopSku['priceType'];
  /** The price of the paid membership, and whether it is lower. */
  memberPrice?: number;
  existMemberPrice: boolean;
  selectedSkuStock: number;
  /** What changes the price of the item itself. */
  singlePromotion?: SinglePromotionData;
  /** What else the variant takes part in. */
  multiPromotions: PromotionActivity[];
  purchaseAvailabilityTO: PurchaseAvailability;
  deliveryFeeTemplate: { isFree: boolean; shipAmt: number };
  taxRateFee?: number;
  /** Of the shop. */
  merchantId?: number;
}

export function toDynamicData(now: SkuNow, { itemInfo }: ItemStaticData, sku: ShopSku): ItemDynamicData {
  const { salePrc = Number.NaN, memberPrc, priceType } = now;
  const isForSale = itemInfo.itemStatus !== 'FROZEN' && itemInfo.status !== 'OFF_SHELF';
  const activities = (now.hitPromotions ?? []).map(toActivity);
  return {
    sku,
    priceType,
    price: priceType === 'POINT' ? (now.cashPrc ?? 0) : salePrc,
    memberPrice: memberPrc,
    existMemberPrice: !!memberPrc && memberPrc < salePrc,
    selectedSkuStock: isForSale ? (now.purchaseLimit ?? 0) : 0,
    singlePromotion: findSinglePromotion(activities, now),
    multiPromotions: activities.filter(activity => !typeOf(activity)),
    purchaseAvailabilityTO: now.purchaseAvailabilityTO ?? {},
    deliveryFeeTemplate: { isFree: !!now.isFree, shipAmt: now.shipAmt ?? 0 },
    taxRateFee: now.taxRateFee,
    merchantId: now.shopRenderTO?.merchantId,
  };
}

const typeOf = ({ playType }: PromotionActivity) =>
  playType === 'simpleCategory' ? 'STRAIGHT_DOWN' : SINGLE_PROMOTION_TYPE.find(type => type === playType);

function toActivity({ playConfig, ...hit }: HitPromotion): PromotionActivity {
  return {
    ...hit,
    startAt: hit.playStartTime,
    expiredAt: hit.playEndTime,
    ...readJson<PromotionSettings>(playConfig),
  };
}

/** An item has one promotion of its own. Of several the first counts. */
function findSinglePromotion(activities: PromotionActivity[], now: SkuNow): SinglePromotionData | undefined {
  const activity = activities.find(typeOf);
  const promotionType = activity && typeOf(activity);
  if (!promotionType) return undefined;
  const { startAt = 0, expiredAt = 0, preHeatingStartTime, payAmount = 0 } = activity;
  const backendTime = getTimestamp(now.currentTime ?? clock());
  const ahead = clock() - backendTime;
  const hasPreHeat = !!preHeatingStartTime && preHeatingStartTime < startAt;
  return {
    promotionType,
    activity,
    hasPreHeat,
    activityTag: activity.code ?? activity.playType,
    activityPrice: payAmount,
    activityStock: now.campaignPurchaseLimit ?? 0,
    startsAt: startAt + ahead,
    endsAt: expiredAt + ahead,
    isStart: startAt <= backendTime,
    isPreHeatStart: hasPreHeat && preHeatingStartTime <= backendTime,
    limitPreHeat: promotionType === 'STRAIGHT_DOWN' || !!activity.limitPreHeat,
    presellPay: promotionType === 'PRESELL' ? presellPayOf(activity, now) : undefined,
  };
}

function presellPayOf(
  { preSellPayTypeDict, preSellProductList = [], payAmount }: PromotionActivity,
  { id }: SkuNow,
) {
  if (preSellPayTypeDict !== 'DEPOSIT_PAYMENT') return payAmount ?? 0;
  return preSellProductList.find(({ skuId }) => String(skuId) === String(id))?.preSellDeposit?.value ?? 0;
}
