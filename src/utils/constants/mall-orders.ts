import type { ImageSourcePropType } from 'react-native';
import { codes } from './code-table';

export const statusMap = [
  { title: '全部', key: 'ALL_ORDER' },
  { title: '待收货', key: 'UN_RECEIVED' },
  { title: '已取消', key: 'CANCEL' },
  { title: '已完成', key: 'COMPLETE' },
  { title: '待开启', key: 'TO_BE_OPENED' },
  { title: '未兑换', key: 'TO_BE_EXCHANGED' },
  { title: '待使用', key: 'TO_BE_USED' },
  { title: '兑换支付中', key: 'EXCHANGE_PAYING' },
  { title: '兑换出票中', key: 'EXCHANGE_TICKETING' },
  { title: '退款中', key: 'REFUNDING' },
  { title: '已退票', key: 'TICKET_REFUNDED' },
  { title: '部分退票', key: 'PARTCHANGED' },
  { title: '已关闭', key: 'CLOSED' },
] as const;

export const SHOP_PRODUCT_TYPE_OPTIONS = [
  { title: '全部', key: 'ALL' },
  { title: '虚拟卡券', key: 'ELECTRONIC_GIFT_CARD' },
  { title: '随机类产品', key: 'RANDOM_PRODUCT' },
  { title: '新随机类产品', key: 'NEW_RANDOM_PRODUCT' },
  { title: '一般实物', key: 'NORMAL' },
  { title: '自由飞/次卡', key: 'FLY_FREELY' },
  { title: 'PLUS会员', key: 'PLUS_MEMBER' },
  { title: '福袋', key: 'LUCKY_BAG' },
] as const;

export interface OrderStatusIcon {
  notes: string;
  statuses: readonly (string | number)[];
  picture: ImageSourcePropType;
}

/** The picture of an order's status. The back end sends the status 600 as a number. */
export const ORDER_STATUS_ICONS: readonly OrderStatusIcon[] = [
  { notes: '待付款', statuses: ['PENDING_PAY'], picture: require('@/images/order/not-paid.png') },
  { notes: '已付款', statuses: ['UN_DELIVERY'], picture: require('@/images/order/paid.png') },
  { notes: '待成团', statuses: [600], picture: require('@/images/order/paid.png') },
  {
    notes: '部分发货',
    statuses: ['PARTIAL_DELIVERY', 'DELIVERING'],
    picture: require('@/images/order/part-shipped.png'),
  },
  { notes: '已发货', statuses: ['UN_RECEIVED'], picture: require('@/images/order/shipped.png') },
  {
    notes: '备货中',
    statuses: ['PENDING_RECEIVE_ORDER', 'PENDING_DELIVER', 'PENDING_PICK', 'PICKING'],
    picture: require('@/images/order/warehouse.png'),
  },
  { notes: '已完成', statuses: ['COMPLETE'], picture: require('@/images/order/confirmed.png') },
  {
    notes: '部分确认收货',
    statuses: ['PARTIAL_RECEIVED'],
    picture: require('@/images/order/part-confirmed.png'),
  },
  { notes: '订单关闭', statuses: ['CLOSED'], picture: require('@/images/order/cancelled.png') },
  {
    notes: '待使用',
    statuses: ['PENDING_USE', 'PENDING_SELF_DELIVER'],
    picture: require('@/images/order/shipped.png'),
  },
];

/** Who wrote a comment on an order or a reply to it. */
export const USER_TYPE_DICT = codes('ADMIN', 'SELLER', 'STORE', 'PRESS', 'BUYER');
