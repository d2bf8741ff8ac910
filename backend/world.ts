import { type AccountWorld, account, type UserAccount } from './seed/account';
import { type ContentAccount, type ContentWorld, content } from './seed/content';
import { type CouponsWorld, coupons } from './seed/coupons';
import { type DistributionWorld, type DistributorAccount, distribution } from './seed/distribution';
import { type FlightsAccount, type FlightsWorld, flights } from './seed/flights';
import { type MallAccount, type MallWorld, mall } from './seed/mall';
import { member } from './seed/member';
import { createPointHistory } from './seed/member/point-history';
import type { MemberAccount } from './seed/member/records';
import { type OrderAccount, type OrdersWorld, orders } from './seed/orders';
import { type SiteWorld, site } from './seed/site';
import { type TicketsAccount, type TicketsWorld, tickets } from './seed/tickets';
import { type TripsAccount, type TripsWorld, trips } from './seed/trips';

/** All data of the stand-in back end. */
export interface World
  extends AccountWorld,
    ContentWorld,
    CouponsWorld,
    DistributionWorld,
    FlightsWorld,
    MallWorld,
    OrdersWorld,
    SiteWorld,
    TicketsWorld,
    TripsWorld {
  mood: Mood;
  accounts: Account[];
  /** Last id that was assigned. */
  lastId: number;
}

/** All data of one user. */
export interface Account
  extends UserAccount,
    ContentAccount,
    DistributorAccount,
    FlightsAccount,
    MallAccount,
    MemberAccount,
    OrderAccount,
    TicketsAccount,
    TripsAccount {}

/** Simulates slow and failing responses. */
interface Mood {
  /** Delay of each response, in milliseconds. */
  delay: number;
  /** Paths that fail, as a regular expression. "" for none. */
  failing: string;
}

export const nextId = (world: World) => ++world.lastId;

/**
 * Returns a mobile number that identifies its owner. Foreign numbers include the dialling code, because a Chinese
 * number can have the same digits.
 */
export const numberOf = ({ mobile = '', prefix = 86 }: { mobile?: string; prefix?: string | number }) =>
  Number(prefix) === 86 ? mobile : `+${prefix} ${mobile}`;

export const ownerOf = (world: World, number?: string) =>
  world.accounts.find(({ user }) => numberOf(user) === number);

/** Defines a property that is created on first access. */
function defineLazy<Whole extends object, Key extends string, Part>(
  whole: Whole,
  key: Key,
  write: (whole: Whole) => Part,
) {
  const keep = (value: Part) =>
    Object.defineProperty(whole, key, { value, writable: true, enumerable: true, configurable: true });
  Object.defineProperty(whole, key, {
    get: () => (keep(write(whole)) as Record<Key, Part>)[key],
    set: keep,
    enumerable: true,
    configurable: true,
  });
  return whole as Whole & Record<Key, Part>;
}

/**
 * Creates the initial data, the same for every start and test. The comments are created on first access: there are
 * many, and few tests read them.
 */
export const createWorld = (): World => defineLazy(createBaseWorld(), 'comments', content.comments);

const createBaseWorld = () => ({
  mood: { delay: 0, failing: '' },
  accounts: createAccounts(),
  lastId: 100_000,
  ...account.world(),
  ...content.world(),
  ...coupons.world(),
  ...distribution.world(),
  ...flights.world(),
  ...mall.world(),
  ...orders.world(),
  ...site.world(),
  ...tickets.world(),
  ...trips.world(),
});

/** Creates the account for a new mobile number. */
export const createAccount = (id: number, mobile: string, prefix = '86'): Account => ({
  ...account.newUser(id, mobile, prefix),
  ...content.newUser(),
  ...distribution.newUser(),
  ...flights.newUser(),
  ...mall.newUser(),
  ...member.newUser(id, mobile),
  ...orders.newUser(),
  ...tickets.newUser(),
  ...trips.newUser(),
});

/** The first account, Lin, is the default user of tests and journeys. */
function createAccounts() {
  const lin = createAccount(1001, '13900001001');
  const chen = createAccount(1002, '13900001002');
  const zhou = createAccount(1003, '13900001003');
  const people: Account[] = [
    {
      ...lin,
      ...account.lin(lin),
      ...content.lin(),
      ...distribution.lin(),
      ...flights.lin(),
      ...mall.lin(),
      ...member.lin(lin),
      ...orders.lin(),
      ...tickets.lin(),
      ...trips.lin(),
    },
    { ...chen, ...distribution.chen(), user: { ...chen.user, nickname: '嘉树' } },
    // Has all member cards and earns commissions.
    {
      ...zhou,
      ...member.zhou(zhou),
      ...distribution.zhou(),
      user: { ...zhou.user, nickname: '以安', avatar: '/pictures/posts/lake-bicycle.webp' },
    },
  ];
  return people.map(person => ({ ...person, ...createPointHistory(person) }));
}
