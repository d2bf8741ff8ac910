import { useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Field } from './field';
import type { FormFieldConfig } from './field-config';
import { FormContext } from './form-context';

type Cell = FormFieldConfig & {
  /** Hides the field but keeps its value in the form. */
  hide?: boolean;
  style?: StyleProp<ViewStyle>;
};

interface FieldsProps {
  fields: Cell[];
  columnNum?: number;
}

/** Lays out fields in columns. */
export function Fields({ fields, columnNum }: FieldsProps) {
  const layout = useContext(FormContext);
  const width = `${100 / (columnNum ?? layout.columnNum ?? 1)}%` as const;
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {fields.map(({ hide, style, ...field }, index) => (
        <View
          key={`field-${index}`}
          testID={`field-${index}`}
          style={[{ width }, hide && { display: 'none' }, style]}
        >
          <Field {...field} />
        </View>
      ))}
    </View>
  );
}
