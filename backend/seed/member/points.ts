/*
 * Keeps the points of a member: the balance, the records behind it, and the claims for missing
 * flight points. A record starts in movement and enters the account through movePoints, which
 * changes the balance in the same step. An order first reserves points with holdPoints, then
 * either spendHeldPoints or returnPoints closes the reservation, found again by its order code.
 * Expiry isn't stored as a change; it is worked out from the records when asked for. Claims also
 * get their state from their age, and settleClaims has to run before their points count.
 */
import type { PointClaim, PointRecord, PointTransaction } from '@/services/types/member';
import { DAY, MINUTE } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import { chinaTime } from '../china-time';
import { pointsFor } from '../flights/fares';
import type { BookedTrip } from '../flights/trips';
import { sum } from '../money';
import type { Claim, MemberAccount, PointMovement } from './records';

/** Reasons for transactions, with the English text and the type in the app. */
const REASONS: Record<string, [english: string, kind: string]> = {
  邀请好友奖励: ['Reward for inviting a friend', 'ACTIVITY_REWARD'],
  招募活动奖励: ['Campaign reward', 'ACTIVITY_REWARD'],
  受邀认证奖励: ['Welcome reward', 'ACTIVITY_REWARD'],
  白金卡会员升级礼: ['Welcome to Platinum', 'GRANT'],
  机票订单抵扣: ['Used for a flight', 'POINT_DEDUCTION'],
  机票订单退回: ['Returned from a flight', 'POINT_DEDUCTION_RETURN'],
  附加服务退订: ['Returned from an extra', 'POINT_DEDUCTION_RETURN'],
  商城购物抵扣: ['Used in the mall', 'SHOPPING'],
  商城订单退回: ['Returned from the mall', 'ORDER_CANCEL'],
  商城售后退回: ['Refunded for a return', 'REFUND'],
  精选笔记奖励: ['Reward for a post', 'ACTIVITY_REWARD'],
  银卡会员升级礼: ['Welcome to Silver', 'GRANT'],
  积分补登: ['Claimed for a flight', 'FLIGHT'],
  历年累积: ['Earned in previous years', 'GRANT'],
};

/** Refunded points keep their old expiry date. */
const RETURNS = ['POINT_DEDUCTION_RETURN', 'ORDER_CANCEL', 'REFUND'];
/**
 * Reasons outside the table, such as the route of a flight, count as FLIGHT.
 */
const kindOf = ({ transDetailReason = '' }: PointRecord) => REASONS[transDetailReason]?.[1] ?? 'FLIGHT';

/**
 * Builds a record without touching an account. The sign of the points becomes the direction: -860
 * gives DOWN with an amount of 860.
 */
export function movement(
  transDetailReason: string,
  points: number,
  tradeDate: number,
  purpose?: string,
): PointMovement {
  const [english = transDetailReason] = REASONS[transDetailReason] ?? [];
  // Only newly earned points expire, after 730 days. Spent and returned points have no expiry
  // date, which is how expiringWithin tells them apart.
  const isNew = !RETURNS.includes(kindOf({ transDetailReason }));
  const isEarned = points > 0;
  return bilingual(
    {
      id: tradeDate,
      operateTypeDict: isEarned ? 'UP' : 'DOWN',
      transDetailReason,
      totalAmt: Math.abs(points),
      tradeDate,
      expireDate: isEarned && isNew ? tradeDate + 730 * DAY : undefined,
      transDetailStatusDict: 'EFFECTIVE',
      purpose,
    },
    { transDetailReason: english },
  );
}

type PointsOwner = Pick<MemberAccount, 'member' | 'pointRecords'>;

/**
 * Changes the balance alone. Callers must add or cancel a record of the same amount, or the
 * balance no longer equals the sum of the records.
 */
function changeBalance({ member }: PointsOwner, points: number) {
  const { availableAmt = 0 } = member.pointAccount ?? {};
  member.pointAccount = { ...member.pointAccount, availableAmt: availableAmt + points };
}

