import { differenceInDays } from 'date-fns/differenceInDays';
import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { FormattedMessage } from '@/i18n/intl';
import { now } from '@/platform/china-time';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';

interface CardFaceProps {
  image?: string;
  name?: string;
  /** When the card ends, in milliseconds. */
  until?: number;
  style?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
  /** Of the days that are left until the end. */
  daysStyle?: StyleProp<TextStyle>;
  /** Left of the name. */
  children?: ReactNode;
}

/** Whole days: none on the last one. */
export const daysLeft = (until: number) => differenceInDays(until, now());

/** A membership card as it lies in the wallet. */
export const CardFace = ({ image, name, until, style, nameStyle, daysStyle, children }: CardFaceProps) => (
  <CommonImageBackground source={{ uri: image }} contentFit="cover" style={[styles.card, style]}>
    {children}
    <View style={styles.texts}>
      <Text numberOfLines={2} style={[styles.name, nameStyle]}>
        {name}
      </Text>
      {until ? (
        <FormattedMessage
          id="member.card.until"
          defaultMessage="{date} 到期 剩余 {days} 天"
          values={{
            date: formatDate(until),
            days: <Text style={daysStyle}>{daysLeft(until)}</Text>,
          }}
          style={styles.until}
        />
      ) : null}
    </View>
  </CommonImageBackground>
);

const styles = createStyle({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    aspectRatio: 351 / 150,
    paddingHorizontal: 20,
    borderRadius: '$radius_common',
    backgroundColor: '$vipBackground',
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: 6 },
  name: { text: 'figure', color: '$white' },
  until: { text: 'small', color: '$whiteNote' },
});
