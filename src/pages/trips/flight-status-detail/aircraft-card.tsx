import { View } from 'react-native';
import { Section } from '@/components/page/section';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import type { FlightStatusRecord } from '@/services/types/flight/status';
import { createStyle } from '@/utils/theme';

const FACILITIES: ['wifi' | 'power' | 'entertainment', MessageDescriptor][] = [
  ['wifi', { id: 'trips.status.wifi', defaultMessage: 'WiFi：' }],
  ['power', { id: 'trips.status.power', defaultMessage: '电源：' }],
  ['entertainment', { id: 'trips.status.entertainment', defaultMessage: '娱乐设施：' }],
];

function answerFor(value?: number): MessageDescriptor {
  if (value === 1) return { id: 'trips.status.yes', defaultMessage: '有' };
  if (value === 0) return { id: 'trips.status.no', defaultMessage: '无' };
  return { id: 'trips.status.unknown', defaultMessage: '未知' };
}

/** The aircraft of a flight, with its facilities. */
export function AircraftCard({ flight }: { flight: FlightStatusRecord }) {
  const { formatMessage } = useIntl();
  return (
    <Section
      title={formatMessage(
        { id: 'trips.status.tailNo', defaultMessage: '执行飞机：{tailNo}' },
        { tailNo: flight.tailNo ?? '' },
      )}
    >
      <View style={styles.row}>
        {FACILITIES.map(([facility, name]) => {
          const look = [styles.facility, flight[facility] === 1 && styles.there];
          return (
            <View key={facility} style={styles.pair}>
              <FormattedMessage {...name} style={look} />
              <FormattedMessage {...answerFor(flight[facility])} style={look} />
            </View>
          );
        })}
      </View>
      <FormattedMessage
        id="trips.status.note"
        defaultMessage="信息仅供参考，最终以实际乘坐为准"
        style={styles.note}
      />
    </Section>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  pair: { flexDirection: 'row' },
  facility: { text: 'hint' },
  there: { color: '$colorText' },
  note: { text: 'tiny', color: '$colorTextAssist', textAlign: 'right' },
});
