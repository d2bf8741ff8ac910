import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { getWeekDate, shortDateText } from '@/utils/date-texts';
import { createStyle } from '@/utils/theme';

interface DateRowProps {
  go: string;
  back?: string;
  isRoundTrip: boolean;
  onPress: () => void;
}

export const DateRow = ({ go, back, isRoundTrip, onPress }: DateRowProps) => (
  <PressArea onPress={onPress} style={styles.row}>
    <View style={styles.date}>
      <FormattedMessage id="flights.calendar.go" defaultMessage="去程" style={styles.caption} />
      <DateText day={go} />
    </View>
    {isRoundTrip ? (
      <View style={styles.date}>
        <FormattedMessage id="flights.calendar.back" defaultMessage="返程" style={styles.caption} />
        <DateText day={back} />
      </View>
    ) : null}
    <Icon type="right" size={12} style={styles.arrow} />
  </PressArea>
);

const DateText = ({ day }: { day?: string }) => (
  <Text maxFontSizeMultiplier={1.3} style={styles.day}>
    {day ? shortDateText(day) : '-'}
    {day ? <Text style={styles.weekday}>{` ${getWeekDate(day)}`}</Text> : null}
  </Text>
);

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 64 },
  date: { flex: 1 },
  caption: { text: 'hint', lineHeight: 16 },
  day: { text: 'heading' },
  weekday: { text: 'note' },
  arrow: { color: '$colorIconAssist' },
});
