import type { Ref } from 'react';
import { ScrollView as PlainScrollView, type ScrollViewProps } from 'react-native';

/** A scroll view without scroll bars. While the keyboard is up, its buttons take the first tap already. */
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
