import { type AccountWorld, account, type UserAccount } from './seed/account';
import { type ContentAccount, type ContentWorld, content } from './seed/content';
import { type CouponsWorld, coupons } from './seed/coupons';
import { type DistributionWorld, type DistributorAccount, distribution } from './seed/distribution';
import { type FlightsAccount, type FlightsWorld, flights } from './seed/flights';
import { type MallAccount, type MallWorld, mall } from './seed/mall';
import { member } from './seed/member';
import { recallPoints } from './seed/member/point-history';
import type { MemberAccount } from './seed/member/records';
import { type OrderAccount, type OrdersWorld, orders } from './seed/orders';
import { type SiteWorld, site } from './seed/site';
import { type TicketsAccount, type TicketsWorld, tickets } from './seed/tickets';
import { dayOfTravel, type TripsAccount, type TripsWorld } from './seed/trips';

/** Everything the stand-in back end knows. What one address changes, the others see. */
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
  /** The last id that was given away. */
  lastId: number;
}

/** What it knows of one person. */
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

/** How the back end behaves, for looking at slow, failing and empty answers. */
interface Mood {
  /** Milliseconds before each answer. */
  delay: number;
  /** Paths that fail, as a regular expression; the empty text lets all succeed. */
  failing: string;
}

export const nextId = (world: World) => ++world.lastId;

/** What finds the owner of a mobile number. One from abroad keeps its dialling code: China has the same digits. */
export const numberOf = ({ mobile = '', prefix = 86 }: { mobile?: string; prefix?: string | number }) =>
  Number(prefix) === 86 ? mobile : `+${prefix} ${mobile}`;

export const ownerOf = (world: World, number?: string) =>
  world.accounts.find(({ user }) => numberOf(user) === number);

/** Writes a part of the world when somebody first asks for it. */
function writeLater<Whole extends object, Key extends string, Part>(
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

/** A fresh world: the same for every start and every test. Its comments are many, and few tests read them. */
export const createWorld = (): World => writeLater(createMost(), 'comments', content.comments);

const createMost = () => ({
  mood: { delay: 0, failing: '' },
  accounts: createPeople(),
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
  ...dayOfTravel.world(),
});

/** What the first login with a mobile number creates. */
export const createAccount = (id: number, mobile: string, prefix = '86'): Account => ({
  ...account.newcomer(id, mobile, prefix),
  ...content.newcomer(),
  ...distribution.newcomer(),
  ...flights.newcomer(),
  ...mall.newcomer(),
  ...member.newcomer(id, mobile),
  ...orders.newcomer(),
  ...tickets.newcomer(),
  ...dayOfTravel.newcomer(),
});

/** Lin, a member with a past, is who is logged in when a journey asks for nobody else. */
function createPeople() {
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
      ...dayOfTravel.lin(),
    },
    { ...chen, ...distribution.chen(), user: { ...chen.user, nickname: '嘉树' } },
    // Has every card there is, and earns with what she recommends.
    {
      ...zhou,
      ...member.zhou(zhou),
      ...distribution.zhou(),
      user: { ...zhou.user, nickname: '以安' },
    },
  ];
  return people.map(person => ({ ...person, ...recallPoints(person) }));
}
