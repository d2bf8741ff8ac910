/*
 * Renders one place as a pressable row with its name and address. A press first converts the place
 * with `transChosenPoi` and then hands the resulting position to `handleClick`, with a loading
 * indicator in the meantime.
 */
import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import type { Poi } from '@/platform/location';
import { useSubmit } from '@/utils/hooks/use-submit';
import { type LocationRecord, transChosenPoi } from '@/utils/location';
import { createStyle } from '@/utils/theme';

interface PoiItemProps {
  item: Poi;
  /** Marks the first place as the nearest one. The places must be sorted by distance. */
  showNearestLabel?: boolean;
  /**
   * Position in the list, from 0. The first row has no border above it and is the one that can
   * carry the nearest label.
   */
  index: number;
  handleClick: (position: LocationRecord) => void;
}

export function PoiItem({ item, showNearestLabel, index, handleClick }: PoiItemProps) {
  // The conversion is awaited first, so `handleClick` receives a finished position and isn't
  // called if the conversion fails.
  const [choose, isChoosing] = useSubmit(async () => handleClick(await transChosenPoi(item)));
  return (
    <>
      <PressArea onPress={choose} style={[styles.row, index > 0 && styles.border]}>
        <View style={styles.line}>
          {showNearestLabel && index === 0 ? (
            <FormattedMessage
              id="address.poiPicker.nearestLocation"
              defaultMessage="[最近位置]"
              style={styles.nearest}
            />
          ) : null}
          <Text numberOfLines={1} style={styles.name}>
            {item.name}
          </Text>
        </View>
        <Text numberOfLines={2} style={styles.address}>
          {item.address}
        </Text>
      </PressArea>
      {isChoosing ? <Loading toast visible /> : null}
    </>
  );
}

/**
 * The name may shrink, so a long one is cut to a single line next to the nearest label instead of
 * pushing past the row.
 */
const styles = createStyle({
  row: { justifyContent: 'center', gap: 4, minHeight: 64, marginHorizontal: 12, paddingVertical: 12 },
  border: { borderTopWidth: 0.5, borderTopColor: '$colorBorder' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  nearest: { text: 'small', color: '$primaryColorRed' },
  name: { text: 'title', flexShrink: 1 },
  address: { text: 'hint', lineHeight: 17 },
});
