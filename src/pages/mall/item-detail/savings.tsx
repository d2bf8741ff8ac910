/*
 * Shows a card with the coupons and promotions of the chosen variant, or nothing if it has
 * neither. The coupons are requested again for another variant, and the last answer bridges the
 * wait so that the card doesn't vanish in between.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { postApiPromotionWebCouponQueryCampaignCoupon } from '@/services/promotion';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { BarCoupon } from './bar-coupon';
import { BarPromotion } from './bar-promotion';
import { useItemDetail } from './item-context';

/** Shows the item's coupons and promotions. */
export function Savings() {
  const { multiPromotions } = useItemDetail().dynamicData;
  const coupons = useCoupons();
  if (!coupons.length && !multiPromotions.length) return null;
  return (
    <View style={styles.card}>
      <BarCoupon coupons={coupons} />
      <BarPromotion hasLine={coupons.length > 0} />
    </View>
  );
}

/** Returns the item's coupons. While they load, it returns those of the previous variant. */
function useCoupons() {
  const { staticData, dynamicData } = useItemDetail();
  const { answer, loading } = useRecord(
    postApiPromotionWebCouponQueryCampaignCoupon,
    {
      skuId: dynamicData.sku.id,
      shopID: Number(staticData.itemInfo.shopId),
      entityId: dynamicData.merchantId,
    },
    { hasToast: true },
  );
  const [last, setLast] = useState(answer);
  // Setting state during rendering makes React render again at once. The comparison ends this, as
  // last then equals answer.
  if (answer && answer !== last) setLast(answer);
  // Once loading is over, a missing answer gives an empty list and not the old coupons.
  const offered = (loading ? last : answer) ?? [];
  return offered.flatMap(({ promotionCampaignID, coupons = [] }) =>
    coupons.map(coupon => ({ ...coupon, promotionCampaignID })),
  );
}

const styles = createStyle({
  card: { marginTop: 8, paddingHorizontal: 12, backgroundColor: '$white' },
});
