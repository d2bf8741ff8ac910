import { createRef, type RefObject } from 'react';
import type { TextInput } from 'react-native';
import { chinese } from './messages';
import { check, isEmpty, type Rule, type RuleMessages } from './rules';

export type FieldPath = readonly (string | number)[];
/** A field's name or its path in nested objects: `['attributes', 'colour']`. */
export type FieldName = string | FieldPath;
type AnyValues = Record<string, unknown>;

/** A mounted field. */
export class FieldEntry {
  /** Focused if the value is invalid. */
  readonly input: RefObject<TextInput | null> = createRef();

  constructor(
    readonly path: FieldPath,
    public rules: Rule[],
    /** Name of the field in error messages. */
    public label?: string,
  ) {}
}

/** Rejection of `validateFields`. */
export interface FormFailure {
  errorFields: { name: FieldPath; errors: string[] }[];
  values: object;
}

export interface FormCallbacks<Values extends object> {
  onFinish?(values: Values): void;
  onFinishFailed?(failure: unknown): void;
  /** Called when the user changes fields. */
  onFieldsChange?(changes: { name: FieldPath; value: unknown }[]): void;
  onValuesChange?(changed: object, all: object): void;
}

interface FormSettings<Values extends object> extends FormCallbacks<Values> {
  messages: RuleMessages;
  /** Shows the errors to the user. */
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
 * Holds the values of a form and validates its mounted fields. A value can exist before its field is mounted and
 * stays after it is unmounted.
 *
 * In `Values`, optional properties are fields that the user can leave empty.
 */
export class FormStore<Values extends object = AnyValues> {
  settings: FormSettings<Values> = { messages: chinese };
  /** Immutable: replaced on each change. */
  values: Partial<Values>;
  /** Number of resets. Each remounts the fields. */
  resets = 0;
  /** Mounted fields with their errors, in the order of mounting. */
  private fields = new Map<FieldEntry, string[]>();
  private listeners = new Set<() => void>();

  constructor(private initialValues: Partial<Values> = {}) {
    this.values = initialValues;
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private notify() {
    for (const listener of this.listeners) listener();
  }

  /** Sets initial values. Existing values stay. */
  prepare(values: Partial<Values>) {
    this.initialValues = values;
    this.values = { ...values, ...this.values };
  }

  /** Sets the initial value of one field, if it has none yet. */
  prepareField(path: FieldPath, value: unknown) {
    if (value !== undefined && read(this.values, path) === undefined) this.set(path, value);
  }

  addField(field: FieldEntry) {
    this.fields.set(field, []);
    this.notify();
    return () => void this.fields.delete(field);
  }

  private set(path: FieldPath, value: unknown) {
    this.values = write(this.values, path, value) as Partial<Values>;
  }

  /** Called when the user changes a field. */
  change(path: FieldPath, value: unknown) {
    this.set(path, value);
    this.notify();
    this.settings.onValuesChange?.(write({}, path, value), this.getFieldsValue());
    this.settings.onFieldsChange?.([{ name: path, value }]);
  }

  getFieldValue<Name extends keyof Values>(name: Name): Values[Name] | undefined;
  getFieldValue(name: FieldName): unknown;
  getFieldValue(name: FieldName): unknown {
    return read(this.values, toPath(name));
  }

  /** Values of the mounted fields, including empty ones. */
  getFieldsValue(): Partial<Values> {
    return this.valuesOf([...this.fields.keys()]);
  }

  setFieldsValue(values: Partial<Values>) {
    this.values = { ...this.values, ...values };
    this.notify();
  }

  resetFields() {
    this.values = this.initialValues;
    this.resets++;
    this.notify();
  }

  /** Errors of the last validation. */
  getFieldError(name: FieldName): string[] {
    return this.fieldsNamed([name]).flatMap(field => this.fields.get(field) ?? []);
  }

  /** Whether the last validation found errors that the user hasn't fixed yet. */
  isWrong(name: FieldName): boolean {
    return this.fieldsNamed([name]).some(
      field => !!this.fields.get(field)?.length && this.errorsOf(field).length > 0,
    );
  }

  /**
   * Resolves with the values of the named fields, by default of all mounted fields. Rejects with a `FormFailure`,
   * whose errors are in the order of `names`.
   */
  async validateFields<Name extends keyof Values>(
    names?: readonly (Name | FieldPath)[],
  ): Promise<Pick<Values, Name>> {
    const fields = this.fieldsNamed(names as readonly FieldName[]);
    for (const field of fields) this.fields.set(field, this.errorsOf(field));
    this.notify();
    const wrong = fields.filter(field => this.fields.get(field)?.length);
    const values = this.valuesOf(fields);
    if (wrong.length > 0) {
      const errorFields = wrong.map(field => ({ name: field.path, errors: this.fields.get(field) ?? [] }));
      throw { errorFields, values } satisfies FormFailure;
    }
    return values as Pick<Values, Name>;
  }

  /** Whether all mounted fields are valid. Shows no errors. */
  passes(): boolean {
    return [...this.fields.keys()].every(field => this.errorsOf(field).length === 0);
  }

  /** Validates the fields and shows errors. Never rejects. The values don't include empty fields. */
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

  /** Validates all fields and calls `onFinish` or `onFinishFailed`. */
  async submit() {
    const { onFinish, onFinishFailed } = this.settings;
    await this.validateFields<keyof Values>().then(onFinish, failure => onFinishFailed?.(failure));
  }

  /** Without names, returns all mounted fields. */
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
