import { Section } from '@/components/page/section';
import { Steps } from '@/components/steps/steps';
import { isOver, nameOfStatus } from '@/components/trip/trip-status';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import type { TripCouponStatus } from '@/services/types/flight/trips';
import { createStyle } from '@/utils/theme';

const STEPS: [TripCouponStatus, MessageDescriptor][] = [
  ['O', { id: 'app.trip.stage.ticket', defaultMessage: '出票' }],
  ['C', { id: 'app.trip.stage.checkIn', defaultMessage: '值机' }],
  ['L', { id: 'app.trip.stage.boarding', defaultMessage: '关舱门' }],
  ['F', { id: 'app.trip.stage.arrival', defaultMessage: '到达' }],
];

/** The progress of a trip. */
export function TripSteps({ statusCode = 'O' }: { statusCode?: TripCouponStatus }) {
  const { formatMessage } = useIntl();
  const end = isOver(statusCode) ? nameOfStatus(statusCode) : undefined;
  return (
    <Section>
      {end ? <FormattedMessage {...end} style={styles.end} /> : null}
      <Steps
        steps={STEPS.map(([, title]) => ({ title: formatMessage(title) }))}
        current={STEPS.findIndex(([code]) => code === statusCode)}
      />
    </Section>
  );
}

const styles = createStyle({
  end: { text: 'heading', textAlign: 'center' },
});
