/*
 * Formats the time left as plain text or as a row of coloured boxes. `useCountDown` supplies the
 * hours, minutes and seconds and is given `onEnd`, while the code here splits whole days off the
 * hours. Both layouts use the same parts, and the boxes are announced as one timer with a joined
 * label.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { useCountDown } from '@/utils/hooks/use-count-down';
import { createStyle } from '@/utils/theme';

interface CountdownProps {
  /** Timestamp in milliseconds. */
  until: number;
  /** Called once. */
  onEnd?: () => void;
  /** Shows hours, minutes and seconds in boxes of this colour. Without it the time is plain text. */
  boxColor?: string;
  style?: StyleProp<TextStyle>;
}

/** Shows the remaining time: `<Countdown until={group.groupExpiredAt} onEnd={reload} />`. */
export function Countdown({ until, onEnd, boxColor, style }: CountdownProps) {
  const { formatMessage } = useIntl();
  const { leftTimeFormat } = useCountDown({ until }, { onEnd });
  // Can exceed 23, because the days are still included: 25 gives one day and 25 % 24 = 1 hour,
  // shown as "01".
  const hours = Number(leftTimeFormat.h);
  const day = Math.floor(hours / 24);
  // Empty below 24 hours, which both layouts take as the sign to leave the days out.
  const days = day > 0 ? formatMessage({ id: 'common.days', defaultMessage: '{day}天' }, { day }) : '';
  // Only the hours lost their leading zero in the conversion to a number. Minutes and seconds are
  // used as the hook returns them.
  const parts = [String(hours % 24).padStart(2, '0'), leftTimeFormat.m, leftTimeFormat.s];
  const time = parts.join(':');

  if (!boxColor) {
    // A message of its own lets each language choose the order and spacing of days and time.
    const left = { id: 'app.countdown.left', defaultMessage: '{days}{time}' } as const;
    return <Text style={[styles.figures, style]}>{days ? formatMessage(left, { days, time }) : time}</Text>;
  }
  // The style may be a nested array or missing, so it is flattened before its colour is read. The
  // colons take that colour, or the colour of the boxes if there is none. The digits inside the
  // boxes aren't affected by the style.
  const { color } = StyleSheet.flatten(style) ?? {};
  return (
    <View accessible role="timer" aria-label={`${days} ${time}`} style={styles.row}>
      {days ? <Text style={[styles.around, style]}>{days}</Text> : null}
      {parts.map((part, index) => (
        <View key={index} style={styles.row}>
          {index > 0 ? <Text style={[styles.around, { color: color ?? boxColor }]}>:</Text> : null}
          <View style={[styles.box, { backgroundColor: boxColor }]}>
            <Text maxFontSizeMultiplier={1.3} style={styles.boxed}>
              {part}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = createStyle({
  figures: { fontVariant: ['tabular-nums'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  around: { text: 'small', lineHeight: 18 },
  box: {
    minWidth: 20,
    minHeight: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderRadius: 4,
  },
  boxed: { text: 'small', color: '$white', fontWeight: '600', fontVariant: ['tabular-nums'] },
});
