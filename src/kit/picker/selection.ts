/** Its keys are set by `labelKey`, `valueKey` and `childKey`. */
export type PickerOption = Record<string, unknown>;

export interface Option {
  label: string;
  value: unknown;
}

export interface Wheels {
  /** Returns the options of the next wheel, or none after the last wheel. */
  next: (chosen: unknown[]) => Option[];
  /** Returns the replacement for a value that isn't among the options, by default the first option. */
  closest?: (options: Option[], value: unknown) => Option | undefined;
}

/** Returns the options of all wheels and their selected index. Missing values are replaced by `closest`. */
export function align({ next, closest }: Wheels, wanted: unknown[]) {
  const columns: { options: Option[]; index: number }[] = [];
  const selection: unknown[] = [];
  for (let options = next(selection); options.length > 0; options = next(selection)) {
    const value = wanted[columns.length];
    const option =
      options.find(entry => entry.value === value) ?? closest?.(options, value) ?? (options[0] as Option);
    columns.push({ options, index: options.indexOf(option) });
    selection.push(option.value);
  }
  return { columns, selection };
}
