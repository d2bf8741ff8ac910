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

/** Forwarded, so that fields in sheets belong to the form that opened the sheet. */
const StoreContext = Portal.forwardContext(createContext<FormStore | undefined>(undefined));

/** Returns `given` or the store of the surrounding form. */
export function useFormStore(given?: FormStore) {
  const parentForm = useContext(StoreContext);
  const form = given ?? parentForm;
  if (!form) throw new Error('A field needs a form around it.');
  return form;
}

/** Creates a form's store: `const [form] = useForm<Traveller>()`. */
function useForm<Values extends object = Record<string, unknown>>(given?: FormStore<Values>) {
  const [own] = useState(() => given ?? new FormStore<Values>());
  return [given ?? own] as const;
}

export interface FieldFormProps<Values extends object> extends FormCallbacks<Values> {
  /** From `useForm`. Optional. */
  form?: FormStore<Values>;
  initialValues?: Partial<Values>;
  /** Default messages of the rules. */
  validateMessages?: Partial<RuleMessages>;
  /** Shows the errors after `submitFields`. */
  onRefused?: (failure: unknown) => void;
  ref?: Ref<FormStore<Values>>;
  children?: ReactNode;
}

/** Provides a store for the fields inside. Renders no UI. */
export function FieldForm<Values extends object = Record<string, unknown>>({
  form: given,
  initialValues,
  validateMessages,
  ref,
  children,
  ...callbacks
}: FieldFormProps<Values>) {
  const [form] = useForm(given);
  // Initial values must be set before the fields render.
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

/** Props that connect a control to its field. */
export interface FieldControl<Value = unknown> {
  value: Value | undefined;
  onChange: (value: Value) => void;
  /** For the text input, which is focused if the value is invalid. */
  ref?: Ref<TextInput>;
}

export interface FieldProps {
  name: FieldName;
  rules?: Rule[];
  /** Name of the field in error messages. */
  label?: string;
  initialValue?: unknown;
  /** A control with `value` and `onChange`, or a render function. */
  children: ReactElement<Partial<FieldControl>> | ((control: FieldControl) => ReactNode);
}

/** Connects a control to one value of the form. */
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
  /** By default the surrounding form. */
  form?: FormStore;
  children: (values: Record<string, unknown>) => ReactNode;
}

/** Renders its children with the form's values, again on each change. */
function Values({ form: given, children }: ValuesProps) {
  const form = useFormStore(given);
  return children(useSyncExternalStore(form.subscribe, () => form.values));
}

interface InputFieldProps
  extends Omit<FieldProps, 'children'>,
    Omit<ControlledTextInputProps, 'value' | 'onChange' | 'placeholder'> {
  /** Placeholder. */
  text?: string;
  style?: StyleProp<TextStyle>;
  /** Replaces the text input. */
  component?: (control: FieldControl, props: { text?: string; style?: StyleProp<TextStyle> }) => ReactNode;
}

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
