import { Text, type TextStyle } from 'react-native';
import type { DesignComponentProps } from '@/design/design-component';
import { PressArea } from '@/kit/press-area';
import { scale } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';

export interface TextConfig {
  content: string;
  link: string;
  fontSize: number;
  /** A multiple of the font size. */
  lineHeight: number;
  fontWeight: number | string;
  textAlign: TextStyle['textAlign'];
  color: string;
  backgroundColor: string;
}

/** A text as its designer set it. */
export function DesignText({ designContext, gotoPage }: DesignComponentProps<TextConfig>) {
  const {
    content,
    link,
    fontSize = 16,
    lineHeight = 1,
    fontWeight = 400,
    textAlign = 'left',
    color = '#000',
    backgroundColor,
  } = designContext;
  if (!content) return null;
  const text = (
    <Text
      style={[
        styles.text,
        {
          color,
          fontSize: fontSize * scale,
          fontWeight: String(fontWeight) as TextStyle['fontWeight'],
          lineHeight: fontSize * scale * lineHeight,
          textAlign,
        },
        backgroundColor ? { backgroundColor } : null,
      ]}
    >
      {content}
    </Text>
  );
  if (!link) return text;
  return (
    <PressArea role="link" onPress={() => gotoPage(link)}>
      {text}
    </PressArea>
  );
}

const styles = createStyle({
  text: { includeFontPadding: false, textAlignVertical: 'center' },
});
