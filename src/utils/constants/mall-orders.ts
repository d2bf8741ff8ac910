import type { ImageSourcePropType } from 'react-native';
import { translate } from '@/i18n/intl';
import { codes } from './code-table';

export const statusMap = [
  { key: 'ALL_ORDER', title: () => translate('order.status.ALL_ORDER', '全部') },
  { key: 'UN_RECEIVED', title: () => translate('order.status.UN_RECEIVED', '待收货') },
  { key: 'CANCEL', title: () => translate('order.status.CANCEL', '已取消') },
  { key: 'COMPLETE', title: () => translate('order.status.COMPLETE', '已完成') },
  { key: 'TO_BE_OPENED', title: () => translate('order.status.TO_BE_OPENED', '待开启') },
  { key: 'TO_BE_EXCHANGED', title: () => translate('order.status.TO_BE_EXCHANGED', '未兑换') },
  { key: 'TO_BE_USED', title: () => translate('order.status.TO_BE_USED', '待使用') },
  { key: 'EXCHANGE_PAYING', title: () => translate('order.status.EXCHANGE_PAYING', '兑换支付中') },
  { key: 'EXCHANGE_TICKETING', title: () => translate('order.status.EXCHANGE_TICKETING', '兑换出票中') },
  { key: 'REFUNDING', title: () => translate('order.status.REFUNDING', '退款中') },
  { key: 'TICKET_REFUNDED', title: () => translate('order.status.TICKET_REFUNDED', '已退票') },
  { key: 'PARTCHANGED', title: () => translate('order.status.PARTCHANGED', '部分退票') },
  { key: 'CLOSED', title: () => translate('order.status.CLOSED', '已关闭') },
];

export const SHOP_PRODUCT_TYPE_OPTIONS = [
  { key: 'ALL', title: () => translate('order.product.ALL', '全部') },
  { key: 'ELECTRONIC_GIFT_CARD', title: () => translate('order.product.ELECTRONIC_GIFT_CARD', '虚拟卡券') },
  { key: 'RANDOM_PRODUCT', title: () => translate('order.product.RANDOM_PRODUCT', '随机类产品') },
  { key: 'NEW_RANDOM_PRODUCT', title: () => translate('order.product.NEW_RANDOM_PRODUCT', '新随机类产品') },
  { key: 'NORMAL', title: () => translate('order.product.NORMAL', '一般实物') },
  { key: 'FLY_FREELY', title: () => translate('order.product.FLY_FREELY', '自由飞/次卡') },
  { key: 'PLUS_MEMBER', title: () => translate('order.product.PLUS_MEMBER', 'PLUS会员') },
  { key: 'LUCKY_BAG', title: () => translate('order.product.LUCKY_BAG', '福袋') },
];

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
