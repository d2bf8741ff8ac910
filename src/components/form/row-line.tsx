/*
 * Lays out one form row and makes the whole of it pressable if there is an onPress. The label
 * width comes from the surrounding FormContext: with a width, values start in a common column;
 * without one, or with 0, they move to the right end.
 */
import { type ReactNode, useContext } from 'react';
import { type StyleProp, type TextStyle, useWindowDimensions, View } from 'react-native';
import { FieldLabel } from '@/kit/form-builder/field-label';
import { FormContext } from '@/kit/form-builder/form-context';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import { rowStyles } from './row-styles';

interface RowLineProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  required?: boolean;
  onPress?: () => void;
  children?: ReactNode;
}

/** Layout of a form row: the label, then the value or control. */
export function RowLine({ label, labelStyle, required, onPress, children }: RowLineProps) {
  const { labelWidth } = useContext(FormContext);
  // A fontScale of 1.5 gives the value a minimum width of 120 × 0.5 = 60, and the label gives way
  // through its flexShrink. At 1 the minimum is 0.
  const { fontScale } = useWindowDimensions();
  // At large font sizes, a wide label leaves room for the value.
  const minWidth = 120 * (fontScale - 1);
  // An empty label is left out like a missing one.
  const content = (
    <>
      {label ? (
        <FieldLabel
          required={required}
          style={[rowStyles.label, { flexShrink: 1, width: labelWidth }, labelStyle]}
        >
          {label}
        </FieldLabel>
      ) : null}
      <View style={[styles.value, { minWidth }, !labelWidth && styles.atEnd]}>{children}</View>
    </>
  );
  const look = [rowStyles.row, styles.line];
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <PressArea onPress={onPress} style={look}>
      {content}
    </PressArea>
  );
}

const styles = createStyle({
  line: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingVertical: 8 },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  atEnd: { justifyContent: 'flex-end' },
});
