import type { DistributeReward } from '@/services/types/item-detail';
import type { MallItem } from '../mall/items';

/** In yuan, what a recommendation of the item is worth. Nothing for flights, gifts and what costs only points. */
export const worthOf = ({ businessType, promotionPrice, isHidden }: MallItem) =>
  businessType !== 'NORMAL' || isHidden || promotionPrice < 30 ? 0 : Math.round(promotionPrice * 5) / 100;

/** The same as it is paid: in points it is a hundred for a yuan. Senior recommenders earn a third more. */
export function rewardOf(item: MallItem, isSenior = false): DistributeReward {
  const worth = worthOf(item) * (isSenior ? 1.33 : 1);
  if (!worth) return {};
  const rewardType = (['CASH', 'CASH', 'POINTS', 'COUPON'] as const)[item.id % 4];
  const cents = Math.round(worth * 100);
  return { reward: rewardType === 'POINTS' ? cents : cents / 100, rewardType };
}
