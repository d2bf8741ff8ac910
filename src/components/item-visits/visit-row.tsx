import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { PressArea } from '@/kit/press-area';
import { SwipeAction } from '@/kit/swipe-action/swipe-action';
import type { ItemVisit } from '@/services/types/item-visit';
import { createStyle, themes } from '@/utils/theme';
import { ProductImage } from '../image/product-image';
import { Price } from '../price/price';
import { itemNameOf } from '../product/item-name';

interface VisitRowProps {
  visit: ItemVisit;
  /** Undefined unless the list is in edit mode. */
  selected?: boolean;
  onToggle: () => void;
  onOpenItem: () => void;
  onDelete: () => void;
  /** Closes the swipe action, because another row is open. */
  isClosed: boolean;
  onSwipeOpen: () => void;
}

export function VisitRow({
  visit,
  selected,
  onToggle,
  onOpenItem,
  onDelete,
  isClosed,
  onSwipeOpen,
}: VisitRowProps) {
  const { formatMessage } = useIntl();
  const name = itemNameOf(visit);
  const { advertise, mainImage, isItemDelete, inStock } = visit;
  const isEdited = selected !== undefined;
  return (
    <SwipeAction
      autoClose
      close={isClosed}
      onOpen={onSwipeOpen}
      buttonWidth={60}
      right={[
        {
          text: formatMessage({ id: 'member.myCollection.delete', defaultMessage: '删除' }),
          style: styles.delete,
          textStyle: styles.deleteText,
          onPress: onDelete,
        },
      ]}
      contentStyle={styles.row}
      style={styles.box}
    >
      {isEdited ? (
        <Checkbox
          checked={selected}
          unCheckedColor={themes.$colorTextPlaceholder}
          onChange={onToggle}
          accessibilityLabel={name}
          style={styles.choice}
        />
      ) : null}
      <PressArea
        role={isEdited ? 'none' : 'button'}
        accessible={!isEdited}
        tabIndex={isEdited ? -1 : 0}
        onPress={isEdited ? onToggle : onOpenItem}
        style={({ pressed }) => [styles.card, pressed && !isEdited && styles.pressed]}
      >
        <View>
          <ProductImage src={mainImage} size={88} style={[styles.picture, isItemDelete && styles.faded]} />
          {isItemDelete ? (
            <FormattedMessage
              id="trade.cart.table.expiredLabel"
              defaultMessage="失效"
              numberOfLines={1}
              adjustsFontSizeToFit
              style={styles.expired}
            />
          ) : null}
        </View>
        <View style={styles.texts}>
          <View>
            <Text
              numberOfLines={2}
              style={[styles.name, inStock === 0 && styles.soldOut, isItemDelete && styles.gone]}
            >
              {name}
            </Text>
            {advertise ? (
              <Text numberOfLines={1} style={[styles.advertise, inStock === 0 && styles.faint]}>
                {advertise}
              </Text>
            ) : null}
          </View>
          <Price
            item={visit}
            lowPriceColor={isItemDelete ? themes.$colorTextAssist : themes.$primaryColor}
            wrapStyle={styles.price}
          />
        </View>
      </PressArea>
    </SwipeAction>
  );
}

const styles = createStyle({
  box: { marginBottom: 8, borderRadius: '$radius_common' },
  row: { flexDirection: 'row', minHeight: 104, borderRadius: '$radius_common', backgroundColor: '$white' },
  delete: { backgroundColor: '$primaryColor' },
  deleteText: { text: 'body', color: '$white' },
  choice: { paddingLeft: 12 },
  card: { flex: 1, flexDirection: 'row', gap: 8, padding: 8 },
  pressed: { opacity: 0.6 },
  picture: { borderRadius: '$radius_common' },
  faded: { opacity: 0.4 },
  expired: {
    text: 'small',
    position: 'absolute',
    top: 0,
    left: 4,
    paddingHorizontal: 4,
    borderRadius: '$radius_sm',
    color: '$white',
    backgroundColor: '$colorIconAssist',
    overflow: 'hidden',
  },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { text: 'body', lineHeight: 18 },
  soldOut: { color: '$lightGray' },
  gone: { color: '$colorTextAssist' },
  advertise: { text: 'hint' },
  faint: { color: '$colorBtnBorder' },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
});
