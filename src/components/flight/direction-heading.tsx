import { Text, View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import type { Direction } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import type { ShownFlight } from './journey';

interface DirectionHeadingProps {
  direction: Direction;
  from?: ShownFlight;
  to?: ShownFlight;
}

/** Shows a heading such as "去程 | 北京-上海". */
export function DirectionHeading({ direction, from, to }: DirectionHeadingProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.heading}>
      <Text style={styles.direction}>
        {direction === 'go'
          ? formatMessage({ id: 'flights.calendar.go', defaultMessage: '去程' })
          : formatMessage({ id: 'flights.calendar.back', defaultMessage: '返程' })}
      </Text>
      <View style={styles.divider} />
      <Text numberOfLines={1} style={styles.places}>
        {from?.orgAirport.cityName}-{to?.dstAirport.cityName}
      </Text>
    </View>
  );
}

const styles = createStyle({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  direction: { text: 'small', color: '$primaryColor', fontWeight: '600' },
  divider: { width: 1, height: 10, backgroundColor: '$colorBtnBorder' },
  places: { text: 'small', flex: 1, fontWeight: '600' },
});