/** All changes of points use this function, so that the balance equals the sum of the records. */
export function movePoints(account: PointsOwner, points: number, reason: string, purpose?: string) {
  if (!points) return;
  changeBalance(account, points);
  const { pointRecords } = account;
  // New records go to the front, and holdPoints relies on this. The length is part of the id
  // because several changes can happen within one millisecond.
  pointRecords.unshift({
    ...movement(reason, points, Date.now(), purpose),
    id: Date.now() + pointRecords.length,
  });
}

/**
 * Finds only open reservations: once paid or cancelled, a record no longer matches.
 */
const heldFor = ({ pointRecords }: PointsOwner, order: string) =>
  pointRecords.filter(each => each.purpose === order && each.transDetailStatusDict === 'FROZEN');

/** Reserves points for an unpaid order. */
export function holdPoints(account: PointsOwner, points: number, reason: string, order: string) {
  // Without this return, movePoints would add nothing and the code below would freeze an older,
  // unrelated record.
  if (!points) return;
  // The points leave the balance now, so they can't be spent twice while the order is unpaid.
  movePoints(account, -points, reason, order);
  const [held] = account.pointRecords;
  if (held) held.transDetailStatusDict = 'FROZEN';
}

/** Spends the reserved points after the payment. */
export function spendHeldPoints(account: PointsOwner, order: string) {
  // The balance stays as it is, since holdPoints has already deducted the points.
  for (const held of heldFor(account, order)) held.transDetailStatusDict = 'EFFECTIVE';
}

/** Returns points: cancels the reservation of an unpaid order, or refunds a paid one. */
export function returnPoints(account: PointsOwner, points: number, reason: string, order: string) {
  const held = heldFor(account, order);
  // Without an open reservation the points were really spent, so a new record brings them back.
  if (!held.length) return movePoints(account, points, reason, order);
  // The whole reservation is released here, whatever amount was passed in. A cancelled record no
  // longer counts in the sum, so its amount goes back to the balance without a new record.
  for (const each of held) {
    each.transDetailStatusDict = 'CANCEL';
    changeBalance(account, each.totalAmt ?? 0);
  }
}

export const frozenPoints = ({ pointRecords }: PointsOwner) =>
  pointRecords
    .filter(({ transDetailStatusDict }) => transDetailStatusDict === 'FROZEN')
    .reduce((sum, { totalAmt = 0 }) => sum + totalAmt, 0);

/**
 * Cuts the time down to its date and leaves a missing time undefined.
 */
const dayOf = (time?: number | string) =>
  time === undefined ? undefined : chinaTime(Number(time)).slice(0, 10);

export const signed = ({ operateTypeDict, totalAmt = 0 }: PointMovement) =>
  operateTypeDict === 'UP' ? totalAmt : -totalAmt;

/** Returns the points that expire within `days`, by record. The oldest are spent first. */
function expiringWithin(records: PointMovement[], days: number) {
  const brought = records.filter(({ expireDate }) => expireDate !== undefined);
  // Frozen records stay in and count as spent; cancelled ones don't.
  const others = records.filter(each => !brought.includes(each) && each.transDetailStatusDict !== 'CANCEL');
  // Returned points offset spending: 860 spent and 300 returned leave 560 to take from the earned
  // points.
  let spent = Math.max(0, -sum(others.map(signed)));
  // The records themselves are the keys, so toTransactions can look them up directly.
  const left = new Map<PointMovement, number>();
  // Spending uses up the earliest expiry first. With 300 spent, 500 points expiring in 10 days
  // keep 200, and these are reported for a limit of 30 days. A later record of 2,000 stays whole,
  // but is beyond the limit. The sort works on the filtered copy, so the account's order is kept.
  for (const record of brought.sort((one, other) => Number(one.expireDate) - Number(other.expireDate))) {
    const { totalAmt = 0, expireDate } = record;
    const used = Math.min(spent, totalAmt);
    spent -= used;
    if (used < totalAmt && Number(expireDate) < Date.now() + days * DAY) left.set(record, totalAmt - used);
  }
  return left;
}

