import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import type { Coupon } from '@/services/types/coupon';
import type { Id } from '@/services/types/query';
import { createStyle } from '@/utils/theme';
import { CommonImageBackground } from '../image/common-image-background';
import { kindOf } from './coupon-kinds';

/** Background of a coupon: usable, used or invalid. The latter two need white text. */
export type TicketLook = keyof typeof PICTURES;

const PICTURES = {
  live: require('@/images/coupon/normal.png'),
  used: require('@/images/coupon/inactive.png'),
  over: require('@/images/coupon/gray.png'),
};

interface CouponTicketProps {
  look?: TicketLook;
  /** In the upper left corner. */
  kind?: Pick<Coupon, 'productType' | 'businessType'>;
  /** In the upper right corner. */
  number?: Id;
  /** Greys out the type and the number. */
  isMuted?: boolean;
  /** At the right end: a button or the status. */
  stub?: ReactNode;
  /** Value and validity. */
  children?: ReactNode;
}

/** Frame of all coupons. The name is below, in a `CouponStrip`. */
export function CouponTicket({
  look = 'live',
  kind = {},
  number,
  isMuted = look !== 'live',
  stub,
  children,
}: CouponTicketProps) {
  const { formatMessage } = useIntl();
  const name = kindOf(kind);
  return (
    <CommonImageBackground source={PICTURES[look]} contentFit="fill" style={styles.ticket}>
      <View style={styles.head}>
        {name ? <Text style={[styles.kind, isMuted && styles.mutedKind]}>{formatMessage(name)}</Text> : null}
        <Text
          numberOfLines={1}
          style={[styles.number, isMuted && styles.mutedNumber, look !== 'live' && styles.light]}
        >
          {number}
        </Text>
      </View>
      <View style={styles.content}>
        <View style={styles.words}>{children}</View>
        <View style={styles.stub}>{stub}</View>
      </View>
    </CommonImageBackground>
  );
}

interface CouponStripProps {
  name?: string;
  lines?: number;
  /** For a coupon that isn't live. */
  isDark?: boolean;
  end?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Shows a coupon's name below its `CouponTicket`. */
export const CouponStrip = ({ name, lines = 1, isDark, end, style, children }: CouponStripProps) => (
  <View style={[styles.strip, isDark && styles.darkStrip, style]}>
    <View style={styles.words}>
      <Text numberOfLines={lines} style={[styles.name, isDark && styles.light]}>
        {name}
      </Text>
      {children}
    </View>
    {end}
  </View>
);

const styles = createStyle({
  ticket: { minHeight: 104, paddingBottom: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 20 },
  kind: {
    text: 'tiny',
    paddingHorizontal: 8,
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
    color: '$couponText',
    backgroundColor: '#FFE2BD',
    overflow: 'hidden',
  },
  mutedKind: { color: '$white', backgroundColor: '$shade' },
  number: { text: 'tiny', marginLeft: 'auto', paddingRight: 10, color: '#C98A4B' },
  mutedNumber: { color: '$colorTextNote' },
  light: { color: '$white' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1 },
  // Must match the background picture.
  stub: { alignItems: 'center', justifyContent: 'center', width: '19%' },
  strip: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: '#FFF3E7',
  },
  darkStrip: { backgroundColor: '#666C79' },
  name: { text: 'small', lineHeight: 24 },
});
