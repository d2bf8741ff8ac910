import { Section } from '@/components/page/section';
import { Steps } from '@/components/steps/steps';
import { processString } from '@/components/trip/process-string';
import { isOver, nameOfStatus } from '@/components/trip/trip-status';
import { useCheckinSeat } from '@/components/trip/use-checkin-seat';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import type { TripCouponStatus, TripRecord } from '@/services/types/flight/trips';
import { createStyle } from '@/utils/theme';

const STEPS: [TripCouponStatus, MessageDescriptor][] = [
  ['O', { id: 'app.trip.stage.ticket', defaultMessage: '出票' }],
  ['C', { id: 'app.trip.stage.checkIn', defaultMessage: '值机' }],
  ['L', { id: 'app.trip.stage.boarding', defaultMessage: '关舱门' }],
  ['F', { id: 'app.trip.stage.arrival', defaultMessage: '到达' }],
];
/** What the traveller does next, by how far the trip has got. */
const NEXT: Partial<Record<TripCouponStatus, MessageDescriptor>> = {
  O: { id: 'app.trip.checkIn', defaultMessage: '值机/选座' },
  C: { id: 'tickets.pass.title', defaultMessage: '电子登机牌' },
};

export function TripSteps({ trip }: { trip: TripRecord }) {
  const { couponStatus: statusCode = 'O', ticketNo, travellerName, flightNo } = trip;
  const { formatMessage } = useIntl();
  const { onPress, loading } = useCheckinSeat();
  const next = NEXT[statusCode];
  const end = isOver(statusCode) ? nameOfStatus(statusCode) : undefined;
  return (
    <Section>
      {end ? <FormattedMessage {...end} style={styles.end} /> : null}
      <Steps
        steps={STEPS.map(([, title]) => ({ title: formatMessage(title) }))}
        current={STEPS.findIndex(([code]) => code === statusCode)}
      />
      {next ? (
        <Button
          type="primary"
          size="large"
          capsule
          onPress={() => onPress({ name: travellerName, idNo: processString(ticketNo), flightNo })}
        >
          {formatMessage(next)}
        </Button>
      ) : null}
      <Loading toast visible={loading} />
    </Section>
  );
}

const styles = createStyle({
  end: { text: 'heading', textAlign: 'center' },
});
