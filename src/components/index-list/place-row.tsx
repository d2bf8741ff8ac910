import { Text } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

export const PLACE_ROW_HEIGHT = 44;

interface PlaceRowProps {
  /** Only for the first place of a letter, otherwise empty. */
  letter: string;
  name: string;
  onPress: () => void;
}

/** City or airport in an `IndexList`. */
export const PlaceRow = ({ letter, name, onPress }: PlaceRowProps) => (
  <PressArea onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <Text aria-hidden style={styles.letter}>
      {letter}
    </Text>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </PressArea>
);

const styles = createStyle({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: PLACE_ROW_HEIGHT,
    marginLeft: 16,
    marginRight: 32,
    borderBottomWidth: 1,
    borderColor: '$lightGrayBg',
  },
  pressed: { backgroundColor: '$lightGrayBg' },
  letter: { size: 'small', width: 16, color: '$colorTextPlaceholder' },
  name: { text: 'body', flex: 1 },
});
