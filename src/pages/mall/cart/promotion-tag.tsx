/*
 * Draws a promotion's short name as a one-line coloured label, red by default and yellow for
 * `SHOP`.
 */
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { createStyle } from '@/utils/theme';

interface PromotionTagProps {
  level?: 'SHOP' | 'PLATFORM';
  /**
   * Applied last, so it wins over the colours set by `level`.
   */
  style?: StyleProp<TextStyle>;
  children?: string;
}

/** Shows the short name of a promotion. Renders nothing without one. */
export const PromotionTag = ({ level, style, children }: PromotionTagProps) =>
  children ? (
    <Text numberOfLines={1} style={[styles.tag, level === 'SHOP' && styles.ofShop, style]}>
      {children}
    </Text>
  ) : null;

/**
 * Names wider than 120 are cut to one line, and `flexShrink: 0` keeps neighbours in a row from
 * squeezing the tag.
 */
const styles = createStyle({
  tag: {
    text: 'tiny',
    flexShrink: 0,
    maxWidth: 120,
    paddingHorizontal: 4,
    borderRadius: 2,
    color: '$tagRedColor',
    backgroundColor: '$tagRedBg',
    overflow: 'hidden',
  },
  ofShop: { color: '$noticeText', backgroundColor: '$tagYellowBg' },
});
