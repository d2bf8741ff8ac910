import { type ReactElement, type ReactNode, useContext } from 'react';
import { Text } from 'react-native';
import { type FieldControl, FieldForm } from '@/kit/form-builder/field-form';
import { FormContext } from '@/kit/form-builder/form-context';
import { isEmpty } from '@/kit/form-builder/rules';
import { createStyle } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { RowLine } from './row-line';
import { rowStyles } from './row-styles';
import { type RowProps, type TextOrMessage, useFormTexts, useIsWrong } from './rules';

export interface ChoiceProps<Value> extends RowProps<Value> {
  placeholder?: TextOrMessage;
  /** Formats the value. */
  show: (value: NonNullable<Value>) => string;
  /** Icon at the end of the row, by default an arrow. */
  mark?: ReactElement;
  /** Opens a screen or sheet that sets the value. */
  onPress?: () => void;
  /** Wraps the row in a component that opens on press, such as a picker. */
  children?: (
    row: ReactElement<{ onPress?: () => void }>,
    control: FieldControl<NonNullable<Value>>,
  ) => ReactNode;
}

/** Form row that shows the selected value and opens the selection. */
export function Choice<Value>({
  name,
  label,
  placeholder,
  show,
  mark = <Icon type="right" size={12} style={styles.arrow} />,
  onPress,
  children,
  ...conditions
}: ChoiceProps<Value>) {
  const { toText, toRules } = useFormTexts();
  const title = label && toText(label);
  const isWrong = useIsWrong(name);
  const textAlign = useContext(FormContext).labelWidth ? 'left' : 'right';
  return (
    <FieldForm.Field name={name} label={title} rules={toRules(conditions)}>
      {given => {
        const control = given as FieldControl<NonNullable<Value>>;
        const text = control.value === undefined || isEmpty(control.value) ? '' : show(control.value);
        const row = (
          <RowLine label={title} required={!!conditions.required} onPress={onPress}>
            <Text
              numberOfLines={2}
              style={[styles.text, { textAlign }, !text && styles.placeholder, isWrong && rowStyles.wrong]}
            >
              {text || (placeholder && toText(placeholder))}
            </Text>
            {mark}
          </RowLine>
        );
        return children ? children(row, control) : row;
      }}
    </FieldForm.Field>
  );
}

const styles = createStyle({
  text: { text: 'body', flex: 1, marginRight: 4 },
  placeholder: { color: '$colorTextPlaceholder' },
  arrow: { color: '$colorIconAssist' },
});
