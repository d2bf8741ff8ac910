/*
 * Draws a pressable row that starts with a radio mark and shows its children after it. The row
 * keeps no state: the parent passes isChosen, and a press only calls onPress, so the mark changes
 * once the parent renders again with a new value.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';

interface RadioRowProps {
  isChosen: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Row with a radio button. */
export const RadioRow = ({ isChosen, onPress, style, children }: RadioRowProps) => (
  <PressArea role="radio" aria-checked={isChosen} onPress={onPress} style={[styles.row, style]}>
    <RadioMark isChosen={isChosen} />
    {children}
  </PressArea>
);

/**
 * Takes no presses and has no role of its own; in a row, RadioRow supplies both.
 */
export const RadioMark = ({ isChosen }: { isChosen: boolean }) => (
  <Icon
    type={isChosen ? 'radio-selected' : 'circle'}
    size={18}
    color={isChosen ? themes.$primaryColor : themes.$colorTextPlaceholder}
  />
);

const styles = createStyle({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
});
