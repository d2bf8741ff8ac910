import { isValidElement, type ReactElement, useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { Field } from '@/kit/form-builder/field';
import type { TextFieldConfig } from '@/kit/form-builder/field-config';
import { createStyle, texts } from '@/utils/theme';
import { IconButton } from '../icon/icon-button';
import { rowStyles } from './row-styles';
import { type RowProps, useIsWrong, useWording, type Words } from './rules';

export interface FormRowFieldProps extends Omit<RowProps<string>, 'label'> {
  /** At the left: words, or something to press. */
  label?: Words | ReactElement;
  placeholder?: Words;
  /** Keeps blanks at its ends. A password always does. */
  asTyped?: boolean;
  /** Hides what is typed, with an eye to show it. */
  passwdField?: boolean;
  /** Of the text input. */
  fieldProps?: TextFieldConfig['fieldProps'];
}

/** A row of a form to type into. */
export function FormRowField({
  name,
  label,
  placeholder,
  required,
  rules,
  asTyped,
  passwdField,
  fieldProps,
}: FormRowFieldProps) {
  const { say, toRules } = useWording();
  const password = usePassword();
  const isWrong = useIsWrong(name);
  // Texts without words in front of them are larger, and begin at the left.
  const isAlone = !label || isValidElement(label);
  return (
    <Field
      name={name}
      label={isAlone ? label : say(label)}
      labelTextStyle={rowStyles.label}
      rules={toRules({ required, rules })}
      asTyped={asTyped || passwdField}
      fieldProps={{
        placeholder: placeholder && say(placeholder),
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

/** What a text input needs for a password. Hidden or shown, the keyboard doesn't learn it. */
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
