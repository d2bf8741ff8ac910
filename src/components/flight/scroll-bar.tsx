import type { ReactNode, Ref } from 'react';
import { type ScrollView as NativeScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyle } from '@/utils/theme';
import { ScrollView } from '../layout/scroll-view';

interface ScrollBarProps {
  /** Fixed element after the strip, such as the calendar button. */
  afterSuffix?: ReactNode;
  rightSuffixStyle?: StyleProp<ViewStyle>;
  contentViewStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  domRef?: Ref<NativeScrollView>;
  /** `onEndRolling` is only called while this is true. */
  mounted?: boolean;
  onEndRolling?: (offset: number) => void;
  children?: ReactNode;
}

/** Horizontally scrolling strip. */
export function ScrollBar({
  afterSuffix,
  rightSuffixStyle,
  contentViewStyle,
  contentContainerStyle,
  style,
  domRef,
  mounted = false,
  onEndRolling,
  children,
}: ScrollBarProps) {
  return (
    <View style={styles.bar}>
      <ScrollView
        ref={domRef}
        horizontal
        testID="scroll-bar-scroll-view"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={event => mounted && onEndRolling?.(event.nativeEvent.contentOffset.x)}
        style={[styles.strip, style]}
        contentContainerStyle={contentContainerStyle}
      >
        <View style={[styles.row, contentViewStyle]}>{children}</View>
      </ScrollView>
      {afterSuffix && <View style={[styles.suffix, rightSuffixStyle]}>{afterSuffix}</View>}
    </View>
  );
}

const styles = createStyle({
  bar: { flexDirection: 'row' },
  strip: {
    flex: 1,
    boxShadow: '0px 2px 6px -5px rgba(0, 0, 0, 0.04), 0px 2px 6px rgba(0, 0, 0, 0.06)',
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 10 },
  suffix: {
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '-4px 0px 6px rgba(0, 0, 0, 0.06), -4px 0px 12px -11px rgba(0, 0, 0, 0.06)',
  },
});
