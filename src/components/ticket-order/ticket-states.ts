import { ORDER_ANCL_PRODUCT_STATUS_MAP } from '@/utils/constants/ancillaries';
import type { CodeTable } from '@/utils/constants/code-table';
import { FLIGHT_ORDER_STATUS, TICKET_STATUS_MAP } from '@/utils/constants/ticket-orders';
import type { StateInfo, StateTable, Tone } from '../page/state';

const TONES: CodeTable<Tone> = {
  TICKETED: 'done',
  CHANGED: 'done',
  REFUND: 'undone',
  REFUNDORCHANGING: 'undone',
  CANCELLED: 'over',
  VOID: 'over',
};

const toStates = (names: CodeTable<() => string>, tones: CodeTable<Tone> = {}): StateTable =>
  Object.fromEntries(
    Object.entries(names).map(([status, name]): [string, StateInfo] => [
      status,
      { name, tone: tones[status] ?? TONES[status] ?? 'waiting' },
    ]),
  );

/** States of ticket orders. Refunds and changes in progress have another colour than for tickets. */
export const ORDER_STATES = toStates(FLIGHT_ORDER_STATUS, {
  REFUNDING: 'undone',
  CHANGING: 'undone',
  ISSUE_FAILED: 'undone',
});

/** States of single tickets. */
export const TICKET_STATES = toStates(TICKET_STATUS_MAP);

/** States of extras and their orders. Voided ones keep the colour of a pending status. */
export const EXTRA_STATES = toStates(ORDER_ANCL_PRODUCT_STATUS_MAP, { VOID: 'waiting' });
