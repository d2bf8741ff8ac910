import { Text, View } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { getWeekDate, tinyDayText } from '@/utils/date-texts';
import { createStyle } from '@/utils/theme';

interface DayStripProps {
  days: string[];
  value: string;
  onChange: (day: string) => void;
}

export const DayStrip = ({ days, value, onChange }: DayStripProps) => (
  <View role="radiogroup" style={styles.strip}>
    {days.map(day => {
      const isActive = day === value;
      return (
        <PressArea
          key={day}
          role="radio"
          aria-checked={isActive}
          onPress={() => onChange(day)}
          style={[styles.day, isActive && styles.active]}
        >
          <Text style={[styles.date, isActive && styles.white]}>{tinyDayText(day)}</Text>
          <Text style={[styles.name, isActive && styles.white]}>{getWeekDate(day)}</Text>
        </PressArea>
      );
    })}
  </View>
);

const styles = createStyle({
  strip: {
    flexDirection: 'row',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 6,
    backgroundColor: '$white',
  },
  day: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 52,
    borderRadius: '$radius_common',
  },
  active: { backgroundColor: '$primaryColor' },
  date: { text: 'tiny' },
  name: { text: 'title' },
  white: { color: '$white' },
});
