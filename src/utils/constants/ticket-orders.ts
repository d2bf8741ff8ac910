import type { CodeTable } from './code-table';

export const FLIGHT_ORDER_STATUS: CodeTable = {
  BOOKED: '待付款',
  PAID: '待出票',
  TICKETED: '已出票',
  REFUND: '已退票',
  CHANGED: '已改期',
  PARTCHANGED: '部分退改',
  PARTCHANGING: '部分退改中',
  CANCELLED: '已取消',
  REFUNDORCHANGING: '退改中',
  CANCELCHANGED: '取消改期',
  REFUNDING: '退票中',
  CHANGING: '改期中',
  VOID: '已作废',
  ISSUE_FAILED: '出票失败',
};

/** The status of one ticket of an order. */
export const TICKET_STATUS_MAP: CodeTable = {
  BOOKED: '预定',
  TICKETING: '出票中',
  TICKETED: '已出票',
  REFUND: '已退票',
  REFUNDING: '退票中',
  CHANGED: '已改期',
  CHANGING: '改期中',
  CANCELLED: '已取消',
  VOID: '已作废',
  USED: '已使用',
  PAID: '待出票',
  ISSUE_FAILED: '出票失败',
};

export const ORDER_FILTER_OPTIONS = [
  { title: '待付款', key: 'BOOKED' },
  { title: '待出票', key: 'PAID' },
  { title: '已出票', key: 'TICKETED' },
  { title: '已退票', key: 'REFUND' },
  { title: '已改期', key: 'CHANGED' },
  { title: '部分退改中', key: 'PARTCHANGING' },
  { title: '部分退改', key: 'PARTCHANGED' },
  { title: '退改中', key: 'REFUNDORCHANGING' },
  { title: '已取消', key: 'CANCELLED' },
  { title: '取消改期', key: 'CANCELCHANGED' },
  { title: '退票中', key: 'REFUNDING' },
  { title: '改期中', key: 'CHANGING' },
] as const;
