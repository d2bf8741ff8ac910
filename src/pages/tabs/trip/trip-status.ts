import type { TripCouponStatus } from '@/services/types/flight/trips';

/** In the order in which a trip passes them. */
const STAGES: (string | undefined)[] = ['O', 'C', 'L', 'F'] satisfies TripCouponStatus[];
export const STAGE_NAMES = ['出票', '值机', '关舱门', '到达'];

const NAMES: Record<TripCouponStatus, string> = {
  O: '已出票',
  C: '已值机',
  L: '关舱门',
  F: '已到达',
  R: '已退票',
  V: '已作废',
  E: '已改期',
};

export const nameOfStatus = (status?: string) => NAMES[status as TripCouponStatus] ?? '--';

/** How many stages a trip has passed. The first is always behind it. */
export const stagesPassed = (status?: string) => Math.max(STAGES.indexOf(status) + 1, 1);

/** A ticket's number as people read it: "638-1234567890". */
export const processString = (ticketNo = '') =>
  ticketNo.includes('-') ? ticketNo : `${ticketNo.slice(0, 3)}-${ticketNo.slice(3, -1)}`;
