/*
 * Draws one offer as a card with a checkbox, picture, prices and a stepper. It holds no state: the
 * gift arrives with its limits already applied, and each input reports its change to the parent,
 * which passes down a new gift. An offer that can't be selected stays visible, but is grey and
 * disabled.
 */
import { Text, View } from 'react-native';
import { FormatFee } from '@/components/price/format-fee';
import { FormerPrice } from '@/components/price/former-price';
import { ProductCardImage } from '@/components/product/product-card-image';
import { Stepper } from '@/components/stepper/stepper';
import { FormattedMessage } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { createStyle } from '@/utils/theme';
import type { Changes, Gift } from './choice';

interface GiftRowProps {
  gift: Gift;
  /** The item has a special price. Otherwise it is free. */
  hasSpecialPrice: boolean;
  /**
   * Receives only the field that changed, so the parent has to merge it with earlier changes.
   * Raising the quantity doesn't tick the box, and the quantity isn't counted until the box is
   * ticked.
   */
  onChange: (change: Changes[number]) => void;
}

export function GiftRow({ gift, hasSpecialPrice, onChange }: GiftRowProps) {
  const {
    id,
    skuName,
    image,
    attributes,
    salePrc,
    businessDiscountPrc = 0,
    maxQuantity,
    quantity,
    isChosen,
  } = gift;
  // A maximum of 0 disables both inputs, but the quantity of such a gift is still 1. The stepper
  // therefore gets a maximum of at least 1, as a range from 1 to 0 would not contain its value.
  const isUnavailable = maxQuantity === 0;
  // Is false for an available gift, which React Native skips in a style array. It comes last in
  // those arrays because later styles win, and the price has a colour of its own to override.
  const grey = isUnavailable && styles.grey;
  // Joins the attribute values, for example 'Blue ; 20 inch'. Without attributes there is nothing
  // to show, and the line is left out instead of taking up space.
  const values = attributes?.map(({ attrVal }) => attrVal).join(' ; ');
  return (
    <View style={styles.card}>
      <Checkbox
        checked={isChosen}
        disabled={isUnavailable}
        accessibilityLabel={skuName}
        onChange={checked => onChange({ isChosen: checked })}
      />
      <ProductCardImage
        item={{ id, mainImage: image, availableQuantity: maxQuantity }}
        width={96}
        radius={4}
        showSoldout
      />
      <View style={styles.info}>
        <Text numberOfLines={2} style={[styles.name, grey]}>
          {skuName}
        </Text>
        {values ? (
          <Text numberOfLines={1} style={styles.note}>
            {values}
          </Text>
        ) : null}
        <View style={styles.row}>
          <View style={styles.prices}>
            {salePrc === undefined ? null : <FormerPrice price={salePrc} style={styles.before} />}
            <Text style={[styles.price, grey]}>
              {hasSpecialPrice ? (
                <>
                  <FormattedMessage
                    id="trade.promotion.exchange.exchangePrice"
                    defaultMessage="换购价"
                    style={[styles.label, grey]}
                  />{' '}
                </>
              ) : null}
              <FormatFee
                fee={hasSpecialPrice ? businessDiscountPrc : 0}
                size={18}
                bold
                style={[styles.price, grey]}
              />
            </Text>
          </View>
          <Stepper
            aria-label={skuName}
            min={1}
            max={Math.max(1, maxQuantity)}
            value={quantity}
            disabled={isUnavailable}
            onChange={next => onChange({ quantity: next })}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The info column takes the width that the checkbox and picture leave. The row may wrap, so the
 * stepper moves below the prices if both don't fit.
 */
const styles = createStyle({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  info: { flex: 1, gap: 4 },
  name: { text: 'body' },
  grey: { color: '$colorTextNote' },
  note: { text: 'note' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 4,
  },
  prices: { flexShrink: 1 },
  before: { text: 'note' },
  price: { color: '$primaryColor' },
  label: { text: 'small', color: '$primaryColor' },
});
