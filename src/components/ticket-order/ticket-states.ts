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

/** Of an order of tickets, which shows earlier than a ticket that something is undone. */
export const ORDER_STATES = toStates(FLIGHT_ORDER_STATUS, {
  REFUNDING: 'undone',
  CHANGING: 'undone',
  ISSUE_FAILED: 'undone',
});

/** Of one ticket of an order. */
export const TICKET_STATES = toStates(TICKET_STATUS_MAP);

/** Of extras, and of their orders. Only a cancelled one is over. */
export const EXTRA_STATES = toStates(ORDER_ANCL_PRODUCT_STATUS_MAP, { VOID: 'waiting' });
