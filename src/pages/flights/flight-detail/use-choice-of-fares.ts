/*
 * Both ways to choose end in take, which goes on to the next step. A single fare is saved there,
 * while the fares of a connection are already saved leg by leg.
 */
import { useFlightBooking } from '@/components/flight/flight-context';
import type { FlightBrand } from '@/services/types/flight/search';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useNextStep } from '../use-chosen-flight';
import { checkSpecial } from './check-special';
import { useDetailParams } from './detail-params';

/** Saves the chosen fares and opens the next step: the return flights or the order form. */
export function useChoiceOfFares() {
  const params = useDetailParams();
  const { voyageType } = params;
  const { brands, updateBrands } = useFlightBooking();
  const goOn = useNextStep(params);

  // Saves before it goes on. submitLegs passes no fare, so the saved legs stay untouched.
  const take = useOneTap((fare?: FlightBrand) => {
    if (fare) updateBrands(fare, voyageType);
    goOn();
  });

  return {
    buy: useOneTap((fare: FlightBrand) => checkSpecial([fare], () => take(fare))),
    // Not wrapped in useOneTap, unlike buy and submitLegs.
    chooseForLeg: (fare: FlightBrand, leg: number) => updateBrands(fare, voyageType, leg),
    submitLegs: useOneTap(() =>
      checkSpecial(voyageType === 'go' ? brands.goBrand : brands.backBrand, () => take()),
    ),
  };
}
