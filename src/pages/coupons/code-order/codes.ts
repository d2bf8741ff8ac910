import { loadFailureText } from '@/app/shell/load-failed';
import { canRetry, type RequestError } from '@/services/request-error';
import type { CouponEffectScope } from '@/services/types/coupon';
import { removeSpaces } from '@/utils/remove-spaces';

/** A typed code with the result of its lookup. */
export interface CodeRow {
  id: number;
  text: string;
  /** What the code is valid for, or the error of the lookup. */
  found?: { scope?: CouponEffectScope; error?: RequestError };
}

/** Length of a complete code. Only complete codes are looked up. */
const CODE_LENGTH = 14;

export const codeOf = ({ text }: Pick<CodeRow, 'text'>) => removeSpaces(text);
export const isComplete = (row: Pick<CodeRow, 'text'>) => codeOf(row).length === CODE_LENGTH;
export const isLoading = (row: CodeRow) => isComplete(row) && !row.found;

/** Adds the result of a lookup to its row, unless the code has changed since. */
export const withResult = (rows: CodeRow[], requested: CodeRow, found: CodeRow['found']) =>
  rows.map(row => (row.id === requested.id && codeOf(row) === codeOf(requested) ? { ...row, found } : row));

/** Returns whether the lookup has failed and can be retried. */
export const canLookUpAgain = ({ found }: CodeRow) => !!found?.error;

interface Reasons {
  /** Text for an invalid code. */
  invalid: string;
  /** Text for a code that is valid for other products. */
  elsewhere: string;
  /** Only accepts codes from this seller. */
  channel?: string;
  wrongChannel?: string;
}

/** Returns why a code can't be redeemed here, or undefined if it can. */
export function problemOf(row: CodeRow, { invalid, elsewhere, channel, wrongChannel }: Reasons) {
  const { scope, error } = row.found ?? {};
  if (error && canRetry(error)) return loadFailureText(error);
  if (!isComplete(row) || (row.found && !scope)) return invalid;
  if (!scope) return undefined;
  if (channel && !scope.channels?.includes(channel)) return wrongChannel;
  return scope.skus?.length ? undefined : elsewhere;
}
