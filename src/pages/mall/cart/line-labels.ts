/*
 * Maps the state of a cart line to short labels: a colored tag for its picture and a tip on why it
 * is invalid. Both lookups return message descriptors, not text, so the caller has to format them,
 * and undefined means that there is nothing to show.
 */
import type { MessageDescriptor } from '@/i18n/intl';
import type { CartLine } from '@/services/types/trade/cart';
import { CART_LINE_TAG } from '@/utils/constants/cart';
import { CAMPAIGN_SUB_TYPE } from '@/utils/constants/promotions';
import { themes } from '@/utils/theme';

interface PictureTag {
  bgColor: string;
  text: MessageDescriptor;
}

const TAGS = {
  straightDown: {
    bgColor: '#53C26B',
    text: { id: 'trade.common.productPromoTag.straightDown', defaultMessage: '直降' },
  },
  gift: {
    bgColor: themes.$tagRedColor,
    text: { id: 'trade.common.productPromoTag.gift', defaultMessage: '赠品' },
  },
  exchange: {
    bgColor: themes.$tagRedColor,
    text: { id: 'trade.common.productPromoTag.exchange', defaultMessage: '换购' },
  },
} satisfies Record<string, PictureTag>;

/** Returns the tag on the item's picture, such as "gift". */
export function pictureTagOf({ matchSkuCampaign, sourceType }: CartLine): PictureTag | undefined {
  // The order decides when several apply: a gift line with a matching `straightDown` campaign gets
  // the `straightDown` tag.
  if (matchSkuCampaign?.playType === CAMPAIGN_SUB_TYPE.straightDown) return TAGS.straightDown;
  if (sourceType === CART_LINE_TAG.gift) return TAGS.gift;
  return sourceType === CART_LINE_TAG.exchange ? TAGS.exchange : undefined;
}

/**
 * The `Record` type demands an entry for each invalid type, so a newly added one fails to compile
 * until it is handled here. A line without `invalidType` is treated as `NONE`.
 */
const TIPS: Record<NonNullable<CartLine['invalidType']>, MessageDescriptor | undefined> = {
  NONE: undefined,
  SOLD_OUT: { id: 'trade.cart.table.invalidSoldOutTip', defaultMessage: '已售罄' },
  OFF_SHELF: { id: 'trade.cart.table.invalidOffShelfTip', defaultMessage: '已下架' },
  OUT_OF_RANGE: { id: 'trade.cart.table.invalidOutRangeTip', defaultMessage: '超范围' },
  CAMPAIGN_NOT_SATISFIED: {
    id: 'trade.cart.table.invalidCampaignNotSatisfiedTip',
    defaultMessage: '商品活动中',
  },
};

/** Returns why a line can't be bought. */
export const invalidTipOf = ({ invalidType = 'NONE' }: CartLine) => TIPS[invalidType];
