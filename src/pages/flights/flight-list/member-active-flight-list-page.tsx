import { useFlightBooking } from '@/components/flight/flight-context';
import { isOfParentCarrier } from '@/components/flight/journey';
import type { FlightDetailQuery, FlightJourney } from '@/services/types/flight/search';
import { FlightListContent } from './flight-list-content';
import { ListFrame, useNewSearch } from './list-frame';
import { useListParams } from './use-list-params';
import { useCouponPrice, useOpenFlight, useSelectFlight } from './use-select-flight';

/** The flight list of an ordinary search. Its flights open with member offers. */
export function MemberActiveFlightListPage() {
  const { flightStore, fetchFlightDetail, fetchFlightDetailMulti, fetchTransferFlightDetail } =
    useFlightBooking();
  const { voyageType, promoCode } = useListParams();
  const showCouponPrice = useCouponPrice();
  const search = useNewSearch();
  const openFlight = useOpenFlight();

  const onSelectFlight = useSelectFlight(async (journey: FlightJourney) => {
    const shoppingKey = flightStore.flightList?.shoppingKey;
    const { flightInfoKey, onePrice, closeOnePrice = false } = journey;
    const query: FlightDetailQuery = { shoppingKey, flightInfoKey, showCouponPrice };
    const next = { shoppingKey, showCouponPrice };
    const promoCodes = promoCode ? [promoCode] : [];

    // Connections and the parent carrier's flights have no member offers.
    if (journey.moreFlights?.length) {
      const isStored = await fetchTransferFlightDetail(query, voyageType);
      openFlight(isStored, 'FlightDetail', { ...next, isTransfer: true });
    } else if (isOfParentCarrier(journey)) {
      const isStored = await fetchFlightDetail({ ...query, cabinClass: 'Y', promoCodes }, voyageType);
      openFlight(isStored, 'FlightDetail', { ...next, ticketType: 'NORMAL' });
    } else {
      const cabinClass = journey.lowCabinClass || 'Y';
      const detail = { ...query, cabinClass, promoCodes };
      const isStored = await fetchFlightDetailMulti(detail, voyageType, onePrice, closeOnePrice);
      openFlight(isStored, 'FlightDetail', { ...next, cabinClass });
    }
  });

  return (
    <ListFrame onDay={depDate => search({ depDate, ticketType: 'memberActive' })}>
      <FlightListContent voyageType={voyageType} onSelectFlight={onSelectFlight} />
    </ListFrame>
  );
}
