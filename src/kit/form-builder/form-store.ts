import { createRef, type RefObject } from 'react';
import type { TextInput } from 'react-native';
import { chinese } from './messages';
import { check, isEmpty, type Rule, type RuleMessages } from './rules';

export type FieldPath = readonly (string | number)[];
/** A field's name, or the way to it through records: `['attributes', 'colour']`. */
export type FieldName = string | FieldPath;
type AnyValues = Record<string, unknown>;

/** One field on show. */
export class FieldEntry {
  /** Whose cursor shows where something is missing. */
  readonly input: RefObject<TextInput | null> = createRef();

  constructor(
    readonly path: FieldPath,
    public rules: Rule[],
    /** What messages call the field. */
    public label?: string,
  ) {}
}

/** What a check of the fields rejects with. */
export interface FormFailure {
  errorFields: { name: FieldPath; errors: string[] }[];
  values: object;
}

export interface FormCallbacks<Values extends object> {
  onFinish?(values: Values): void;
  onFinishFailed?(failure: unknown): void;
  /** A person changed these fields. */
  onFieldsChange?(changes: { name: FieldPath; value: unknown }[]): void;
  onValuesChange?(changed: object, all: object): void;
}

interface FormSettings<Values extends object> extends FormCallbacks<Values> {
  messages: RuleMessages;
  /** Shows a person what is wrong. */
  onRefused?: (failure: unknown) => void;
}

export type Submission<Values> =
  { values: Values; error?: undefined } | { values?: undefined; error: unknown };

export const toPath = (name: FieldName): FieldPath => (typeof name === 'string' ? [name] : name);

const read = (values: unknown, path: FieldPath) =>
  path.reduce<unknown>((inner, key) => (inner as AnyValues | undefined)?.[key], values);

function write(values: unknown, [key = '', ...rest]: FieldPath, value: unknown): AnyValues {
  const copy = typeof key === 'number' ? [...((values as unknown[]) ?? [])] : { ...(values as object) };
  const inner = (copy as AnyValues)[key];
  return Object.assign(copy, { [key]: rest.length > 0 ? write(inner, rest, value) : value }) as AnyValues;
}

/**
 * The values of a form by field name, and the rules of the fields on show. A value is kept when its field
 * goes, and may be there before its field.
 *
 * `Values` names what a person must give, and with "?" what may be left out.
 */
export class FormStore<Values extends object = AnyValues> {
  settings: FormSettings<Values> = { messages: chinese };
  /** Replaced, never changed. */
  values: Partial<Values>;
  /** After each reset the fields begin anew. */
  resets = 0;
  /** In the order in which they first showed, each with what is wrong with it. */
  private fields = new Map<FieldEntry, string[]>();
  private listeners = new Set<() => void>();

  constructor(private initialValues: Partial<Values> = {}) {
    this.values = initialValues;
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private tell() {
    for (const listener of this.listeners) listener();
  }

  /** Values to start with. What is set already stays. */
  prepare(values: Partial<Values>) {
    this.initialValues = values;
    this.values = { ...values, ...this.values };
  }

  /** The same for one field. */
  prepareField(path: FieldPath, value: unknown) {
    if (value !== undefined && read(this.values, path) === undefined) this.set(path, value);
  }

  addField(field: FieldEntry) {
    this.fields.set(field, []);
    this.tell();
    return () => void this.fields.delete(field);
  }

  private set(path: FieldPath, value: unknown) {
    this.values = write(this.values, path, value) as Partial<Values>;
  }

  /** A person changed a field. */
  change(path: FieldPath, value: unknown) {
    this.set(path, value);
    this.tell();
    this.settings.onValuesChange?.(write({}, path, value), this.getFieldsValue());
    this.settings.onFieldsChange?.([{ name: path, value }]);
  }

  getFieldValue<Name extends keyof Values>(name: Name): Values[Name] | undefined;
  getFieldValue(name: FieldName): unknown;
  getFieldValue(name: FieldName): unknown {
    return read(this.values, toPath(name));
  }

  /** Of the fields on show, empty values included. */
  getFieldsValue(): Partial<Values> {
    return this.valuesOf([...this.fields.keys()]);
  }

  setFieldsValue(values: Partial<Values>) {
    this.values = { ...this.values, ...values };
    this.tell();
  }

  /** Every field back to what it started with. */
  resetFields() {
    this.values = this.initialValues;
    this.resets++;
    this.tell();
  }

  /** What the last check found wrong with a field. */
  getFieldError(name: FieldName): string[] {
    return this.fieldsNamed([name]).flatMap(field => this.fields.get(field) ?? []);
  }

  /** Whether the last check found fault with a field, and nobody has put it right since. */
  isWrong(name: FieldName): boolean {
    return this.fieldsNamed([name]).some(
      field => !!this.fields.get(field)?.length && this.errorsOf(field).length > 0,
    );
  }

  /**
   * The values of the named fields, without names of all on show. Rejects with a `FormFailure`, which tells what is
   * wrong in the order of the names.
   */
  async validateFields<Name extends keyof Values>(
    names?: readonly (Name | FieldPath)[],
  ): Promise<Pick<Values, Name>> {
    const fields = this.fieldsNamed(names as readonly FieldName[]);
    for (const field of fields) this.fields.set(field, this.errorsOf(field));
    this.tell();
    const wrong = fields.filter(field => this.fields.get(field)?.length);
    const values = this.valuesOf(fields);
    if (wrong.length > 0) {
      const errorFields = wrong.map(field => ({ name: field.path, errors: this.fields.get(field) ?? [] }));
      throw { errorFields, values } satisfies FormFailure;
    }
    return values as Pick<Values, Name>;
  }

  /** Whether every field on show keeps its rules. Nobody gets to see what is wrong. */
  passes(): boolean {
    return [...this.fields.keys()].every(field => this.errorsOf(field).length === 0);
  }

  /** Checks, shows what is wrong and never rejects. Fields that nobody filled in are left out. */
  async submitFields<Name extends keyof Values>(
    names?: readonly (Name | FieldPath)[],
  ): Promise<Submission<Pick<Values, Name>>> {
    try {
      const filled = Object.entries(await this.validateFields(names)).filter(
        ([, value]) => Array.isArray(value) || !isEmpty(value),
      );
      const values = Object.fromEntries(filled) as Values;
      this.settings.onFinish?.(values);
      return { values };
    } catch (error) {
      this.settings.onRefused?.(error);
      const [wrong] = (error as Partial<FormFailure>).errorFields ?? [];
      if (wrong) this.fieldsNamed([wrong.name])[0]?.input.current?.focus();
      this.settings.onFinishFailed?.(error);
      return { error };
    }
  }

  /** Checks everything; the form's callbacks hear of the outcome. */
  async submit() {
    const { onFinish, onFinishFailed } = this.settings;
    await this.validateFields<keyof Values>().then(onFinish, failure => onFinishFailed?.(failure));
  }

  /** In the order of the names, without names in that of the rows. */
  private fieldsNamed(names?: readonly FieldName[]) {
    const fields = [...this.fields.keys()];
    if (!names) return fields;
    return names.flatMap(name => fields.filter(({ path }) => String(path) === String(toPath(name))));
  }

  private errorsOf({ path, rules, label }: FieldEntry) {
    return check(read(this.values, path), rules, label, this.settings.messages);
  }

  private valuesOf(fields: FieldEntry[]) {
    return fields.reduce<AnyValues>(
      (values, { path }) => write(values, path, read(this.values, path)),
      {},
    ) as Partial<Values>;
  }
}
