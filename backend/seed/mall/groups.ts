import type { GroupRecord } from '@/services/types/trade/orders';
import { promotionIdOf } from './promotions';

const HOUR = 3600_000;

/** Buyers who get a lower price together. */
export interface BuyingGroup {
  id: number;
  itemId: number;
  skuId: number;
  /** So many it needs, and until when. */
  people: number;
  until: number;
  /** The one who opened it comes first. */
  members: { id: number; name: string; icon?: string; orderId?: number; lineId?: number }[];
}

const member = (id: number, name: string, face: string) => ({
  id,
  name,
  icon: `/pictures/posts/${face}.webp`,
});

/** Groups that others opened: one has just become full. */
export const createGroups = (): BuyingGroup[] => [
  {
    ...{ id: 60_001, itemId: 30202, skuId: 3020201, people: 3, until: Date.now() + 26 * HOUR },
    members: [member(1103, '靠窗座位37A', 'window-coffee')],
  },
  {
    ...{ id: 60_002, itemId: 30202, skuId: 3020201, people: 3, until: Date.now() + 5 * HOUR },
    members: [member(1106, '云上小满', 'panda'), member(1108, 'Nora', 'beach-sunset')],
  },
  {
    ...{ id: 60_003, itemId: 30202, skuId: 3020201, people: 3, until: Date.now() + HOUR / 4 },
    members: [
      member(1107, '带娃看世界', 'kid-window'),
      member(1104, '老周去看海', 'seagulls'),
      member(1101, '山风', 'snow-mountain'),
    ],
  },
];

export const isFull = ({ members, people }: BuyingGroup) => members.length >= people;
export const isOpen = (group: BuyingGroup, now = Date.now()) => now < group.until;

export function toGroupRecord({ id, itemId, people, until, members }: BuyingGroup): GroupRecord {
  return {
    id,
    promotionId: promotionIdOf(itemId),
    groupThreshold: people,
    joinGroupNum: members.length,
    groupExpiredAt: until,
    groupPersonList: members.map((person, index) => ({
      id: person.id,
      ownerId: person.id,
      name: person.name,
      icon: person.icon,
      groupPersonIdentity: index ? 'JOINER' : 'SPONSOR',
      businessId: person.orderId,
    })),
  };
}
