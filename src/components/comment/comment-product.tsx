/*
 * Shows the item of a comment as a row with picture, name, price and quantity, and opens the item
 * when pressed. The data may come with different fields filled, so the picture, the name and the
 * price each have fallbacks.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { PressArea } from '@/kit/press-area';
import type { ShopSku } from '@/services/types/item-detail';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { getPrecision } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { ProductImage } from '../image/product-image';
import { PaidPrice } from '../order/paid-price';
import { openItem } from '../product/open-item';

/**
 * No field is guaranteed, because the fields of `ShopSku` are made optional too. Code that reads
 * an item has to cope with each one missing.
 */
export interface CommentedSku extends Partial<ShopSku> {
  name?: string;
  prc?: { value?: number };
  /**
   * Not shown if missing or 0. Items sold by weight get their unit after the number, others a
   * prefix, so 2 becomes "x2".
   */
  tradeQty?: number;
}

/** Item that a comment is about. A press opens its page. */
export const Product = memo(function Product({
  item,
  background,
}: {
  item: CommentedSku;
  background?: boolean;
}) {
  // `marketingUnit` is put into a string below, where a missing unit would otherwise appear as
  // "undefined".
  const { name, image, shopItem, salePrc, pointPrc, prc, marketingUnit = '', tradeQty, businessType } = item;
  const { shopItemId: id, shopId, skuName } = item;
  // `??` keeps a sale price of 0 instead of moving on to `prc`. Such a price is then passed on
  // with `showsZero`, which is off only if neither price exists.
  const price = salePrc ?? prc?.value;
  return (
    <PressArea
      onPress={() => openItem({ id, shopId, businessTypeDict: businessType })}
      style={[styles.row, background && styles.panel]}
    >
      <ProductImage src={image || shopItem?.mainImage} size={72} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {name || shopItem?.itemName || skuName}
        </Text>
        <View style={styles.line}>
          <PaidPrice cash={price} points={pointPrc} showsZero={price !== undefined} />
          {tradeQty ? (
            <Text style={styles.quantity}>
              {businessType === ITEM_BUSINESS_TYPE_DICT.weight
                ? `${getPrecision(tradeQty)}${marketingUnit}`
                : `x${tradeQty}`}
            </Text>
          ) : null}
        </View>
      </View>
    </PressArea>
  );
});

const styles = createStyle({
  row: { flexDirection: 'row', gap: 10 },
  panel: { padding: 8, borderRadius: 6, backgroundColor: '$panelBackground' },
  picture: { borderRadius: 4 },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { text: 'body' },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  quantity: { text: 'hint' },
});
