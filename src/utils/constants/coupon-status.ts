/*
 * Translates the status codes of electronic tickets into labels. Several codes can share one
 * label, and some differ only in spelling, so the label can't be turned back into a code.
 */
import { translate } from '@/i18n/intl';
import type { CodeTable } from './code-table';

const used = () => translate('tickets.status.USED', '已使用');
/**
 * Serves both EXCHANGED and EXCHANGEDREISSUED, so a new wording here changes both.
 */
const exchanged = () => translate('trips.coupon.exchanged', '已换开');
const refunded = () => translate('tickets.status.REFUND', '已退票');
const checkedIn = () => translate('trips.coupon.checkedIn', '已值机');

/** Status of an electronic ticket, by the codes of the ticketing system. */
export const TICKET_STATUS_MAP2 = {
  REFUNDED: refunded,
  SUSPENDED: refunded,
  VOID: () => translate('tickets.status.VOID', '已作废'),
  'OPEN FOR USE': () => translate('tickets.status.TICKETED', '已出票'),
  // Not a short form of 'OPEN FOR USE': that code reads "已出票", while this one has a label of its
  // own.
  OPEN: () => translate('trips.coupon.open', 'OPEN票'),
  'CHECKED IN': checkedIn,
  CHECKEDIN: checkedIn,
  SECURITY: () => translate('trips.coupon.security', '已安检'),
  BOARDING: () => translate('trips.coupon.boarding', '正在登机'),
  DELAYED: () => translate('trips.coupon.delayed', '已延误'),
  LIFTBOARDED: () => translate('trips.coupon.departed', '已起飞'),
  ARRIVED: () => translate('trips.coupon.arrived', '已到达'),
  USEDFLOWN: used,
  AIRPCNTL: () => translate('trips.coupon.airport', '机场控制'),
  EXCHANGED: exchanged,
  EXCHANGEDREISSUED: exchanged,
  FLIGHTCHANGE: () => translate('trips.coupon.flightChange', '航变'),
  ISSUE_FAILED: () => translate('tickets.status.ISSUE_FAILED', '出票失败'),
} satisfies CodeTable<() => string>;
