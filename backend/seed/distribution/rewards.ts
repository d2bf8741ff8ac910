import type { DistributeReward } from '@/services/types/item-detail';
import type { MallItem } from '../mall/items';

/** Value of the reward for an item, in yuan. 0 for flights, gifts and items that only cost points. */
export const worthOf = ({ businessType, promotionPrice, isHidden }: MallItem) =>
  businessType !== 'NORMAL' || isHidden || promotionPrice < 30 ? 0 : Math.round(promotionPrice * 5) / 100;

/** Returns the reward as it is paid. 100 points are ¥1. Senior distributors get a third more. */
export function rewardOf(item: MallItem, isSenior = false): DistributeReward {
  const worth = worthOf(item) * (isSenior ? 1.33 : 1);
  if (!worth) return {};
  const rewardType = (['CASH', 'CASH', 'POINTS', 'COUPON'] as const)[item.id % 4];
  const cents = Math.round(worth * 100);
  return { reward: rewardType === 'POINTS' ? cents : cents / 100, rewardType };
}
