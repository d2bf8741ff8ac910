import { useRef, useState } from 'react';
import { type ScrollView, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { topOf } from '@/components/flight/seat-map/seat-map-layout';
import { now } from '@/platform/china-time';
import type { SeatRow } from '@/services/types/flight/seats';
import { useCabinsTop } from './aircraft';
import { PANEL_HEIGHT } from './bottom-modal';
import type { SeatSale } from './seat-sale';

/** Distance from the top of the screen to a row after scrolling to it. */
const ROW_OFFSET = 200;
const NOTICE_HEIGHT = 170;
const AUTO_SCROLL_DURATION = 3000;
/** In milliseconds. Scroll events this soon after a press may be from before it. */
const SCROLL_EVENT_DELAY = 1000;

/**
 * Manages the panel over the lower end of the aircraft. It closes when the user scrolls, but not when the
 * page scrolls by itself.
 */
export function usePanel({ cabins, rowHeight }: SeatSale) {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const cabinsTop = useCabinsTop();
  const [isOpen, setIsOpen] = useState(false);
  const scroll = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const autoScrollEnd = useRef(0);
  const open = () => setIsOpen(true);

  /** Returns the top of a row, or without a row the end of the last one. */
  const topOfRow = (row?: SeatRow) => top + cabinsTop + topOf(cabins, rowHeight, row);

  function scrollTo(row?: SeatRow) {
    autoScrollEnd.current = now() + AUTO_SCROLL_DURATION;
    scroll.current?.scrollTo({ y: Math.max(0, topOfRow(row) - ROW_OFFSET), animated: true });
  }

  return {
    isOpen,
    open,
    scrollTo,
    /** Opens the panel, and scrolls if it would cover the row. */
    showRow(row?: SeatRow) {
      open();
      autoScrollEnd.current = Math.max(autoScrollEnd.current, now() + SCROLL_EVENT_DELAY);
      const rowEnd = topOfRow(row) + rowHeight;
      if (rowEnd - scrolled.current > height - PANEL_HEIGHT - bottom) scrollTo(row);
    },
    /** Props of the aircraft below the panel. */
    aircraft: {
      scrollRef: scroll,
      height: topOfRow() + NOTICE_HEIGHT + PANEL_HEIGHT + bottom,
      onPress: open,
      onScroll(y: number) {
        scrolled.current = y;
        if (now() > autoScrollEnd.current) setIsOpen(false);
      },
      onDrag() {
        autoScrollEnd.current = 0;
      },
    },
  };
}
