/*
 * Gives each status of a sign-up a text and a tone, with the texts as functions so that they are
 * translated when shown and not when the module loads.
 */
import type { StateTable } from '@/components/page/state';
import { translate } from '@/i18n/intl';

/** Text and colour of each status of a sign-up. */
const STATES = {
  WAIT_AUDIT: { name: () => translate('coupons.recruit.waiting', '待审核'), tone: 'waiting' },
  AUDIT_FAIL: { name: () => translate('coupons.recruit.refused', '审核失败'), tone: 'undone' },
  WAIT_WRITTEN_OFF: { name: () => translate('coupons.recruit.toUse', '待核销'), tone: 'waiting' },
  COMPLETED: { name: () => translate('coupons.recruit.passed', '审核通过'), tone: 'done' },
  DEPRECATED: { name: () => translate('coupons.recruit.dropped', '已作废'), tone: 'over' },
  INVALID: { name: () => translate('coupons.recruit.ended', '已失效'), tone: 'over' },
} as const satisfies StateTable;

/**
 * Returns undefined for a missing or unknown status, so callers must handle that. Object.hasOwn
 * keeps inherited names such as 'toString' from passing as a status.
 */
export const stateOf = (status = '') =>
  Object.hasOwn(STATES, status) ? STATES[status as keyof typeof STATES] : undefined;
