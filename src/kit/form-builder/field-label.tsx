import { type StyleProp, Text, type TextStyle } from 'react-native';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { styleSheet } from './style';

interface FieldLabelProps {
  /** Adds an asterisk. */
  required?: boolean;
  style?: StyleProp<TextStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
  children: string;
}

export function FieldLabel({ required, style, styles: overrides, children }: FieldLabelProps) {
  const styles = useStyles(styleSheet, overrides);
  return (
    <Text testID="field-label" style={[styles.labelText, style]}>
      {children}
      {required ? <Text style={styles.required}>*</Text> : null}
    </Text>
  );
}
