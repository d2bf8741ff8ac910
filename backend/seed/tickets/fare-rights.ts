import type { AnclProduct } from '@/services/types/flight/ancillaries';
import type { OrderAnclProduct } from '@/services/types/flight/orders';
import { DAY } from '@/utils/constants/durations';
import { Refusal } from '../../refusal';
import { chinaTime, dayIn } from '../china-time';
import type { FlightsAccount } from '../flights';
import type { Fare } from '../flights/fares';
import { findDepartures } from '../flights/journeys';
import { ageOn } from '../flights/travellers';
import { runningCards } from '../member/cards';
import type { MemberAccount } from '../member/records';
import { hasRight } from '../member/rights';
import { type BookedPassenger, type BookedTicket, type TicketOrder, ticketsOf } from './records';

/** The user who books. */
export type Buyer = MemberAccount & Pick<FlightsAccount, 'region'> & { ticketOrders: TicketOrder[] };

/** A fare of a flight. Without `key` it stands for an offer in general. */
interface Choice {
  key?: string;
  fare: Pick<Fare, 'promoCode' | 'certified' | 'ticketType'>;
}

/** A requirement for member fares, which are only for the member. */
interface Right {
  covers: (fare: Choice['fare']) => boolean;
  isHeld: (buyer: Buyer, choice: Choice) => boolean;
  withChildren?: boolean;
  /** Maximum number of orders per year. */
  times?: number;
  missing: Refusal;
}

const isCertified = ({ member }: Buyer) => member.verifyStatus === 'SUCCESS';
const isMonthly = (code: string) => ['PL01', 'PLN01'].includes(code);

const REGION: Right = {
  covers: ({ ticketType }) => ticketType === 'QYZK',
  isHeld: ({ region }, { key }) =>
    !!region?.isActive &&
    findDepartures(key).every(({ from, to }) =>
      [from, to].every(({ cityCode }) => [region.from, region.to].includes(cityCode)),
    ),
  times: 2,
  missing: new Refusal(
    '4106',
    '您未激活该航线的区域航线权益',
    'You haven’t activated the discount for this route',
  ),
};

const RIGHTS: Right[] = [
  REGION,
  {
    covers: ({ promoCode }) => isMonthly(promoCode),
    isHeld: ({ member }) => runningCards(member).length > 0,
    withChildren: true,
    missing: new Refusal(
      '4108',
      '该价格仅限PLUS会员本人购买，请选择其他价格或先开通PLUS会员',
      'This price is for PLUS members. Please choose another, or get a PLUS card first.',
    ),
  },
  {
    covers: ({ promoCode }) => promoCode.startsWith('PL') && !isMonthly(promoCode),
    isHeld: ({ member }) => runningCards(member).some(({ cardType }) => cardType === 'YEAR'),
    withChildren: true,
    missing: new Refusal(
      '4108',
      '该价格仅限PLUS年卡会员本人购买，请选择其他价格或先开通PLUS年卡',
      'This price is for holders of a yearly PLUS card. Please choose another, or get the card first.',
    ),
  },
  {
    covers: ({ promoCode }) => promoCode === 'ZXRZHYJ',
    isHeld: buyer => isCertified(buyer) && chinaTime(buyer.certifiedAt ?? 0) < dayIn(0),
    withChildren: true,
    times: 1,
    missing: new Refusal(
      '4109',
      '该价格仅限认证会员购买，完成会员认证后次日起可预订',
      'Verified members can buy this price from the day after their identity check',
    ),
  },
  {
    covers: ({ certified }) => !!certified,
    isHeld: isCertified,
    missing: new Refusal('4109', '该价格仅限认证会员购买', 'This price is for verified members'),
  },
];

const INACTIVE_STATUSES: (string | undefined)[] = ['CANCELLED', 'CHANGED', 'REFUNDING', 'REFUND'];

