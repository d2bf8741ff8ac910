/** Labels and values under the keys that the owner names. */
export type PickerOption = Record<string, unknown>;

export interface Option {
  label: string;
  value: unknown;
}

export interface Wheels {
  /** The options of the next wheel after those that are chosen so far; none behind the last wheel. */
  next: (chosen: unknown[]) => Option[];
  /** What stands for a value that the wheel lacks; the first option unless this says otherwise. */
  closest?: (options: Option[], value: unknown) => Option | undefined;
}

/** All wheels beside each other, with the option that each shows: the wanted one wherever there is one. */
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
