/*
 * Works out what is left to pay for an exchange. The total multiplies each price component by the
 * number of passengers of each type and adds this up over the flights. It doesn't choose the
 * components itself, so pass it the result of columnsOf for the same exchange.
 */
import { translate } from '@/i18n/intl';
import type { FlightJourney } from '@/services/types/flight/search';
import type { MemberPassenger } from '@/services/types/traveller';
import { sumYuan } from '@/utils/numbers';
import type { Exchange } from '../exchange';

export type Column = 'price' | 'tax' | 'yq';

/** Returns the price components still to be paid. Most products include the fare. */
export function columnsOf({ kind, info }: Exchange): Column[] {
  // Subtype CJ alone isn't enough: without useFareCode just tax and yq are due.
  const isFareOpen =
    kind === 'FLY_FREELY' ||
    kind === 'NEW_RANDOM_PRODUCT' ||
    (info.itemBusinessSubType === 'CJ' && info.useFareCode);
  return isFareOpen ? ['price', 'tax', 'yq'] : ['tax', 'yq'];
}

export const columnName = (column: Column, isInter = false) => {
  if (column === 'price') return translate('exchange.price.fare', '票价');
  if (column === 'tax') return translate('exchange.price.fund', '民航基金');
  return isInter ? translate('exchange.price.taxes', '税费') : translate('exchange.price.fuel', '燃油附加费');
};

/** Number of passengers per type, in order of appearance. */
export function countTypes(passengers: MemberPassenger[]): [type: string, count: number][] {
  // A Map keeps insertion order, so ADT, CHD, ADT gives [['ADT', 2], ['CHD', 1]]. A passenger
  // without a type counts as ADT.
  const counts = new Map<string, number>();
  for (const { passengerType = 'ADT' } of passengers) {
    counts.set(passengerType, (counts.get(passengerType) ?? 0) + 1);
  }
  return [...counts];
}

/**
 * Reads the first brand only. A missing brand, passenger type or amount counts as 0 instead of
 * throwing.
 */
export const amountOf = ({ brands = [] }: FlightJourney, type: string, column: Column) =>
  brands[0]?.salePrices?.find(({ psgType }) => psgType === type)?.[column] ?? 0;

/** Returns the total for all passengers and flights, in yuan. */
export const totalOf = (flights: FlightJourney[], passengers: MemberPassenger[], columns: Column[]) =>
  sumYuan(
    ...flights.flatMap(flight =>
      columns.flatMap(column =>
        countTypes(passengers).map(([type, count]) => amountOf(flight, type, column) * count),
      ),
    ),
  );
