import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '@/components/icon/icon-button';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Field } from '@/kit/form-builder/field';
import type { InlineInputProps } from '@/kit/input-item/inline-input';
import { createStyle } from '@/utils/theme';

export interface FormRowFieldProps extends Pick<ComponentProps<typeof Field>, 'name' | 'initialValue'> {
  /** In front of the text. */
  label?: ReactNode;
  placeholder: MessageDescriptor;
  /** What people read who left the row empty. */
  required: MessageDescriptor;
  /** What the text must look like or pass, and what people read otherwise. */
  patterns?: [RegExp | ((text: string) => boolean), MessageDescriptor][];
  /** Hides what is typed, with an eye to show it. */
  passwdField?: boolean;
  /** No line below it. */
  last?: boolean;
  fieldProps?: Partial<Omit<InlineInputProps, 'children'>>;
}

/**
 * A row of the forms that ask for a phone number, a code or a password:
 * `<FormRowField name="mobile" placeholder={…} required={…} patterns={[[MOBILE_NUMBER_REG, …]]} />`.
 */
export function FormRowField({
  placeholder,
  required,
  patterns = [],
  passwdField,
  last,
  fieldProps,
  ...field
}: FormRowFieldProps) {
  const { formatMessage } = useIntl();
  const [isHidden, setIsHidden] = useState(true);
  const password = passwdField && {
    secureTextEntry: isHidden,
    extra: (
      <IconButton
        icon={isHidden ? 'hidden' : 'visible'}
        label={
          isHidden
            ? formatMessage({ id: 'app.password.show', defaultMessage: '显示密码' })
            : formatMessage({ id: 'app.password.hide', defaultMessage: '隐藏密码' })
        }
        onPress={() => setIsHidden(!isHidden)}
        style={styles.eye}
        iconStyle={styles.eyeIcon}
      />
    ),
  };
  return (
    <Field
      {...field}
      rules={[
        { required: true, message: formatMessage(required) },
        ...patterns.map(([pattern, message]) => ({
          validator: (text: unknown) =>
            typeof pattern === 'function' ? pattern(String(text)) : pattern.test(String(text)),
          message: formatMessage(message),
        })),
      ]}
      fieldProps={{
        placeholder: formatMessage(placeholder),
        alignment: 'left',
        inputStyle: [styles.input, fieldProps?.disabled && styles.disabled],
        style: [styles.row, last ? undefined : styles.divided],
        ...fieldProps,
        ...password,
      }}
    />
  );
}

const styles = createStyle({
  row: { marginHorizontal: 12, paddingHorizontal: 0 },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '$colorBorder' },
  input: { height: 32, fontSize: 16 },
  disabled: { color: '$colorTextAssist' },
  eye: { width: 32, height: 32, marginLeft: 8, marginRight: -7 },
  eyeIcon: { color: '$colorIconBase' },
});
