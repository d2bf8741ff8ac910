import { StyleSheetService } from '@/kit/style-sheet';
import type { CodeTable } from './constants/code-table';
import { ITEM_COMMERCE_TYPE_DICT } from './constants/items';
import { ORDER_STATUS_ICONS } from './constants/mall-orders';
import { CAMPAIGN_SUB_TYPE } from './constants/promotions';
import { ORDER_DELIVERY_METHOD } from './constants/trade';
import type { themes } from './theme';

/** CANCELED is still being cancelled, CANCELLED is done. */
const STATUS_LABELS: CodeTable = {
  CLOSED: '已关闭',
  CANCELED: '取消中',
  CANCEL_ALL: '已取消',
  COMPLETE: '已完成',
  PENDING_PAY: '待付款',
  PAY_PENDING: '支付中',
  UN_DELIVERY: '待发货',
  UN_RECEIVED: '待收货',
  PENDING_USE: '待使用',
  REVERSING: '售后处理中',
  PARTIAL_RECEIVED: '部分收货',
  PARTIAL_DELIVERY: '部分发货',
  PENDING_RECEIVE_ORDER: '待接单',
  PENDING_CARRIER_ACCEPT: '待骑手接单',
  PENDING_DELIVER: '待商家配送',
  PENDING_CARRIER_PICK: '待骑手取货',
  CARRIER_DELIVERING: '待骑手配送',
  DELIVERING: '配送中',
  PENDING_DEPOSIT: '待支付订金',
  PENDING_BALANCE: '待支付尾款',
  PENDING_PICK: '待拣货',
  PICKING: '拣货中',
  403: '已提货',
  504: '订单已删除',
  506: '退款中',
  GROUPING: '待成团',
  WAIT_CUSTOMS_CLEARANCE: '待清关',
  CUSTOMS_CLEARANCE: '清关中',
  CUSTOMS_CLEARANCE_SUCCESS: '清关成功',
  CUSTOMS_CLEARANCE_FAILED: '清关失败',
  GROUP_EXPIRED: '拼团过期',
  TO_BE_EXCHANGED: '未兑换',
  TO_BE_OPENED: '待开启',
  PARTCHANGED: '部分退票',
  EXCHANGE_PAYING: '兑换支付中',
  EXCHANGE_TICKETING: '兑换出票中',
  REFUNDING: '退款中',
  TICKET_REFUNDED: '已退票',
  CANCELLED: '已取消',
  ISSUE_FAILED: '出票失败',
  TO_BE_USED: '待使用',
  EXPIRED: '已到期',
  REFUNDING_CHANGE: '退改中',
};

const SELF_PICK_UP_LABELS: CodeTable = {
  COMPLETE: '已完成',
  UN_DELIVERY: '待备货',
  UN_RECEIVED: '待自提',
  PENDING_SELF_DELIVER: '待自提',
};

const STATUS_TIPS: CodeTable = {
  CLOSED: '订单已关闭',
  REVERSING: '售后中, 请稍候',
  UN_RECEIVED: '包裹正在飞奔而来',
  PARTIAL_DELIVERY: '包裹正在飞奔而来',
  DELIVERING: '包裹正在飞奔而来',
  COMPLETE: '订单已完成，感谢您的支持',
  PARTIAL_RECEIVED: '剩余包裹正在飞奔而来',
  UN_DELIVERY: '稍安勿躁，包裹正在分拣中…',
  PICKING: '稍安勿躁，包裹正在分拣中…',
  PENDING_PICK: '稍安勿躁，包裹正在分拣中…',
  PENDING_DELIVER: '包裹已打包完成，等待商家配送',
  CANCELED: '任何意见和建议，都欢迎联系我们',
  CANCEL_ALL: '任何意见和建议，都欢迎联系我们',
  CANCEL_SOME: '任何意见和建议，都欢迎联系我们',
  PENDING_REFUND: '任何意见和建议，都欢迎联系我们',
  PENDING_USE: '任何意见和建议，都欢迎联系我们',
  PENDING_PAY: '请尽快支付，超时订单将自动关闭',
  PENDING_SELF_DELIVER: '包裹分拣完成，等待买家到店取货',
  PENDING_RECEIVE_ORDER: '正在等待商家接单',
  PENDING_CARRIER_ACCEPT: '裹已打包完成，正在呼叫骑手',
  PENDING_CARRIER_PICK: '骑手已接单，等待骑手到店取货',
  CARRIER_DELIVERING: '骑手已取货，等待骑手配送',
  WAIT_CUSTOMS_CLEARANCE: '您的包裹信息正在等待海关检验',
  CUSTOMS_CLEARANCE: '您的包裹正在清关，请耐心等待',
  CUSTOMS_CLEARANCE_FAILED: '您的包裹清关失败，我们将为您发起退款',
  GROUP_EXPIRED: '拼团活动已过期',
  PAY_PENDING: '订单正在支付中',
};

