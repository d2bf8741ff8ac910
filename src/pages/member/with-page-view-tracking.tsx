import type { ComponentType } from 'react';
import { useMemberPageViewTrack } from '@/app/shell/page-view';

/** The same screen, whose visits are reported by its route beside what its frame reports. */
export function withPageViewTracking(Screen: ComponentType) {
  return function TrackedScreen() {
    useMemberPageViewTrack();
    return <Screen />;
  };
}
