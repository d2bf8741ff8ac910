import { useMemo } from 'react';
import { View } from 'react-native';
import { NoData } from '@/app/shell/no-data';
import { useFlightBooking } from '@/components/flight/flight-context';
import { flightDetailStyles as styles } from '@/components/flight/flight-detail/flight-detail-styles';
import { isOfParentCarrier } from '@/components/flight/journey';
import { ScrollView } from '@/components/layout/scroll-view';
import { useIntl } from '@/i18n/intl';
import { useReturn } from '@/platform/navigation';
import { createFreshnessCheck } from '@/services/changes';
import type { FareJourney, FlightJourney } from '@/services/types/flight/search';
import { CABINS } from '../cabins';
import { CabinTabs } from './cabin-tabs';
import { DetailFrame } from './detail-frame';
import { useDetailParams } from './detail-params';
import { MemberJourneyCard } from './member-journey-card';
import { useCabin } from './use-cabin';

/** Returns the cabins that the flight names, or all cabins if it names none. */
function cabinsOf({ cabinClassPrices = [] }: FlightJourney) {
  const named = cabinClassPrices.map(({ cabinClass, value }) => cabinClass || value);
  const cabins = CABINS.filter(({ value }) => named.includes(value));
  return cabins.length > 0 ? cabins : CABINS;
}

/** Leaves out offers without fares, such as promotions that aren't sold in the selected cabin. */
const withFares = (offers: FareJourney[] = []): FareJourney[] =>
  offers.flatMap(offer => {
    if (!offer.journeys?.length) return offer.brands?.length ? offer : [];
    const journeys = withFares(offer.journeys);
    return journeys.length > 0 ? { ...offer, journeys } : [];
  });

/** A flight of an ordinary search, with its offers: promotions, regular fares, seats. */
export function MemberFlightDetail({ journey }: { journey: FlightJourney }) {
  const { formatMessage } = useIntl();
  const { tripType, voyageType } = useDetailParams();
  const { fetchFlightDetailMulti } = useFlightBooking();
  const { onePrice, closeOnePrice } = journey;
  const offers = withFares(journey.journeys);
  const [cabin, showCabin] = useCabin(journey, query =>
    fetchFlightDetailMulti(query, voyageType, onePrice, closeOnePrice),
  );
  // The user may have become a PLUS member meanwhile, and may now buy the refused fares.
  // biome-ignore lint/correctness/useExhaustiveDependencies: new for each answer
  const isFresh = useMemo(createFreshnessCheck, [journey]);
  useReturn(() => {
    if (!isFresh()) showCabin(cabin);
  });

  return (
    <DetailFrame journey={journey}>
      <CabinTabs
        tabs={cabinsOf(journey).map(({ value, name }) => ({ value, label: formatMessage(name) }))}
        selected={cabin}
        onSelect={showCabin}
      />
      <ScrollView style={styles.detailContentWrapper} contentContainerStyle={styles.plusTicketContainer}>
        {offers.map((offer, index) => (
          <View key={`${index}-${cabin}`} style={styles.plusTicketItem}>
            <MemberJourneyCard
              journeyData={offer}
              isInter={journey.isCn === false}
              isDQ={isOfParentCarrier(journey)}
              tripType={tripType}
              cabinClass={cabin}
              isTransfer={false}
              activeIndex={0}
              pathType="transfer"
            />
          </View>
        ))}
        {offers.length === 0 ? <NoData /> : null}
      </ScrollView>
    </DetailFrame>
  );
}
