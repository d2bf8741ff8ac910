import { loadFailureText } from '@/app/shell/load-failed';
import { canRetry, type RequestError } from '@/services/request-error';
import type { CouponEffectScope } from '@/services/types/coupon';
import { removeSpaces } from '@/utils/remove-spaces';

/** What somebody has typed, and what is known of it. */
export interface CodeRow {
  id: number;
  text: string;
  /** What the code is good for, or why nobody knows. */
  found?: { scope?: CouponEffectScope; error?: RequestError };
}

/** A code is looked up once it has this length. */
const LENGTH = 14;

export const codeOf = ({ text }: Pick<CodeRow, 'text'>) => removeSpaces(text);
export const isWhole = (row: Pick<CodeRow, 'text'>) => codeOf(row).length === LENGTH;
export const isAsking = (row: CodeRow) => isWhole(row) && !row.found;

/** What an answer says of a code. It belongs to the row and to the text that it was asked for. */
export const answered = (rows: CodeRow[], asked: CodeRow, found: CodeRow['found']) =>
  rows.map(row => (row.id === asked.id && codeOf(row) === codeOf(asked) ? { ...row, found } : row));

/** Whether the lookup of the code has failed and can be tried again. */
export const isOpen = ({ found }: CodeRow) => !!found?.error && canRetry(found.error);

interface Reasons {
  /** Not a code at all. */
  invalid: string;
  /** Good for something else. */
  elsewhere: string;
  /** The seller whose codes are taken. Without it all are. */
  channel?: string;
  wrongChannel?: string;
}

/** Why a code can't be redeemed here, if so. */
export function problemOf(row: CodeRow, { invalid, elsewhere, channel, wrongChannel }: Reasons) {
  const { scope, error } = row.found ?? {};
  if (isOpen(row)) return loadFailureText(error);
  if (!isWhole(row) || (row.found && !scope)) return invalid;
  if (!scope) return undefined;
  if (channel && !scope.channels?.includes(channel)) return wrongChannel;
  return scope.skus?.length ? undefined : elsewhere;
}
