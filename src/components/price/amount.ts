/** As the services send it: a number or its text, which may hold commas. */
export type Amount = number | string | null;

/** `NaN` for what is neither. */
export function toNumber(amount?: Amount): number {
  const plain = String(amount ?? '').replaceAll(',', '');
  return plain.trim() ? Number(plain) : Number.NaN;
}
