import {
  getBuyerOrderStatus,
  getBuyerOrderStatusTip,
  getEnableSkuInfo,
  getOrderStatusIcon,
  getProductPromotionTag,
  getProductPromotionTagBg,
} from './order-texts';
import { themes } from './theme';

const pickUp = { deliveryMode: 'SITE_PICK_UP' };

it.each([
  ['UN_RECEIVED', undefined, '待收货'],
  ['UN_RECEIVED', pickUp, '待自提'],
  ['PENDING_PAY', pickUp, '待付款'],
  ['PENDING_SELF_DELIVER', undefined, '未知状态'],
  [506, undefined, '退款中'],
  ['506', undefined, '退款中'],
  ['NEW_CODE', pickUp, '未知状态'],
  ['', pickUp, ''],
])('calls the status %p with %j %p', (code, options, label) => {
  expect(getBuyerOrderStatus(code, options)).toBe(label);
});

it('gives tips and pictures only to the statuses that have one', () => {
  expect([getBuyerOrderStatusTip('COMPLETE'), getBuyerOrderStatusTip('GROUPING')]).toEqual([
    '订单已完成，感谢您的支持',
    undefined,
  ]);
  expect(['PENDING_PICK', 600, '600'].map(code => getOrderStatusIcon(code).picture)).toEqual([
    require('@/images/order/warehouse.png'),
    require('@/images/order/paid.png'),
    undefined,
  ]);
});

it('tags promotions in the colours of the theme', () => {
  expect([getProductPromotionTag('SECKILL'), getProductPromotionTagBg('SECKILL')]).toEqual([
    '秒杀',
    themes.$tagSeckillBg,
  ]);
  expect([getProductPromotionTag('FULL_GIFT'), getProductPromotionTagBg('FULL_GIFT')]).toEqual([
    undefined,
    themes.$primaryColor,
  ]);
});

it('lists what can be bought of an item', () => {
  const sku = (attrVal: string, status: object) => ({
    attributes: [{ attrKey: 'colour', attrVal }],
    ...status,
  });
  expect(
    getEnableSkuInfo([
      sku('red', { skuStatusDict: 'ENABLED' }),
      sku('green', { skuStatusDict: 'DISABLED' }),
      sku('blue', { skuStatus: 'ENABLED' }),
      { skuStatus: 'ENABLED' },
    ]),
  ).toEqual({
    enableSkuAttrs: ['colour:red', 'colour:blue'],
    enableSkus: [['colour:red'], ['colour:blue'], []],
  });
});
