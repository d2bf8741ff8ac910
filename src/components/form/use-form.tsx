import { type ComponentType, createElement, type ReactNode, useState } from 'react';
import { FieldForm } from '@/kit/form-builder/field-form';
import { FormStore } from '@/kit/form-builder/form-store';
import { Choice, type ChoiceProps } from './choice';
import { Control, type ControlProps } from './control';
import { FormCard, type FormCardProps } from './form-card';
import { FormRowField, type FormRowFieldProps } from './form-row-field';
import type { RequiredFor } from './rules';
import { Submit, type SubmitProps } from './submit';

/** Names of the values that accept any string. */
type TextName<Values> = {
  [Name in keyof Values]-?: string extends Values[Name] ? Name : never;
}[keyof Values];

/** Props of a row for one value. */
type Row<Props, Values, Name extends keyof Values> = Omit<Props, 'name' | 'required'> & {
  name: Name;
} & RequiredFor<Values[Name]>;

/** Components of a form, typed by its values. */
interface FormParts<Values extends object> {
  /** White card around the rows. */
  Card(props: Omit<FormCardProps, 'form'>): ReactNode;
  /** Row with a text input. */
  Text<Name extends TextName<Values>>(props: Row<FormRowFieldProps, Values, Name>): ReactNode;
  /** Row that shows the selected value and opens the selection. */
  Choice<Name extends keyof Values>(props: Row<ChoiceProps<Values[Name]>, Values, Name>): ReactNode;
  /** Row with a custom control. */
  Control<Name extends keyof Values>(props: Row<ControlProps<Values[Name]>, Values, Name>): ReactNode;
  /** Renders again whenever a value changes. */
  Values(props: { children: (values: Partial<Values>) => ReactNode }): ReactNode;
  /** Submit button. */
  Submit<Name extends keyof Values>(props: Omit<SubmitProps<Values, Name>, 'form'>): ReactNode;
}

export type Form<Values extends object> = FormStore<Values> & FormParts<Values>;

/** Binds a component to the form. */
const partOf = (form: object, Part: ComponentType<never>) => (props: object) =>
  createElement(Part as ComponentType<{ form: object }>, { ...props, form });

/**
 * Creates a form. Its type contains the values, optional ones with "?":
 *
 *     const form = useForm<{ ticketNumber: string; remark?: string }>();
 *
 *     <form.Card>
 *       <form.Text name="ticketNumber" label={…} required={…} />
 *     </form.Card>
 *     <form.Submit onSubmit={claimPoints}>提交</form.Submit>
 */
export function useForm<Values extends object>(initialValues?: Partial<Values>): Form<Values> {
  const [form] = useState(() => {
    const store = new FormStore<Values>(initialValues);
    const parts = {
      Card: partOf(store, FormCard),
      Text: FormRowField,
      Choice,
      Control,
      Values: partOf(store, FieldForm.Values),
      Submit: partOf(store, Submit),
    };
    return Object.assign(store, parts as unknown as FormParts<Values>);
  });
  return form;
}
