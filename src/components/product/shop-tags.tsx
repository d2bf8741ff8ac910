/*
 * Derives picture tags from a shop's type and trade type, and text tags from its campaigns, and
 * puts them on one line in this order. The pictures contain text, so they are chosen by the user's
 * locale.
 */
import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { Campaign } from '@/services/types/item';
import { ITEM_COMMERCE_TYPE_DICT, SHOP_TYPE } from '@/utils/constants/items';
import { createStyle } from '@/utils/theme';
import { PureImage } from '../image/pure-image';
import { OneLine } from '../layout/one-line';

interface ShopTagsProps {
  shop?: { shopType?: string; tradeType?: string };
  /**
   * Campaigns without `playTags` are left out.
   */
  promotionList?: Campaign[];
}

/** Pictures that contain text: first the Chinese, then the English version. */
const SAME_DAY = [require('@/images/tags/same-day.png'), require('@/images/tags/same-day-en.png')];
const OVERSEAS = [require('@/images/tags/cross-border.png'), require('@/images/tags/cross-border-en.png')];

/**
 * Either of these values of `tradeType` counts as cross-border.
 */
const CROSS_BORDER = ['CROSS-BORDER', ITEM_COMMERCE_TYPE_DICT.crossBonded];

/** Tags for same-day delivery, cross-border items and promotions. */
export function ShopTags({ shop: { shopType, tradeType = '' } = {}, promotionList = [] }: ShopTagsProps) {
  // Index into the picture pairs above. Every locale except "en-US" gets the Chinese version.
  const language = useIntl().locale === 'en-US' ? 1 : 0;
  const isSameDay = shopType === SHOP_TYPE.o2o;
  const isCrossBorder = CROSS_BORDER.includes(tradeType);
  // Filtered before the check below, so that campaigns without text neither draw an empty tag nor
  // keep an empty line.
  const campaigns = promotionList.filter(({ playTags }) => playTags);
  // Without this, an empty line would still take up its height of 16.
  if (!isSameDay && !isCrossBorder && !campaigns.length) return null;
  return (
    <OneLine height={16} gap={4}>
      {isSameDay ? <PureImage source={SAME_DAY[language]} style={styles.picture} /> : null}
      {isCrossBorder ? <PureImage source={OVERSEAS[language]} style={styles.picture} /> : null}
      {campaigns.map(({ playType, playTags }, index) => (
        <View key={index} style={styles.tag}>
          {playType === 'COUPON' ? (
            <FormattedMessage
              id="trade.common.tag.coupon"
              defaultMessage="券"
              numberOfLines={1}
              style={[styles.text, styles.coupon]}
            />
          ) : null}
          <Text numberOfLines={1} style={styles.text}>
            {playTags}
          </Text>
        </View>
      ))}
    </OneLine>
  );
}

/**
 * The coupon mark doesn't shrink, so in a narrow tag the text beside it is cut off instead.
 */
const styles = createStyle({
  picture: { width: 46, height: 16 },
  tag: {
    flexDirection: 'row',
    // Truncates a tag that is longer than the line.
    maxWidth: '100%',
    borderRadius: 2,
    backgroundColor: 'rgba(251,234,230,1)',
  },
  text: { text: 'small', flexShrink: 1, paddingHorizontal: 2, color: '$primaryColor', lineHeight: 16 },
  coupon: { flexShrink: 0, backgroundColor: 'rgba(255,55,44,0.14)' },
});
