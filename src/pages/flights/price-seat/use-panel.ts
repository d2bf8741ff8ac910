import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { topOf } from '@/components/flight/seat-map/seat-map-layout';
import { now } from '@/platform/china-time';
import type { SeatRow } from '@/services/types/flight/seats';
import { deviceHeight } from '@/utils/constants/screen';
import { CABINS_TOP } from './aircraft';
import { PANEL_HEIGHT } from './bottom-modal';
import type { SeatSale } from './seat-sale';

/** The distance from the top of the screen at which a row stands after the page has scrolled to it. */
const ROW_PLACE = 200;
const NOTICE_ROOM = 170;
const OWN_SCROLL_LASTS = 3000;
/** So many milliseconds after a tap, reports of scrolling may still be from before it. */
const REPORT_LASTS = 1000;

/** The panel over the lower end of the aircraft. It gives way when people scroll, not when the page does. */
export function usePanel({ cabins, rowHeight }: SeatSale) {
  const { top, bottom } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  const scroll = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const ownScrollEnds = useRef(0);
  const open = () => setIsOpen(true);

  /** Where a row begins, or without one where the last one ends. */
  const topOfRow = (row?: SeatRow) => top + CABINS_TOP + topOf(cabins, rowHeight, row);

  function scrollTo(row?: SeatRow) {
    ownScrollEnds.current = now() + OWN_SCROLL_LASTS;
    scroll.current?.scrollTo({ y: Math.max(0, topOfRow(row) - ROW_PLACE), animated: true });
  }

  return {
    isOpen,
    open,
    scrollTo,
    /** Opens the panel, and scrolls where it would cover the row. */
    showRow(row?: SeatRow) {
      open();
      ownScrollEnds.current = Math.max(ownScrollEnds.current, now() + REPORT_LASTS);
      const rowEnd = topOfRow(row) + rowHeight;
      if (rowEnd - scrolled.current > deviceHeight - PANEL_HEIGHT - bottom) scrollTo(row);
    },
    /** For the aircraft under the panel. */
    aircraft: {
      scrollRef: scroll,
      height: topOfRow() + NOTICE_ROOM + PANEL_HEIGHT + bottom,
      onPress: open,
      onScroll(y: number) {
        scrolled.current = y;
        if (now() > ownScrollEnds.current) setIsOpen(false);
      },
      onDrag() {
        ownScrollEnds.current = 0;
      },
    },
  };
}
