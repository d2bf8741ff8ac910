import { Text, View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import { Icon, type IconName } from '../icon/icon';

type End = 'org' | 'dst';

interface PlacesRowProps {
  /** Undefined while loading. */
  names: Record<End, string | undefined>;
  /** Opens the list of places. Without it the places can't be changed. */
  onChoose?: (end: End) => void;
  onSwap: () => void;
  swapIcon: IconName;
}

/** Origin and destination, with a button that swaps them. */
export function PlacesRow({ names, onChoose, onSwap, swapIcon }: PlacesRowProps) {
  const { formatMessage } = useIntl();
  const isPending = names.org === undefined || names.dst === undefined;

  function renderPlace(end: End, label: string) {
    const name = names[end] ?? '';
    const isAtEnd = end === 'dst';
    return (
      <PressArea
        aria-label={`${label} ${name}`}
        disabled={!onChoose || isPending}
        onPress={() => onChoose?.(end)}
        style={styles.place}
      >
        {isPending ? (
          <View style={[styles.unknown, isAtEnd && styles.atEnd]} />
        ) : (
          <Text
            numberOfLines={2}
            style={[styles.name, name.length > 10 && styles.longName, isAtEnd && styles.nameAtEnd]}
          >
            {name}
          </Text>
        )}
      </PressArea>
    );
  }

  return (
    <View style={styles.row}>
      {renderPlace('org', formatMessage({ id: 'flights.search.from', defaultMessage: '出发地' }))}
      <PressArea
        aria-label={formatMessage({ id: 'flights.search.swap', defaultMessage: '交换出发地和目的地' })}
        hitSlop={4}
        disabled={isPending}
        onPress={onSwap}
        style={styles.swap}
      >
        <Icon type={swapIcon} size={22} color={themes.$primaryColorRed} />
      </PressArea>
      {renderPlace('dst', formatMessage({ id: 'flights.search.to', defaultMessage: '目的地' }))}
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 64 },
  place: { flex: 1, minHeight: 52, justifyContent: 'center' },
  name: { text: 'figure' },
  longName: { size: 'large' },
  nameAtEnd: { textAlign: 'right' },
  unknown: { width: 80, height: 20, borderRadius: '$radius_sm', backgroundColor: '$lightGrayBg' },
  atEnd: { alignSelf: 'flex-end' },
  swap: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '$redBackground',
  },
});
