import { format } from 'date-fns/format';
import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { hoursUntil, isCancelled, journeyOf } from '../../seed/tickets/records';
import type { World } from '../../world';
import { issuedTickets } from '../tickets/issued';
import { ordersOf } from '../tickets/own-orders';

const LEFT_OPEN = ['OPEN FOR USE', 'CHECKED IN'];

/** Baggage declarations, which need no login. */
export function restrictedItemRoutes({ answer, world }: Backend) {
  // Derives the user's id from the login code.
  answer('POST /api/user/web/third-part/app/wx-app/open-id', ({ payload }) => ({
    openId: `o${payload.code}`,
  }));
  answer('GET /zjdf/zjdf-server/zjdf/wec/p/xljxd/search', ({ payload }) =>
    world.filedNotices.findLast(({ openId }) => openId && openId === payload.openId),
  );

  answer('POST /zjdf/zjdf-server/zjdf/wec/p/xljxd/verify', ({ payload }) => {
    const flightNo = findNextFlight(world, payload.idNumber);
    if (!flightNo) {
      throw new Refusal(
        'xljxd.flight.none',
        '未查询到您近期的航班，请核对证件号码',
        'We couldn’t find a flight for you. Please check the document number.',
      );
    }
    return flightNo;
  });

  answer('POST /zjdf/zjdf-server/zjdf/wec/p/xljxd/import', ({ payload }) => {
    const createdAt = format(Date.now(), 'yyyy-MM-dd HH:mm:ss');
    world.filedNotices.push({ ...payload, createdAt });
    return createdAt;
  });
}

function findNextFlight(world: World, idNumber: string) {
  const [next] = world.accounts
    .flatMap(account => ordersOf(world, account).flatMap(issuedTickets))
    .filter(({ passenger }) => passenger.passengerInfo.documentInfo?.docId === idNumber.trim().toUpperCase())
    .flatMap(({ order, tickets }) =>
      tickets
        .filter(({ ticketStatus = '' }) => LEFT_OPEN.includes(ticketStatus))
        .flatMap(ticket => journeyOf(order, ticket) ?? []),
    )
    .filter(journey => !isCancelled(journey))
    .sort((one, other) => hoursUntil(one) - hoursUntil(other));
  return next?.flightNo;
}
