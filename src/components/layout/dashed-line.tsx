import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Line, Svg } from '@/platform/drawing';
import { createStyle, themes } from '@/utils/theme';

interface DashedLineProps {
  /** Shows a notch at both ends. */
  circle?: boolean;
  /** Colour of the notches: the background behind the card. */
  ground?: string;
  style?: StyleProp<ViewStyle>;
}

/** Divider across a card that looks like a ticket. */
export const DashedLine = ({ circle = true, ground = themes.$colorBackground, style }: DashedLineProps) => (
  <View style={[styles.strip, style]}>
    <Svg width="100%" height={2}>
      <Line x1="0" x2="100%" y1="1" y2="1" stroke={themes.$colorBorder} strokeDasharray="5 4" />
    </Svg>
    {circle ? (
      <>
        <View style={[styles.notch, { left: -6, backgroundColor: ground }]} />
        <View style={[styles.notch, { right: -6, backgroundColor: ground }]} />
      </>
    ) : null}
  </View>
);

const styles = createStyle({
  strip: { height: 12, backgroundColor: '$white' },
  notch: {
    position: 'absolute',
    top: -6,
    width: 12,
    height: 12,
    borderRadius: 6,
  },
});
