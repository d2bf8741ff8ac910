/*
 * Draws a compact card with picture, name, price and shop tags from top to bottom. The column
 * width sets both the card and its picture, which is square because its height defaults to its
 * width. The whole card is one press target, and a press pushes the item's page unless the caller
 * passes its own handler.
 */
import { memo } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import type { ItemSummary } from '@/services/types/item';
import { useColumnWidth } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';
import { Touchable } from '../layout/touchable';
import { Price } from '../price/price';
import { itemNameOf } from './item-name';
import { openItem } from './open-item';
import { ProductCardImage } from './product-card-image';
import { ShopTags } from './shop-tags';

interface ItemSmallProps {
  item: ItemSummary;
  /** By default opens the item's page. */
  onPress?: () => void;
  /**
   * A name that needs more lines ends in dots.
   */
  nameLines?: number;
  /**
   * Applied last, so it can override the card's width; the picture keeps the computed one.
   */
  wrapStyle?: StyleProp<ViewStyle>;
}

/** Card for a grid with three columns. */
export const ItemSmall = memo(function ItemSmall({
  item,
  onPress,
  nameLines = 1,
  wrapStyle,
}: ItemSmallProps) {
  const width = useColumnWidth(3, 40);
  return (
    <Touchable onPress={onPress ?? (() => openItem(item))} style={[styles.card, { width }, wrapStyle]}>
      <ProductCardImage item={item} width={width} radius={8} />
      <View style={styles.texts}>
        <Text numberOfLines={nameLines} style={styles.name}>
          {itemNameOf(item)}
        </Text>
        <Price item={item} />
        <ShopTags
          shop={{ shopType: item.shopType, tradeType: item.commerceType }}
          promotionList={item.campaigns}
        />
      </View>
    </Touchable>
  );
});

const styles = createStyle({
  card: { borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden' },
  texts: { padding: 4 },
  name: { text: 'small', lineHeight: 28 },
});
