import type { DistributeReward } from '@/services/types/item-detail';
import type { MallItem } from '../mall/items';

/** In yuan, what a recommendation of the item earns. Nothing for flights, gifts and what costs only points. */
export function rewardOf({ id, businessType, promotionPrice, isHidden }: MallItem): DistributeReward {
  if (businessType !== 'NORMAL' || isHidden || promotionPrice < 30) return {};
  const rewardType = (['CASH', 'CASH', 'POINTS', 'COUPON'] as const)[id % 4];
  return { reward: Math.round(promotionPrice * 5) / 100, rewardType };
}
