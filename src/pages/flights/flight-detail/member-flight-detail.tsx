import { useState } from 'react';
import { View } from 'react-native';
import { NoData } from '@/app/shell/no-data';
import { PageContainer } from '@/app/shell/page-container';
import { useFlightBooking } from '@/components/flight/flight-context';
import { isOfParentCarrier } from '@/components/flight/journey';
import { ScrollView } from '@/components/layout/scroll-view';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import type { CabinClass, FlightJourney } from '@/services/types/flight/search';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { CABINS } from '../cabins';
import { CabinTabs } from './cabin-tabs';
import { useDetailParams } from './detail-params';
import { flightDetailStyles as styles } from './flight-detail-styles';
import { FlightSummary, FlightTitle } from './flight-summary';
import { MemberJourneyCard } from './member-journey-card';
import { ThroughNotice } from './through-notice';

/** The cabins that the flight has, or all where it doesn't say. */
function cabinsOf({ cabinClassPrices = [] }: FlightJourney) {
  const named = cabinClassPrices.map(({ cabinClass, value }) => cabinClass || value);
  const cabins = CABINS.filter(({ value }) => named.includes(value));
  return cabins.length > 0 ? cabins : CABINS;
}

/** The flight that an ordinary search leads to, with what it is sold for: promotions, the plain sale, seats. */
export function MemberFlightDetail({ journey }: { journey: FlightJourney }) {
  const { formatMessage } = useIntl();
  const params = useDetailParams();
  const { tripType, voyageType, shoppingKey, promoCode = '', showCouponPrice } = params;
  const { fetchFlightDetailMulti, loading } = useFlightBooking();
  const [cabin, setCabin] = useState<CabinClass>(params.cabinClass ?? 'Y');
  const { flightInfoKey, onePrice, closeOnePrice, journeys: offers = [] } = journey;

  const showCabin = useOneTap(async (next: CabinClass) => {
    if (!flightInfoKey || !shoppingKey) return;
    const query = { shoppingKey, flightInfoKey, showCouponPrice, cabinClass: next, promoCodes: [promoCode] };
    // The mark never stands over another cabin's offers.
    if (await fetchFlightDetailMulti(query, voyageType, onePrice, closeOnePrice)) return setCabin(next);
    Toast.info(formatMessage({ id: 'flights.detail.noFares', defaultMessage: '该舱位暂无可售票价' }));
  }, 0);

  return (
    <PageContainer
      titleType="flight"
      title={<FlightTitle journey={journey} />}
      trackTitle="航班详情"
      headerStyle={styles.pageHeader}
      style={styles.page}
    >
      <View style={styles.detailWrapper}>
        <FlightSummary journey={journey} />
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
        {journey.joinPrice ? <ThroughNotice /> : null}
      </View>
      <Loading toast visible={loading} />
    </PageContainer>
  );
}
