/*
 * Lists the cabins of an aircraft as labels, each with a picture, a class name, an optional
 * comfort note and the lowest price. The class code of a cabin leads to an entry of `CABIN_LEVEL`,
 * and the `value` of that entry picks the texts, while its image and color are used directly. Each
 * label is at least as tall as its cabin on the seat map, because both take their height from
 * `topOf` and the same `rowHeight`.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { topOf } from '@/components/flight/seat-map/seat-map-layout';
import { PureImage } from '@/components/image/pure-image';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import type { CabinModel } from '@/services/types/flight/seats';
import { CABIN_LEVEL } from '@/utils/constants/flight';
import { useScale } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';

/**
 * Keyed by the `value` of a cabin level, not by the raw `cabinClass`. Economy has no `comfort`, so
 * its name stands alone.
 */
const TEXTS: Record<string, { name: MessageDescriptor; comfort?: MessageDescriptor }> = {
  F: {
    name: { id: 'flights.seat.cabin.F', defaultMessage: '头等舱' },
    comfort: { id: 'flights.seat.comfort.F', defaultMessage: '座椅可调节，空间更大' },
  },
  C: {
    name: { id: 'flights.seat.cabin.C', defaultMessage: '公务舱' },
    comfort: { id: 'flights.seat.comfort.C', defaultMessage: '座椅可调节，空间更大' },
  },
  W: {
    name: { id: 'flights.seat.cabin.W', defaultMessage: '超级经济舱' },
    comfort: { id: 'flights.seat.comfort.W', defaultMessage: '座椅靠背可调节' },
  },
  Y: { name: { id: 'flights.seat.cabin.Y', defaultMessage: '经济舱' } },
};

interface CabinListProps {
  cabinList: CabinModel[];
  /** The lowest price of each cabin class. */
  lowPrice: Record<string, number>;
  /**
   * Must be the row height that the seat map uses, or the labels drift away from their cabins.
   */
  rowHeight: number;
}

/** The names and prices shown beside the cabins. */
export const CabinList = memo(function CabinList({ cabinList, lowPrice, rowHeight }: CabinListProps) {
  const { formatMessage, getCurrency } = useIntl();
  const scale = useScale();
  // The overview scales these sizes to about a quarter.
  const sizes = {
    cabin: { gap: 20 * scale, paddingLeft: 44 * scale },
    picture: { width: 117 * scale, height: 117 * scale },
    name: { fontSize: 50 * scale, lineHeight: 62 * scale },
    comfort: { fontSize: 40 * scale },
    price: { fontSize: 46 * scale, lineHeight: 60 * scale },
  };
  return cabinList.map((cabin, index) => {
    // A cabin without a class gets an empty code, which keeps the lookups below valid.
    const { cabinClass = '' } = cabin;
    const level = CABIN_LEVEL[cabinClass];
    // With an unknown level both texts are undefined, so the label keeps its place and height but
    // shows no name.
    const { name, comfort } = TEXTS[level?.value ?? ''] ?? {};
    const color = { color: level?.color };
    return (
      <View key={index} style={[styles.cabin, sizes.cabin, { minHeight: topOf([cabin], rowHeight) }]}>
        <PureImage source={level?.image as number} style={sizes.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.name, sizes.name, color]}>
            {name ? formatMessage(name) : null}
            {comfort ? <Text style={[styles.comfort, sizes.comfort]}> {formatMessage(comfort)}</Text> : null}
          </Text>
          {lowPrice[cabinClass] ? (
            <Text style={[styles.price, sizes.price, color]}>
              {getCurrency()}
              {lowPrice[cabinClass]}
            </Text>
          ) : null}
        </View>
      </View>
    );
  });
});

const styles = createStyle({
  cabin: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1 },
  name: { fontWeight: '600' },
  comfort: { fontWeight: '400' },
  price: { fontWeight: '600' },
});
