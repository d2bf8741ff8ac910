import { translate } from '@/i18n/intl';
import type { CodeTable } from './code-table';

export const FLIGHT_ORDER_STATUS = {
  BOOKED: () => translate('tickets.status.BOOKED', '待付款'),
  PAID: () => translate('tickets.status.PAID', '待出票'),
  TICKETED: () => translate('tickets.status.TICKETED', '已出票'),
  REFUND: () => translate('tickets.status.REFUND', '已退票'),
  CHANGED: () => translate('tickets.status.CHANGED', '已改期'),
  PARTCHANGED: () => translate('tickets.status.PARTCHANGED', '部分退改'),
  PARTCHANGING: () => translate('tickets.status.PARTCHANGING', '部分退改中'),
  CANCELLED: () => translate('tickets.status.CANCELLED', '已取消'),
  REFUNDORCHANGING: () => translate('tickets.status.REFUNDORCHANGING', '退改中'),
  CANCELCHANGED: () => translate('tickets.status.CANCELCHANGED', '取消改期'),
  REFUNDING: () => translate('tickets.status.REFUNDING', '退票中'),
  CHANGING: () => translate('tickets.status.CHANGING', '改期中'),
  VOID: () => translate('tickets.status.VOID', '已作废'),
  ISSUE_FAILED: () => translate('tickets.status.ISSUE_FAILED', '出票失败'),
} satisfies CodeTable<() => string>;

/** Status of a single ticket in an order. */
export const TICKET_STATUS_MAP = {
  ...FLIGHT_ORDER_STATUS,
  BOOKED: () => translate('tickets.status.reserved', '预定'),
  TICKETING: () => translate('tickets.status.TICKETING', '出票中'),
  USED: () => translate('tickets.status.USED', '已使用'),
} satisfies CodeTable<() => string>;

export const ORDER_FILTER_OPTIONS = (
  [
    'BOOKED',
    'PAID',
    'TICKETED',
    'REFUND',
    'CHANGED',
    'PARTCHANGING',
    'PARTCHANGED',
    'REFUNDORCHANGING',
    'CANCELLED',
    'CANCELCHANGED',
    'REFUNDING',
    'CHANGING',
  ] as const
).map(key => ({ key, title: FLIGHT_ORDER_STATUS[key] }));
