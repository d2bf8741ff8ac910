import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createKitStyle } from '@/kit/theme/create-kit-style';
import { useStyles } from '@/kit/theme/use-styles';

export interface MaskSettings {
  /** Of the window in the mask. */
  width: number;
  height: number;
  /** Of the marks at its corners. */
  cornerLength: number;
  cornerWidth: number;
  /** How dark it is around the window, from 0 to 1. */
  dimming: number;
  /** Of the line that sweeps through the window. */
  lineWidth: number;
  /** Of one way, in milliseconds. */
  sweepTime: number;
}

/** Reaches beyond the edges of every screen. */
const AROUND = 2000;

const CORNERS = [
  { top: 0, left: 0 },
  { top: 0, right: 0 },
  { bottom: 0, left: 0 },
  { bottom: 0, right: 0 },
];

/** Darkens everything but a window, in which its children stand. */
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
            width: width + 2 * AROUND,
            height: height + 2 * AROUND,
          },
        ]}
      />
      {children}
      {CORNERS.map((place, index) => (
        <View key={index} style={[styles.corner, place, { width: cornerLength, height: cornerLength }]}>
          {/* One side lies along the window's edge, one stands on it. */}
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
    top: -AROUND,
    left: -AROUND,
    borderWidth: AROUND,
    pointerEvents: 'none',
  },
  corner: { position: 'absolute', pointerEvents: 'none' },
  side: { position: 'absolute', backgroundColor: '$color_primary' },
});
