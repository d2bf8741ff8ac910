/*
 * Turns an after-sales order and the steps of its process into timeline entries, by collecting the
 * events, giving each a state and looking up the text for both. The detail page shows the first
 * entry in its banner and all of them in its tracking section, so the order matters.
 */
import type { TimeLineEntry } from '@/components/timeline/time-line';
import type { ReverseOrder, ReverseOrderDetail } from '@/services/types/trade/after-sales';
import { formatDate } from '@/utils/dates';
import { getStatusTip, type StepState } from '../reverse-states';

/** Returns the events of an after-sales order, latest first. */
export function eventsOf(
  { updatedAt = 0, reverseTradeOrderStatus, baseDataInfo = {} }: ReverseOrder,
  { currentKey, currentStatus, stepProcessList = [] }: ReverseOrderDetail,
): TimeLineEntry[] {
  const { notes, operationFlag = {}, timeline } = baseDataInfo;
  const stopTime = timeline?.stopTime ?? 0;
  const isRejected = operationFlag.merchantRejectConfirm;
  const isRefunding = currentKey === 'REFUND' && currentStatus === 'process';
  const isCancelled = reverseTradeOrderStatus === 'REVERSE_CANCELED';
  // Events that the steps don't cover go in front as the latest. Steps without a time haven't
  // happened yet. `filter` makes a new array, so `reverse` leaves the list of the caller alone,
  // which `Steps` shows in its original order.
  const events = [
    ...(isCancelled ? [{ key: operationFlag.revoke ? 'REVOKE' : 'REVERSE_CANCELED', time: stopTime }] : []),
    ...(isRefunding ? [{ key: 'REFUND', time: updatedAt }] : []),
    ...(isRejected ? [{ key: 'QC', time: stopTime }] : []),
    ...stepProcessList.filter(({ time }) => time).reverse(),
  ];

  function stateOf(key: string, isLatest: boolean): StepState | undefined {
    if (key === 'QC' && isRejected) return 'error';
    // A missing audit result is not a rejection: only then does the state depend on the position,
    // as for other events.
    if (key === 'AUDIT' && notes?.auditResult !== undefined) return notes.auditResult ? 'finish' : 'error';
    return isLatest ? currentStatus : 'finish';
  }
  return events.map(({ key, time }, index) => ({
    text: getStatusTip(key, stateOf(key, index === 0)),
    time: formatDate(time),
  }));
}
