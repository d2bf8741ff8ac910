export interface PriceRequest {
  price: number | string;
  /** Divisor: 100 turns cents into yuan. */
  percent?: number;
  decimal?: number;
  /** Drops the zeros at the end of the fraction. */
  isSimple?: boolean;
  needComma?: boolean;
}

const NUMERIC = /^[+-]?(0|([1-9]\d*))(\.\d+)?$/;

export const isNumericText = (value: unknown) => NUMERIC.test(String(value));

/** Puts "," between the groups of three digits of the whole part; sign and fraction stay. Nothing reads "0". */
export function groupThousands(amount: number | string = 0): string {
  const [whole = '', fraction] = String(amount).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return fraction ? `${grouped}.${fraction}` : grouped;
}

/** 1234.5 reads "1,234.50". A text that is no number comes back unchanged, and nobody knows a sum of missing ones. */
export function formatPrice({
  price,
  percent = 1,
  decimal = 2,
  isSimple = false,
  needComma = true,
}: PriceRequest) {
  if (Number.isNaN(price)) return '--';
  // Small sums of floating numbers read "5.5e-17".
  if (!Number.isFinite(price) && !isNumericText(price)) return price;
  if (percent === 0) return 0;
  const scale = 10 ** decimal;
  const rounded = Math.floor((Number(price) / percent) * scale + 0.5) / scale;
  let amount = rounded.toFixed(decimal);
  if (isSimple && decimal > 0) amount = amount.replace(/\.?0+$/, '');
  return needComma ? groupThousands(amount) : amount;
}

/** The short form: "¥1,315", "¥9.5". */
export const yuan = (price: number | string) => `¥${formatPrice({ price, isSimple: true })}`;

/** As the number stands, for a single fare or extra: "¥1315". */
export const plainYuan = (price?: number) => `¥${price ?? ''}`;
