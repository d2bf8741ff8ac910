import type { FlightsAccount } from '../flights';
import { bilingual } from '../flights/bilingual';
import type { OrderAccount } from '../orders';
import { refundedAt, refundOf } from '../orders/cases';
import type { TicketsAccount } from '../tickets';
import type { MemberAccount } from '.';
import { movement, type PointMovement } from './points';

const DAY = 24 * 3600_000;

type Past = Pick<MemberAccount, 'member' | 'pointRecords'> &
  Pick<OrderAccount, 'mallOrders'> &
  Pick<TicketsAccount, 'ticketOrders'> &
  Pick<FlightsAccount, 'trips'>;

/** What orders, returns and flights have moved, the latest first. The oldest record makes up for all before it. */
export function recallPoints({ member, pointRecords, mallOrders, ticketOrders, trips }: Past) {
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
  // One flight has brought nothing yet: its points can be claimed.
  const flown = trips.past
    .slice(0, 6)
    .filter((_, index) => index !== 2)
    .map(({ flightNo, org, dst, fare, departsAt, ticketNo }) =>
      bilingual(
        movement(`QZ${flightNo} ${org.cityName}—${dst.cityName}`, Math.round(fare), departsAt, ticketNo),
        { transDetailReason: `QZ${flightNo} ${org.english.cityName}–${dst.english.cityName}` },
      ),
    );

  const records = [...pointRecords, ...bought, ...booked, ...flown];
  const signed = ({ operateTypeDict, totalAmt = 0 }: PointMovement) =>
    operateTypeDict === 'UP' ? totalAmt : -totalAmt;
  const rest =
    (member.pointAccount?.availableAmt ?? 0) - records.reduce((sum, each) => sum + signed(each), 0);
  return [...records, movement('历年累积', rest, Date.now() - 400 * DAY)]
    .filter(({ totalAmt }) => totalAmt)
    .sort((one, other) => Number(other.tradeDate) - Number(one.tradeDate));
}
