/*
 * Draws a small outlined button with a text label, whose hitSlop widens the touch area by 8 on
 * each side, so a height of 26 responds like 42.
 */
import { Text } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

export const SmallButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <PressArea hitSlop={8} onPress={onPress} style={styles.button}>
    <Text style={styles.label}>{label}</Text>
  </PressArea>
);

/**
 * The radius is half of the minimum height, which gives fully round ends.
 */
const styles = createStyle({
  button: {
    flexShrink: 0,
    justifyContent: 'center',
    minHeight: 26,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: '$primaryColor',
    borderRadius: 13,
  },
  label: { text: 'small', color: '$primaryColor', lineHeight: 16 },
});
