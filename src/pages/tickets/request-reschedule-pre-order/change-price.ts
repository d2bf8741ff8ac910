import type { OrderPassenger } from '@/services/types/flight/orders';
import type { FlightBrand } from '@/services/types/flight/search';
import { sumYuan } from '@/utils/numbers';

/** What a passenger pays for the change. Nothing where the fare has no price for such people. */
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
