import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Icon } from '@/components/icon/icon';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { TicketType } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { placeName } from './place-name';

interface CityRowProps {
  ticketType: TicketType;
  /** Whether other cities can be chosen. */
  isFree: boolean;
  /** The names aren't known yet. */
  isPending: boolean;
}

export function CityRow({ ticketType, isFree, isPending }: CityRowProps) {
  const { formatMessage } = useIntl();
  const { cityData, refresh } = useCommonData();

  function renderCity(type: 'org' | 'dst') {
    const name = isPending ? '' : placeName(cityData?.[type]);
    const label =
      type === 'org'
        ? formatMessage({ id: 'flights.search.from', defaultMessage: '出发地' })
        : formatMessage({ id: 'flights.search.to', defaultMessage: '目的地' });
    return (
      <PressArea
        aria-label={`${label} ${name}`}
        disabled={!isFree || isPending}
        onPress={() => NavigationService.navigate('CitySelect', { type, ticketType })}
        style={({ pressed }) => [styles.city, pressed && styles.pressed]}
      >
        {isPending ? (
          <View style={[styles.unknown, type === 'dst' && styles.right]} />
        ) : (
          <Text
            numberOfLines={2}
            style={[styles.name, name.length > 10 && styles.longName, type === 'dst' && styles.rightText]}
          >
            {name}
          </Text>
        )}
      </PressArea>
    );
  }

  return (
    <View style={styles.row}>
      {renderCity('org')}
      <PressArea
        aria-label={formatMessage({ id: 'flights.search.swap', defaultMessage: '交换出发地和目的地' })}
        reach={4}
        disabled={isPending}
        onPress={() => refresh('cityData', current => current && { org: current.dst, dst: current.org })}
        style={({ pressed }) => [styles.swap, pressed && styles.pressed]}
      >
        <Icon type="feiji_airplane" size={22} color="#EC008C" />
      </PressArea>
      {renderCity('dst')}
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 64 },
  city: { flex: 1, minHeight: 52, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  name: { color: '$colorText', fontSize: 20, fontWeight: '500', lineHeight: 28 },
  longName: { fontSize: 16, lineHeight: 21 },
  rightText: { textAlign: 'right' },
  unknown: { width: 80, height: 20, borderRadius: '$radius_sm', backgroundColor: '$lightGrayBg' },
  right: { alignSelf: 'flex-end' },
  swap: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#FDEBF6',
  },
});
