import { cloneElement, isValidElement, type ReactElement, useContext, useSyncExternalStore } from 'react';
import { Collapsible } from '../collapsible';
import { InlineText } from '../input-item/inline-text';
import { useStyles } from '../theme/use-styles';
import type { FormFieldConfig } from './field-config';
import { FieldForm, useFormStore } from './field-form';
import { FieldLabel } from './field-label';
import { FormContext, type FormLayout } from './form-context';
import { RowField } from './row-field';
import { styleSheet } from './style';
import { TextField } from './text-field';

/** A row of a form: label and control. */
export function Field(config: FormFieldConfig) {
  const { name, label, type, required = false, initialValue, fieldProps = {} } = config;
  const form = useFormStore();
  const layout = useContext(FormContext);
  const styles = useStyles(styleSheet, config.styles);
  const error = useSyncExternalStore(form.subscribe, () => form.getFieldError(name)[0]);

  const given = config.rules ?? [];
  const rules = required && !given.some(rule => rule.required) ? [{ required }, ...given] : given;
  const labelAlign = config.labelAlign ?? layout.labelAlign ?? 'inline';
  const labelView =
    typeof label === 'string' && label ? (
      <FieldLabel
        required={rules.some(rule => rule.required)}
        styles={config.styles}
        style={[
          labelAlign === 'top' ? styles.labelAbove : { flexShrink: 1, width: layout.labelWidth },
          config.labelStyle,
          config.labelTextStyle,
        ]}
      >
        {label}
      </FieldLabel>
    ) : (
      label
    );
  const above = labelAlign === 'top' ? labelView : null;

  if (type === 'custom') {
    if (!isValidElement(config.element)) return null;
    const shared = { label: above ? null : label, rules, required, fieldProps, name, type };
    return (
      <>
        {above}
        {cloneElement(config.element as ReactElement<object>, shared)}
      </>
    );
  }

  const message = layout.errorNoticeType === 'inline-text' ? error : undefined;
  const checkOn = (event: FormLayout['passesVerifyTrigger']) => {
    const { passesVerifyFun, passesVerifyTrigger = 'onChange' } = layout;
    if (event === (passesVerifyTrigger === true ? 'onChange' : passesVerifyTrigger)) {
      passesVerifyFun?.(form.passes());
    }
  };

  return (
    <>
      {above}
      <FieldForm.Field
        name={name}
        rules={rules}
        label={typeof label === 'string' ? label : undefined}
        initialValue={initialValue}
      >
        {control => {
          const bound = {
            ...control,
            rules,
            labelView: labelAlign === 'inline' ? labelView : null,
            value: control.value ?? fieldProps.value,
            onChange(value: unknown) {
              control.onChange(value);
              (fieldProps.onChange as typeof control.onChange | undefined)?.(value);
              checkOn('onChange');
            },
          };
          return config.element ? (
            <RowField config={config} {...bound} />
          ) : (
            <TextField
              config={config}
              {...bound}
              inline={labelAlign === 'inline'}
              alignment={layout.labelWidth ? 'left' : undefined}
              message={message}
              onFocus={() => checkOn('onFocus')}
              onBlur={() => checkOn('onBlur')}
            />
          );
        }}
      </FieldForm.Field>
      {config.element ? (
        <Collapsible>{message ? <InlineText type="error" text={message} /> : null}</Collapsible>
      ) : null}
    </>
  );
}
