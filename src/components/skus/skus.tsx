/*
 * Shows a row of chips per attribute and turns taps into an SKU. The selection comes from the
 * caller's `selectedSku` as long as it matches one, and from local state while it is incomplete.
 * Each tap toggles a value, looks for the matching SKU and reports the result, and each render
 * works out anew which chips remain available.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { PressArea } from '@/kit/press-area';
import type { ShopSku, SkuAttribute, SkuAttributeGroup } from '@/services/types/item-detail';
import { createStyle } from '@/utils/theme';
import { ProductImage } from '../image/product-image';
import { findEnabled, findSku, type Selection, selectionOf, textOf, toggle } from './sku-choice';

interface SkusProps {
  skuAttributes: SkuAttributeGroup[];
  skuList: ShopSku[];
  /** Selected until the user changes a value. */
  selectedSku?: ShopSku;
  /** Called after each tap, with undefined while the selection is incomplete. */
  onChangeSku: (sku?: ShopSku) => void;
}

/**
 * Selects an SKU by its attributes, such as colour and size:
 * `<Skus skuAttributes={groups} skuList={skus} selectedSku={sku} onChangeSku={setSku} />`.
 */
export function Skus({ skuAttributes, skuList, selectedSku, onChangeSku }: SkusProps) {
  /** Selection while it is incomplete. */
  const [unfinished, setUnfinished] = useState<Selection>();
  // The local selection comes first, as the caller may still hold the previous SKU. An empty one
  // counts too: after the last value is deselected, `??` keeps `{}` and no chip is checked.
  const selection = unfinished ?? selectionOf(selectedSku, skuList);
  const enabled = findEnabled(skuList, selection);

  // With 蓝S selected, a tap on M replaces S, as both are sizes, and 蓝M is reported. A second tap
  // on M leaves only 蓝 and reports undefined.
  function choose(value: SkuAttribute) {
    const next = toggle(selection, value);
    const sku = findSku(skuList, next);
    // Once an SKU is found, the local selection is dropped and `selectedSku` decides again. The
    // caller therefore has to store the reported SKU, or the chips return to the previous one.
    setUnfinished(sku ? undefined : next);
    onChangeSku(sku);
  }

  return skuAttributes.map(({ attrKey, attributes }) => (
    <View key={attrKey} role="radiogroup" aria-label={attrKey} style={styles.group}>
      <Text style={styles.title}>{attrKey}</Text>
      <View style={styles.values}>
        {attributes.map(value => (
          <SkuChip
            key={value.attrVal}
            {...value}
            isChosen={selection[attrKey] === value.attrVal}
            disabled={!enabled.has(textOf(value))}
            onPress={() => choose(value)}
          />
        ))}
      </View>
    </View>
  ));
}

interface SkuChipProps {
  attrVal?: string;
  image?: string;
  /**
   * The picture appears only if this is set and there is an `image`.
   */
  showImage?: boolean;
  isChosen: boolean;
  disabled?: boolean;
  /** Fills the row. */
  isWide?: boolean;
  onPress: () => void;
}

/**
 * Later styles win, so a chip that is both chosen and disabled gets the dashed border and the grey
 * text, but keeps the bold weight. The hit area adds 4 above and below: a chip 36 high reacts over
 * 44, and rows with a gap of 10 still don't overlap.
 */
export const SkuChip = ({ attrVal, image, showImage, isChosen, disabled, isWide, onPress }: SkuChipProps) => (
  <PressArea
    role="radio"
    aria-checked={isChosen}
    disabled={disabled}
    hitSlop={{ top: 4, bottom: 4 }}
    onPress={onPress}
    style={[styles.chip, isWide && styles.wide, isChosen && styles.chosen, disabled && styles.disabled]}
  >
    {image && showImage ? <ProductImage src={image} size={18} style={styles.picture} /> : null}
    <Text
      numberOfLines={1}
      style={[styles.text, isChosen && styles.chosenText, disabled && styles.disabledText]}
    >
      {attrVal}
    </Text>
  </PressArea>
);

/**
 * `chip` always has a border, in its background's colour, so that choosing or disabling one
 * doesn't change its size.
 */
const styles = createStyle({
  group: { gap: 10, paddingVertical: 12 },
  title: { text: 'title' },
  values: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    minHeight: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '$colorBackground',
    borderRadius: '$radius_common',
    backgroundColor: '$colorBackground',
  },
  wide: { width: '100%' },
  chosen: { borderColor: '$primaryColor', backgroundColor: '$primaryBackground' },
  disabled: { borderStyle: 'dashed', borderColor: '$colorBorder', backgroundColor: '$white' },
  picture: { marginLeft: -4, borderRadius: 4 },
  text: { text: 'body', flexShrink: 1 },
  chosenText: { color: '$primaryColor', fontWeight: '600' },
  disabledText: { color: '$colorTextPlaceholder' },
});
