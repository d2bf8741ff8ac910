import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { FormBuilder } from '@/kit/form-builder/form-builder';
import type { FormStore } from '@/kit/form-builder/form-store';
import { createStyle, themes } from '@/utils/theme';

export interface FormCardProps {
  form: FormStore<object>;
  /**
   * Gives the labels a column of this width, behind which the texts begin. Without it they end at the right. The column
   * grows with the text size of the phone.
   */
  labelWidth?: number;
  /** How long people see what is wrong, 3 when absent. */
  errorSeconds?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The white card around the rows of a form. */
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
  // Each row draws a line above itself. That of the first one lies outside.
  rows: { marginTop: -StyleSheet.hairlineWidth },
});
