/*
 * Maps the states of a withdrawal to names and tones. The names are functions, so they're
 * translated when called, not on import.
 */
import type { StateTable } from '@/components/page/state';
import { translate } from '@/i18n/intl';

export const WITHDRAW_STATES: StateTable = {
  TO_AUDIT: { name: () => translate('distribution.withdraw.apply', '申请中'), tone: 'waiting' },
  SUCCESS: { name: () => translate('distribution.withdraw.withdrawn', '已提现'), tone: 'done' },
  DISAPPROVE: { name: () => translate('distribution.withdraw.withdrawFail', '提现失败'), tone: 'over' },
};
