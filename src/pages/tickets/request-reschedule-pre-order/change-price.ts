import type { OrderPassenger } from '@/services/types/flight/orders';
import type { FlightBrand } from '@/services/types/flight/search';
import { sumYuan } from '@/utils/numbers';

/** Returns a passenger's price for the change, or undefined if the fare has none for the passenger type. */
export const getChangePrice = (
  { salePrices = [] }: FlightBrand,
  { passengerInfo: { type = 'ADT' } }: OrderPassenger,
) => salePrices.find(({ psgType }) => psgType === type);

export const getChangeTotal = (fare: FlightBrand, passengers: OrderPassenger[]) =>
  sumYuan(
    ...passengers.flatMap(passenger => {
      const { changePrice, changeFee } = getChangePrice(fare, passenger) ?? {};
      return [changePrice, changeFee];
    }),
  );
