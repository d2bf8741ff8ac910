import { useFlightBooking } from '@/components/flight/flight-context';
import { NavigationService, type Routes, useFocus } from '@/platform/navigation';
import type { Direction, TicketType, TripType } from '@/services/types/flight/search';

/** Leads back to the search from a screen that lacks what was chosen: a reload forgets it, and so does a new search. */
export const useSearchWithout = (chosen: unknown, search?: Routes['FlightSearch']) =>
  useFocus(() => {
    if (!chosen) NavigationService.returnTo('FlightSearch', search);
  });

/** The flight that a fare or seats are being chosen for. */
export function useChosenFlight(tripType: TripType, voyageType: Direction) {
  const { goFlightDetail, backFlightDetail } = useFlightBooking().flightStore;
  const flight = tripType === 'RT' && voyageType === 'back' ? backFlightDetail : goFlightDetail;
  useSearchWithout(flight);
  return flight;
}

interface Choice {
  tripType: TripType;
  voyageType: Direction;
  shoppingKey?: string;
  ticketType?: TicketType;
  promoCode?: string;
}

/** Leads on from a direction whose fare is in the booking: from the outbound flight to the returns, else to the order. */
export function useNextStep({ tripType, voyageType, shoppingKey, ticketType, promoCode }: Choice) {
  const { getBooking } = useFlightBooking();
  return () => {
    const booking = getBooking();
    if (tripType === 'RT' && voyageType === 'go') {
      NavigationService.push('FlightList', {
        booking,
        tripType,
        voyageType: 'back',
        ticketType,
        promoCode,
      });
    } else {
      // The seats that came with the fares wait for their passengers.
      const order = { onePriceSeatInfo: booking.onePriceSeats };
      NavigationService.push('FillinOrder', {
        booking: { ...booking, order },
        tripType,
        shoppingKey,
        ticketType,
      });
    }
  };
}
