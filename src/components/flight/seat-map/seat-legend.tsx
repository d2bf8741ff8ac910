import { View } from 'react-native';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { SeatIcon, type SeatStatus } from './seat-icon';

const NAMES: Record<SeatStatus, MessageDescriptor> = {
  chosen: { id: 'flights.seat.chosen', defaultMessage: '选中' },
  free: { id: 'flights.seat.free', defaultMessage: '可选' },
  current: { id: 'flights.seat.current', defaultMessage: '已选' },
  taken: { id: 'flights.seat.taken', defaultMessage: '不可选' },
};

/** Explains the icons. Screen readers skip it, because they read the state of each seat. */
export const SeatLegend = ({ statuses }: { statuses: SeatStatus[] }) => (
  <View aria-hidden style={styles.legend}>
    {statuses.map(status => (
      <View key={status} style={styles.status}>
        <SeatIcon status={status} size={21} />
        <FormattedMessage {...NAMES[status]} style={styles.name} />
      </View>
    ))}
  </View>
);

const styles = createStyle({
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    columnGap: 12,
    minHeight: 40,
    paddingHorizontal: 8,
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { text: 'body' },
});
