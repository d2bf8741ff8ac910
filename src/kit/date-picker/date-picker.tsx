import { format as formatDate } from 'date-fns/format';
import { useState } from 'react';
import type { ComponentLocale } from '../locale/component-locale';
import { useComponentLocale } from '../locale/use-component-locale';
import { type PickerPanelProps, PickerSheet } from '../picker/picker-sheet';
import { align } from '../picker/selection';
import { useControllableState } from '../use-controllable-state';
import { type DateMode, dateWheels, toDate, toEntries } from './calendar';

const EARLIEST = new Date('1900-01-01T00:00:00+08:00');
const LATEST = new Date('2100-12-31T00:00:00+08:00');

/** With leading zeros. */
type DateTexts = Record<'years' | 'months' | 'days' | 'hours' | 'minutes' | 'seconds', string>;

export interface DatePickerProps extends PickerPanelProps {
  mode?: DateMode;
  value?: Date | null;
  minDate?: Date;
  maxDate?: Date;
  /** Format of the date in the trigger: "YYYY-MM-DD" or a function. */
  format?: string | ((texts: DateTexts) => string);
  /** Adds "年", "月" and "日" to the numbers. */
  isLocaleText?: boolean;
  sureText?: string;
  /** Placeholder in the trigger. */
  extra?: string;
  locale?: ComponentLocale<'DatePicker'>;
  /** Called when a wheel stops. */
  onChange?: (date: Date) => void;
  onConfirm?: (date: Date, close: () => void) => void;
}

/** Returns null for invalid dates. */
const readable = (date?: Date | null) =>
  date instanceof Date && !Number.isNaN(date.getTime()) ? date : null;

/** Picks a date or time in a bottom sheet, which its child opens. */
export function DatePicker(props: DatePickerProps) {
  const {
    mode = 'datetime',
    value,
    minDate,
    maxDate,
    format,
    isLocaleText = true,
    sureText,
    extra,
    locale,
    onChange,
    onConfirm,
    ...panel
  } = props;
  const texts = useComponentLocale('DatePicker', locale);
  const units = isLocaleText ? texts : { year: '', month: '', day: '', hour: '', minute: '' };
  const first = readable(minDate) ?? EARLIEST;
  const last = readable(maxDate) ?? LATEST;
  const wheels = dateWheels(mode, first, last, units);

  const inBounds = (date: Date) => (date < first || date > last ? first : date);
  const given = readable(value);
  const owner = value === undefined ? undefined : props;
  const [held, setHeld] = useControllableState(given, given && inBounds(given), owner);
  const [now] = useState(() => new Date());
  const entries = toEntries(held ? inBounds(held) : now, mode);

  function describe(date: Date) {
    if (!format) return '';
    const text = (pattern: string) =>
      formatDate(date, pattern.replaceAll('YYYY', 'yyyy').replaceAll('DD', 'dd'));
    if (typeof format === 'string') return text(format);
    return format({
      years: text('YYYY'),
      months: text('MM'),
      days: text('DD'),
      hours: text('HH'),
      minutes: text('mm'),
      seconds: text('ss'),
    });
  }

  return (
    <PickerSheet
      {...panel}
      wheels={wheels}
      held={entries}
      result={
        held
          ? align(wheels, entries)
              .columns.map(({ options, index }) => options[index]?.label)
              .join(': ')
          : ''
      }
      extra={
        held
          ? describe(toDate(toEntries(held, mode), mode))
          : (extra ?? (isLocaleText ? texts.extra : '请选择'))
      }
      confirmText={sureText}
      onChange={selection => onChange?.(toDate(selection, mode))}
      onConfirm={(selection, close) => {
        const date = toDate(selection, mode);
        setHeld(date);
        onConfirm?.(date, close);
      }}
    />
  );
}
