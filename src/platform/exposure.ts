import type { View } from 'react-native';

/** A watched view and its position. */
export interface Exposure {
  nativeID: string;
  /** Relative to the window. */
  rect: { y: number };
  time: number;
}
export type ExposureListener = (exposure: Exposure) => void;

/** Phones have no event for views that scroll into view, so their positions are polled. In milliseconds. */
const POLL_INTERVAL = 500;

const watched = new Map<string, View>();
let listener: ExposureListener | undefined;
let timer: ReturnType<typeof setInterval> | undefined;

function poll() {
  for (const [nativeID, view] of watched) {
    view.measureInWindow((_x, y) => {
      if (watched.get(nativeID) === view) listener?.({ nativeID, rect: { y }, time: Date.now() });
    });
  }
}

/** Reports the positions of watched views, to detect when they become visible. */
export const exposure = {
  onShow(next: ExposureListener) {
    listener = next;
  },
  watch(nativeID: string, view: View) {
    watched.set(nativeID, view);
    timer ??= setInterval(poll, POLL_INTERVAL);
  },
  unwatch(nativeID: string) {
    watched.delete(nativeID);
    if (watched.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  },
};
