import type { Choice } from '@/app/shell/choice';
import { handedOver, text } from '@/app/shell/route-params';
import { lastLegOf } from '@/components/flight/journey';
import { NavigationService, type RouteName } from '@/platform/navigation';
import type { ExchangeCity, ExchangeInfo, ProductRule } from '@/services/types/exchange';
import type { FlightJourney } from '@/services/types/flight/search';

/** A flight with its fare, and the key of the search that found it. */
export type ChosenFlight = FlightJourney & { shoppingKey?: string };

/** What becomes a ticket. Each screen on the way hands on what it adds. */
export interface Exchange {
  /** The order of the product. */
  orderId: string;
  kind: 'RANDOM_PRODUCT' | 'NEW_RANDOM_PRODUCT' | 'LUCKY_BAG' | 'FLY_FREELY';
  /** Who flies, from where to where, and what the product says of it. */
  info: ExchangeInfo;
  /** Of a pass or a new box. */
  rule?: ProductRule;
  /** Of the round in which a box was drawn. */
  pushNoticeId?: number;
  /** By what a box was drawn. */
  randomType?: string;
  isOneWay?: boolean;
  isInter?: boolean;
  /** "yyyy-MM-dd" */
  goDay?: string;
  backDay?: string;
  /** When there are seats: the days out, and the flights back as "yyyy-MM-dd HH:mm". */
  goDays?: string[];
  backTimes?: string[];
  go?: ChosenFlight;
  back?: ChosenFlight;
  /** Told when the flights of a box are gone. Its order then opens the choices again. */
  again?: Choice<true>;
}

export const params = { exchange: handedOver<Exchange>(), orderId: text };

/** Leads to the order of a product, or to all of them. */
export function showProduct(orderId?: string) {
  if (orderId) NavigationService.returnTo('RandomOrderDetail', { orderId });
  else NavigationService.returnTo('Orders', { tab: 'shop' });
}

export const PICKERS = {
  RANDOM_PRODUCT: 'FlightPicker',
  NEW_RANDOM_PRODUCT: 'FlyFreelyFlightPicker',
  LUCKY_BAG: 'LuckybagFlightPicker',
  FLY_FREELY: 'FlyFreelyFlightPicker',
} as const satisfies Record<Exchange['kind'], RouteName>;

/** The screens of an exchange, which is gone once the ticket is ordered. */
export const EXCHANGE_SCREENS: readonly RouteName[] = [
  'OrderRandomExchange',
  'OrderNewRandomExchange',
  'OrderNewRandomExchangeFlight',
  'OrderLuckyBagExchange',
  'OrderFlyFreelyExchange',
  ...Object.values(PICKERS),
  'OrderRandomExchangePreOrder',
];

/** "2026-12-30 08:05", which can be compared. */
export const departureOf = ({ departDate, departTime }: FlightJourney) => `${departDate} ${departTime}`;
export function landingOf(flight: FlightJourney) {
  const { arrivalDate, arrivalTime } = lastLegOf(flight);
  return `${arrivalDate} ${arrivalTime}`;
}

/** Cities without a code can't be searched for. */
export const isCity = (city?: Partial<ExchangeCity>): city is ExchangeCity => !!city?.cityCode3;

/** Out and back. */
export const waysBetween = (
  from: ExchangeCity,
  to: ExchangeCity,
): Pick<ExchangeInfo, 'onwardInfo' | 'returnInfo'> => ({
  onwardInfo: { departCity: from, arriveCity: to },
  returnInfo: { departCity: to, arriveCity: from },
});

/** Of a box people choose at its order, of everything else on a page of its own. */
export const isBox = ({ kind }: Pick<Exchange, 'kind'>) =>
  kind === 'RANDOM_PRODUCT' || kind === 'NEW_RANDOM_PRODUCT';
