import { translate } from '@/i18n/intl';
import { StyleSheetService } from '@/kit/style-sheet';
import type { CodeTable } from './constants/code-table';
import { ITEM_COMMERCE_TYPE_DICT } from './constants/items';
import { CAMPAIGN_SUB_TYPE } from './constants/promotions';
import type { themes } from './theme';

const PROMOTION_TAGS: CodeTable<{ text: () => string; background: keyof typeof themes }> = {
  [CAMPAIGN_SUB_TYPE.seckill]: {
    text: () => translate('trade.common.productPromoTag.seckill', '秒杀'),
    background: '$tagSeckillBg',
  },
  [CAMPAIGN_SUB_TYPE.groupPurchasing]: {
    text: () => translate('trade.common.productPromoTag.groupShopping', '拼团'),
    background: '$primaryColor',
  },
  [CAMPAIGN_SUB_TYPE.straightDown]: {
    text: () => translate('trade.common.productPromoTag.straightDown', '直降'),
    background: '$tagStraightDownBg',
  },
  [CAMPAIGN_SUB_TYPE.presale]: {
    text: () => translate('trade.common.productPromoTag.presale', '预售'),
    background: '$primaryColor',
  },
};

export const getProductPromotionTag = (campaignSubType?: string | null) =>
  PROMOTION_TAGS[campaignSubType ?? '']?.text();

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

/** Returns the attributes of all available SKUs: in one list, and per SKU. */
export function getEnableSkuInfo(skus: readonly Sku[]) {
  const enableSkus = skus
    .filter(({ skuStatusDict, skuStatus }) => skuStatusDict === 'ENABLED' || skuStatus === 'ENABLED')
    .map(({ attributes }) => (attributes ?? []).map(({ attrKey, attrVal }) => `${attrKey}:${attrVal}`));
  return { enableSkuAttrs: enableSkus.flat(), enableSkus };
}
