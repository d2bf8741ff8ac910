import { Text } from 'react-native';
import { createStyle } from '@/utils/theme';

interface PromotionTagProps {
  level?: 'SHOP' | 'PLATFORM';
  children?: string;
}

/** Shows the short name of a promotion. Renders nothing without one. */
export const PromotionTag = ({ level, children }: PromotionTagProps) =>
  children ? (
    <Text numberOfLines={1} style={[styles.tag, level === 'SHOP' && styles.ofShop]}>
      {children}
    </Text>
  ) : null;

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
