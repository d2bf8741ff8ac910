/*
 * Renders options as chips and reports the key of the pressed one. It holds no state: the caller
 * owns the selection, passes it in as keys and updates it on a press. The accessibility roles
 * follow the mode, checkboxes in a group or radio buttons in a radio group.
 */
import { Text, View } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface ChipsProps {
  /** The key replaces a missing name. */
  options: { key: string; name?: string }[];
  /** Keys of the selected options. */
  chosen: string[];
  /** Allows several selected options. */
  isMultiple?: boolean;
  /**
   * Called for selected chips too, so the caller decides whether that clears them, and also
   * enforces any maximum.
   */
  onPress: (key: string) => void;
}

/** Selectable chips, three per row. A press toggles one. */
export const Chips = ({ options, chosen, isMultiple, onPress }: ChipsProps) => (
  <View role={isMultiple ? 'group' : 'radiogroup'} style={styles.row}>
    {options.map(({ key, name = key }) => {
      const isChosen = chosen.includes(key);
      return (
        <PressArea
          key={key}
          role={isMultiple ? 'checkbox' : 'radio'}
          aria-checked={isChosen}
          onPress={() => onPress(key)}
          style={[styles.chip, isChosen && styles.chosen]}
        >
          <Text
            numberOfLines={1}
            style={[styles.name, name.length > 11 && styles.longName, isChosen && styles.chosenName]}
          >
            {name}
          </Text>
        </PressArea>
      );
    })}
  </View>
);

/**
 * Three chips take 93% of the row, and the remaining 7% must hold two gaps of 10. That needs a row
 * about 286 points wide; in a narrower one the third chip wraps.
 */
const styles = createStyle({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 10 },
  chip: {
    width: '31%',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 2,
    borderWidth: 1,
    borderColor: '$lightGrayBg',
    borderRadius: '$radius_common',
    backgroundColor: '$lightGrayBg',
  },
  chosen: { borderColor: '$primaryColor', backgroundColor: '$white' },
  name: { text: 'body', color: '$colorBtnText' },
  longName: { size: 'small' },
  chosenName: { color: '$primaryColor', fontWeight: '600' },
});
