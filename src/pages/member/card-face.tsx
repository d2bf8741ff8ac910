import { differenceInDays } from 'date-fns/differenceInDays';
import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { FormattedMessage } from '@/i18n/intl';
import { now } from '@/platform/china-time';
import { formatDate } from '@/utils/dates';
import { cdnPath } from '@/utils/image-address';
import { createStyle } from '@/utils/theme';

/** Width of a card in the designs. */
const WIDTH = 351;

interface CardFaceProps {
  image?: string;
  /** Height in the designs. */
  height?: number;
  name?: string;
  /** Expiry date, in milliseconds. */
  until?: number;
  style?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
  /** Style of the number of days left. */
  daysStyle?: StyleProp<TextStyle>;
  /** Shown to the left of the name. */
  children?: ReactNode;
}

/** Returns the whole days left: 0 on the last day. */
export const daysLeft = (until: number) => differenceInDays(until, now());

/** Shows a membership card with its name and expiry date. */
export const CardFace = ({
  image,
  height = 150,
  name,
  until,
  style,
  nameStyle,
  daysStyle,
  children,
}: CardFaceProps) => (
  <CommonImageBackground
    source={{ uri: cdnPath({ src: image, width: WIDTH, height }) }}
    contentFit="cover"
    style={[styles.card, { aspectRatio: WIDTH / height }, style]}
  >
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
    paddingHorizontal: 20,
    borderRadius: '$radius_common',
    backgroundColor: '$vipBackground',
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: 6 },
  name: { text: 'figure', color: '$white' },
  until: { text: 'small', color: '$whiteNote' },
});
