import { type ReactNode, useContext } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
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
  const content = (
    <>
      {label ? (
        <FieldLabel required={required} style={[rowStyles.label, { width: labelWidth }, labelStyle]}>
          {label}
        </FieldLabel>
      ) : null}
      <View style={[styles.value, !labelWidth && styles.atEnd]}>{children}</View>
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
