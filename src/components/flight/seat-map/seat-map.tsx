/*
 * Draws the cabins of an aircraft one below the other, each with a header of column letters, its
 * rows and a closing line. The selection belongs to the parent: a press reports the seat through
 * `onPress`, and the result comes back in `chosen`. `SeatMap` passes each `Row` only the chosen
 * seats and the tag that concern it, so that the memoized rows elsewhere needn't render again. The
 * heights are the constants that `topOf` adds up, so positions computed there match what is drawn
 * here.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { usePersistFn } from '@/platform/use-persist-fn';
import type { CabinModel, SeatMapSeat, SeatRow } from '@/services/types/flight/seats';
import { createStyle, themes } from '@/utils/theme';
import { SeatIcon } from './seat-icon';
import { cellsOf, HEADER_HEIGHT, isSpacer, LINE_HEIGHT, lettersOf, SPACER_HEIGHT } from './seat-map-layout';

/** Bubble with the price above a seat. */
interface SeatTag {
  /**
   * A tag whose seat is in no row, or is drawn as taken, isn't shown.
   */
  seatNo?: string;
  price: string;
  name?: string;
  color?: string;
}

/**
 * The presence of `colors` switches to the layout with prices: coloured walls, spacers, and row
 * numbers taken from the row instead of the seat.
 */
interface SeatMapProps {
  cabins: CabinModel[];
  /**
   * Compared by `seatNo`, so the objects needn't be the ones in `cabins`.
   */
  chosen: SeatMapSeat[];
  /** The passenger's booked seat. It is selectable although it isn't free. */
  current?: string;
  onPress: (seat: SeatMapSeat) => void;
  /** Colours of the price levels, by `seatSaleRule`. */
  colors?: Record<string, string | undefined>;
  /** What the colours mean, for screen readers. */
  prices?: Record<string, string>;
  tag?: SeatTag;
  /**
   * Must equal the height given to `topOf`, otherwise computed positions drift further with each
   * row.
   */
  rowHeight: number;
  seatSize: number;
}

/** Seat map of an aircraft: `<SeatMap cabins={…} chosen={seats} onPress={toggle} />`. */
export function SeatMap({ cabins, chosen, onPress, tag, ...look }: SeatMapProps) {
  // `memo` compares `onPress` by identity, so a new function from each render of the parent would
  // render all rows again.
  const press = usePersistFn(onPress);
  return cabins.map((cabin, index) => (
    <View key={index}>
      {/* Screen readers skip letters and row numbers: the seats' names contain them. */}
      <View aria-hidden style={[styles.row, styles.header, look.colors && styles.priced]}>
        {lettersOf(cabin).map((letter, column) => (
          <Text key={column} style={styles.letter}>
            {letter}
          </Text>
        ))}
      </View>
      {cabin.rowInfo?.map((row, place) => {
        // Matches by seat number, for the chosen seats as well as for the tag. A row without seats
        // matches nothing.
        const isHere = ({ seatNo }: { seatNo?: string }) =>
          row.seats?.some(seat => seat.seatNo === seatNo) ?? false;
        // Example: with 12A and 14C chosen, row 12 gets "12A" and row 14 gets "14C". Choosing 12B
        // as well changes only the string of row 12.
        return (
          <Row
            key={place}
            {...look}
            row={row}
            letters={cabin.rowInfo?.[0]?.seatSigns}
            chosen={chosen
              .filter(isHere)
              .map(({ seatNo }) => seatNo)
              .join()}
            tag={tag && isHere(tag) ? tag : undefined}
            onPress={press}
          />
        );
      })}
      <View style={styles.line} />
    </View>
  ));
}

interface RowProps extends Omit<SeatMapProps, 'cabins' | 'chosen'> {
  row: SeatRow;
  /** `seatSigns` of the cabin. */
  letters?: string;
  /** Selected seats of the row, as a comma-separated string so that `memo` can compare it. */
  chosen: string;
}

/**
 * The comparison is shallow, so the parent has to keep the same `colors`, `prices` and `tag`
 * objects between renders for it to have an effect.
 */
