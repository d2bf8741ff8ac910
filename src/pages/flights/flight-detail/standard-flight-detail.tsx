import { useState } from 'react';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { useFlightBooking } from '@/components/flight/flight-context';
import { isOfParentCarrier, legsOf } from '@/components/flight/journey';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import type { CabinClass, FlightBrand, FlightJourney } from '@/services/types/flight/search';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { CabinTabs } from './cabin-tabs';
import { useDetailParams } from './detail-params';
import { FareList } from './fare-list';
import { flightDetailStyles as styles } from './flight-detail-styles';
import { FlightSummary, FlightTitle } from './flight-summary';
import { LegStrip, useLegStrip } from './leg-strip';
import { SeatsForOthers } from './seats-for-others';
import { ThroughNotice } from './through-notice';
import { TransferFooter } from './transfer-footer';
import { useChoiceOfFares } from './use-choice-of-fares';

/** A flight with its fares one by one, or a connection with the fares of each leg. */
export function StandardFlightDetail({ journey }: { journey: FlightJourney }) {
  const { tripType, voyageType, vip } = useDetailParams();
  const { loading } = useFlightBooking();
  const [cabin, showCabin] = useCabin(journey);
  const { buy, chooseForLeg, submitLegs } = useChoiceOfFares();
  const legs = legsOf(journey);
  const isTransfer = legs.length > 1;
  const strip = useLegStrip(legs.length);
  const { activeLeg, showLeg } = strip;

  function chooseAndTurn(fare: FlightBrand) {
    if (activeLeg < legs.length - 1) showLeg(activeLeg + 1);
    chooseForLeg(fare, activeLeg);
  }

  const isInter = journey.isCn === false;
  return (
    <PageContainer
      titleType="flight"
      title={<FlightTitle journey={journey} />}
      trackTitle="航班详情"
      headerStyle={styles.pageHeader}
      style={styles.page}
    >
      <View style={styles.detailWrapper}>
        <FlightSummary journey={journey} showThroughBadge />
        {isTransfer ? (
          <LegStrip legs={legs} {...strip} />
        ) : (
          <CabinTabs
            tabs={(journey.cabinClassPrices ?? []).flatMap(({ value, cabinClass = value, cabinClassName }) =>
              cabinClass ? { value: cabinClass, label: cabinClassName } : [],
            )}
            selected={cabin}
            onSelect={showCabin}
          />
        )}
        <FareList
          // Fares of another leg or cabin never stay in reach of a finger.
          key={isTransfer ? activeLeg : cabin}
          fares={legs[activeLeg]?.brands ?? []}
          common={{ isDQ: isOfParentCarrier(journey), pathType: 'transfer', tripType }}
          // The fares of a connection are of several cabins, and say which.
          ordinary={isTransfer ? { isInter } : { isInter, cabinClass: cabin }}
          card={{
            voyageType,
            isTransfer,
            activeIndex: activeLeg,
            scrollToFirst: showLeg,
            onSelected: isTransfer ? chooseAndTurn : buy,
          }}
          isUnderButton={vip}
        />
      </View>
      {journey.joinPrice ? <ThroughNotice /> : null}
      {isTransfer ? (
        <TransferFooter legs={legs.length} handleSubmit={submitLegs} />
      ) : (
        <SeatsForOthers journey={journey} cabin={cabin} />
      )}
      <Loading toast visible={loading} />
    </PageContainer>
  );
}

/** The cabin whose fares are shown. The mark never stands over those of another. */
function useCabin({ flightInfoKey }: FlightJourney) {
  const { formatMessage } = useIntl();
  const params = useDetailParams();
  const { voyageType, shoppingKey, showCouponPrice, promoCode = '' } = params;
  const { fetchFlightDetail } = useFlightBooking();
  const whileInFront = useLeave();
  const [cabin, setCabin] = useState<CabinClass>(params.cabinClass ?? 'Y');

  const showCabin = useOneTap(async (cabinClass: CabinClass) => {
    if (!flightInfoKey || !shoppingKey) return;
    const query = { shoppingKey, flightInfoKey, showCouponPrice, cabinClass, promoCodes: [promoCode] };
    if (await fetchFlightDetail(query, voyageType)) return setCabin(cabinClass);
    const noFares = formatMessage({ id: 'flights.detail.noFares', defaultMessage: '该舱位暂无可售票价' });
    whileInFront(() => Toast.info(noFares));
  }, 0);
  return [cabin, showCabin] as const;
}
