import type { ReactNode } from 'react';
import type { ComponentLocale } from '../locale/component-locale';
import { useControllableState } from '../use-controllable-state';
import { type PickerPanelProps, PickerSheet } from './picker-sheet';
import type { Option, PickerOption, Wheels } from './selection';

export interface PickerProps<Value = unknown> extends PickerPanelProps {
  /**
   * An array of strings or options for one wheel, or an array of arrays of strings for several wheels. With
   * `cascader`, a tree of options in which each choice determines the next wheel.
   */
  data: readonly unknown[];
  cascader?: boolean;
  labelKey?: string;
  valueKey?: string;
  childKey?: string;
  value?: Value[];
  confirmText?: string;
  /** Shown in the trigger instead of the selection. */
  extra?: ReactNode;
  placeholder?: string;
  locale?: ComponentLocale<'Picker'>;
  /** Called when a wheel stops. */
  onChange?: (value: Value[]) => void;
  onConfirm?: (value: Value[], close: () => void) => void;
}

const NOTHING: never[] = [];
/** Responses can contain other values instead of an array. */
const toList = <Entry,>(value: unknown) => (Array.isArray(value) ? (value as Entry[]) : NOTHING);

/**
 * Picks options in a bottom sheet, which its child opens:
 * `<Picker data={['信用卡', '借记卡']} onConfirm={([kind]) => setKind(kind)}><List.Item>卡种</List.Item></Picker>`.
 */
export function Picker<Value = unknown>(props: PickerProps<Value>) {
  const {
    data,
    cascader = false,
    labelKey = 'label',
    valueKey = 'value',
    childKey = 'children',
    value,
    onChange,
    onConfirm,
    ...panel
  } = props;
  const given = toList<Value>(value);
  const [held, setHeld] = useControllableState(given, given, value === undefined ? undefined : props);

  const toOption = (entry: unknown): Option =>
    typeof entry === 'object' && entry !== null
      ? { label: String((entry as PickerOption)[labelKey]), value: (entry as PickerOption)[valueKey] }
      : { label: String(entry), value: entry };
  const first = toList(data)[0];
  /** Returns the entries of the wheel after the chosen ones. */
  const entriesAfter = (chosen: unknown[]) => {
    if (Array.isArray(first)) return toList(data[chosen.length]);
    if (!cascader) return chosen.length > 0 ? NOTHING : toList(data);
    let entries = toList<PickerOption>(data);
    for (const choice of chosen) {
      entries = toList(entries.find(entry => entry[valueKey] === choice)?.[childKey]);
    }
    return entries;
  };
  const wheels: Wheels = { next: chosen => entriesAfter(chosen).map(toOption) };

  const labels = cascader || (typeof first === 'object' && !Array.isArray(first));
  const result = labels
    ? held
        .map(
          (choice, column) => wheels.next(held.slice(0, column)).find(({ value }) => value === choice)?.label,
        )
        .filter(Boolean)
        .join(', ')
    : held.join(': ');

  return (
    <PickerSheet
      {...panel}
      wheels={wheels}
      held={held}
      result={result}
      onChange={selection => onChange?.(selection as Value[])}
      onConfirm={(selection, close) => {
        setHeld(selection as Value[]);
        onConfirm?.(selection as Value[], close);
      }}
    />
  );
}
