import type { HotWord } from '@/services/types/app';
import type { UserOperation } from '@/services/types/content';
import type { CartEntry } from './cart';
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
  /** Viewed and saved items and liked posts, newest first. */
  operations: Operation[];
  /** Newest first. */
  cart: CartEntry[];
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

/** Items of six shops. One is just below the threshold of a campaign, and some can't be bought any more. */
const LINS_CART: [skuId: number, quantity: number, isSelected?: boolean][] = [
  [3000504, 1],
  [3000601, 1, false],
  [3000401, 1],
  [3000101, 2],
  [3030301, 1],
  [3070401, 1],
  [3070501, 2, false],
  // More than the limit per buyer.
  [3020601, 3],
  // Can't be delivered to the far west.
  [3030701, 1, false],
  // In a flash sale, sold out and no longer on sale.
  [3000301, 1],
  [3001001, 1],
  [3001201, 1],
  // Shops with same-day delivery have a separate cart.
  [3040401, 1],
  [3031301, 1.5],
];

const inCart = ([skuId, quantity, isSelected = true]: (typeof LINS_CART)[number], index: number) => ({
  id: 52_001 + index,
  skuId,
  quantity,
  isSelected,
});

export const mall = {
  world: (): MallWorld => ({
    items: createItems(),
    sold: {},
    groups: createGroups(),
    hotWords: [
      hotWord('登机箱', 'Carry-on', 'PREPOSITION'),
      hotWord('三亚', 'Sanya'),
      hotWord('丽江', 'Lijiang'),
      hotWord('行李额', 'Baggage'),
      hotWord('盲盒飞行家', 'Mystery flight'),
      hotWord('机上热餐', 'Hot meal'),
      hotWord('贵宾休息室', 'Lounge'),
    ],
  }),

  newUser: (): MallAccount => ({ operations: [], cart: [], mallCoupons: [] }),

  lin: (): MallAccount => ({
    operations: [
      ...VIEWED.map((item, index) => operation(50_001 + index, item, 'LOOK', 1 + index * 7)),
      ...SAVED.map((item, index) => operation(50_101 + index, item, 'FAVORITES', 12 + index * 40)),
    ],
    cart: LINS_CART.map(inCart),
    mallCoupons: [
      receive(51_001, 'over99'),
      receive(51_002, 'local'),
      receive(51_003, 'travel'),
      receive(51_004, 'mystery'),
      receive(51_005, 'mystery'),
      receive(51_006, 'mysteryTaste'),
      receive(51_007, 'pass'),
    ],
  }),
};
