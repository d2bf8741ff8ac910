import { createContext, type ReactNode, type RefObject, use, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { View } from 'react-native';
import { createStyle, themes } from '@/utils/theme';

/** Where something can be missing in the form of an order. */
export type Place = 'people' | 'certificate' | 'seats' | 'address' | 'delivery';

interface Form {
  /** What the last press on the button lacked. */
  missing?: { place: Place };
  scroll: RefObject<ScrollView | null>;
  /** What scrolls. */
  content: RefObject<View | null>;
}

export const FormContext = createContext<Form | undefined>(undefined);

/** Marks a place that lacks something, and leads people there. */
export function MissingMark({ place, children }: { place: Place; children: ReactNode }) {
  const form = use(FormContext);
  const view = useRef<View>(null);
  const missing = form?.missing?.place === place ? form.missing : undefined;
  useEffect(() => {
    const content = form?.content.current;
    if (!missing || !content) return;
    view.current?.measureLayout(content, (_left, top) => form.scroll.current?.scrollTo({ y: top - ROOM }));
  }, [missing, form]);
  return (
    <View ref={view} style={missing && styles.missing}>
      {children}
    </View>
  );
}

/** Above the place, once the page has moved. */
const ROOM = 24;

const styles = createStyle({
  // Rows of a card get some air around their words.
  missing: {
    marginHorizontal: -6,
    paddingHorizontal: 6,
    borderRadius: '$radius_common',
    boxShadow: `0 0 0 2px ${themes.$undone}`,
  },
});
