/*
 * Shows a date field that opens a day picker when pressed. It holds no state: the parent's `value`
 * is displayed, and a picked day goes from `DaySheet` straight to `onChange`.
 */
import { Text, View } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { DaySheet } from '../travellers/day-sheet';

interface FilterDayProps {
  /**
   * Serves as the heading of the picker, as the placeholder while no day is set, and as the
   * accessible name, which also includes the day once there is one.
   */
  title: string;
  /** In the format "yyyy-MM-dd". */
  value?: string;
  onChange: (day: string) => void;
}

/** Date filter. Takes half of the width. */
export const FilterDay = ({ title, value, onChange }: FilterDayProps) => (
  <View style={styles.half}>
    <DaySheet title={title} value={value} onChange={onChange}>
      <PressArea aria-label={value ? `${title} ${value}` : title} style={styles.day}>
        <Text numberOfLines={1} style={[styles.text, !value && styles.placeholder]}>
          {value ?? title}
        </Text>
        <Icon type="a-rili_calendar-three1" size={16} color={themes.$colorTextAssist} />
      </PressArea>
    </DaySheet>
  </View>
);

/**
 * The padding of 6 matches the negative margin of the options in `FilterSection`, so two fields
 * fill a line there and stay 12 apart.
 */
const styles = createStyle({
  half: { width: '50%', padding: 6 },
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    paddingHorizontal: 10,
    borderRadius: '$radius_sm',
    backgroundColor: '$white',
  },
  text: { text: 'body', flex: 1 },
  placeholder: { color: '$colorTextNote' },
});
