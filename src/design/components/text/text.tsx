import { Text, type TextStyle } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { scale } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps } from '../../design-component';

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

/** Stands for a text that its designer still has to write. */
export const NO_TEXT = { id: 'design.text.contentEmptyTip', defaultMessage: '请输入一段文字' } as const;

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
  const text = (
    <Text
      style={[
        styles.text,
        {
          color: content ? color : '#ccc',
          fontSize: fontSize * scale,
          fontWeight: String(fontWeight) as TextStyle['fontWeight'],
          lineHeight: fontSize * scale * lineHeight,
          paddingBottom: ((lineHeight - 1) * fontSize * scale) / 2,
          textAlign,
        },
        backgroundColor ? { backgroundColor } : null,
      ]}
    >
      {content || <FormattedMessage {...NO_TEXT} />}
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