const Row = memo(function Row({
  row,
  letters,
  chosen,
  current,
  colors,
  prices,
  tag,
  rowHeight,
  seatSize,
  onPress,
}: RowProps) {
  // Without prices a spacer takes no height, so `topOf` needs a `spacerHeight` of 0 for such a
  // map.
  if (isSpacer(row)) return colors ? <View style={styles.spacer} /> : null;
  // The first seat decides the colour of both walls. An unknown price level leaves them
  // transparent but keeps their width, so the columns stay below the letters.
  const wallColor = colors?.[row.seats?.[0]?.seatSaleRule ?? ''] ?? 'transparent';
  return (
    <View style={[styles.row, { height: rowHeight }, colors && [styles.priced, { borderColor: wallColor }]]}>
      {cellsOf(row.seats, letters).map(({ seat, isAisle }, index) => {
        // The default for `seatNo` keeps a seat without a number from matching an absent `tag`, as
        // both would be undefined.
        const { seatNo = '', seatValue, seatSaleRule = '' } = seat;
        if (isAisle) {
          return (
            <Text key={index} aria-hidden style={styles.rowNumber}>
              {colors ? row.rowIndex : seat.rowNum}
            </Text>
          );
        }
        // An "E" that gets here has a column letter, so it is a missing seat. It needs an empty
        // cell to keep the next seats in their columns, and must be handled before the check
        // below, which would draw it as taken.
        if (' E'.includes(seatValue)) return <View key={index} style={styles.cell} />;
        const isCurrent = !!current && seatNo === current;
        // Any value but "*" counts as taken and can't be pressed. The booked seat is the
        // exception: with `current` "12C", an "X" at 12C continues to the checkbox.
        if (seatValue !== '*' && !isCurrent) {
          return (
            <View key={index} style={styles.cell}>
              <SeatIcon status="taken" size={seatSize} color={colors && themes.$colorTextPlaceholder} />
            </View>
          );
        }
        const isChosen = chosen.split(',').includes(seatNo);
        // A booked seat that is also chosen is drawn as chosen.
        return (
          <PressArea
            key={index}
            role="checkbox"
            aria-checked={isChosen}
            aria-label={[seatNo, prices?.[seatSaleRule]].filter(Boolean).join(' ')}
            onPress={() => onPress(seat)}
            style={styles.cell}
          >
            {isChosen || isCurrent ? (
              <SeatIcon status={isChosen ? 'chosen' : 'current'} size={seatSize} />
            ) : (
              <SeatIcon status="free" size={seatSize} color={colors?.[seatSaleRule]} />
            )}
            {tag?.seatNo === seatNo ? <Bubble {...tag} /> : null}
          </PressArea>
        );
      })}
    </View>
  );
});

/**
 * Positioned absolutely on top of the seat's cell, so it doesn't change the row height. The
 * pointer is a rotated square of the same colour that sticks out at the bottom.
 */
const Bubble = ({ price, name, color = themes.$white }: SeatTag) => (
  <View style={styles.above}>
    <View style={[styles.bubble, { backgroundColor: color }]}>
      <Text style={styles.price}>{price}</Text>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <View style={[styles.pointer, { backgroundColor: color }]} />
    </View>
  </View>
);

/**
 * Letters, row numbers and cells all have `flex: 1`. These equal widths are what aligns the seats
 * with the header.
 */
const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'stretch' },
  header: { alignItems: 'center', height: HEADER_HEIGHT, borderColor: 'transparent' },
  priced: { paddingHorizontal: 20, borderLeftWidth: 8, borderRightWidth: 8 },
  letter: { text: 'hint', flex: 1, textAlign: 'center' },
  rowNumber: { text: 'tiny', flex: 1, alignSelf: 'center', color: '$colorTextNote', textAlign: 'center' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spacer: { height: SPACER_HEIGHT },
  line: { height: LINE_HEIGHT, backgroundColor: '$colorBorder' },

  // Wider than the seat, for long names.
  above: {
    position: 'absolute',
    right: -40,
    bottom: '100%',
    left: -40,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 70,
    height: 48,
    paddingHorizontal: 6,
    borderRadius: '$radius_common',
    boxShadow: '0 2px 6px rgba(15, 32, 99, 0.2)',
  },
  pointer: {
    position: 'absolute',
    bottom: -4,
    width: 10,
    height: 10,
    borderRadius: 2,
    transform: [{ rotate: '45deg' }],
  },
  price: { text: 'title' },
  name: { text: 'tiny', color: '$colorText' },
});
