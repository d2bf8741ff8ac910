/*
 * Draws the row above a shop's cart lines: an optional checkbox, the shop's tags and name, and a
 * coupon link if the shop has coupons. Ticking is left to the caller through `box`. The only state
 * held here is whether the coupon sheet is open.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { ShopTags } from '@/components/product/shop-tags';
import { FormattedMessage } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { PressArea } from '@/kit/press-area';
import type { CartShopGroup } from '@/services/types/trade/cart';
import { createStyle, themes } from '@/utils/theme';
import { CouponSheet } from './coupon-sheet';

interface ShopHeadProps {
  /**
   * An undefined `shopCouponList` counts as empty, which hides the link and the sheet. An
   * undefined `shop` leaves the name blank.
   */
  group: CartShopGroup;
  /** Checkbox for all lines of the shop. Hidden if omitted. */
  box?: { checked: boolean; disabled: boolean; onChange: (isTicked: boolean) => void };
}

/** Shows a shop's name and coupons above its lines. */
export function ShopHead({ group: { shop, shopCouponList: coupons = [] }, box }: ShopHeadProps) {
  // Kept per head, so opening one shop's coupons doesn't affect the other shops in the cart.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.head}>
      {box ? <Checkbox {...box} accessibilityLabel={shop?.name} style={styles.box} /> : null}
      <View style={[styles.shop, !box && styles.alone]}>
        <ShopTags shop={shop} />
        <Text role="heading" numberOfLines={1} style={styles.name}>
          {shop?.name}
        </Text>
        <Icon type="right" size={16} color={themes.$colorIconAssist} />
      </View>
      {coupons.length ? (
        <>
          <PressArea hitSlop={12} onPress={() => setIsOpen(true)}>
            <FormattedMessage id="trade.cart.table.getCouponBtn" defaultMessage="领券" style={styles.link} />
          </PressArea>
          <CouponSheet visible={isOpen} coupons={coupons} onClose={() => setIsOpen(false)} />
        </>
      ) : null}
    </View>
  );
}

/**
 * `alone` stands in for the checkbox's left padding: both are 12, so the row's content starts at
 * the same inset whether or not there is a checkbox.
 */
const styles = createStyle({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingRight: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '$colorBorder',
  },
  box: { paddingVertical: 10, paddingLeft: 12 },
  shop: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  alone: { marginLeft: 12 },
  name: { text: 'title', flexShrink: 1 },
  link: { text: 'link' },
});
