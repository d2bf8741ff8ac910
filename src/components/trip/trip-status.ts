import type { MessageDescriptor } from '@/i18n/intl';
import type { TripCouponStatus } from '@/services/types/flight/trips';

/** Stages of a trip in order. */
const STAGES: (string | undefined)[] = ['O', 'C', 'L', 'F'] satisfies TripCouponStatus[];
export const STAGE_NAMES: MessageDescriptor[] = [
  { id: 'app.trip.stage.ticket', defaultMessage: '出票' },
  { id: 'app.trip.stage.checkIn', defaultMessage: '值机' },
  { id: 'app.trip.stage.boarding', defaultMessage: '关舱门' },
  { id: 'app.trip.stage.arrival', defaultMessage: '到达' },
];

const NAMES: Record<TripCouponStatus, MessageDescriptor> = {
  O: { id: 'app.trip.issued', defaultMessage: '已出票' },
  C: { id: 'app.trip.checkedIn', defaultMessage: '已值机' },
  L: { id: 'app.trip.boarded', defaultMessage: '关舱门' },
  F: { id: 'app.trip.arrived', defaultMessage: '已到达' },
  R: { id: 'app.trip.refunded', defaultMessage: '已退票' },
  V: { id: 'app.trip.void', defaultMessage: '已作废' },
  E: { id: 'app.trip.changed', defaultMessage: '已改期' },
};

export const nameOfStatus = (status?: string): MessageDescriptor | undefined =>
  NAMES[status as TripCouponStatus];

/** Whether a ticket was refunded, voided or changed. */
export const isOver = (status?: string) => !!nameOfStatus(status) && !STAGES.includes(status);

/** Returns the number of completed stages, at least 1. */
export const stagesPassed = (status?: string) => Math.max(STAGES.indexOf(status) + 1, 1);
