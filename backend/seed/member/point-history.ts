/*
 * Rebuilds a believable list of past point records from what the account already contains:
 * flights, mall orders with their settled returns, and ticket orders. createFlightPoints handles
 * the flights and the claims, and createPointHistory joins everything and adds one record for the
 * difference to the balance. The balance itself is taken as given and isn't changed. The result is
 * returned, so the caller has to store it in the account.
 */
import { DAY } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import { pointsFor } from '../flights/fares';
import type { BookedTrip } from '../flights/trips';
import type { OrderAccount } from '../orders';
import { refundedAt } from '../orders/cases';
import { refundOf } from '../orders/refunds';
import type { TicketsAccount } from '../tickets';
import { movement, signed } from './points';
import type { Claim, MemberAccount } from './records';

type EarlierActivity = Pick<MemberAccount, 'member' | 'pointRecords'> &
  Pick<OrderAccount, 'mallOrders'> &
  Pick<TicketsAccount, 'ticketOrders'> & { trips: { past: BookedTrip[] } };

/**
 * The route isn't a key in REASONS, so movement would use the Chinese text for English too. The
 * English route is given here for that reason, while the type falls back to FLIGHT.
 */
const earnedBy = ({ flightNo, org, dst, fare, departsAt, ticketNo }: BookedTrip) =>
  bilingual(movement(`QZ${flightNo} ${org.cityName}—${dst.cityName}`, pointsFor(fare), departsAt, ticketNo), {
    transDetailReason: `QZ${flightNo} ${org.english.cityName}–${dst.english.cityName}`,
  });

/** Creates the points of past flights. One flight has none yet, and one only got them after a claim. */
function createFlightPoints([first, second, , ...others]: BookedTrip[]) {
  // The third trip is left out, as the flight without points. The seventh trip is the preferred
  // one for the claim. With fewer trips the filter closes the gaps and the next in the list moves
  // up: with five trips, the fourth is claimed and the fifth, first and second are paid.
  const [claimed, ...paid] = [others[3], others[0], others[1], others[2], first, second].filter(
    trip => !!trip,
  );
  if (!claimed) return { flown: [], pointClaims: [] };
  const createdAt = claimed.departsAt + 20 * DAY;
  // The first claim is already marked as paid, because its points are created below and
  // settleClaims would add them again. The second has no trip, so it ends as FAILED.
  const pointClaims: Claim[] = [
    { ticketNumber: claimed.ticketNo, createdAt, trip: claimed, isRepeated: false, isPaid: true },
    { ticketNumber: '638-2400012345', createdAt: createdAt - DAY, isRepeated: false },
  ];
  const granted = movement('积分补登', pointsFor(claimed.fare), createdAt, claimed.ticketNo);
  return { flown: [granted, ...paid.map(earnedBy)], pointClaims };
}

/** Creates the records of past points, latest first. The oldest one balances the total. */
export function createPointHistory({
  member,
  pointRecords,
  mallOrders,
  ticketOrders,
  trips,
}: EarlierActivity) {
  const { flown, pointClaims } = createFlightPoints(trips.past);
  // Points spent on an order are dated to the order, and points given back to the refund. Cases
  // that aren't settled haven't returned anything yet.
  const bought = mallOrders.flatMap(({ amounts, contract, code, cases }) => [
    movement('商城购物抵扣', -(amounts.pointOff + amounts.points), contract.orderedAt, code),
    ...cases
      .filter(({ isSettled }) => isSettled)
      .map(each => movement('商城售后退回', refundOf(each).points, refundedAt(each), code)),
  ]);
  const booked = ticketOrders
    .flatMap(({ orderPayInfos }) => orderPayInfos)
    .map(({ usePointAmt = 0, payTime = 0 }) =>
      movement('机票订单抵扣', -usePointAmt, Date.parse(`${payTime}`)),
    );
  const records = [...pointRecords, ...flown, ...bought, ...booked];
  // With Zhou's records of 11,000 points, a balance of 48,600 and no trips or orders, the rest is
  // 37,600. A negative rest becomes a deduction.
  const rest =
    (member.pointAccount?.availableAmt ?? 0) - records.reduce((sum, each) => sum + signed(each), 0);
  // Orders paid without points, and a rest of zero, give records of 0, which are dropped here.
  const all = [...records, movement('历年累积', rest, Date.now() - 400 * DAY)].filter(
    ({ totalAmt }) => totalAmt,
  );
  // Sorting happens on the new array made by the filter, so the account's own list keeps its
  // order.
  return {
    pointClaims,
    pointRecords: all.sort((one, other) => Number(other.tradeDate) - Number(one.tradeDate)),
  };
}
