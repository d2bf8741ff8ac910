/*
 * Draws a found shop either as a narrow centred card or as a full-width row. Both show the logo,
 * name, distance and tags, and open the shop through `openShop`. They are memoized, so a card
 * renders again for a new `item` object but not merely because the list did.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { FoundShop } from '@/services/types/item';
import { createStyle } from '@/utils/theme';
import { ProductImage } from '../image/product-image';
import { Touchable } from '../layout/touchable';
import { useProductCardWidth } from '../product/product-card';
import { ShopTags } from '../product/shop-tags';

/**
 * Falls back to `id` if the row has no `shopId`: a shop with only id 7 opens as shop 7.
 */
const openShop = ({ id, shopId = id }: FoundShop) => NavigationService.push('ShopHome', { shopId });

/** Card of a shop, for a list with two columns. */
export const ShopCard = memo(function ShopCard({ item }: { item: FoundShop }) {
  // Takes the width of the product cards, so that shops fit the same two-column grid.
  const width = useProductCardWidth();
  return (
    <Touchable onPress={() => openShop(item)} style={[styles.card, styles.half, { width }]}>
      <ProductImage src={item.logo} style={styles.logo} />
      <Text numberOfLines={2} style={[styles.name, styles.centred]}>
        {item.name}
      </Text>
      <Distance shop={item} />
      <ShopTags shop={item} />
    </Touchable>
  );
});

/** Card of a shop across the whole width. */
export const ShopHorizontal = memo(function ShopHorizontal({ item }: { item: FoundShop }) {
  // Needs no measured width: the texts take whatever the logo leaves free, with the tags pushed to
  // the bottom.
  return (
    <Touchable onPress={() => openShop(item)} style={[styles.card, styles.row]}>
      <ProductImage src={item.logo} style={styles.logo} />
      <View style={styles.texts}>
        <View>
          <Text numberOfLines={2} style={styles.name}>
            {item.name}
          </Text>
          <Distance shop={item} />
        </View>
        <ShopTags shop={item} />
      </View>
    </Touchable>
  );
});

/**
 * Renders nothing if the distance is missing or 0. Three decimals give metres, so 1.23456 reads
 * 1.235 km.
 */
const Distance = ({ shop: { distance } }: { shop: FoundShop }) =>
  distance ? (
    <FormattedMessage
      id="shop.common.distanceTip"
      defaultMessage="距离我 {distance} km"
      values={{ distance: distance.toFixed(3) }}
      style={styles.distance}
    />
  ) : null;

/**
 * `card` holds what both layouts share and is combined with either `half` or `row`. `half` sets no
 * width, because `ShopCard` adds the computed one.
 */
const styles = createStyle({
  card: { marginBottom: 8, borderRadius: '$radius_common', backgroundColor: '$white' },
  half: { alignSelf: 'center', alignItems: 'center', padding: 8 },
  row: { flexDirection: 'row' },
  logo: { borderRadius: '$radius_common' },
  texts: { flex: 1, justifyContent: 'space-between', padding: 8 },
  name: { text: 'body' },
  centred: { marginTop: 8, textAlign: 'center' },
  distance: { text: 'hint', marginVertical: 4, lineHeight: 16 },
});
