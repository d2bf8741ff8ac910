import { chinese } from './messages';
import { check, isEmpty, type Rule, type RuleMessages } from './rules';

/** A field's name, or the way to it through records: `['attributes', 'colour']`. */
export type FieldName = string | readonly (string | number)[];
export type FieldPath = readonly (string | number)[];
type Values = Record<string, unknown>;

export interface FieldEntry {
  path: FieldPath;
  rules: Rule[];
  /** What messages call the field. */
  label: string;
  initialValue: unknown;
}

/** What a check of the fields rejects with. */
export interface FormFailure {
  errorFields: { name: FieldPath; errors: string[] }[];
  values: object;
}

export interface FormCallbacks<Shape extends object> {
  onFinish?: (values: Partial<Shape>) => void;
  onFinishFailed?: (failure: unknown) => void;
  /** A person changed these fields. */
  onFieldsChange?: (changes: { name: FieldPath; value: unknown }[]) => void;
  onValuesChange?: (changed: object, all: object) => void;
}

interface FormSettings<Shape extends object> extends FormCallbacks<Shape> {
  initialValues?: object;
  messages: RuleMessages;
  /** Shows a person what is wrong. */
  onRefused?: (failure: unknown) => void;
}

export type Submission<Shape> =
  { values: Partial<Shape>; error?: undefined } | { values?: undefined; error: unknown };

const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

export const toPath = (name: FieldName): FieldPath => (typeof name === 'string' ? [name] : name);

const read = (values: unknown, path: FieldPath) =>
  path.reduce<unknown>((inner, key) => (inner as Values | undefined)?.[key], values);

function write(values: unknown, [key, ...rest]: FieldPath, value: unknown): Values {
  const record = isRecord(values) ? values : {};
  if (key === undefined) return record;
  return { ...record, [key]: rest.length > 0 ? write(record[key], rest, value) : value };
}

/** Records are merged into each other, everything else replaces what was there. */
function merge(old: unknown, added: object): Values {
  const merged = isRecord(old) ? { ...old } : {};
  for (const [key, value] of Object.entries(added)) {
    merged[key] = isRecord(value) ? merge(merged[key], value) : value;
  }
  return merged;
}

/**
 * The values of a form by field name, and the rules of the fields on show. A value is kept when its field
 * goes, and may be there before its field.
 */
export class FormStore<Shape extends object = Values> {
  settings: FormSettings<Shape> = { messages: chinese };
  /** Replaced, never changed. */
  values: Values = {};
  /** After each reset the fields begin anew. */
  resets = 0;
  /** In the order in which they first showed, each with what is wrong with it. */
  private fields = new Map<FieldEntry, string[]>();
  private listeners = new Set<() => void>();

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private tell() {
    for (const listener of this.listeners) listener();
  }

  /** Values to start with. What is set already stays. */
  prepare(values: object) {
    this.values = merge(values, this.values);
  }

  prepareField({ path, initialValue }: FieldEntry) {
    if (initialValue !== undefined && read(this.values, path) === undefined) {
      this.values = write(this.values, path, initialValue);
    }
  }

  addField(field: FieldEntry) {
    this.fields.set(field, []);
    this.tell();
    return () => void this.fields.delete(field);
  }

  /** A person changed a field. */
  change(path: FieldPath, value: unknown) {
    this.values = write(this.values, path, value);
    this.tell();
    this.settings.onValuesChange?.(write({}, path, value), this.getFieldsValue());
    this.settings.onFieldsChange?.([{ name: path, value }]);
  }

  getFieldValue(name: FieldName): unknown {
    return read(this.values, toPath(name));
  }

  /** Of the fields on show, empty values included. */
  getFieldsValue(): Shape {
    return this.valuesOf([...this.fields.keys()]) as Shape;
  }

  setFieldsValue(values: Partial<Shape>) {
    this.values = merge(this.values, values);
    this.tell();
  }

  /** Every field back to what it started with. */
  resetFields() {
    this.values = { ...this.settings.initialValues };
    this.resets++;
    this.tell();
  }

  /** What the last check found wrong with a field. */
  getFieldError(name: FieldName): string[] {
    return this.fieldsNamed([name]).flatMap(field => this.fields.get(field) ?? []);
  }

  /** The values of the named fields, without names of all on show. Rejects with a `FormFailure`. */
  async validateFields(names?: readonly FieldName[]): Promise<Partial<Shape>> {
    const fields = this.fieldsNamed(names);
    for (const field of fields) this.fields.set(field, this.errorsOf(field));
    this.tell();
    const errorFields = fields
      .map(field => ({ name: field.path, errors: this.fields.get(field) ?? [] }))
      .filter(({ errors }) => errors.length > 0);
    const values = this.valuesOf(fields) as Partial<Shape>;
    if (errorFields.length > 0) throw { errorFields, values } satisfies FormFailure;
    return values;
  }

  /** Whether every field on show keeps its rules. Nobody gets to see what is wrong. */
  passes(): boolean {
    return [...this.fields.keys()].every(field => this.errorsOf(field).length === 0);
  }

  /** Checks, shows what is wrong and never rejects. Fields that nobody filled in are left out. */
  async submitFields(names?: readonly FieldName[]): Promise<Submission<Shape>> {
    try {
      const filled = Object.entries(await this.validateFields(names)).filter(
        ([, value]) => Array.isArray(value) || !isEmpty(value),
      );
      const values = Object.fromEntries(filled) as Partial<Shape>;
      this.settings.onFinish?.(values);
      return { values };
    } catch (error) {
      this.settings.onRefused?.(error);
      this.settings.onFinishFailed?.(error);
      return { error };
    }
  }

  /** Checks everything; the form's callbacks hear of the outcome. */
  async submit() {
    const { onFinish, onFinishFailed } = this.settings;
    await this.validateFields().then(onFinish, failure => onFinishFailed?.(failure));
  }

  private fieldsNamed(names?: readonly FieldName[]) {
    const fields = [...this.fields.keys()];
    if (!names) return fields;
    const wanted = names.map(name => String(toPath(name)));
    return fields.filter(({ path }) => wanted.includes(String(path)));
  }

  private errorsOf({ path, rules, label }: FieldEntry) {
    return check(read(this.values, path), rules, label, this.settings.messages);
  }

  private valuesOf(fields: FieldEntry[]): Values {
    return fields.reduce<Values>((values, { path }) => write(values, path, read(this.values, path)), {});
  }
}
