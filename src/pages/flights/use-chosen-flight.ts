import { useFlightBooking } from '@/components/flight/flight-context';
import { NavigationService } from '@/platform/navigation';
import type { Direction, TicketType, TripType } from '@/services/types/flight/search';

/** Returns the flight whose fare or seats are being chosen. Without one, screens show `NoFlight`. */
export function useChosenFlight(tripType: TripType, voyageType: Direction) {
  const { goFlightDetail, backFlightDetail } = useFlightBooking().flightStore;
  return tripType === 'RT' && voyageType === 'back' ? backFlightDetail : goFlightDetail;
}

interface Choice {
  tripType: TripType;
  voyageType: Direction;
  shoppingKey?: string;
  ticketType?: TicketType;
  promoCode?: string;
}

/**
 * Returns a function that opens the next step after a fare was chosen: the return flights or the order form.
 */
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
      // Seats included in the fares are assigned to passengers in the order form.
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
