export interface PriceRequest {
  price: number | string;
  /** Divisor: 100 turns cents into yuan. */
  percent?: number;
  decimal?: number;
  /** Removes trailing zeros. */
  isSimple?: boolean;
  needComma?: boolean;
}

const NUMERIC = /^[+-]?(0|([1-9]\d*))(\.\d+)?$/;

export const isNumericText = (value: unknown) => NUMERIC.test(String(value));

/** Adds thousands separators to the integer part. Returns "0" by default. */
export function groupThousands(amount: number | string = 0): string {
  const [whole = '', fraction] = String(amount).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return fraction ? `${grouped}.${fraction}` : grouped;
}

/** Formats 1234.5 as "1,234.50". Returns text that isn't a number unchanged, and "--" for NaN. */
export function formatPrice({
  price,
  percent = 1,
  decimal = 2,
  isSimple = false,
  needComma = true,
}: PriceRequest) {
  if (Number.isNaN(price)) return '--';
  // Very small numbers are written as "5.5e-17", which isn't numeric text.
  if (!Number.isFinite(price) && !isNumericText(price)) return price;
  if (percent === 0) return 0;
  const scale = 10 ** decimal;
  const rounded = Math.floor((Number(price) / percent) * scale + 0.5) / scale;
  let amount = rounded.toFixed(decimal);
  if (isSimple && decimal > 0) amount = amount.replace(/\.?0+$/, '');
  return needComma ? groupThousands(amount) : amount;
}

/** Short price, such as "¥1,315" or "¥9.5". */
export const yuan = (price: number | string) => `¥${formatPrice({ price, isSimple: true })}`;

/** Price of a single fare or extra, without separators: "¥1315". */
export const plainYuan = (price?: number) => `¥${price ?? ''}`;
