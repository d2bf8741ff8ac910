import { DAY } from '@/utils/constants/durations';
import { today } from '../flights/fares';
import { addDays } from '../flights/network';
import { createTravellers } from '../flights/travellers';
import { PRODUCT_CODES } from '../tickets/samples';
import { type Draw, type FlightProduct, flightsOfWeekend } from './flight-products';
import type { MallOrder } from './records';

type Buy = (
  orderId: number,
  minutesAgo: number,
  lines: [skuId: number, quantity: number][],
  past: Partial<Pick<FlightProduct, 'passengers' | 'contact'>> & {
    orders?: Partial<MallOrder>;
    flight?: Partial<FlightProduct>;
  },
) => MallOrder[];

/** Flight products in all states. Some ticket orders refer to them. */
// biome-ignore format: a table reads best with a line for each order
export function createFlightOrders(buy: Buy): MallOrder[] {
  const now = Date.now();
  const { passengers: saved, contacts: [contact] } = createTravellers();
  const [lin, zhou, claire] = [saved.slice(0, 1), saved.slice(1, 2), saved.slice(5, 6)];
  const child = saved.slice(2, 3).map(each => ({ ...each, mobile: undefined }));
  const fly = (orderId: number, daysAgo: number, skuId: number, flight: Partial<FlightProduct> = {}, { passengers = lin, ...orders }: { passengers?: typeof lin } & Partial<MallOrder> = {}) =>
    buy(orderId, daysAgo * 1440, [[skuId, skuId < 3080300 || skuId > 3080700 ? passengers.length : 1]], { passengers, contact, orders, flight });
  const opened = (daysAgo: number) => ({ openedAt: now - daysAgo * DAY });
  const fixed = (from: string, to: string): Partial<FlightProduct> => ({ draw: flightsOfWeekend(from, to) });
  const places = (from: string, ...destinations: string[]): { draw: Draw } => ({ draw: { from, destinations, dates: [] } });
  return [
    // To be opened: for two passengers, one that can't be opened now, and one with fixed flights.
    fly(74_013, 0.2, 3081301, places('KMG', 'SYX', 'XMN', 'HGH', 'LJG', 'CTU'), { passengers: [...lin, ...zhou] }),
    fly(74_023, 1.1, 3080101, { refusal: ['本期盲盒已全部开启，请等待下一期推送', 'All boxes in this round are open. Please wait for the next one.'] }, { passengers: claire }),
    fly(74_033, 1.5, 3080202),
    // Opened: with a choice of cities, with fixed flights, won in a lottery, and not exchangeable yet.
    fly(74_043, 3, 3081301, { ...places('KMG', 'SHA', 'SYX', 'JHG', 'SIA', 'CKG'), ...opened(2), wishes: ['XMN', 'HAK'].map((city, index) => ({ id: 74_901 - index, createdAt: now - (index + 0.5) * DAY, city })) }),
    fly(74_053, 4, 3080101, { ...fixed('KMG', 'SYX'), ...opened(3) }),
    fly(74_063, 22, 3080101, { ...opened(20), wishes: [{ id: 74_911, createdAt: now - 15 * DAY, date: addDays(today(), 30) }] }, { more: { itemBusinessSubType: 'CJ' } }),
    fly(74_073, 5, 3081301, { ...places('KMG'), ...opened(4), from: now + 9 * DAY, until: now + 99 * DAY }),
    // New boxes: fixed flights, one way, and a round trip whose first exchange fails.
    fly(74_083, 6.5, 3080203, opened(6)),
    fly(74_093, 7.5, 3081501, opened(7)),
    fly(74_103, 9, 3081502, { ...opened(8), retries: 1 }),
    // A bag and two passes, one for parent and child.
    fly(74_113, 23, 3080501),
    fly(74_123, 24, 3080301),
    fly(74_133, 25, 3080303, {}, { passengers: [...lin, ...child] }),
    // Exchanged. The first ticket isn't paid yet.
    fly(74_143, 12, 3080101, opened(11), { code: PRODUCT_CODES.unpaidBox }),
    fly(74_153, 26, 3080101, opened(25), { code: PRODUCT_CODES.box }),
    fly(74_163, 27, 3081501, opened(26), { code: PRODUCT_CODES.newBox }),
    fly(74_173, 28, 3080501, {}, { code: PRODUCT_CODES.luckyBag }),
    fly(74_183, 29, 3080401, {}, { code: PRODUCT_CODES.pass }),
    fly(72_703, 6, 3080201),
  ].flat();
}
