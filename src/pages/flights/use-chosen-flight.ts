import { useFlightBooking } from '@/components/flight/flight-context';
import { NavigationService, useFocus } from '@/platform/navigation';
import type { Direction, TicketType, TripType } from '@/services/types/flight/search';

/** The flight that a fare or seats are being chosen for. A reload forgets it: then the search begins anew. */
export function useChosenFlight(tripType: TripType, voyageType: Direction) {
  const { goFlightDetail, backFlightDetail } = useFlightBooking().flightStore;
  const flight = tripType === 'RT' && voyageType === 'back' ? backFlightDetail : goFlightDetail;
  useFocus(() => {
    if (!flight) NavigationService.returnTo('FlightSearch');
  });
  return flight;
}

interface Choice {
  tripType: TripType;
  voyageType: Direction;
  shoppingKey?: string;
  ticketType?: TicketType | (string & {});
  promoCode?: string;
  cabinClass?: string;
}

/** Leads on from a direction whose seats are chosen: from the outbound flight to the returns, else to the order. */
export function useNextStep({
  tripType,
  voyageType,
  shoppingKey,
  ticketType,
  promoCode,
  cabinClass,
}: Choice) {
  const { initFillinOrder } = useFlightBooking();
  return async () => {
    if (tripType === 'RT' && voyageType === 'go') {
      const next = { tripType, voyageType: 'back', ticketType, promoCode, cabinClass };
      NavigationService.push('FlightList', next);
    } else {
      await initFillinOrder();
      NavigationService.push('FillinOrder', { tripType, shoppingKey, ticketType });
    }
  };
}
