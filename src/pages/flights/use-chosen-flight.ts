import { useFlightBooking } from '@/components/flight/flight-context';
import { NavigationService } from '@/platform/navigation';
import type { Direction, TicketType, TripType } from '@/services/types/flight/search';

/** The flight that a fare or seats are being chosen for. Without one a screen shows `NoFlight`. */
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
