import { createContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createStyle } from '@/utils/theme';

export interface SafeAreaViewProps extends ViewProps {
  /** The edges that keep clear of status bar and gesture bar: only the bottom unless told otherwise. */
  forceInset?: { top?: 'never' | 'always'; bottom?: 'never' | 'always' };
  /** False paints the bottom edge in `bottomColor`, so that a page's bar reaches down to the end. */
  noBottom?: boolean;
  bottomColor?: string;
}

/** What a page keeps free at its lower edge. Bars at its foot reach over it. */
export const BottomInset = createContext(0);

/** Fills its parent and keeps what it holds inside the part of the screen that can be seen and touched. */
export function SafeAreaView({
  forceInset,
  noBottom = true,
  bottomColor,
  style,
  children,
  ...props
}: SafeAreaViewProps) {
  const insets = useSafeAreaInsets();
  const { top, bottom } = { top: 'never', bottom: 'always', ...forceInset };
  const room = bottom === 'never' ? 0 : insets.bottom;
  return (
    <View
      {...props}
      style={[
        styles.page,
        {
          paddingTop: top === 'never' ? 0 : insets.top,
          paddingBottom: room,
        },
        style,
      ]}
    >
      {noBottom ? null : (
        <View style={[styles.bottom, bottomColor ? { backgroundColor: bottomColor } : undefined]} />
      )}
      <BottomInset value={room}>{children}</BottomInset>
    </View>
  );
}

const styles = createStyle({
  // Isolated, since Android would draw a picture that lies behind the content behind this colour too.
  page: { flex: 1, isolation: 'isolate', backgroundColor: '$colorBackground' },
  bottom: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 100,
    backgroundColor: '$colorBackground',
  },
});
