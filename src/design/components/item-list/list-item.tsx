/*
 * Draws one product card and defines the dimensions for each layout. The card type selects the
 * picture settings, the text lines and the width, which depends on the window. Tracking props go
 * through useTrackedProduct, which returns the press handler and the data used for exposure and
 * for the feedback panel. Intelligent cards additionally report exposure and open that panel on a
 * long press, with the open state kept in the card itself.
 */
import { memo, type ReactNode, useState } from 'react';
import { type StyleProp, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/layout/touchable';
import { Price } from '@/components/price/price';
import { itemNameOf } from '@/components/product/item-name';
import { ProductCardImage } from '@/components/product/product-card-image';
import { Recommend } from '@/components/product/recommend';
import { ShopTags } from '@/components/product/shop-tags';
import { type TrackedProps, useTrackedProduct } from '@/components/product/use-tracked-product';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { ExposeView } from '@/utils/tracking/expose';

export interface CardContent {
  showName?: boolean;
  showInventory?: boolean;
  showLowPrice?: boolean;
  showHighPrice?: boolean;
}

/**
 * Only the big card has a fixed picture height. Using satisfies checks the entries but keeps the
 * exact keys, from which the Card type is derived, so a new entry here also needs a width in
 * useCardWidths.
 */
const CARDS = {
  big: { height: 198, stamp: 64, gap: 8, nameLines: 1 },
  half: { stamp: 64, gap: 16, nameLines: 1 },
  belowBig: { stamp: 64, gap: 12, nameLines: 1 },
  third: { stamp: 48, gap: 8, nameLines: 1 },
  strip: { stamp: 48, gap: 8, nameLines: 1 },
  row: { stamp: 48, gap: 8, nameLines: 2 },
} satisfies Record<string, { height?: number; stamp: number; gap: number; nameLines: number }>;
export type Card = keyof typeof CARDS;

/** Returns the width of a card in each layout. */
export function useCardWidths(): Record<Card, number> {
  const { width } = useWindowDimensions();
  // 36 is two page margins of 12 plus the gap of 12 between two cards. In a window of 375 a half
  // card is 169.5 wide, and 169.5 * 2 + 12 = 351 equals the big card.
  const half = (width - 36) / 2;
  // For thirds, 40 is the margins of 24 plus two gaps of 8: (375 - 40) / 3 is about 111.7. These
  // numbers must change together with the gaps in ItemList, or lines no longer fill the list.
  // strip and row do not depend on the window.
  return { big: width - 24, half, belowBig: half, third: (width - 40) / 3, strip: 108, row: 96 };
}

interface ListItemProps extends TrackedProps {
  card: Card;
  options: CardContent;
  /** A personalised recommendation: views are tracked, and a long press asks for feedback. */
  isIntelligent?: boolean;
  /** Shown over the picture. */
  mark?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A card in an `ItemList`. */
export const ListItem = memo(function ListItem({
  card,
  options,
  isIntelligent = false,
  mark,
  style,
  ...tracked
}: ListItemProps) {
  const { item, isExpose, exposeProps, wrapperId } = tracked;
  const { product, element, press } = useTrackedProduct(tracked, {
    goodsId: item.itemId,
    list: exposeProps,
    isOrigin: isIntelligent,
  });
  const [asksFeedback, setAsksFeedback] = useState(false);
  // The rest object is { height: 198 } for the big card and empty for the others. Spreading it
  // into the picture therefore sets a height only where the table has one.
  const { stamp, gap, nameLines, ...height } = CARDS[card];
  // For a row card this is the width of the picture alone, because the card itself stretches to
  // fill the line.
  const width = useCardWidths()[card];
  const isRow = card === 'row';
  const { showName, showInventory, showLowPrice = false, showHighPrice = false } = options;
  // Exposure needs both flags, so ordinary items are not reported here even if isExpose is set. An
  // inventory of 0 shows no stock text, and the ternary also keeps a bare 0 out of the View, where
  // React Native does not allow text.
  return (
    <ExposeView
      nativeID={wrapperId && `${wrapperId}${item.id}`}
      isExpose={isExpose && isIntelligent}
      exposeParams={{ ...exposeProps, ...product }}
      style={[styles.card, isRow ? styles.wide : { width }, style]}
    >
      <Touchable
        onPress={press}
        onLongPress={isIntelligent ? () => setAsksFeedback(true) : undefined}
        style={isRow && styles.row}
      >
        <ProductCardImage
          item={item}
          width={width}
          {...height}
          showSoldout
          watermarkSize={stamp}
          otherElement={mark}
        />
        <View style={[styles.texts, isRow && styles.beside]}>
          <View>
            {showName ? (
              <Text numberOfLines={nameLines} style={styles.name}>
                {itemNameOf(item)}
              </Text>
            ) : null}
            {showInventory && item.inventory ? (
              <FormattedMessage
                id="design.product.inventory"
                defaultMessage="仅剩{count}件"
                values={{ count: item.inventory }}
                numberOfLines={1}
                style={styles.stock}
              />
            ) : null}
          </View>
          {showLowPrice || showHighPrice ? (
            <Price
              item={item}
              showLowPrice={showLowPrice}
              showHighPrice={showHighPrice}
              wrapStyle={{ marginTop: gap }}
            />
          ) : null}
          <ShopTags shop={item} />
        </View>
      </Touchable>
      {asksFeedback ? (
        <Recommend item={item} element={element} onClose={() => setAsksFeedback(false)} />
      ) : null}
    </ExposeView>
  );
});

/**
 * A row card has its padding around picture and texts together, so beside resets the padding of
 * texts. It must come after texts in the style array to win.
 */
const styles = createStyle({
  wide: { flex: 1 },
  card: { backgroundColor: '$white', overflow: 'hidden' },
  row: { flexDirection: 'row', padding: 8 },
  texts: { padding: 8 },
  beside: { flex: 1, justifyContent: 'space-between', padding: 0, marginLeft: 12 },
  name: { text: 'body', marginBottom: 4 },
  stock: { text: 'hint', lineHeight: 16 },
});
