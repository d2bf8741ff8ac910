import type { View } from 'react-native';
import type { ExposureListener } from './exposure';

const watched = new Map<string, Element>();
let listener: ExposureListener | undefined;

/** Fires when a view becomes partly and then fully visible, since it may enter from the top, bottom edge first. */
const observer = new IntersectionObserver(
  entries => {
    for (const { isIntersecting, target, boundingClientRect } of entries) {
      if (isIntersecting) listener?.({ nativeID: target.id, rect: boundingClientRect, time: Date.now() });
    }
  },
  { threshold: [0, 1] },
);

export const exposure = {
  onShow(next: ExposureListener) {
    listener = next;
  },
  watch(nativeID: string, view: View) {
    const element = view as unknown as Element;
    watched.set(nativeID, element);
    observer.observe(element);
  },
  unwatch(nativeID: string) {
    const element = watched.get(nativeID);
    if (element) observer.unobserve(element);
    watched.delete(nativeID);
  },
};
