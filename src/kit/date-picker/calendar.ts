import type { Option, Wheels } from '../picker/selection';

export type DateMode = 'year' | 'month' | 'date' | 'time' | 'datetime';
export type Unit = 'year' | 'month' | 'day' | 'hour' | 'minute';

const WHEELS: Record<DateMode, Unit[]> = {
  year: ['year'],
  month: ['year', 'month'],
  date: ['year', 'month', 'day'],
  time: ['hour', 'minute'],
  datetime: ['year', 'month', 'day', 'hour', 'minute'],
};

/** Splits a date into the values of the wheels. */
export function toEntries(date: Date, mode: DateMode): number[] {
  const parts: Record<Unit, number> = {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    hour: date.getHours(),
    minute: date.getMinutes(),
  };
  return WHEELS[mode].map(unit => parts[unit]);
}

/** Converts the values of the wheels to a date. Missing parts are the earliest possible, a time is of today. */
export function toDate(entries: unknown[], mode: DateMode): Date {
  const numbers = entries as number[];
  if (mode === 'time') return new Date(new Date().setHours(numbers[0] ?? 0, numbers[1], 0, 0));
  const [year = 0, month = 1, day = 1, hour = 0, minute = 0] = numbers;
  return new Date(year, month - 1, day, hour, minute);
}

/** Creates wheels for the days from `min` to `max`. They always have all hours. */
export function dateWheels(mode: DateMode, min: Date, max: Date, units: Record<Unit, string>): Wheels {
  const first = toEntries(min, 'date');
  const last = toEntries(max, 'date');

  function range(unit: Unit, chosen: number[]): [number, number] {
    if (unit === 'hour') return [0, 23];
    if (unit === 'minute') return [0, 59];
    const [year = 0, month = 0] = chosen;
    const whole = { year: [0, 9999], month: [1, 12], day: [1, new Date(year, month, 0).getDate()] }[unit];
    const atEdge = (edge: number[]) => chosen.every((entry, place) => entry === edge[place]);
    const [from = 0, to = 0] = whole;
    return [
      atEdge(first) ? (first[chosen.length] ?? from) : from,
      atEdge(last) ? (last[chosen.length] ?? to) : to,
    ];
  }

  return {
    next(chosen) {
      const unit = WHEELS[mode][chosen.length];
      if (!unit) return [];
      const [from, to] = range(unit, chosen as number[]);
      return Array.from({ length: to - from + 1 }, (_, step) => ({
        label: `${from + step}${units[unit]}`,
        value: from + step,
      }));
    },
    // The 31st changes to the last day of a shorter month.
    closest: (options: Option[], value) =>
      Number(value) > Number(options.at(-1)?.value) ? options.at(-1) : options[0],
  };
}
