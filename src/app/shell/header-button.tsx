import { Text } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface HeaderButtonProps {
  onPress: () => void;
  /** Grey, for use next to the header's own buttons. */
  isSecondary?: boolean;
  children: string;
}

/** A text button in a page's header: `<PageContainer rightContent={<HeaderButton onPress={edit}>编辑</HeaderButton>}>`. */
export function HeaderButton({ onPress, isSecondary, children }: HeaderButtonProps) {
  return (
    <PressArea onPress={onPress} style={styles.button}>
      <Text maxFontSizeMultiplier={1.6} style={[styles.text, isSecondary && styles.secondary]}>
        {children}
      </Text>
    </PressArea>
  );
}

const styles = createStyle({
  button: { justifyContent: 'center', height: 44, paddingLeft: 4, paddingRight: 16 },
  text: { text: 'body' },
  secondary: { color: '$colorTextNote' },
});
