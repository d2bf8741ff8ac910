import type { Backend } from '../../answers';
import { findDepartures } from '../../seed/flights/journeys';
import {
  bookChange,
  changeCalendar,
  changeDetail,
  changeFlights,
  prepareChange,
  withNotice,
} from '../../seed/tickets/changes';
import { soldOut } from '../../seed/tickets/records';
import { nextId } from '../../world';
import { findOrder, placeOrder } from './own-orders';

/** Changes of issued tickets to another day. */
export function changeRoutes({ answerUser, world }: Backend) {
  answerUser('POST /api/tkt/xbe/change/calendar', ({ account, payload }) => {
    const { orderNo, flight, startDate, endDate } = payload;
    const change = prepareChange(account, findOrder(world, account, orderNo), {
      ...payload,
      flightId: flight.flightId,
    });
    return changeCalendar(change, world.sales, startDate, endDate);
  });

  answerUser('POST /api/tkt/xbe/change/list', ({ account, payload }) => {
    const [{ flightId, depDate }] = payload.flights;
    const change = prepareChange(account, findOrder(world, account, payload.orderNo), {
      ...payload,
      flightId,
    });
    return [
      {
        shoppingKey: `CHANGE-${payload.orderNo}-${depDate}`,
        journeys: changeFlights(change, world.sales, depDate),
      },
    ];
  });

  answerUser('POST /api/tkt/xbe/change/detail', ({ account, payload }) => {
    const [{ flightId, flightInfoKey }] = payload.flights;
    const change = prepareChange(account, findOrder(world, account, payload.orderNo), {
      ...payload,
      flightId,
    });
    const [departure] = findDepartures(flightInfoKey);
    const journey = departure && changeDetail(change, departure, world.sales);
    if (!journey) throw soldOut();
    return [withNotice({ journey, flightId })];
  });

  answerUser('POST /api/tkt/xbe/change/submit', ({ account, payload }) => {
    const { orderNo, passengers: passengerIds, passive } = payload;
    const [{ flightId }] = payload.flights;
    const change = prepareChange(account, findOrder(world, account, orderNo), {
      flightId,
      passengerIds,
      passive,
    });
    const order = bookChange(change, payload, { sales: world.sales, nextId: () => nextId(world) });
    return placeOrder(world, account, order);
  });
}
