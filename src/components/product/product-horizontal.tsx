/*
 * Lays out a product as a row, with a square picture beside its name, note, price, shop and tags.
 * `useTrackedProduct` turns the tracking props into a press handler for the touchable and product
 * data for the surrounding `ExposeView`. The texts take the width that the picture leaves. Props
 * switch single parts on or off, and one of them can replace the whole price row.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { createStyle } from '@/utils/theme';
import { ExposeView } from '@/utils/tracking/expose';
import { Touchable } from '../layout/touchable';
import { Price } from '../price/price';
import { itemNameOf } from './item-name';
import { ProductCardImage } from './product-card-image';
import { PromotionTag } from './promotion-tag';
import { ShopTags } from './shop-tags';
import { type TrackedProps, useTrackedProduct } from './use-tracked-product';

interface ProductHorizontalProps extends TrackedProps {
  /**
   * Width of the picture and its height too, since `ProductCardImage` defaults to a square.
   */
  imageSize?: number;
  nameLines?: number;
  /**
   * Allows the stamp, which still needs an `availableQuantity` of 0.
   */
  showSoldout?: boolean;
  showPromotionTag?: boolean;
  isShowShopName?: boolean;
  isShowTag?: boolean;
  /** Replaces the price. */
  bottomElement?: ReactNode;
  /** To the right of the price. */
  priceExtra?: ReactNode;
  /**
   * Has no effect together with a `bottomElement`, and neither has `priceExtra`: both belong to
   * the price row that it replaces.
   */
  lowPriceColor?: string;
  /**
   * Goes to the touchable inside the `ExposeView`, not to the outer view.
   */
  wrapStyle?: StyleProp<ViewStyle>;
}

/** Card across the whole width, with the picture on the left. */
export const ProductHorizontal = memo(function ProductHorizontal({
  imageSize = 140,
  nameLines = 1,
  showSoldout,
  showPromotionTag = false,
  isShowShopName = false,
  isShowTag = true,
  bottomElement,
  priceExtra,
  lowPriceColor,
  wrapStyle,
  ...tracked
}: ProductHorizontalProps) {
  const { item, isExpose, exposeProps, wrapperId } = tracked;
  const { product, press } = useTrackedProduct(tracked);
  // Greys out the name and the note under it. A missing `inStock` counts as available, and the
  // picture's stamp goes by `availableQuantity` instead.
  const isOut = item.inStock === 0;
  // `product` is spread last, so its keys win over equal ones in `exposeProps`. Without a
  // `wrapperId` the view gets no usable `nativeID`.
  return (
    <ExposeView
      nativeID={wrapperId && `${wrapperId}${item.id}`}
      isExpose={isExpose}
      exposeParams={{ ...exposeProps, ...product }}
    >
      <Touchable onPress={press} style={[styles.card, wrapStyle]}>
        <ProductCardImage
          item={item}
          width={imageSize}
          radius={8}
          showSoldout={showSoldout}
          otherElement={showPromotionTag ? <PromotionTag item={item} /> : null}
        />
        <View style={styles.texts}>
          <View style={styles.top}>
            <Text numberOfLines={nameLines} style={[styles.name, isOut && styles.outOfStock]}>
              {itemNameOf(item)}
            </Text>
            {item.advertise ? (
              <Text numberOfLines={1} style={[styles.note, isOut && styles.faded]}>
                {item.advertise}
              </Text>
            ) : null}
          </View>
          {bottomElement ?? (
            <View style={styles.prices}>
              <Price item={item} lowPriceColor={lowPriceColor} />
              {priceExtra}
            </View>
          )}
          {isShowShopName && item.shopName ? (
            <Text numberOfLines={1} style={styles.note}>
              {item.shopName}
            </Text>
          ) : null}
          {isShowTag ? (
            <ShopTags
              shop={{ shopType: item.shopType, tradeType: item.commerceType }}
              promotionList={item.campaigns}
            />
          ) : null}
        </View>
      </Touchable>
    </ExposeView>
  );
});

/**
 * The minimum height of `top` is two lines of the name, 2 × 18 = 36, so the price starts at the
 * same height below a name of one line as below one of two. A note under a two-line name makes the
 * block grow.
 */
const styles = createStyle({
  card: {
    flexDirection: 'row',
    borderRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  texts: { flex: 1, padding: 8 },
  top: { minHeight: 36, marginBottom: 8 },
  name: { text: 'body', lineHeight: 18 },
  note: { text: 'hint' },
  outOfStock: { color: '$lightGray' },
  faded: { color: '$colorBtnBorder' },
  prices: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginBottom: 4 },
});
