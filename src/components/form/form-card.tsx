import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { FormBuilder } from '@/kit/form-builder/form-builder';
import type { FormStore } from '@/kit/form-builder/form-store';
import { createStyle, themes } from '@/utils/theme';

export interface FormCardProps {
  form: FormStore<object>;
  /**
   * Width of the label column at the normal font size. With it the values are aligned to the left, otherwise to the
   * right.
   */
  labelWidth?: number;
  /** Duration of the error toast in seconds, by default the same as for all toasts. */
  errorSeconds?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** White card with the rows of a form. */
export function FormCard({ form, labelWidth, errorSeconds, style, children }: FormCardProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <FormBuilder
      form={form}
      labelWidth={labelWidth && labelWidth * fontScale}
      borderRadius={themes.$radius_common}
      errorToastConfig={{ duration: errorSeconds }}
      listStyle={style}
    >
      <View style={styles.rows}>{children}</View>
    </FormBuilder>
  );
}

const styles = createStyle({
  // Moves the top border of the first row out of the card.
  rows: { marginTop: -StyleSheet.hairlineWidth },
});
