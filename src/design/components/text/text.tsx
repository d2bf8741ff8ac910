/*
 * Renders one configured text, scaled to the design size, and wraps it in a pressable link if the
 * settings name a target. Missing settings fall back to defaults, and a missing text to a
 * placeholder in light grey.
 */
import { Text, type TextStyle } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { useScale } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps } from '../../design-component';

export interface TextConfig {
  content: string;
  link: string;
  fontSize: number;
  /** Relative to the font size. */
  lineHeight: number;
  /**
   * Both forms are accepted, so the component turns the value into a string before it reaches the
   * style.
   */
  fontWeight: number | string;
  textAlign: TextStyle['textAlign'];
  color: string;
  backgroundColor: string;
}

/** Placeholder for a text that is missing in the design. */
export const NO_TEXT = { id: 'design.text.contentEmptyTip', defaultMessage: '请输入一段文字' } as const;

export function DesignText({ designContext, gotoPage }: DesignComponentProps<TextConfig>) {
  const {
    content,
    link,
    fontWeight = 400,
    textAlign = 'left',
    color = '#000',
    backgroundColor,
  } = designContext;
  // An empty value also counts as none: Android crashes on texts of size 0.
  const fontSize = designContext.fontSize || 16;
  // A factor, not a length. With font size 16, factor 1.5 and scale 1, a line is 24 high and the
  // bottom padding is (1.5 - 1) * 16 / 2 = 4.
  const lineHeight = designContext.lineHeight || 1;
  const scale = useScale();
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
  // A text without a target gets neither the link role nor a press handler.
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
