import { View } from 'react-native';
import { createStyle } from '@/utils/theme';
import { BarCoupon } from './bar-coupon';
import { BarPromotion } from './bar-promotion';
import { useItemDetail } from './item-context';

/** What makes the item cheaper for who buys more, or has a coupon. */
export function Savings() {
  const { coupons, dynamicData } = useItemDetail();
  if (!coupons.length && !dynamicData.multiPromotions.length) return null;
  return (
    <View style={styles.card}>
      <BarCoupon />
      <BarPromotion />
    </View>
  );
}

const styles = createStyle({
  card: { marginTop: 8, paddingHorizontal: 12, backgroundColor: '$white' },
});
