import {
  cloneElement,
  createContext,
  type ReactElement,
  type ReactNode,
  type Ref,
  useContext,
  useImperativeHandle,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import type { StyleProp, TextInput, TextStyle } from 'react-native';
import { LocaleContext } from '../locale/locale-provider';
import { Portal } from '../portal/portal';
import { ControlledTextInput, type ControlledTextInputProps } from './controlled-text-input';
import { FieldEntry, type FieldName, type FormCallbacks, FormStore, toPath } from './form-store';
import { chinese, english } from './messages';
import type { Rule, RuleMessages } from './rules';

/** Sheets with fields belong to the form that opens them. */
const StoreContext = Portal.carry(createContext<FormStore | undefined>(undefined));

/** The store of the form around a component. */
export function useFormStore(given?: FormStore) {
  const around = useContext(StoreContext);
  const form = given ?? around;
  if (!form) throw new Error('A field needs a form around it.');
  return form;
}

/** A form's store: `const [form] = useForm<Traveller>()`. */
function useForm<Values extends object = Record<string, unknown>>(given?: FormStore<Values>) {
  const [own] = useState(() => given ?? new FormStore<Values>());
  return [given ?? own] as const;
}

export interface FieldFormProps<Values extends object> extends FormCallbacks<Values> {
  /** From `useForm`; a form without one keeps its own. */
  form?: FormStore<Values>;
  initialValues?: Partial<Values>;
  /** Texts for rules without a message of their own. */
  validateMessages?: Partial<RuleMessages>;
  /** Shows a person what is wrong after `submitFields`. */
  onRefused?: (failure: unknown) => void;
  ref?: Ref<FormStore<Values>>;
  children?: ReactNode;
}

/** Holds the values of the fields inside it, and draws nothing itself. */
export function FieldForm<Values extends object = Record<string, unknown>>({
  form: given,
  initialValues,
  validateMessages,
  ref,
  children,
  ...callbacks
}: FieldFormProps<Values>) {
  const [form] = useForm(given);
  // The first values are set before the fields are drawn.
  useState(() => initialValues && form.prepare(initialValues));
  useImperativeHandle(ref, () => form);
  const lang = useContext(LocaleContext).locale?.lang ?? 'zh-cn';
  useLayoutEffect(() => {
    form.settings = {
      ...callbacks,
      messages: { ...(lang === 'zh-cn' ? chinese : english), ...validateMessages },
    };
  });
  return <StoreContext value={form as FormStore<object> as FormStore}>{children}</StoreContext>;
}

/** What a control needs to hold a field's value. */
export interface FieldControl<Value = unknown> {
  value: Value | undefined;
  onChange: (value: Value) => void;
  /** For the text input that gets the cursor when the value is missing or wrong. */
  ref?: Ref<TextInput>;
}

export interface FieldProps {
  name: FieldName;
  rules?: Rule[];
  /** What messages call the field. */
  label?: string;
  initialValue?: unknown;
  /** A control that takes `value` and `onChange`, or a function that draws one. */
  children: ReactElement<Partial<FieldControl>> | ((control: FieldControl) => ReactNode);
}

/** Binds a control to one value of the form. */
function Field(props: FieldProps) {
  const form = useFormStore();
  const resets = useSyncExternalStore(form.subscribe, () => form.resets);
  return <BoundField key={`${props.name} ${resets}`} {...props} />;
}

function BoundField({ name, rules = [], label, initialValue, children }: FieldProps) {
  const form = useFormStore();
  const [entry] = useState(() => {
    const path = toPath(name);
    form.prepareField(path, initialValue);
    return new FieldEntry(path, rules, label);
  });
  useLayoutEffect(() => void Object.assign(entry, { rules, label }));
  useLayoutEffect(() => form.addField(entry), [form, entry]);

  const value = useSyncExternalStore(form.subscribe, () => form.getFieldValue(name));
  const onChange = (next: unknown) => form.change(entry.path, next);
  if (typeof children === 'function') return children({ value, onChange, ref: entry.input });
  return cloneElement(children, {
    value,
    onChange(next: unknown) {
      onChange(next);
      children.props.onChange?.(next);
    },
  });
}

interface ValuesProps {
  /** The form around it when absent. */
  form?: FormStore;
  children: (values: Record<string, unknown>) => ReactNode;
}

/** Draws what depends on the values of a form, whenever one of them changes. */
function Values({ form: given, children }: ValuesProps) {
  const form = useFormStore(given);
  return children(useSyncExternalStore(form.subscribe, () => form.values));
}

interface InputFieldProps
  extends Omit<FieldProps, 'children'>,
    Omit<ControlledTextInputProps, 'value' | 'onChange' | 'placeholder'> {
  /** The placeholder. */
  text?: string;
  style?: StyleProp<TextStyle>;
  /** Draws something else than a text input. */
  component?: (control: FieldControl, props: { text?: string; style?: StyleProp<TextStyle> }) => ReactNode;
}

/** A field that is a plain text input. */
function InputField({ name, rules, label, initialValue, text, component, ...input }: InputFieldProps) {
  return (
    <Field name={name} rules={rules} label={label} initialValue={initialValue}>
      {control =>
        component ? (
          component(control, { ...input, text })
        ) : (
          <ControlledTextInput {...control} {...input} placeholder={text} />
        )
      }
    </Field>
  );
}

FieldForm.Field = Field;
FieldForm.Values = Values;
FieldForm.InputField = InputField;
FieldForm.useForm = useForm;