export const expiringPoints = ({ pointRecords }: PointsOwner, days: number) =>
  sum([...expiringWithin(pointRecords, days).values()]);

/** Converts the records for the points page. */
export function toTransactions({ pointRecords }: PointsOwner): PointTransaction[] {
  const expiring = expiringWithin(pointRecords, 30);
  return pointRecords.map(record => toTransaction(record, expiring.has(record)));
}

function toTransaction(record: PointMovement, willExpired: boolean): PointTransaction {
  const { transDetailStatusDict, operateTypeDict, totalAmt } = record;
  const { tradeDate, expireDate } = record;
  return {
    transReason: kindOf(record),
    displayOperateType: operateTypeDict,
    transStatus: transDetailStatusDict,
    changeAmt: totalAmt,
    distributedAt: dayOf(tradeDate),
    expireDate: dayOf(expireDate),
    willExpired,
  };
}

/** Whether the flight was 7 to 180 days ago. */
export const isClaimable = ({ departsAt }: BookedTrip) => {
  // Compares dates and not exact times, so both end days count in full. A flight on the evening
  // seven days ago can already be claimed in the morning.
  const [first = '', last = '', day = ''] = [Date.now() - 180 * DAY, Date.now() - 7 * DAY, departsAt].map(
    dayOf,
  );
  return first <= day && day <= last;
};

const pointsOfClaim = ({ trip }: Claim) => trip && pointsFor(trip.fare, trip.cabin);

/** Whether the claim will be accepted. */
export const isGranted = ({ trip, isRepeated }: Claim) => !!trip && !isRepeated;

/**
 * The state follows from the age of the claim: after 90 seconds it is PROCESSING, and from three
 * minutes on the outcome is known.
 */
const stateOf = (claim: Claim): PointClaim['status'] => {
  const minutes = (Date.now() - claim.createdAt) / MINUTE;
  if (minutes < 1) return 'INIT';
  if (minutes < 3) return 'PROCESSING';
  return isGranted(claim) ? 'SUCCESS' : 'FAILED';
};

/** Adds the points of accepted claims, once each. */
export function settleClaims(account: MemberAccount) {
  for (const claim of account.pointClaims) {
    if (claim.isPaid || stateOf(claim) !== 'SUCCESS') continue;
    // Marks the claim as paid, so that later calls skip it.
    claim.isPaid = true;
    movePoints(account, pointsOfClaim(claim) ?? 0, '积分补登', claim.trip?.ticketNo);
  }
}

/**
 * A claim without a trip still gives a record, with the flight fields left undefined. A reason is
 * added only once the claim has failed.
 */
export function toPointClaim(claim: Claim): PointClaim {
  const { ticketNumber, createdAt, trip, isRepeated } = claim;
  const status = stateOf(claim);
  const record = bilingual<PointClaim>(
    {
      ticketNumber,
      createdAt,
      status,
      bizType: 'FLIGHT_POINT',
      dptrAirportName: trip?.org.airportName,
      arrAirportName: trip?.dst.airportName,
      ticketDate: trip?.departsAt,
      segmentNo: trip && `QZ${trip.flightNo}`,
      bookingCabin: trip?.cabin,
      expectedDistributeAmt: pointsOfClaim(claim),
    },
    { dptrAirportName: trip?.org.english.airportName, arrAirportName: trip?.dst.english.airportName },
  );
  if (status !== 'FAILED') return record;
  return isRepeated
    ? bilingual(
        { ...record, reason: '该客票的积分已发放，不能重复补登' },
        { reason: 'You’ve already earned the points for this ticket' },
      )
    : bilingual(
        { ...record, reason: '未查询到您本人乘坐该客票的记录' },
        { reason: 'We couldn’t find a flight of yours on this ticket' },
      );
}
