import { type RefObject, useEffect } from 'react';
import type { ScrollView } from 'react-native';

/** How far a pressed mouse may move and still click. */
const CLICK_RANGE = 5;

/** Lets a mouse turn the pages of a sideways paging scroller, as a finger does: by dragging and by its wheel. */
export function useMousePaging(scroller: RefObject<ScrollView | null>) {
  useEffect(() => {
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!node) return;
    let start: { x: number; page: number } | undefined;

    const position = () => node.scrollLeft / node.clientWidth;
    const isBetweenPages = () => Math.abs(position() - Math.round(position())) > 0.01;
    const turnTo = (page: number) => scroller.current?.scrollTo({ x: page * node.clientWidth });

    const handlers = {
      pointerdown({ pointerType, clientX }: PointerEvent) {
        if (pointerType === 'mouse' && !isBetweenPages())
          start = { x: clientX, page: Math.round(position()) };
      },
      pointermove({ clientX, pointerId }: PointerEvent) {
        if (!start) return;
        const moved = start.x - clientX;
        if (Math.abs(moved) < CLICK_RANGE && !node.hasPointerCapture(pointerId)) return;
        node.setPointerCapture(pointerId);
        // The browser would snap to a page at each step.
        node.style.scrollSnapType = 'none';
        node.scrollLeft = start.page * node.clientWidth + moved;
      },
      pointerup({ clientX }: PointerEvent) {
        if (start && isBetweenPages()) turnTo(start.page + Math.sign(start.x - clientX));
        start = undefined;
      },
      scroll() {
        if (!start && !isBetweenPages()) node.style.scrollSnapType = '';
      },
      wheel(event: WheelEvent) {
        if (Math.abs(event.deltaY) <= Math.abs(event.deltaX)) return;
        event.preventDefault();
        if (!isBetweenPages()) turnTo(Math.round(position()) + Math.sign(event.deltaY));
      },
      // Pictures can be dragged out of a page.
      dragstart: (event: DragEvent) => event.preventDefault(),
    };
    const entries = Object.entries(handlers) as [string, EventListener][];
    for (const [name, handler] of entries) node.addEventListener(name, handler);
    return () => {
      for (const [name, handler] of entries) node.removeEventListener(name, handler);
    };
  }, [scroller]);
}
