import type { HotWord } from '@/services/types/app';
import type { UserOperation } from '@/services/types/content';
import { type OwnedCoupon, receive } from './coupons';
import { type BuyingGroup, createGroups } from './groups';
import { createItems, type MallItem } from './items';
import type { Sold } from './stock';

export interface MallWorld {
  items: MallItem[];
  sold: Sold;
  groups: BuyingGroup[];
  hotWords: HotWord[];
}

export interface Operation extends UserOperation {
  id: number;
  targetId: number;
  updatedAt: number;
}

export interface MallAccount {
  /** Items viewed and saved, posts liked. The newest is the first. */
  operations: Operation[];
  cartCount: number;
  mallCoupons: OwnedCoupon[];
}

const operation = (id: number, targetId: number, opType: string, hoursAgo: number) => ({
  id,
  targetId,
  targetType: 'ITEM',
  opType,
  updatedAt: Date.now() - hoursAgo * 3600_000,
});

const hotWord = (key: string, english: string, type = 'HOT_WORD') => ({
  type,
  key,
  english: { key: english },
});

const VIEWED = [30001, 30005, 30007, 30011, 30003, 30012, 30010, 30009, 30004, 30006, 30002, 30008];
const SAVED = [30004, 30001, 30012, 30006];

export const mall = {
  world: (): MallWorld => ({
    items: createItems(),
    sold: {},
    groups: createGroups(),
    hotWords: [
      hotWord('特价机票', 'Special fares', 'PREPOSITION'),
      hotWord('三亚', 'Sanya'),
      hotWord('丽江', 'Lijiang'),
      hotWord('行李额', 'Baggage'),
      hotWord('盲盒飞行家', 'Mystery flight'),
      hotWord('机上热餐', 'Hot meal'),
      hotWord('贵宾休息室', 'Lounge'),
    ],
  }),

  newcomer: (): MallAccount => ({ operations: [], cartCount: 0, mallCoupons: [] }),

  lin: (): MallAccount => ({
    operations: [
      ...VIEWED.map((item, index) => operation(50_001 + index, item, 'LOOK', 1 + index * 7)),
      ...SAVED.map((item, index) => operation(50_101 + index, item, 'FAVORITES', 12 + index * 40)),
    ],
    cartCount: 3,
    mallCoupons: [receive(51_001, 'over99'), receive(51_002, 'local'), receive(51_003, 'travel')],
  }),
};
