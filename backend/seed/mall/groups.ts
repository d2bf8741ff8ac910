import type { GroupRecord, GroupStatus } from '@/services/types/trade/orders';
import { HOUR, MINUTE } from '@/utils/constants/durations';
import { type Promotion, promotionIdOf } from './promotions';

/** A group purchase. */
export interface BuyingGroup {
  id: number;
  itemId: number;
  skuId: number;
  /** Required number of members. */
  people: number;
  until: number;
  /** Time when the last member joined. */
  fullAt?: number;
  /** Time when the next simulated member joins. */
  nextAt?: number;
  isForFriends?: boolean;
  /** Succeeds at the end of its time, even if it isn't full. */
  succeedsAnyway?: boolean;
  /** The first member opened the group. */
  members: GroupMember[];
}

interface GroupMember {
  /** Id of the user. */
  id: number;
  name: string;
  icon?: string;
  orderId?: number;
  lineId?: number;
}

const member = (id: number, name: string, face?: string) => ({
  id,
  name,
  icon: face && `/pictures/posts/${face}.webp`,
});

const lin = (orderId: number): GroupMember => ({
  id: 1001,
  name: '晓航',
  orderId,
  lineId: orderId + 1,
});

/** Open groups of others, one that has just become full, and two of Lin's, one of which failed. */
export const createGroups = (): BuyingGroup[] => [
  {
    id: 60_001,
    itemId: 30202,
    skuId: 3020201,
    people: 3,
    until: Date.now() + 26 * HOUR,
    members: [member(1103, '靠窗座位37A')],
  },
  {
    id: 60_002,
    itemId: 30202,
    skuId: 3020201,
    people: 3,
    until: Date.now() + 5 * HOUR,
    members: [member(1106, '云上小满', 'panda'), member(1108, 'Nora', 'beach-sunset')],
  },
  {
    id: 60_003,
    itemId: 30202,
    skuId: 3020201,
    people: 3,
    until: Date.now() + HOUR / 4,
    fullAt: Date.now(),
    members: [
      member(1107, '带娃看世界', 'kid-window'),
      member(1104, '老周去看海', 'seagulls'),
      member(1101, '山风', 'snow-mountain'),
    ],
  },
  {
    id: 60_011,
    itemId: 30202,
    skuId: 3020201,
    people: 3,
    until: Date.now() + 21 * HOUR,
    members: [lin(70_803), member(1109, '阿雅', 'lake-dawn')],
  },
  {
    id: 60_012,
    itemId: 30202,
    skuId: 3020201,
    people: 3,
    until: Date.now() - 24 * HOUR,
    members: [member(1105, '半山听雨', 'karst-river'), lin(70_903)],
  },
];

export const isFull = ({ members, people }: BuyingGroup) => members.length >= people;
export const isOpen = (group: BuyingGroup, now = Date.now()) => now < group.until;

export function join(group: BuyingGroup, newMember: GroupMember, now = Date.now()) {
  group.members.push(newMember);
  group.fullAt ??= isFull(group) ? now : undefined;
  // Simulated members join one by one, but not in groups for friends.
  group.nextAt = isFull(group) || group.isForFriends ? undefined : now + 2 * MINUTE;
}

const SIMULATED_MEMBERS = [
  member(1111, '慢慢走的阿黎', 'old-town-night'),
  member(1112, 'Kevin', 'desert-camel'),
  member(1113, '一碗米线', 'noodle-bowl'),
  member(1114, '橙子汽水', 'coconut-dessert'),
];

/** Adds the next simulated member when its time has come. */
export function addSimulatedMember(group: BuyingGroup, now = Date.now()) {
  const newMember = SIMULATED_MEMBERS[group.members.length % SIMULATED_MEMBERS.length];
  if (newMember && group.nextAt && now >= group.nextAt && isOpen(group, now)) join(group, newMember, now);
}

/** Opens a group. Members are added after they paid. */
export const openGroup = (
  id: number,
  skuId: number,
  { people = 2, isForFriends }: Promotion,
): BuyingGroup => ({
  id,
  skuId,
  itemId: Math.floor(skuId / 100),
  people,
  isForFriends,
  until: Date.now() + 24 * HOUR,
  members: [],
});

/** Returns when the group succeeded, if it did. */
export const succeededAt = (group: BuyingGroup, now = Date.now()) =>
  group.fullAt ?? (group.succeedsAnyway && !isOpen(group, now) ? group.until : undefined);

export const groupStatusOf = (group: BuyingGroup, now = Date.now()): GroupStatus =>
  succeededAt(group, now) ? 'SUCCESS' : isOpen(group, now) ? 'PROCESS' : 'EXPIRED';

export function toGroupRecord(group: BuyingGroup): GroupRecord {
  const { id, itemId, people, until, members, succeedsAnyway } = group;
  return {
    id,
    promotionId: promotionIdOf(itemId),
    groupThreshold: people,
    joinGroupNum: members.length,
    groupExpiredAt: until,
    groupStatus: groupStatusOf(group),
    isExpiredAutomaticGroupPurchased: succeedsAnyway,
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
