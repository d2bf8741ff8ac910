import type { IconName } from '@/components/icon/icon';
import type { MessageDescriptor } from '@/i18n/intl';
import { themes } from '@/utils/theme';
import type { ItemDynamicData, PromotionType } from './item-data';
import { isAwaited, promotionFor } from './offers';

interface PromotionKind {
  name: MessageDescriptor;
  icon: IconName;
  /** From left to right. */
  colors: readonly [start: string, end: string];
  ruleTitle: MessageDescriptor;
  /** Where the environment names the article with its rules. */
  ruleArticle: 'presellArticleId' | 'straightDownArticleId' | 'secKillArticleId' | 'groupPurchasingArticleId';
}

/** What changes the price of an item itself. */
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

/** The promotion that the page announces, with what is paid at once for a piece. */
export function findShownPromotion(dynamicData: ItemDynamicData, isPaid?: boolean) {
  const promotion = promotionFor(dynamicData, isPaid);
  if (!promotion?.isStart && !promotion?.isPreHeatStart) return undefined;
  return { ...promotion, price: promotion.presellPay ?? promotion.activityPrice };
}

/** Whether the item sells at a price of its own: not while its promotion runs, or waits for its start alone. */
export const hasOrdinaryPrice = ({ singlePromotion }: ItemDynamicData) =>
  !singlePromotion || !(singlePromotion.isStart || isAwaited(singlePromotion));

/** What a piece costs now without the paid membership. */
export const priceForOthers = ({ singlePromotion, price }: ItemDynamicData) =>
  singlePromotion?.isStart ? singlePromotion.activityPrice : price;