/** Returns the remaining number of orders this year. Cancelled and refunded ones don't count. */
function leftOf({ covers, times = Number.POSITIVE_INFINITY }: Right, { ticketOrders }: Buyer) {
  const used = ticketOrders.filter(
    order =>
      order.own.bookedAt > Date.now() - 365 * DAY &&
      order.own.seats.some(({ fare }) => covers(fare)) &&
      ticketsOf(order).some(({ status }) => !INACTIVE_STATUSES.includes(status)),
  );
  return Math.max(0, times - used.length);
}

/** Remaining round trips with the regional discount. */
export const regionalTripsOf = (buyer: Buyer) => leftOf(REGION, buyer);

type Person = Pick<BookedPassenger, 'passengerInfo'>;
type Extra = OrderAnclProduct & Pick<AnclProduct, 'userIdentities'>;

/** Whether the only passengers are the member and, if allowed, children. */
const isOwn = ({ member }: Buyer, people: Person[], withChildren = false) =>
  people.every(
    ({ passengerInfo: { type = '', documentInfo } }) =>
      (!!documentInfo?.docId && documentInfo.docId === member.memberVerifyDO?.idNumber) ||
      (withChildren && ['CHD', 'INF'].includes(type)),
  );

/** Passenger types that are too old for the fare of infants and of children. */
const TOO_OLD: Record<string, (string | undefined)[]> = { INF: ['CHD', 'ADT'], CHD: ['ADT'] };

/** Finds a child or infant who will be too old for that fare on the day of the flight. */
export const findTooOld = <Somebody extends Person>(people: Somebody[], date: string) =>
  people.find(({ passengerInfo: { type = '', birthDate } }) =>
    TOO_OLD[type]?.includes(ageOn(date, { birthday: birthDate }).passengerType),
  );

/**
 * Returns why these fares aren't available to the user or passengers, if so. Used by searches, bookings and changes.
 */
export function findFareRefusal(buyer: Buyer | undefined, choices: Choice[], people: Person[] = []) {
  const [departure] = findDepartures(choices[0]?.key);
  if (departure && findTooOld(people, departure.departDate)) {
    return new Refusal(
      '4112',
      '部分乘机人已超过儿童票或婴儿票的年龄，请重新选择乘机人',
      'Some passengers are too old for a child’s or an infant’s fare. Please choose the passengers again.',
    );
  }
  for (const right of RIGHTS) {
    const covered = choices.filter(({ fare }) => right.covers(fare));
    if (!covered.length) continue;
    if (!buyer || !covered.every(choice => right.isHeld(buyer, choice))) return right.missing;
    if (!leftOf(right, buyer))
      return new Refusal('4107', '您的优惠机票次数已用完', 'You’ve used all your flights at this discount');
    if (!isOwn(buyer, people, right.withChildren)) {
      return right.withChildren
        ? new Refusal(
            '4110',
            '该价格仅限会员本人购买，可携带儿童婴儿，请重新选择乘机人',
            'This price is for yourself, with children and infants. Please choose the passengers again.',
          )
        : new Refusal(
            '4110',
            '该价格仅限会员本人购买，请重新选择乘机人',
            'This price is for yourself alone. Please choose the passengers again.',
          );
    }
  }
}

const isForMembers = ({ userIdentities, status }: Extra) =>
  !!userIdentities?.length && (status === 'BOOKED' || status === 'TICKETED');

export const hasMembersExtra = ({ orderAnclProducts }: BookedTicket) => orderAnclProducts.some(isForMembers);

/** Whether the passenger can have these extras on a flight. At most one can be a member extra. */
export function mayHaveExtras(buyer: Buyer, passenger: Person, extras: Extra[]) {
  const [extra, ...more] = extras.filter(isForMembers);
  if (!extra) return true;
  const { count, userIdentities = [] } = extra;
  return (
    !more.length &&
    count === 1 &&
    userIdentities.some(code => hasRight(buyer, code)) &&
    isOwn(buyer, [passenger])
  );
}
