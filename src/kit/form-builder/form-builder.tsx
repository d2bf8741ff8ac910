import type { StyleProp, ViewStyle } from 'react-native';
import { List } from '../list/list';
import type { styleSheet as listStyleSheet } from '../list/style';
import type { StyleOverrides } from '../theme/use-styles';
import { Toast } from '../toast/toast';
import { Field } from './field';
import { FieldForm, type FieldFormProps } from './field-form';
import { Fields } from './fields';
import { FormContext, type FormLayout } from './form-context';
import type { FormFailure } from './form-store';

interface FormBuilderProps<Values extends object>
  extends FormLayout,
    Omit<FieldFormProps<Values>, 'onRefused'> {
  borderRadius?: number;
  /** Options of the error toast. `content` replaces the field's message. */
  errorToastConfig?: {
    content?: string;
    duration?: number;
    onClose?: () => void;
    mask?: boolean;
    maskStyle?: StyleProp<ViewStyle>;
    numberOfLines?: number;
  };
  listStyle?: StyleProp<ViewStyle>;
  listStyles?: StyleOverrides<typeof listStyleSheet>;
  listBodyStyle?: StyleProp<ViewStyle>;
}

/**
 * A form as a list of rows. Its ref is the store:
 * `const { values } = await form.current.submitFields()` only has values if all fields are valid.
 */
export function FormBuilder<Values extends object = Record<string, unknown>>({
  labelAlign,
  labelWidth,
  columnNum = 1,
  errorNoticeType = 'toast',
  passesVerifyFun,
  passesVerifyTrigger,
  borderRadius = 0,
  errorToastConfig: toast = {},
  listStyle,
  listStyles,
  listBodyStyle,
  children,
  ...form
}: FormBuilderProps<Values>) {
  const showError = (failure: unknown) => {
    if (errorNoticeType !== 'toast') return;
    const content = toast.content || (failure as Partial<FormFailure>).errorFields?.[0]?.errors[0];
    Toast.info(content, toast.duration, toast.onClose, toast.mask, toast.maskStyle, toast.numberOfLines);
  };
  const fields = (
    <FormContext
      value={{ labelAlign, labelWidth, columnNum, errorNoticeType, passesVerifyFun, passesVerifyTrigger }}
    >
      {children}
    </FormContext>
  );
  return (
    <FieldForm {...form} onRefused={showError}>
      {labelAlign && labelAlign !== 'inline' ? (
        fields
      ) : (
        <List
          style={listStyle}
          styles={listStyles}
          listBodyStyle={[listBodyStyle, { borderRadius, overflow: borderRadius ? 'hidden' : undefined }]}
        >
          {fields}
        </List>
      )}
    </FieldForm>
  );
}

FormBuilder.Fields = Fields;
FormBuilder.Field = Field;
FormBuilder.Values = FieldForm.Values;
