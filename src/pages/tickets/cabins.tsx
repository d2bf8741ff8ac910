/*
 * Shows the seats of a flight in a scrollable map and scrolls once to a useful place. Cabins drops
 * the cabins without rows, draws the rest and reports presses to its caller, which owns the
 * choice. The start position is worked out by startOf from the same cabins and row height as the
 * map.
 */
import { useRef } from 'react';
import type { ScrollView as PlainScrollView } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { SeatMap } from '@/components/flight/seat-map/seat-map';
import { topOf } from '@/components/flight/seat-map/seat-map-layout';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage } from '@/i18n/intl';
import type { CabinModel, SeatMapSeat } from '@/services/types/flight/seats';
import { createStyle } from '@/utils/theme';

/**
 * Used for drawing and for the scroll position. If the two differed, the map would stop at the
 * wrong row.
 */
const ROW_HEIGHT = 36;
/** Number of rows visible above the passenger's own. */
const ROWS_BEFORE = 3;

interface CabinsProps {
  cabins: CabinModel[];
  /** The passenger's current seat. */
  current?: string;
  /**
   * An empty string means that no seat is picked.
   */
  picked: string;
  onPick: (seatNo: string) => void;
}

/** The seat map, scrolled to the passenger's seat, or else to the first cabin with a free seat. */
export function Cabins({ cabins: allCabins, current, picked, onPick }: CabinsProps) {
  const scroll = useRef<PlainScrollView>(null);
  // A ref, because setting it must not cause another render.
  const isPlaced = useRef(false);
  const cabins = allCabins.filter(({ rowInfo }) => rowInfo?.length);
  // Comes after the hooks, so their order stays the same when seats arrive later.
  if (!cabins.length) return <NoSeats />;

  // Runs when the content has a size. Later size changes are ignored, or they would pull the user
  // back.
  function place() {
    if (isPlaced.current) return;
    isPlaced.current = true;
    scroll.current?.scrollTo({ y: startOf(cabins, current), animated: false });
  }

  return (
    <ScrollView
      ref={scroll}
      onContentSizeChange={place}
      style={styles.card}
      contentContainerStyle={styles.seats}
    >
      <SeatMap
        cabins={cabins}
        chosen={picked ? [{ seatNo: picked, seatValue: '*' }] : []}
        current={current}
        onPress={({ seatNo = '' }) => onPick(seatNo)}
        rowHeight={ROW_HEIGHT}
        seatSize={28}
      />
    </ScrollView>
  );
}

export const NoSeats = () => (
  <Empty emptyLabel={<FormattedMessage id="flights.seat.noSeats" defaultMessage="该航班暂无可选座位" />} />
);

function startOf(cabins: CabinModel[], current?: string) {
  const has = (fits: (seat: SeatMapSeat) => boolean) => (row: { seats?: SeatMapSeat[] }) =>
    row.seats?.some(fits) ?? false;
  // Stays falsy without a current seat, and also when no row contains it.
  const own =
    current && cabins.flatMap(({ rowInfo = [] }) => rowInfo).find(has(({ seatNo }) => seatNo === current));
  // A row at 360 gives 360 - 108 = 252. One at 72 would give -36, so it is raised to 0.
  if (own) return Math.max(0, topOf(cabins, ROW_HEIGHT, own, 0) - ROWS_BEFORE * ROW_HEIGHT);
  const isFree = ({ seatValue }: SeatMapSeat) => seatValue === '*';
  const cabin = cabins.find(({ rowInfo = [] }) => rowInfo.some(has(isFree)));
  return cabin ? topOf(cabins, ROW_HEIGHT, cabin, 0) : 0;
}

const styles = createStyle({
  card: {
    flex: 1,
    borderTopLeftRadius: '$radius_large',
    borderTopRightRadius: '$radius_large',
    backgroundColor: '$white',
  },
  seats: { paddingHorizontal: 12, paddingBottom: 14 },
});
