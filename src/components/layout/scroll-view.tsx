import type { Ref } from 'react';
import { ScrollView as PlainScrollView, type ScrollViewProps } from 'react-native';

/** A scroll view without scroll bars. */
export function ScrollView(props: ScrollViewProps & { ref?: Ref<PlainScrollView> }) {
  return (
    <PlainScrollView {...props} showsHorizontalScrollIndicator={false} showsVerticalScrollIndicator={false} />
  );
}
