import { useFlightBooking } from '@/components/flight/flight-context';
import { NavigationService } from '@/platform/navigation';
import type { FlightBrand } from '@/services/types/flight/search';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { checkSpecial } from './check-special';
import { useDetailParams } from './detail-params';

/** Takes the chosen fares into the booking and leads on: from an outbound to the returns, else to the order. */
export function useChoiceOfFares() {
  const { tripType, voyageType, shoppingKey, ticketType, promoCode, cabinClass } = useDetailParams();
  const { brands, updateBrands, updateSeatList, initFillinOrder } = useFlightBooking();
  const isReturn = tripType === 'RT' && voyageType === 'back';

  const goOn = useOneTap(async (fare?: FlightBrand) => {
    if (fare) await updateBrands(fare, voyageType, 'update');
    await updateSeatList([], 'back');
    if (!isReturn) await updateSeatList([], 'go');
    if (tripType === 'RT' && !isReturn) {
      const next = { tripType, voyageType: 'back', ticketType, promoCode, cabinClass };
      NavigationService.push('FlightList', next);
    } else {
      await initFillinOrder();
      NavigationService.push('FillinOrder', { tripType, shoppingKey, ticketType });
    }
  });

  return {
    buy: useOneTap((fare: FlightBrand) => checkSpecial([fare], () => goOn(fare))),
    /** Another fare for the first flight of a connection asks for the later ones anew. */
    chooseForLeg: (fare: FlightBrand, leg: number) =>
      leg === 0 ? updateBrands(fare, voyageType, 'update') : updateBrands(fare, voyageType, 'add', leg),
    submitLegs: useOneTap(() =>
      checkSpecial(voyageType === 'go' ? brands.goBrand : brands.backBrand, () => goOn()),
    ),
  };
}
