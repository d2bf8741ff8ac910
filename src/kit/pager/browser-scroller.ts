interface Options {
  vertical: boolean;
  /** Length of a page, if the scroller snaps to pages. */
  pageSize?: number;
  /** Opacity of the other pages. */
  dim?: number;
  /** Lets the mouse wheel turn pages. The wheel then can't scroll the parent. */
  byWheel?: boolean;
  onRest?: (offset: number) => void;
}

/** Scrolling has ended after this time without movement, in milliseconds. */
const REST_DELAY = 100;
/** Shorter movements of the mouse are clicks, in pixels. */
const MIN_DRAG = 6;

/**
 * Adds to browsers what phones do natively: an event when scrolling ends, and dragging by mouse. Returns a cleanup
 * function.
 */
export function watchScroller(node: HTMLElement, { vertical, pageSize, dim = 1, byWheel, onRest }: Options) {
  const axis = vertical ? 'scrollTop' : 'scrollLeft';
  const place = (event: MouseEvent) => (vertical ? event.clientY : event.clientX);
  let timer: ReturnType<typeof setTimeout>;
  const snapping = node.style.scrollSnapType;
  let touches = 0;
  let drag: { from: number; offset: number; moved: boolean } | undefined;

  const rest = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (touches > 0 || drag) return;
      node.style.scrollSnapType = snapping;
      onRest?.(node[axis]);
    }, REST_DELAY);
  };
  // Sets the opacity directly: rendering on each frame is too slow.
  const fade = () => {
    if (!pageSize || dim === 1) return;
    const pages = node.firstElementChild?.children ?? [];
    const shown = node[axis] / pageSize;
    for (const [index, page] of [...pages].entries()) {
      const away = Math.min(1, Math.abs(shown - index));
      (page as HTMLElement).style.opacity = String(1 - away * (1 - dim));
    }
  };
  fade();
  const touch = (event: TouchEvent) => {
    touches = event.touches.length;
    rest();
  };

  // React Native for Web replaces the element's `scrollTo`.
  const scrollSmoothly = (offset: number) =>
    node.scroll({ [vertical ? 'top' : 'left']: offset, behavior: 'smooth' });

  const press = (event: MouseEvent) => {
    if (event.button === 0) drag = { from: place(event), offset: node[axis], moved: false };
  };
  const move = (event: MouseEvent) => {
    if (!drag) return;
    const way = drag.from - place(event);
    if (!drag.moved && Math.abs(way) < MIN_DRAG) return;
    drag.moved = true;
    node.style.scrollSnapType = 'none';
    node[axis] = drag.offset + way;
  };
  const release = (event: MouseEvent) => {
    const ended = drag;
    drag = undefined;
    if (!ended?.moved) return;
    if (pageSize) {
      // A short drag is enough to turn the page.
      const pages = Math.sign(ended.from - place(event)) * 0.35 + node[axis] / pageSize;
      scrollSmoothly(Math.round(pages) * pageSize);
    }
    rest();
    // A drag isn't a click.
    const stopClick = (click: Event) => click.stopPropagation();
    node.addEventListener('click', stopClick, { capture: true, once: true });
    setTimeout(() => node.removeEventListener('click', stopClick, { capture: true }));
  };
  const holdPicture = (event: Event) => event.preventDefault();
  const turn = (event: WheelEvent) => {
    // The browser handles horizontal scrolling itself.
    if (!pageSize || Math.abs(event.deltaY) <= Math.abs(event.deltaX)) return;
    event.preventDefault();
    const page = Math.round(node[axis] / pageSize);
    const isBetweenPages = Math.abs(node[axis] - page * pageSize) > 1;
    if (!isBetweenPages) scrollSmoothly((page + Math.sign(event.deltaY)) * pageSize);
  };

  const listeners = new AbortController();
  const { signal } = listeners;
  node.addEventListener('scroll', rest, { signal });
  node.addEventListener('scroll', fade, { signal });
  node.addEventListener('touchstart', touch, { signal, passive: true });
  node.addEventListener('touchend', touch, { signal });
  node.addEventListener('touchcancel', touch, { signal });
  node.addEventListener('mousedown', press, { signal });
  node.addEventListener('dragstart', holdPicture, { signal });
  if (byWheel) node.addEventListener('wheel', turn, { signal });
  window.addEventListener('mousemove', move, { signal });
  window.addEventListener('mouseup', release, { signal });
  return () => {
    clearTimeout(timer);
    listeners.abort();
  };
}
