import { groupThousands, isNumericText } from '@/i18n/price';
import { PRICE_DECIMAL_PLACES, WEIGHT_DECIMAL_PLACES } from './constants/formats';

/** Moves the decimal point in the text of a number: 1.005 * 1000 would be slightly less than 1005. */
function movePoint(value: number | string, places: number): number {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

/** Formats 1234567 points as "1,234,567". Returns undefined for 0, and any other value unchanged. */
export function formatPointNumber<Point>({ point }: { point: Point }): Point | string | undefined {
  if (!isNumericText(point)) return point;
  return point === 0 ? undefined : groupThousands(String(point));
}

/** Rounds half up. */
export function round(value: number, digits?: number): number {
  if (digits === undefined || !Number.isInteger(digits)) return Math.round(value);
  const scale = 10 ** digits;
  // Corrects products that are slightly below the half, such as 1.005 * 100.
  return Math.round(value * scale + 1e-14) / scale;
}

/** Rounds a weight, or a quantity sold by weight, to its decimal places. */
export function getPrecision(value?: number | string | null): number {
  const scaled = Math.round(movePoint(value ?? 0, WEIGHT_DECIMAL_PLACES));
  return movePoint(scaled, -WEIGHT_DECIMAL_PLACES) || 0;
}

/** Converts yuan to whole cents, rounding half away from zero. Returns other types unchanged. */
export function centFormat<Value>(value: Value): Value | number {
  const yuan = typeof value === 'string' && value ? Number.parseFloat(value) : value;
  if (typeof yuan !== 'number') return value;
  const cents = movePoint(yuan, 2);
  return Math.sign(cents) * Math.round(Math.abs(cents));
}

/** Converts a reward in yuan to points, without rounding: 100 points are ¥1. */
export const toPoints = (yuan: number | string) => movePoint(yuan, 2);

/** Adds amounts in yuan without rounding errors. Missing amounts count as 0. */
export const sumYuan = (...amounts: (number | string | undefined)[]) =>
  amounts.reduce<number>((cents, amount) => cents + Number(centFormat(amount || 0)), 0) / 100;

/** Divides by ten: 85 becomes "8.5", 80 becomes "8". */
export const formatPercent = (value: number) => (value / 10).toFixed(value % 10 === 0 ? 0 : 1);

/** Converts a rate in tenths of the price to the discount in percent: 8.5 becomes 15. */
export const percentOff = (rate: number | string) => round(100 - Number(rate) * 10, 1);

/** Whether the list price is higher than the price. */
export function isShowOriginPrice(price: number | string = 0, listPrice: number | string = 0): boolean {
  const scale = 10 ** PRICE_DECIMAL_PLACES;
  return Number(listPrice) * scale - Number(price) * scale > 0;
}
