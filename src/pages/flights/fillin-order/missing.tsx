import { createContext, type ReactNode, type RefObject, use, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { View } from 'react-native';
import { createStyle, themes } from '@/utils/theme';

/** The parts of the order form that can lack something. */
export type Place = 'people' | 'certificate' | 'seats' | 'address' | 'delivery';

interface Form {
  /** What was missing at the last submit. */
  missing?: { place: Place };
  scroll: RefObject<ScrollView | null>;
  /** The scrolled content, in which positions are measured. */
  content: RefObject<View | null>;
}

export const FormContext = createContext<Form | undefined>(undefined);

/** Marks a part of the form that lacks something, and scrolls to it. */
export function MissingMark({ place, children }: { place: Place; children: ReactNode }) {
  const form = use(FormContext);
  const view = useRef<View>(null);
  const missing = form?.missing?.place === place ? form.missing : undefined;
  useEffect(() => {
    const content = form?.content.current;
    if (!missing || !content) return;
    view.current?.measureLayout(content, (_left, top) =>
      form.scroll.current?.scrollTo({ y: top - SCROLL_MARGIN }),
    );
  }, [missing, form]);
  return (
    <View ref={view} style={missing && styles.missing}>
      {children}
    </View>
  );
}

/** Space above the marked part after scrolling. */
const SCROLL_MARGIN = 24;

const styles = createStyle({
  // Leaves space between the outline and the text.
  missing: {
    marginHorizontal: -6,
    paddingHorizontal: 6,
    borderRadius: '$radius_common',
    boxShadow: `0 0 0 2px ${themes.$undone}`,
  },
});
