/*
 * Connects a custom control to a form field: the field hands its control object to `children`, and
 * the result is placed in a labelled row or returned bare.
 */
import type { ReactNode } from 'react';
import { type FieldControl, FieldForm } from '@/kit/form-builder/field-form';
import { RowLine } from './row-line';
import { rowStyles } from './row-styles';
import { type RowProps, useFormTexts, useIsWrong } from './rules';

export interface ControlProps<Value> extends RowProps<Value> {
  /**
   * The type excludes empty values, but only through a cast, so `children` must expect an
   * undefined value.
   */
  children: (control: FieldControl<NonNullable<Value>>) => ReactNode;
}

/** Form row with a custom control. Without a label it only renders the control. */
export function Control<Value>({ name, label, children, ...conditions }: ControlProps<Value>) {
  const { toText, toRules } = useFormTexts();
  const title = label && toText(label);
  const isWrong = useIsWrong(name);
  return (
    <FieldForm.Field name={name} label={title} rules={toRules(conditions)}>
      {control => {
        const content = children(control as FieldControl<NonNullable<Value>>);
        // The error colour is on the label, so a control without one has to show errors itself.
        return title ? (
          <RowLine label={title} labelStyle={isWrong && rowStyles.wrong} required={!!conditions.required}>
            {content}
          </RowLine>
        ) : (
          content
        );
      }}
    </FieldForm.Field>
  );
}
