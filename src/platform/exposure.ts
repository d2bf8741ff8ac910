import type { View } from 'react-native';

/** A watched view that may be in sight. */
export interface Exposure {
  nativeID: string;
  /** Its place in the window. */
  rect: { y: number };
  time: number;
}
export type ExposureListener = (exposure: Exposure) => void;

/** A phone tells nobody that a view was scrolled into sight, so the places of the watched ones are looked up. */
const LOOK_EVERY = 500;

const watched = new Map<string, View>();
let listener: ExposureListener | undefined;
let timer: ReturnType<typeof setInterval> | undefined;

function look() {
  for (const [nativeID, view] of watched) {
    view.measureInWindow((_x, y) => {
      if (watched.get(nativeID) === view) listener?.({ nativeID, rect: { y }, time: Date.now() });
    });
  }
}

/** Finds out when views come into sight. */
export const exposure = {
  onShow(next: ExposureListener) {
    listener = next;
  },
  watch(nativeID: string, view: View) {
    watched.set(nativeID, view);
    timer ??= setInterval(look, LOOK_EVERY);
  },
  unwatch(nativeID: string) {
    watched.delete(nativeID);
    if (watched.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  },
};
