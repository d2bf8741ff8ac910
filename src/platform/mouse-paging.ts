import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Lets a mouse turn the pages of a sideways paging scroller, as a finger does. A phone has none. */
export function useMousePaging(_scroller: RefObject<ScrollView | null>) {}
