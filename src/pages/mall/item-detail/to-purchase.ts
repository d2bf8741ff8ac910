/*
 * Turns the state of the item page and the pressed offer into the data that the confirmation page
 * receives. toPurchase builds one order line and spreads in the parts that apply only under
 * conditions: the campaign and the reward in the line, and the presale and group fields beside it.
 * joinGroup and rewardFor decide on two of these parts and return a falsy value when there is
 * nothing to add, which a spread ignores.
 */
import type { Id } from '@/services/types/query';
import { SHOP_TYPE } from '@/utils/constants/items';
import { ORDER_SOURCE } from '@/utils/constants/trade';
import { getReceiveLocation } from '@/utils/delivery-region';
import type { Purchase } from '@/utils/purchase';
import type { ItemDetail, PurchaseSource } from './item-context';

export interface PurchaseRequest {
  quantity: number;
  /** Action for which the sheet was open. */
  source?: PurchaseSource;
  /** Group to join. */
  groupId?: Id;
}

type Item = Pick<ItemDetail, 'staticData' | 'dynamicData' | 'addressInfo' | 'distributeConfig' | 'link'>;

/** Builds the purchase for the confirmation page. */
export function toPurchase(item: Item, { quantity, source, groupId }: PurchaseRequest): Purchase {
  const { staticData, dynamicData, addressInfo, link } = item;
  const { site, itemInfo } = staticData;
  const { sku, singlePromotion } = dynamicData;
  const isAlone = source === 'buy-now-origin';
  // A promotion that hasn't started counts as none for the campaign, group and presale fields.
  // Only activityTag reads singlePromotion itself, so it is sent before the start, too.
  const running = singlePromotion?.isStart ? singlePromotion : undefined;
  // Buying alone during a running group promotion sends no campaignId, no activityTag and
  // isGroupPurchasing false.
  const joined = isAlone ? undefined : running;
  const isGroup = running?.promotionType === 'GROUP_PURCHASING';
  return {
    orderLineList: [
      {
        shopSkuId: sku.id,
        tradeQty: quantity,
        orderedQty: quantity,
        businessType: itemInfo.businessType,
        ...(joined && { campaignId: joined.activity.id, piscesBenefitId: joined.activity.benefitId }),
        ...rewardFor(item),
      },
    ],
    orderSource: link.isLive ? ORDER_SOURCE.live : ORDER_SOURCE.pdp,
    locationList: getReceiveLocation(addressInfo),
    tradeType: site.tradeType === 'CROSS-BORDER' ? 'cbe' : site.shopType === SHOP_TYPE.o2o ? 'o2o' : 'bbc',
    activityTag: isGroup && isAlone ? undefined : singlePromotion?.activityTag,
    ...(running?.promotionType === 'PRESELL' && { preSellPayTypeDict: running.activity.preSellPayTypeDict }),
    ...(isGroup && joinGroup(source, groupId)),
  };
}

/** Without an id, a new group is opened. */
function joinGroup(source?: PurchaseSource, groupId?: Id) {
  if (source === 'buy-now-origin') return { isGroupPurchasing: false };
  if (source === 'group-purchase-buy') return { isGroupPurchasing: true, groupPurchasingId: null };
  const joins = source === 'group-purchase-selected' || source === 'group-purchase-shared';
  // With another source, this is false and the purchase gets no group fields.
  return joins && { isGroupPurchasing: true, groupPurchasingId: Number(groupId) };
}

/** Returns who earns a reward for the purchase. */
function rewardFor({ staticData, distributeConfig: { rewardMode }, link: { dId } }: Item) {
  if (!staticData.isDistributionItem) return undefined;
  if (rewardMode !== 'SHARE_LINK') return { distributeRewardMode: rewardMode };
  // A shared link earns a reward only if it names a distributor. Without dId, even the mode is
  // left out.
  return dId ? { distributeRewardMode: rewardMode, distributorId: dId } : undefined;
}
