/*
 * Draws the two kinds of product row for selecting the items of a post: a search result that
 * toggles as a whole, and a selected item with a delete button. Both put `Product` into their own
 * row and keep no state, so ticks and removals go through the callbacks.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { IconButton } from '@/components/icon/icon-button';
import { ProductImage } from '@/components/image/product-image';
import { Price } from '@/components/price/price';
import { itemNameOf } from '@/components/product/item-name';
import { useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { inert } from '@/kit/inert';
import { PressArea } from '@/kit/press-area';
import type { ItemSummary } from '@/services/types/item';
import { createStyle, themes } from '@/utils/theme';

interface FoundItemProps {
  item: ItemSummary;
  /**
   * Comes from the caller on each render. The row doesn't change it on its own after a press.
   */
  isChosen: boolean;
  onToggle: () => void;
}

/**
 * The whole row is the control and carries the role, state and name. The `Checkbox` inside only
 * draws the state, so it is made inert and gets no label; otherwise the row would contain a second
 * checkbox.
 */
export const FoundItem = ({ item, isChosen, onToggle }: FoundItemProps) => (
  <PressArea
    role="checkbox"
    aria-checked={isChosen}
    aria-label={itemNameOf(item)}
    onPress={onToggle}
    style={[styles.row, styles.card]}
  >
    <View {...inert(true)}>
      <Checkbox
        checked={isChosen}
        unCheckedColor={themes.$colorTextPlaceholder}
        accessibilityLabel={undefined}
      />
    </View>
    <Product item={item} />
  </PressArea>
);

/**
 * Not pressable as a whole, so that an item can only be removed with its button.
 */
export function ChosenItem({ item, onRemove }: { item: ItemSummary; onRemove: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      <Product item={item}>
        <IconButton
          icon="delete"
          label={formatMessage({ id: 'common.action.delete', defaultMessage: '删除' })}
          onPress={onRemove}
          iconStyle={styles.bin}
        />
      </Product>
    </View>
  );
}

/**
 * Returns a fragment, so the picture, the texts and the children become direct children of the
 * caller's row and get its gap and alignment. The texts take the free width, which pushes the
 * children to the end.
 */
const Product = ({ item, children }: { item: ItemSummary; children?: ReactNode }) => (
  <>
    <ProductImage src={item.mainImage} size={68} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {itemNameOf(item)}
      </Text>
      <Price item={item} wrapStyle={styles.price} />
    </View>
    {children}
  </>
);

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  card: {
    marginBottom: 8,
    paddingHorizontal: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  picture: { borderRadius: 4 },
  texts: { flex: 1, gap: 8 },
  name: { text: 'body' },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  bin: { color: '$colorTextNote' },
});
