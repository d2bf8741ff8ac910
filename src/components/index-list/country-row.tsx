import { Text } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import { RadioMark } from '../form/radio-row';

interface CountryRowProps {
  name?: string;
  /** Dialling code. */
  code?: string | number;
  /** Only for the first row of a section, otherwise empty. */
  letter: string;
  isChosen: boolean;
  onPress: () => void;
}

/** Selectable country or region in an `IndexList`. */
export const CountryRow = ({ name, code, letter, isChosen, onPress }: CountryRowProps) => (
  <PressArea
    role="radio"
    aria-checked={isChosen}
    aria-label={[name, code && `+${code}`].filter(Boolean).join(' ')}
    onPress={onPress}
    style={styles.row}
  >
    <RadioMark isChosen={isChosen} />
    <Text style={styles.letter}>{letter}</Text>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {code ? <Text style={styles.code}>+{code}</Text> : null}
  </PressArea>
);

const styles = createStyle({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', marginLeft: 16, marginRight: 40 },
  letter: { text: 'small', width: 24, color: '$colorTextPlaceholder', textAlign: 'center' },
  name: { text: 'body', flex: 1 },
  code: { text: 'hint' },
});
