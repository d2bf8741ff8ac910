import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Icon } from '@/components/icon/icon';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { airportNameOf } from './place-names';

/** The two airports, which can change places. */
export function RouteRow() {
  const { formatMessage } = useIntl();
  const { airportData, refresh } = useCommonData();

  function renderAirport(type: 'org' | 'dst', label: string) {
    const airport = airportData?.[type];
    const name = airport ? airportNameOf(airport) : '';
    return (
      <PressArea
        aria-label={`${label} ${name}`}
        onPress={() => NavigationService.navigate('AirportSelect', { type })}
        style={({ pressed }) => [styles.airport, pressed && styles.pressed]}
      >
        <Text
          numberOfLines={2}
          style={[styles.name, name.length > 10 && styles.longName, type === 'dst' && styles.right]}
        >
          {name}
        </Text>
      </PressArea>
    );
  }

  return (
    <View style={styles.row}>
      {renderAirport('org', formatMessage({ id: 'flights.search.from', defaultMessage: '出发地' }))}
      <PressArea
        aria-label={formatMessage({ id: 'flights.search.swap', defaultMessage: '交换出发地和目的地' })}
        reach={4}
        onPress={() => refresh('airportData', current => current && { org: current.dst, dst: current.org })}
        style={({ pressed }) => [styles.swap, pressed && styles.pressed]}
      >
        <Icon type="sort1" size={20} color="#EC008C" />
      </PressArea>
      {renderAirport('dst', formatMessage({ id: 'flights.search.to', defaultMessage: '目的地' }))}
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 64 },
  airport: { flex: 1, minHeight: 52, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  name: { color: '$colorText', fontSize: 20, fontWeight: '500', lineHeight: 28 },
  longName: { fontSize: 16, lineHeight: 21 },
  right: { textAlign: 'right' },
  swap: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#FDEBF6',
  },
});
