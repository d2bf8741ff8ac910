import type { ComponentType } from 'react';
import { useMemberPageViewTrack } from '@/app/shell/page-view';

/** Wraps a screen to track its page views by route, in addition to those that the page frame tracks. */
export function withPageViewTracking(Screen: ComponentType) {
  return function TrackedScreen() {
    useMemberPageViewTrack();
    return <Screen />;
  };
}
