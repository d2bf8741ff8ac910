import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { useFlightBooking } from '@/components/flight/flight-context';
import { flightDetailStyles as styles } from '@/components/flight/flight-detail/flight-detail-styles';
import { FlightSummary, FlightTitle } from '@/components/flight/flight-detail/flight-summary';
import { Loading } from '@/kit/loading/loading';
import type { FlightJourney } from '@/services/types/flight/search';
import { ThroughNotice } from './through-notice';

interface DetailFrameProps {
  journey: FlightJourney;
  showThroughBadge?: boolean;
  /** Leaves out the flight summary, which then scrolls with the fares. */
  withoutSummary?: boolean;
  /** The fares. */
  children: ReactNode;
  foot?: ReactNode;
}

/** The frame of both detail pages: header, flight summary, notices and loading state. */
export function DetailFrame({ journey, showThroughBadge, withoutSummary, children, foot }: DetailFrameProps) {
  const { loading } = useFlightBooking();
  return (
    <PageContainer
      titleType="flight"
      title={<FlightTitle journey={journey} />}
      trackTitle="航班详情"
      headerStyle={styles.pageHeader}
      style={styles.page}
    >
      <View style={styles.detailWrapper}>
        {withoutSummary ? null : <FlightSummary journey={journey} showThroughBadge={showThroughBadge} />}
        {children}
      </View>
      {journey.joinPrice ? <ThroughNotice /> : null}
      {foot}
      <Loading toast visible={loading} />
    </PageContainer>
  );
}
