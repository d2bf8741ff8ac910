import type { CouponEffectScope } from '@/services/types/coupon';

/** What somebody has typed, and what is known of it. */
export interface CodeRow {
  id: number;
  text: string;
  /** Once the back end has said what the code is good for, or why it couldn't. */
  found?: { scope?: CouponEffectScope; problem?: string };
}

/** A code is looked up once it has this length. */
const LENGTH = 14;

export const codeOf = ({ text }: Pick<CodeRow, 'text'>) => text.trim();
export const isWhole = (row: Pick<CodeRow, 'text'>) => codeOf(row).length === LENGTH;
export const isAsking = (row: CodeRow) => isWhole(row) && !row.found;

/** What an answer says of a code. It belongs to the row and to the text that it was asked for. */
export const answered = (rows: CodeRow[], asked: CodeRow, found: CodeRow['found']) =>
  rows.map(row => (row.id === asked.id && codeOf(row) === codeOf(asked) ? { ...row, found } : row));

interface Reasons {
  /** Not a code at all. */
  invalid: string;
  /** Good for something else. */
  elsewhere: string;
  /** Codes of others aren't taken. */
  channel?: string;
  wrongChannel?: string;
}

/** Why a code can't be redeemed here, if so. */
export function problemOf(row: CodeRow, { invalid, elsewhere, channel, wrongChannel }: Reasons) {
  const { scope, problem } = row.found ?? {};
  if (!isWhole(row) || (row.found && !scope)) return problem ?? invalid;
  if (!scope) return undefined;
  if (channel && !scope.channels?.includes(channel)) return wrongChannel;
  return scope.skus?.length ? undefined : elsewhere;
}
