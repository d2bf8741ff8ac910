import { createContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createStyle } from '@/utils/theme';

export interface SafeAreaViewProps extends ViewProps {
  /** Edges with a safe area inset: by default only the bottom. */
  forceInset?: { top?: 'never' | 'always'; bottom?: 'never' | 'always' };
  /** False fills the bottom inset with `bottomColor`, so that a bottom bar seems to reach the edge. */
  noBottom?: boolean;
  bottomColor?: string;
}

/** The page's bottom inset, for bottom bars that extend over it. */
export const BottomInset = createContext(0);

/** Fills its parent and keeps its children within the safe area. */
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
  const inset = bottom === 'never' ? 0 : insets.bottom;
  return (
    <View
      {...props}
      style={[
        styles.page,
        {
          paddingTop: top === 'never' ? 0 : insets.top,
          paddingBottom: inset,
        },
        style,
      ]}
    >
      {noBottom ? null : (
        <View style={[styles.bottom, bottomColor ? { backgroundColor: bottomColor } : undefined]} />
      )}
      <BottomInset value={inset}>{children}</BottomInset>
    </View>
  );
}

const styles = createStyle({
  // Without isolation Android draws pictures with a negative zIndex behind this background.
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
