/*
 * Shows a strip with the shop's logo and name on the item page, for the listed shop types, with
 * both taken from the item context's static data.
 */
import { Text, View } from 'react-native';
import { ProductImage } from '@/components/image/product-image';
import { SHOP_TYPE } from '@/utils/constants/items';
import { createStyle } from '@/utils/theme';
import { useItemDetail } from './item-context';

/**
 * The element type includes undefined so that includes accepts an optional shopType without a
 * cast.
 */
const SHOW_SHOP_ENTRY_TYPES: (string | undefined)[] = [SHOP_TYPE.o2o, SHOP_TYPE.b2c, SHOP_TYPE.bbc];

export function BarShop() {
  const { id, shopType, logo, shopName } = useItemDetail().staticData.site;
  // A site without an id gets no strip, even if its type is listed.
  if (!id || !SHOW_SHOP_ENTRY_TYPES.includes(shopType)) return null;
  return (
    <View style={styles.bar}>
      <ProductImage src={logo} size={40} style={styles.logo} />
      <Text numberOfLines={1} style={styles.name}>
        {shopName}
      </Text>
    </View>
  );
}

const styles = createStyle({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 8,
    padding: 12,
    backgroundColor: '$white',
  },
  logo: { borderRadius: 4 },
  name: { text: 'heading', flex: 1 },
});
