import type { IconName } from '@/components/icon/icon';
import type { MessageDescriptor } from '@/i18n/intl';
import { themes } from '@/utils/theme';
import type { ItemDynamicData, PromotionType } from './item-data';
import { isNotOnSaleYet, promotionFor } from './offers';

interface PromotionKind {
  name: MessageDescriptor;
  icon: IconName;
  colors: readonly [start: string, end: string];
  ruleTitle: MessageDescriptor;
  /** Environment setting with the id of the article about the rules. */
  ruleArticle: 'presellArticleId' | 'straightDownArticleId' | 'secKillArticleId' | 'groupPurchasingArticleId';
}

/** Promotions that change the price of the item itself. */
export const PROMOTIONS: Record<PromotionType, PromotionKind> = {
  PRESELL: {
    name: { id: 'trade.itemDetail.pormotion.presellLabel', defaultMessage: '预售' },
    icon: 'pre-sale',
    colors: ['#F74414', '#FC7A2C'],
    ruleTitle: { id: 'trade.itemDetail.pormotionDesc.presellLabel', defaultMessage: '预售规则' },
    ruleArticle: 'presellArticleId',
  },
  STRAIGHT_DOWN: {
    name: { id: 'trade.itemDetail.pormotion.downLabel', defaultMessage: '直降' },
    icon: 'fall',
    colors: ['#67E97D', themes.$tagStraightDownBg],
    ruleTitle: { id: 'trade.itemDetail.pormotionDesc.downLabel', defaultMessage: '直降规则' },
    ruleArticle: 'straightDownArticleId',
  },
  SECKILL: {
    name: { id: 'trade.itemDetail.pormotion.secLabel', defaultMessage: '秒杀' },
    icon: 'spike',
    colors: ['#E6B1FF', themes.$tagSeckillBg],
    ruleTitle: { id: 'trade.itemDetail.pormotionDesc.secLabel', defaultMessage: '秒杀规则' },
    ruleArticle: 'secKillArticleId',
  },
  GROUP_PURCHASING: {
    name: { id: 'trade.itemDetail.pormotion.groupLabel', defaultMessage: '拼团' },
    icon: 'group-buying',
    colors: ['#FF3868', '#FF7097'],
    ruleTitle: { id: 'trade.itemDetail.pormotionDesc.groupLabel', defaultMessage: '拼团规则' },
    ruleArticle: 'groupPurchasingArticleId',
  },
};

/** Returns the promotion to announce on the page, with the amount due now for one piece. */
export function findShownPromotion(dynamicData: ItemDynamicData, isPaid?: boolean) {
  const promotion = promotionFor(dynamicData, isPaid);
  if (!promotion?.isStart && !promotion?.isPreHeatStart) return undefined;
  return { ...promotion, price: promotion.presellPay ?? promotion.activityPrice };
}

/** Whether the item has a regular price. It has none during its promotion, or if it can't be bought before. */
export const hasRegularPrice = ({ singlePromotion }: ItemDynamicData) =>
  !singlePromotion || !(singlePromotion.isStart || isNotOnSaleYet(singlePromotion));

/** Returns the current price without the paid membership. */
export const priceWithoutMembership = ({ singlePromotion, price }: ItemDynamicData) =>
  singlePromotion?.isStart ? singlePromotion.activityPrice : price;
