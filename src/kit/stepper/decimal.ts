type Decimal = number | string;

/** Returns the number of decimal places. */
function placesOf(value: Decimal): number {
  const [digits = '', exponent = 0] = String(Number(value)).split('e');
  return Math.max(0, (digits.split('.')[1]?.length ?? 0) - Number(exponent));
}

/** Scales both operands to integers, which are exact in floating point. */
function toIntegers(left: Decimal, right: Decimal) {
  const unit = 10 ** Math.max(placesOf(left), placesOf(right));
  return [Math.floor(Number(left) * unit + 0.5), Math.floor(Number(right) * unit + 0.5), unit] as const;
}

/** Adds decimals exactly: 0.1 + 0.2 is 0.3. */
export function add(left: Decimal, right: Decimal): number {
  const [one, other, unit] = toIntegers(left, right);
  return (one + other) / unit;
}

export function subtract(left: Decimal, right: Decimal): number {
  const [one, other, unit] = toIntegers(left, right);
  return (one - other) / unit;
}

export function multiply(left: Decimal, right: Decimal): number {
  const [one, other, unit] = toIntegers(left, right);
  return (one * other) / (unit * unit);
}

export function divide(left: Decimal, right: Decimal): number {
  const [one, other] = toIntegers(left, right);
  return one / other;
}

/** Truncates a decimal without rounding: "3.149" with 2 places is "3.14". */
export function getAppointNum(text: string, places: number) {
  const [whole = '', decimals] = text.split('.');
  return places > 0 && decimals ? `${whole}.${decimals.slice(0, places)}` : whole;
}