type StatusCode = string | number | null | undefined;

export function getBuyerOrderStatus(
  code: StatusCode,
  { deliveryMode }: { deliveryMode?: string } = {},
): string {
  if (!code) return '';
  const label = deliveryMode === ORDER_DELIVERY_METHOD.pickup ? SELF_PICK_UP_LABELS[code] : undefined;
  return label ?? STATUS_LABELS[code] ?? '未知状态';
}

export const getBuyerOrderStatusTip = (code: StatusCode): string | undefined => STATUS_TIPS[code ?? ''];

/** The picture that goes with an order's status, if any, and the size at which it shows. */
export const getOrderStatusIcon = (code: StatusCode) => ({
  picture: ORDER_STATUS_ICONS.find(({ statuses }) => statuses.some(status => status === code))?.picture,
  size: { width: 113, height: 113 },
});

const PROMOTION_TAGS: CodeTable<{ text: string; background: keyof typeof themes }> = {
  [CAMPAIGN_SUB_TYPE.seckill]: { text: '秒杀', background: '$tagSeckillBg' },
  [CAMPAIGN_SUB_TYPE.groupPurchasing]: { text: '拼团', background: '$primaryColor' },
  [CAMPAIGN_SUB_TYPE.straightDown]: { text: '直降', background: '$tagStraightDownBg' },
  [CAMPAIGN_SUB_TYPE.presale]: { text: '预售', background: '$primaryColor' },
};

export const getProductPromotionTag = (campaignSubType?: string | null) =>
  PROMOTION_TAGS[campaignSubType ?? '']?.text;

export const getProductPromotionTagBg = (campaignSubType?: string | null) =>
  String(StyleSheetService.value(PROMOTION_TAGS[campaignSubType ?? '']?.background ?? '$primaryColor'));

const VIRTUAL_GOODS: readonly string[] = [
  'on_olpay_none_ebook',
  'on_olpay_none_ebook_ios',
  'virtual_shopping_card',
  'on_olpay_none_course',
  'on_olpay_none_course_ios',
  'on_olpay_none_sunEducate',
];

export const isVirtualOrder = (bizCode?: string | null) => VIRTUAL_GOODS.includes(bizCode ?? '');

export const isCrossProduct = ({ commerceType }: { commerceType?: string | null }) =>
  commerceType === ITEM_COMMERCE_TYPE_DICT.crossBonded || commerceType === ITEM_COMMERCE_TYPE_DICT.crossPost;

interface Sku {
  skuStatusDict?: string;
  skuStatus?: string;
  attributes?: { attrKey?: string; attrVal?: string }[] | null;
}

/** The attributes of the SKUs that can be bought: in one list, and for each SKU. */
export function getEnableSkuInfo(skus: readonly Sku[]) {
  const enableSkus = skus
    .filter(({ skuStatusDict, skuStatus }) => skuStatusDict === 'ENABLED' || skuStatus === 'ENABLED')
    .map(({ attributes }) => (attributes ?? []).map(({ attrKey, attrVal }) => `${attrKey}:${attrVal}`));
  return { enableSkuAttrs: enableSkus.flat(), enableSkus };
}
