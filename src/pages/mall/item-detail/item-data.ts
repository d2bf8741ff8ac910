import { now as clock } from '@/platform/china-time';
import type {
  CurrentSku,
  DistributeReward,
  HitPromotion,
  ItemFacts,
  PromotionSettings,
  PurchaseAvailability,
  RandomItem,
  SeriesItem,
  ShopRecord,
  ShopSku,
  StaticItem,
} from '@/services/types/item-detail';
import { getTimestamp } from '@/utils/dates';
import { readJson } from '@/utils/read-json';

/** Data that doesn't depend on the user, the region or the time. */
export interface ItemStaticData {
  itemInfo: ItemInfo;
  site: Partial<ShopRecord>;
  /** Sorted by price, cheapest first. */
  shopSkuList: ShopSku[];
  /** Variant shown first: the cheapest one that is for sale. */
  firstSku: ShopSku;
  /** Pictures after the main image. */
  images: string[];
  itemDetail: NonNullable<StaticItem['itemDetail']>;
  /** Items of the same series, including this one. */
  itemSeries: SeriesItem[];
  /** Only for mystery flights. */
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

/** Converts the response for the page. Returns undefined if no variant is for sale. */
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
      // An attribute without values leaves nothing to choose.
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

/** Returns the display name of a variant: its attribute values, or the route of a flight without any. */
export function nameSku({ randomItemInfo }: ItemStaticData, { id, attributes = [] }: ShopSku) {
  if (attributes.length) return attributes.map(({ attrVal }) => attrVal).join(' ');
  const route = randomItemInfo?.itemDetailForApp?.find(({ skuId }) => skuId === id);
  return route ? [route.originatingPlace, route.destination].join(' – ') : '';
}

export interface PromotionActivity extends Omit<HitPromotion, 'playConfig'>, PromotionSettings {
  /** In milliseconds, by the back end's clock. */
  startAt?: number;
  expiredAt?: number;
}

/** Promotions that change the price of the item itself. */
const SINGLE_PROMOTION_TYPE = ['SECKILL', 'STRAIGHT_DOWN', 'GROUP_PURCHASING', 'PRESELL'] as const;
export type PromotionType = (typeof SINGLE_PROMOTION_TYPE)[number];

export interface SinglePromotionData {
  promotionType: PromotionType;
  activity: PromotionActivity;
  /** Sent with the order. */
  activityTag?: string;
  activityPrice: number;
  /** Stock at the promotional price. */
  activityStock: number;
  /** Start and end by the phone's clock, for `useCountDown({ until })`. Some promotions have no end. */
  startsAt: number;
  endsAt?: number;
  isStart: boolean;
  /** Whether it is announced before its start, and whether the announcement has begun. */
  hasPreHeat: boolean;
  isPreHeatStart: boolean;
  /** Whether the item sells at its regular price until the start. */
  limitPreHeat: boolean;
  /** Amount due now for each piece of a pre-sale. */
  presellPay?: number;
}

/** Price and stock of the variant on show, for this user and region. Amounts are in yuan. */
export interface ItemDynamicData {
  sku: ShopSku;
  /** Price without promotion and membership. If points are due as well, only the cash part. NaN if unknown. */
  price: number;
  priceType: ShopSku['priceType'];
  /** Price for paid members, and whether it is lower. */
  memberPrice?: number;
  existMemberPrice: boolean;
  selectedSkuStock: number;
  /** Promotion that changes the price of the item itself. */
  singlePromotion?: SinglePromotionData;
  /** Other promotions of the variant. */
  multiPromotions: PromotionActivity[];
  purchaseAvailabilityTO: PurchaseAvailability;
  deliveryFeeTemplate: { isFree: boolean; shipAmt: number };
  taxRateFee?: number;
  merchantId?: number;
}

export function toDynamicData(now: CurrentSku, { itemInfo }: ItemStaticData, sku: ShopSku): ItemDynamicData {
  const { salePrc = Number.NaN, memberPrc, priceType } = now;
  const isForSale = itemInfo.itemStatus !== 'FROZEN' && itemInfo.status !== 'OFF_SHELF';
  const activities = (now.hitPromotions ?? []).map(toActivity);
  return {
    sku,
    priceType,
    price: priceType === 'POINT' ? (now.cashPrc ?? Number.NaN) : salePrc,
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

/** Returns the promotion that changes the item's price. If there are several, the first one counts. */
function findSinglePromotion(
  activities: PromotionActivity[],
  now: CurrentSku,
): SinglePromotionData | undefined {
  const activity = activities.find(typeOf);
  const promotionType = activity && typeOf(activity);
  if (!promotionType) return undefined;
  const { startAt = 0, expiredAt, preHeatingStartTime, payAmount = 0 } = activity;
  const backendTime = getTimestamp(now.currentTime ?? clock());
  const clockOffset = clock() - backendTime;
  const hasPreHeat = !!preHeatingStartTime && preHeatingStartTime < startAt;
  return {
    promotionType,
    activity,
    hasPreHeat,
    activityTag: activity.code ?? activity.playType,
    activityPrice: payAmount,
    activityStock: now.campaignPurchaseLimit ?? 0,
    startsAt: startAt + clockOffset,
    endsAt: expiredAt && expiredAt + clockOffset,
    isStart: startAt <= backendTime,
    isPreHeatStart: hasPreHeat && preHeatingStartTime <= backendTime,
    limitPreHeat: promotionType === 'STRAIGHT_DOWN' || !!activity.limitPreHeat,
    presellPay: promotionType === 'PRESELL' ? presellPayOf(activity, now) : undefined,
  };
}

function presellPayOf(
  { preSellPayTypeDict, preSellProductList = [], payAmount }: PromotionActivity,
  { id }: CurrentSku,
) {
  if (preSellPayTypeDict !== 'DEPOSIT_PAYMENT') return payAmount ?? 0;
  return preSellProductList.find(({ skuId }) => String(skuId) === String(id))?.preSellDeposit?.value ?? 0;
}
