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

/** Type of the author of a comment or a reply. */
export const USER_TYPE_DICT = codes('ADMIN', 'SELLER', 'STORE', 'PRESS', 'BUYER');
