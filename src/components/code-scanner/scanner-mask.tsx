import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createKitStyle } from '@/kit/theme/create-kit-style';
import { useStyles } from '@/kit/theme/use-styles';

export interface MaskSettings {
  /** Size of the transparent window. */
  width: number;
  height: number;
  /** Size of the marks at the corners. */
  cornerLength: number;
  cornerWidth: number;
  /** Opacity of the mask, from 0 to 1. */
  dimming: number;
  /** Thickness of the `ScanLine`. */
  lineWidth: number;
  /** Duration of the line's movement in one direction, in milliseconds. */
  sweepTime: number;
}

/** Width of the mask around the window, larger than any screen. */
const MASK_WIDTH = 2000;

const CORNERS = [
  { top: 0, left: 0 },
  { top: 0, right: 0 },
  { bottom: 0, left: 0 },
  { bottom: 0, right: 0 },
];

/** Darkens everything except for a window that contains the children. */
export function ScannerMask({ settings, children }: { settings: MaskSettings; children?: ReactNode }) {
  const styles = useStyles(styleSheet);
  const { width, height, cornerLength, cornerWidth, dimming } = settings;
  return (
    <View style={{ width, height }}>
      <View
        style={[
          styles.surroundings,
          {
            borderColor: `rgba(0, 0, 0, ${dimming})`,
            width: width + 2 * MASK_WIDTH,
            height: height + 2 * MASK_WIDTH,
          },
        ]}
      />
      {children}
      {CORNERS.map((place, index) => (
        <View key={index} style={[styles.corner, place, { width: cornerLength, height: cornerLength }]}>
          {/* The horizontal and the vertical line of a corner. */}
          <View style={[styles.side, place, { width: cornerLength, height: cornerWidth }]} />
          <View style={[styles.side, place, { width: cornerWidth, height: cornerLength }]} />
        </View>
      ))}
    </View>
  );
}

const styleSheet = createKitStyle({
  surroundings: {
    position: 'absolute',
    top: -MASK_WIDTH,
    left: -MASK_WIDTH,
    borderWidth: MASK_WIDTH,
    pointerEvents: 'none',
  },
  corner: { position: 'absolute', pointerEvents: 'none' },
  side: { position: 'absolute', backgroundColor: '$color_primary' },
});
