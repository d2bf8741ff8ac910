import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { inlineTextStyleSheet } from './style';

interface InlineTextProps {
  text: ReactNode;
  type?: 'normal' | 'error';
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  styles?: StyleOverrides<typeof inlineTextStyleSheet>;
}

/** A hint or error below an input. */
export function InlineText({ text, type = 'normal', style, textStyle, styles: overrides }: InlineTextProps) {
  const styles = useStyles(inlineTextStyleSheet, overrides);
  const wrong = type === 'error';
  return (
    <View
      testID="inline-text-view"
      aria-live={wrong ? 'polite' : undefined}
      style={[styles.wrap, wrong && styles.errorWrap, style]}
    >
      {isValidElement(text) ? (
        text
      ) : (
        <Text testID="inline-text" style={[styles.message, wrong && styles.errorMessage, textStyle]}>
          {text}
        </Text>
      )}
    </View>
  );
}
