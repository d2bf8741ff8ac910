import type { Ref } from 'react';
import { ScrollView as PlainScrollView, type ScrollViewProps } from 'react-native';

/** Scroll view without scroll bars, whose buttons react to the first tap while the keyboard is open. */
export function ScrollView(props: ScrollViewProps & { ref?: Ref<PlainScrollView> }) {
  return (
    <PlainScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
    />
  );
}
