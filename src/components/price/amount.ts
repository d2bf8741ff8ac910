/** Amount as the services send it: a number or a string, which may contain commas. */
export type Amount = number | string | null;

/** Returns `NaN` if there is no valid amount. */
export function toNumber(amount?: Amount): number {
  const plain = String(amount ?? '').replaceAll(',', '');
  return plain.trim() ? Number(plain) : Number.NaN;
}
