/*
 * Shows the province, city and district names joined in one line and, unless the cart is for
 * `o2o`, makes them the trigger of an address picker. Confirming the picker renders the cart again
 * through `run`. If that fails, the earlier region is saved back before the error travels on.
 */
import { Text, View } from 'react-native';
import { AddressCommonPicker } from '@/components/address/address-common-picker';
import { Icon } from '@/components/icon/icon';
import { postApiTradeCartRender } from '@/services/trade';
import { SHOP_TYPE } from '@/utils/constants/items';
import { type ReceiveAddress, saveRegion } from '@/utils/delivery-region';
import { createStyle, themes } from '@/utils/theme';
import { useCart } from './cart-context';

/** Shows the delivery region. It can't be changed for same-day delivery. */
export function RegionChoice({ region }: { region: ReceiveAddress }) {
  const { cart, scope, run } = useCart();
  // Controls both the arrow and the picker around the text, so a fixed region doesn't look as if
  // it could be pressed.
  const isFixed = scope.businessType === SHOP_TYPE.o2o;

  const change = () =>
    run(async () => {
      // The handler closes over the `region` prop of its own render, which is the value to go back
      // to on failure.
      try {
        await cart.change(postApiTradeCartRender);
      } catch (error) {
        // Restores the region that the cart still shows.
        await saveRegion(region);
        // Thrown again so that `run` learns of the failure. Without this, the task would count as
        // successful.
        throw error;
      }
    });

  const place = (
    <View style={styles.place}>
      <Icon type="address" size={18} color={themes.$primaryColor} />
      <Text numberOfLines={1} maxFontSizeMultiplier={1.6} style={styles.name}>
        {[region.province, region.city, region.region].join('')}
      </Text>
      {isFixed ? null : <Icon type="right" size={16} color={themes.$colorIconBase} />}
    </View>
  );
  return isFixed ? (
    place
  ) : (
    <AddressCommonPicker level={3} remembered initAddress={region} handleOk={change} style={styles.button}>
      {place}
    </AddressCommonPicker>
  );
}

const styles = createStyle({
  button: { flexShrink: 1, justifyContent: 'center', maxWidth: '100%', minHeight: 44 },
  place: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 4, maxWidth: '100%' },
  name: { text: 'title', flexShrink: 1 },
});
