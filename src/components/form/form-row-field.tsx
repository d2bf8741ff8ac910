import { isValidElement, type ReactElement, useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { Field } from '@/kit/form-builder/field';
import type { TextFieldConfig } from '@/kit/form-builder/field-config';
import { createStyle, texts } from '@/utils/theme';
import { IconButton } from '../icon/icon-button';
import { rowStyles } from './row-styles';
import { type RowProps, type TextOrMessage, useFormTexts, useIsWrong } from './rules';

export interface FormRowFieldProps extends Omit<RowProps<string>, 'label'> {
  label?: TextOrMessage | ReactElement;
  placeholder?: TextOrMessage;
  /** Doesn't trim the value. Passwords are never trimmed. */
  keepsSpaces?: boolean;
  /** Masks the value and shows a button to reveal it. */
  passwdField?: boolean;
  /** Props of the text input. */
  fieldProps?: TextFieldConfig['fieldProps'];
}

/** Form row with a text input. */
export function FormRowField({
  name,
  label,
  placeholder,
  required,
  rules,
  keepsSpaces,
  passwdField,
  fieldProps,
}: FormRowFieldProps) {
  const { toText, toRules } = useFormTexts();
  const password = usePassword();
  const isWrong = useIsWrong(name);
  // Without a text label the value is larger and aligned to the left.
  const isAlone = !label || isValidElement(label);
  return (
    <Field
      name={name}
      label={isAlone ? label : toText(label)}
      labelTextStyle={rowStyles.label}
      rules={toRules({ required, rules })}
      keepsSpaces={keepsSpaces || passwdField}
      fieldProps={{
        placeholder: placeholder && toText(placeholder),
        style: rowStyles.row,
        ...(isAlone && { alignment: 'left' }),
        ...(isWrong && { 'aria-invalid': true, placeholderTextColor: rowStyles.wrong.color }),
        ...fieldProps,
        ...(passwdField && password),
        inputStyle: [
          isAlone && styles.alone,
          fieldProps?.disabled && styles.disabled,
          isWrong && rowStyles.wrong,
          fieldProps?.inputStyle,
        ],
      }}
    />
  );
}

/** Props of a text input for a password. Without autocorrection, so that the keyboard doesn't learn the password. */
function usePassword() {
  const { formatMessage } = useIntl();
  const [isHidden, setIsHidden] = useState(true);
  return {
    secureTextEntry: isHidden,
    autoCorrect: false,
    autoCapitalize: 'none',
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
  } as const;
}

const styles = createStyle({
  alone: { height: 32, fontSize: texts.large.fontSize },
  disabled: { color: '$colorTextAssist' },
  eye: { width: 32, height: 32, marginRight: -7 },
  eyeIcon: { color: '$colorIconBase' },
});
