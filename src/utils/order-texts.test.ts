import {
  getEnableSkuInfo,
  getProductPromotionTag,
  getProductPromotionTagBg,
  isCrossProduct,
} from './order-texts';
import { themes } from './theme';

it('returns text and colour of a promotion tag', () => {
  expect([getProductPromotionTag('SECKILL'), getProductPromotionTagBg('SECKILL')]).toEqual([
    '秒杀',
    themes.$tagSeckillBg,
  ]);
  expect([getProductPromotionTag('FULL_GIFT'), getProductPromotionTagBg('FULL_GIFT')]).toEqual([
    undefined,
    themes.$primaryColor,
  ]);
});

it.each([
  ['CROSS_BORDER_COMMERCE_BONDED', true],
  ['CROSS_BORDER_COMMERCE_POST', true],
  ['GENERAL_COMMERCE', false],
])('%s comes from abroad: %s', (commerceType, expected) => {
  expect(isCrossProduct({ commerceType })).toBe(expected);
});

it('lists the attributes of available SKUs', () => {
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
