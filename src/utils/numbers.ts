import { groupThousands, isNumericText } from '@/i18n/price';
import { PRICE_DECIMAL_PLACES, WEIGHT_DECIMAL_PLACES } from './constants/formats';

/** Moves the decimal point within the number's text, where 1.005 × 1000 is 1005 and not a little less. */
function movePoint(value: number | string, places: number): number {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

/** 1234567 points read "1,234,567", no points read nothing. What is no number comes back unchanged. */
export function formatPointNumber<Point>({ point }: { point: Point }): Point | string | undefined {
  if (!isNumericText(point)) return point;
  return point === 0 ? undefined : groupThousands(String(point));
}

/** Halves go up. */
export function round(value: number, digits?: number): number {
  if (digits === undefined || !Number.isInteger(digits)) return Math.round(value);
  const scale = 10 ** digits;
  // The addend lifts products that binary numbers keep just below the half: 1.005 × 100.
  return Math.round(value * scale + 1e-14) / scale;
}

/** A weight, or a quantity sold by weight, without the noise behind its last decimal place. */
export function getPrecision(value?: number | string | null): number {
  const scaled = Math.round(movePoint(value ?? 0, WEIGHT_DECIMAL_PLACES));
  return movePoint(scaled, -WEIGHT_DECIMAL_PLACES) || 0;
}

/** Yuan in whole cents, halves away from zero. What is neither a number nor a text comes back unchanged. */
export function centFormat<Value>(value: Value): Value | number {
  const yuan = typeof value === 'string' && value ? Number.parseFloat(value) : value;
  if (typeof yuan !== 'number') return value;
  const cents = movePoint(yuan, 2);
  return Math.sign(cents) * Math.round(Math.abs(cents));
}

/** Adds yuan, exact to the cent. What is missing adds nothing. */
export const sumYuan = (...amounts: (number | string | undefined)[]) =>
  amounts.reduce<number>((cents, amount) => cents + Number(centFormat(amount || 0)), 0) / 100;

/** Tenths as a number to read: 85 is "8.5", 80 is "8". */
export const formatPercent = (value: number) => (value / 10).toFixed(value % 10 === 0 ? 0 : 1);

/** Whether the list price is above the price and worth showing. */
export function isShowOriginPrice(price: number | string = 0, listPrice: number | string = 0): boolean {
  const scale = 10 ** PRICE_DECIMAL_PLACES;
  return Number(listPrice) * scale - Number(price) * scale > 0;
}
