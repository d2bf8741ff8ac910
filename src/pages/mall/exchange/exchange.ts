import type { Choice } from '@/app/shell/choice';
import { handedOver, text } from '@/app/shell/route-params';
import { lastLegOf } from '@/components/flight/journey';
import { NavigationService, type RouteName } from '@/platform/navigation';
import type { ExchangeCity, ExchangeInfo, ProductRule } from '@/services/types/exchange';
import type { FlightJourney } from '@/services/types/flight/search';

/** A flight with its fare, and the key of its search. */
export type ChosenFlight = FlightJourney & { shoppingKey?: string };

/** Adds the details of a flight, such as its fares. They may lack the airports. */
export function withDetails(
  flight: FlightJourney,
  details: FlightJourney,
  shoppingKey?: string,
): ChosenFlight {
  const { orgAirport, dstAirport } = flight;
  return { ...flight, ...details, orgAirport, dstAirport, shoppingKey };
}

/** Data of an exchange. Each screen of the flow adds its part. */
export interface Exchange {
  /** Id of the product's order. */
  orderId: string;
  kind: 'RANDOM_PRODUCT' | 'NEW_RANDOM_PRODUCT' | 'LUCKY_BAG' | 'FLY_FREELY';
  /** Passengers, cities and terms of the product. */
  info: ExchangeInfo;
  /** Only for passes and new boxes. */
  rule?: ProductRule;
  /** Id of the round in which a box was drawn. */
  pushNoticeId?: number;
  /** Criterion by which a box was drawn, such as the route. */
  randomType?: string;
  isOneWay?: boolean;
  isInter?: boolean;
  /** "yyyy-MM-dd" */
  goDay?: string;
  backDay?: string;
  /** Available outbound dates, and return flights as "yyyy-MM-dd HH:mm". */
  goDays?: string[];
  backTimes?: string[];
  go?: ChosenFlight;
  back?: ChosenFlight;
  /** Answered when the flights of a box are sold out. Its order then lets the user choose again. */
  again?: Choice<true>;
}

export const params = { exchange: handedOver<Exchange>(), orderId: text };

/** Opens the order of a product, or the list of orders. */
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

/** Screens that are removed from the stack once the ticket is ordered. */
export const EXCHANGE_SCREENS: readonly RouteName[] = [
  'OrderRandomExchange',
  'OrderNewRandomExchange',
  'OrderNewRandomExchangeFlight',
  'OrderLuckyBagExchange',
  'OrderFlyFreelyExchange',
  ...Object.values(PICKERS),
  'OrderRandomExchangePreOrder',
];

/** Returns a departure as "2026-12-30 08:05", for comparisons. */
export const departureOf = ({ departDate, departTime }: FlightJourney) => `${departDate} ${departTime}`;
export function landingOf(flight: FlightJourney) {
  const { arrivalDate, arrivalTime } = lastLegOf(flight);
  return `${arrivalDate} ${arrivalTime}`;
}

/** Cities without a code can't be searched for. */
export const isCity = (city?: Partial<ExchangeCity>): city is ExchangeCity => !!city?.cityCode3;

/** Returns the outbound and the return direction. */
export const directionsBetween = (
  from: ExchangeCity,
  to: ExchangeCity,
): Pick<ExchangeInfo, 'onwardInfo' | 'returnInfo'> => ({
  onwardInfo: { departCity: from, arriveCity: to },
  returnInfo: { departCity: to, arriveCity: from },
});

/** The options of a box are chosen in its order, those of other products on a separate page. */
export const isBox = ({ kind }: Pick<Exchange, 'kind'>) =>
  kind === 'RANDOM_PRODUCT' || kind === 'NEW_RANDOM_PRODUCT';
