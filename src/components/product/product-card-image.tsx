/*
 * Layers an item's picture, an optional overlay and an optional sold-out stamp in a frame of fixed
 * size. Later children cover earlier ones, so the stamp lies above the overlay. The frame clips
 * whatever reaches beyond its rounded corners.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ItemSummary } from '@/services/types/item';
import { createStyle } from '@/utils/theme';
import { ProductImage } from '../image/product-image';
import { PureImage } from '../image/pure-image';

interface ProductCardImageProps {
  /**
   * The stamp needs `availableQuantity` to be exactly 0; an item without that field gets none.
   */
  item: ItemSummary;
  width?: number;
  /**
   * Equals the width if left out, which gives a square.
   */
  height?: number;
  radius?: number;
  /** Shows a stamp on sold-out items. */
  showSoldout?: boolean;
  watermarkSize?: number;
  /** Overlay. */
  otherElement?: ReactNode;
}

export function ProductCardImage({
  item,
  width = 172,
  height = width,
  radius = 0,
  showSoldout = false,
  watermarkSize = 64,
  otherElement,
}: ProductCardImageProps) {
  const corners = { borderRadius: radius };
  // `top` and `left` of 50% put the stamp's corner at the centre; the negative margin moves it
  // back by half its size, 32 for a stamp of 64.
  const stamp = { width: watermarkSize, height: watermarkSize, margin: -watermarkSize / 2 };
  return (
    <View style={[{ width, height }, corners, styles.frame]}>
      <ProductImage src={item.mainImage} width={width} height={height} style={corners} />
      {otherElement}
      {showSoldout && item.availableQuantity === 0 ? (
        <PureImage source={require('@/images/cart/inventory-locking.png')} style={[styles.stamp, stamp]} />
      ) : null}
    </View>
  );
}

const styles = createStyle({
  frame: { overflow: 'hidden' },
  stamp: { position: 'absolute', top: '50%', left: '50%' },
});
