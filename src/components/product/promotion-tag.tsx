/*
 * Looks up the label and gradient colors for an item's `playType` and draws them as a strip over
 * the picture while the campaign runs. The time is checked against the campaign on render, and a
 * group purchase can show its group size instead of the general label.
 */
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { now } from '@/platform/china-time';
import type { ItemSummary } from '@/services/types/item';
import { createStyle, themes, whiteTextShadow } from '@/utils/theme';
import { Wrapper } from '../layout/wrapper';

/**
 * The value type includes undefined, so a lookup with an unknown type has to be checked before
 * use.
 */
const PROMOTIONS: Record<string, { text: MessageDescriptor; start: string; end: string } | undefined> = {
  STRAIGHT_DOWN: {
    text: { id: 'common.product.promotionTag.straightDown', defaultMessage: '直降中' },
    start: themes.$tagStraightDownBg,
    end: '#67E97D',
  },
  SECKILL: {
    text: { id: 'common.product.promotionTag.seckill', defaultMessage: '秒杀中' },
    start: themes.$tagSeckillBg,
    end: '#E6B1FF',
  },
  GROUP_PURCHASING: {
    text: { id: 'common.product.promotionTag.groupPurchasing', defaultMessage: '拼团中' },
    start: '#FF3868',
    end: '#FF7097',
  },
  PRESELL: {
    text: { id: 'common.product.promotionTag.presell', defaultMessage: '预售中' },
    start: '#F74414',
    end: '#FC7A2C',
  },
};
/**
 * Replaces the general group label if the item has `playTags`: a value of 3 gives "3人团".
 */
const GROUP_SIZE: MessageDescriptor = {
  id: 'common.product.promotionTag.groupPurchasing.condition',
  defaultMessage: '{playTags}人团',
};

/** Shows the current promotion at the bottom of the picture. */
export function PromotionTag({ item }: { item: ItemSummary }) {
  const { playType = '', playTags, campaignStartAt = 0, campaignEndAt = 0 } = item;
  const promotion = PROMOTIONS[playType];
  // The start is inclusive and the end exclusive: a campaign from 100 to 200 shows at 100 and 199,
  // but not at 200. A missing start counts as already begun, a missing end as already over.
  if (!promotion || now() < campaignStartAt || now() >= campaignEndAt) return null;
  const text = playType === 'GROUP_PURCHASING' && playTags ? GROUP_SIZE : promotion.text;
  return (
    <Wrapper start={promotion.start} end={promotion.end} style={styles.strip}>
      <FormattedMessage {...text} values={{ playTags }} numberOfLines={1} style={styles.text} />
    </Wrapper>
  );
}

const styles = createStyle({
  strip: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    minHeight: 18,
    paddingHorizontal: 8,
    paddingVertical: 2,
  },
  text: { text: 'tiny', color: '$white', textAlign: 'center', ...whiteTextShadow },
});
