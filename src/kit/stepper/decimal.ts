type Decimal = number | string;

/** How many places the number has behind the point. */
function placesOf(value: Decimal): number {
  const [digits = '', exponent = 0] = String(Number(value)).split('e');
  return Math.max(0, (digits.split('.')[1]?.length ?? 0) - Number(exponent));
}

/** Both operands as whole numbers of their smallest unit, in which binary numbers calculate exactly. */
function inUnits(left: Decimal, right: Decimal) {
  const unit = 10 ** Math.max(placesOf(left), placesOf(right));
  return [Math.floor(Number(left) * unit + 0.5), Math.floor(Number(right) * unit + 0.5), unit] as const;
}

/** 0.1 + 0.2 is 0.3 here. */
export function add(left: Decimal, right: Decimal): number {
  const [one, other, unit] = inUnits(left, right);
  return (one + other) / unit;
}

export function subtract(left: Decimal, right: Decimal): number {
  const [one, other, unit] = inUnits(left, right);
  return (one - other) / unit;
}

export function multiply(left: Decimal, right: Decimal): number {
  const [one, other, unit] = inUnits(left, right);
  return (one * other) / (unit * unit);
}

export function divide(left: Decimal, right: Decimal): number {
  const [one, other] = inUnits(left, right);
  return one / other;
}

/** Cuts the text of a decimal number after so many places, without rounding: "3.149" with 2 gives "3.14". */
export function getAppointNum(text: string, places: number) {
  const [whole = '', decimals] = text.split('.');
  return places > 0 && decimals ? `${whole}.${decimals.slice(0, places)}` : whole;
}
