/*
 * Offers a button that works in one of two ways. Normally it replaces the page with the seat page.
 * If closeOnePrice is set, it hides itself, fetches the seat prices and stores them as the brands
 * of the same journey in the shared booking state.
 */
import { useState } from 'react';
import { useFlightBooking } from '@/components/flight/flight-context';
import { flightDetailStyles as styles } from '@/components/flight/flight-detail/flight-detail-styles';
import { Wrapper } from '@/components/layout/wrapper';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getPriceSeat } from '@/services/flight/flight';
import type { CabinClass, FlightJourney } from '@/services/types/flight/search';
import { HOTEL_FARE_CODE } from '@/utils/constants/fares';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { themes } from '@/utils/theme';
import { useDetailParams } from './detail-params';

/** A button that leads members from their own fares to seats that they may buy for others. */
export function SeatsForOthers({ journey, cabin }: { journey: FlightJourney; cabin: CabinClass }) {
  const { tripType, voyageType, shoppingKey, ticketType, vip } = useDetailParams();
  const { brands, setLoading, updateFlightDetail, getBooking } = useFlightBooking();
  const whileInFront = useLeave();
  // Reads vip on mount only. A later change of the parameter doesn't alter the state.
  const [isOffered, setIsOffered] = useState(vip);
  const { flightInfoKey, flightNo } = journey;

  const showSeats = useOneTap(async () => {
    const flight = { shoppingKey, flightInfoKey, flightNo };
    if (!journey.closeOnePrice) {
      const next = { ...flight, tripType, voyageType, ticketType, cabinClass: cabin };
      NavigationService.replace('PriceSeat', { booking: getBooking(), ...next });
      return;
    }
    setIsOffered(false);
    setLoading(true);
    try {
      const { resultData } = await getPriceSeat({ ...flight, onlyPrice: true, cabinClass: cabin });
      // Copies the journey and swaps its fares. An answer without seatPrices gives an empty list,
      // not the members' fares again.
      const withSeats = { ...journey, brands: resultData?.seatPrices ?? [] };
      whileInFront(() => updateFlightDetail(withSeats, voyageType));
    } finally {
      // Runs after a failed request too, so the loading state can't get stuck. The error itself
      // passes on to useOneTap.
      setLoading(false);
    }
  });

  // Matters on the way back of a round trip. Otherwise the list is empty, outboundFare is
  // undefined and its code counts as ''. For an outbound connection, the fare of the first leg
  // decides.
  const [outboundFare] = tripType === 'RT' && voyageType === 'back' ? brands.goBrand : [];
  const followsHotelFare = HOTEL_FARE_CODE.includes(outboundFare?.promoCode ?? '');
  if (!isOffered || !journey.onePrice || followsHotelFare) return null;
  return (
    <PressArea onPress={showSeats} style={styles.onPriceBtn}>
      <Wrapper start={themes.$redStart} end={themes.$primaryColorRed} style={styles.linear}>
        <FormattedMessage
          id="flights.detail.forOthers"
          defaultMessage="为他人购票"
          style={styles.onPriceBtnText}
        />
      </Wrapper>
    </PressArea>
  );
}
