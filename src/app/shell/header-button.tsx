import { Text } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface HeaderButtonProps {
  onPress: () => void;
  /** Beside the header's own buttons it is grey. */
  isQuiet?: boolean;
  children: string;
}

/** A word to press in a page's header: `<PageContainer rightContent={<HeaderButton onPress={edit}>编辑</HeaderButton>}>`. */
export function HeaderButton({ onPress, isQuiet, children }: HeaderButtonProps) {
  return (
    <PressArea onPress={onPress} style={styles.button}>
      <Text maxFontSizeMultiplier={1.6} style={[styles.text, isQuiet && styles.quiet]}>
        {children}
      </Text>
    </PressArea>
  );
}

const styles = createStyle({
  button: { justifyContent: 'center', height: 44, paddingLeft: 4, paddingRight: 16 },
  text: { text: 'body' },
  quiet: { color: '$colorTextNote' },
});
