/*
 * Combines an item's picture, texts, price and tags into a card and connects it to tracking. The
 * props for tracking stay together in `tracked`, from which `useTrackedProduct` derives the
 * product data for the exposure, the press handler and the element for the feedback. A long press
 * on a personalized recommendation only sets local state, which mounts `Recommend` until it calls
 * `onClose`.
 */
import { memo, type ReactNode, useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useColumnWidth } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';
import { ExposeView } from '@/utils/tracking/expose';
import { Touchable } from '../layout/touchable';
import { Price } from '../price/price';
import { itemNameOf } from './item-name';
import { ProductCardImage } from './product-card-image';
import { PromotionTag } from './promotion-tag';
import { Recommend } from './recommend';
import { ShopTags } from './shop-tags';
import { type TrackedProps, useTrackedProduct } from './use-tracked-product';

/**
 * The card sizes itself with this hook, so other content that uses it lines up with the cards.
 */
export const useProductCardWidth = () => useColumnWidth(2, 32);

interface ProductCardProps extends TrackedProps {
  /** Position in the list, for tracking. */
  index?: number;
  /** Personalized recommendation: a long press asks for feedback. */
  isIntelligent?: boolean;
  nameLines?: number;
  showPromotionTag?: boolean;
  isShowShopName?: boolean;
  /**
   * Stands at the right end of the price row.
   */
  priceExtra?: ReactNode;
  /**
   * Comes after the computed width, so it can override it, though the picture keeps that width.
   */
  wrapStyle?: StyleProp<ViewStyle>;
}

/** Card for a grid with two columns. */
export const ProductCard = memo(function ProductCard({
  index,
  isIntelligent = false,
  nameLines = 1,
  showPromotionTag = false,
  isShowShopName = false,
  priceExtra,
  wrapStyle,
  ...tracked
}: ProductCardProps) {
  const { item, isExpose, exposeProps, wrapperId } = tracked;
  // Hands over the sale price, whereas the price drawn below comes from `Price`, which prefers a
  // discount price or the lowest price.
  const { product, element, press } = useTrackedProduct(tracked, { price: item.salePrc });
  // While this is false, `Recommend` isn't mounted, so a long list doesn't carry a hidden one for
  // each card.
  const [asksFeedback, setAsksFeedback] = useState(false);
  const width = useProductCardWidth();
  // `product` is spread last and wins over equal keys in `exposeProps`. The ID ends in the index
  // unless that is 0 or missing: "w", item 12 and index 3 give "w123", index 0 gives "w12".
  // `Recommend` is a sibling of the touchable, so it lies outside the card's press target.
  return (
    <ExposeView
      nativeID={wrapperId && `${wrapperId}${item.id}${index || ''}`}
      isExpose={isExpose}
      exposeParams={{ ...exposeProps, ...product }}
      style={[styles.card, { width }, wrapStyle]}
    >
      <Touchable onPress={press} onLongPress={isIntelligent ? () => setAsksFeedback(true) : undefined}>
        <ProductCardImage
          item={item}
          width={width}
          radius={8}
          otherElement={showPromotionTag ? <PromotionTag item={item} /> : null}
        />
        <View style={styles.texts}>
          <Text numberOfLines={nameLines} style={styles.name}>
            {itemNameOf(item)}
          </Text>
          {item.advertise ? (
            <Text numberOfLines={1} style={styles.note}>
              {item.advertise}
            </Text>
          ) : null}
          <View style={styles.prices}>
            <Price item={item} />
            {priceExtra}
          </View>
          {isShowShopName && item.shopName ? (
            <Text numberOfLines={1} style={styles.note}>
              {item.shopName}
            </Text>
          ) : null}
          <ShopTags
            shop={{ shopType: item.shopType, tradeType: item.commerceType }}
            promotionList={item.campaigns}
          />
        </View>
      </Touchable>
      {asksFeedback ? (
        <Recommend item={item} element={element} onClose={() => setAsksFeedback(false)} />
      ) : null}
    </ExposeView>
  );
});

/**
 * `overflow: 'hidden'` clips the content to the card's rounded corners.
 */
const styles = createStyle({
  card: {
    borderRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  texts: { padding: 8 },
  name: { text: 'body', lineHeight: 18 },
  note: { text: 'hint' },
  prices: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginVertical: 8,
  },
});
