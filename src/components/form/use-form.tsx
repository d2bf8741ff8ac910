import { type ComponentType, createElement, type ReactNode, useState } from 'react';
import { FieldForm } from '@/kit/form-builder/field-form';
import { FormStore } from '@/kit/form-builder/form-store';
import { Choice, type ChoiceProps } from './choice';
import { Control, type ControlProps } from './control';
import { FormCard, type FormCardProps } from './form-card';
import { FormRowField, type FormRowFieldProps } from './form-row-field';
import type { RequiredFor } from './rules';
import { Submit, type SubmitProps } from './submit';

/** The names of the values into which any text may be typed. */
type TextName<Values> = {
  [Name in keyof Values]-?: string extends Values[Name] ? Name : never;
}[keyof Values];

/** A row of one value. Its `required` is as needed as the value. */
type Row<Props, Values, Name extends keyof Values> = Omit<Props, 'name' | 'required'> & {
  name: Name;
} & RequiredFor<Values[Name]>;

/** The parts of a form that know the names and the types of its values. */
interface FormParts<Values extends object> {
  /** The white card around the rows. */
  Card(props: Omit<FormCardProps, 'form'>): ReactNode;
  /** A row to type into. */
  Text<Name extends TextName<Values>>(props: Row<FormRowFieldProps, Values, Name>): ReactNode;
  /** A row that shows what was chosen, and opens what it is chosen from. */
  Choice<Name extends keyof Values>(props: Row<ChoiceProps<Values[Name]>, Values, Name>): ReactNode;
  /** A row with a control of the screen's own. */
  Control<Name extends keyof Values>(props: Row<ControlProps<Values[Name]>, Values, Name>): ReactNode;
  /** Draws what depends on the values, whenever one of them changes. */
  Values(props: { children: (values: Partial<Values>) => ReactNode }): ReactNode;
  /** The button that sends the values. */
  Submit<Name extends keyof Values>(props: Omit<SubmitProps<Values, Name>, 'form'>): ReactNode;
}

export type Form<Values extends object> = FormStore<Values> & FormParts<Values>;

/** The component with its form given. */
const partOf = (form: object, Part: ComponentType<never>) => (props: object) =>
  createElement(Part as ComponentType<{ form: object }>, { ...props, form });

/**
 * A form, typed by what people fill in. What they may leave out has a "?":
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
