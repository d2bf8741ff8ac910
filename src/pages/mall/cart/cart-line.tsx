/*
 * Renders one cart line and turns gestures on it into calls: a swipe offers deletion, the checkbox
 * reports a tick, and the small buttons open a sheet through the cart context. `CartLineRow`
 * chooses the outer container, and `Content` fills it with the same columns for ordinary, given
 * and unavailable lines. What a line shows depends on three things: `isInvalid`, whether it is a
 * gift or add-on, and whether `isMarked` is defined. The row keeps no state itself; the open
 * delete button is tracked by the parent through `onSwipe` and `isClosed`.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { ProductImage } from '@/components/image/product-image';
import { openItem } from '@/components/product/open-item';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { inert } from '@/kit/inert';
import { PressArea } from '@/kit/press-area';
import { SwipeAction } from '@/kit/swipe-action/swipe-action';
import type { CartLine } from '@/services/types/trade/cart';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { createStyle, themes } from '@/utils/theme';
import { useCart } from './cart-context';
import { isGiftOrAddOn } from './cart-lines';
import { invalidTipOf, pictureTagOf } from './line-labels';
import { LinePrice } from './line-price';
import { getPromotionInfo } from './line-promotions';
import { PromotionTag } from './promotion-tag';

interface CartLineRowProps {
  line: CartLine;
  isInvalid?: boolean;
  /** Whether the line is marked. Undefined outside edit mode. */
  isMarked?: boolean;
  /**
   * Takes a list because a shop's checkbox shares this callback. A row passes just its own line.
   */
  onTick: (lines: CartLine[], isTicked: boolean) => void;
  /** Closes this line's delete button, because another line's is open. */
  isClosed: boolean;
  onSwipe: (id: number) => void;
}

/**
 * `memo` compares props shallowly, so a row skips rendering only while the parent passes the same
 * `line` object and the same callbacks. Changes of the cart context still reach it through
 * `useCart`.
 */
export const CartLineRow = memo(function CartLineRow(props: CartLineRowProps) {
  const { formatMessage } = useIntl();
  const { line, isClosed, onSwipe } = props;
  const { remove } = useCart();
  const content = <Content {...props} />;
  // A line given by a campaign can't be deleted by swiping, so it gets a plain view with its own
  // background instead of the swipe container.
  if (isGiftOrAddOn(line)) return <View style={[styles.row, styles.given]}>{content}</View>;
  // Opening reports the id to the parent, which then renders the previously open row with
  // `isClosed` true. That is how two rows stay in step without knowing each other.
  return (
    <SwipeAction
      autoClose
      close={isClosed}
      onOpen={() => onSwipe(line.id)}
      buttonWidth={64}
      right={[
        {
          text: formatMessage({ id: 'trade.cart.table.deleteBtn', defaultMessage: '删除' }),
          style: styles.delete,
          textStyle: styles.deleteText,
          onPress: () => remove([line]),
        },
      ]}
      contentStyle={styles.row}
    >
      {content}
    </SwipeAction>
  );
});

/**
 * The tick column is rendered even when it is empty, as for gifts, so pictures stay aligned. In
 * edit mode `isMarked` is a boolean: it replaces the selection, even when false, and lifts the
 * `isEnabled` restriction, so a line that can't be ordered can still be marked.
 */
function Content({ line, isInvalid = false, isMarked, onTick }: CartLineRowProps) {
  // The default lets a line without an `item` render with an empty name instead of throwing on the
  // reads below.
  const { item = {}, sku } = line;
  const open = () => openItem({ id: item.id, shopId: line.shop?.id, businessTypeDict: item.businessType });
  return (
    <>
      <View style={styles.tick}>
        {isInvalid ? (
          <FormattedMessage id="trade.cart.table.expiredLabel" defaultMessage="失效" style={styles.expired} />
        ) : isGiftOrAddOn(line) ? null : (
          <Checkbox
            checked={isMarked ?? !!line.isSelected}
            disabled={isMarked === undefined && line.isEnabled === false}
            onChange={isTicked => onTick([line], isTicked)}
            accessibilityLabel={item.itemName}
            style={styles.box}
          />
        )}
      </View>
      {/* The name opens the same page, so screen readers skip the picture. */}
      <View {...inert(true)}>
        <PressArea onPress={open} dims={false}>
          <ProductImage
            src={sku?.image || item.mainImage}
            size={72}
            style={[styles.picture, isInvalid && styles.faded]}
          />
          {isInvalid ? null : <PictureTag line={line} />}
        </PressArea>
      </View>
      <View style={styles.info}>
        <PressArea onPress={open}>
          <Text numberOfLines={1} style={[styles.name, isInvalid && styles.grey]}>
            {item.itemName}
          </Text>
        </PressArea>
        <Labels line={line} />
        <Choices line={line} isInvalid={isInvalid} />
        {isInvalid ? (
          <Obstacle line={line} />
        ) : (
          <>
            <Promotion line={line} />
            <LinePrice line={line} />
          </>
        )}
      </View>
    </>
  );
}

/** Shows the variant and the promotions of a line, with buttons to change them. */
function Choices({ line, isInvalid }: { line: CartLine; isInvalid: boolean }) {
  const { locale } = useIntl();
  const { openSheet } = useCart();
  // Controls the look of the variant: a fixed one loses its box and arrow.
  const isFixed = isInvalid || isGiftOrAddOn(line);
  // The attributes 枫叶红 and 20英寸 become "枫叶红；20英寸" in Chinese and are joined with ", " in other
  // locales. Missing attributes give undefined and an empty list gives an empty string; both hide
  // the button below.
  const values = line.sku?.attributes?.map(({ attrVal }) => attrVal).join(locale === 'zh-CN' ? '；' : ', ');
  // The length is tested with a ternary rather than `&&`, because an empty list would otherwise
  // yield a bare 0, which React Native can't render outside a `Text`.
  return (
    <View style={styles.choices}>
      {values ? (
        <PressArea
          hitSlop={8}
          onPress={() => openSheet('variant', line)}
          style={[styles.values, !isFixed && styles.valuesBox]}
        >
          <Text numberOfLines={1} style={[styles.note, isInvalid && styles.grey]}>
            {values}
          </Text>
          {isFixed ? null : <Icon type="down" size={10} color={themes.$colorBtnText} />}
        </PressArea>
      ) : null}
      {!isInvalid && line.optionalCampaignList?.length ? (
        <PressArea hitSlop={8} onPress={() => openSheet('promotions', line)} style={styles.promotions}>
          <FormattedMessage
            id="trade.cart.table.changePromotionLabel"
            defaultMessage="换促销"
            style={styles.note}
          />
          <Icon type="down" size={12} color={themes.$colorBtnText} />
        </PressArea>
      ) : null}
    </View>
  );
}

/**
 * Takes the place of promotion and price on an unavailable line. A line without a known reason
 * shows nothing here.
 */
function Obstacle({ line }: { line: CartLine }) {
  const tip = invalidTipOf(line);
  return tip ? <FormattedMessage {...tip} style={styles.note} /> : null;
}

function Promotion({ line }: { line: CartLine }) {
  // A promotion without `playTags` is left out entirely, even if it has a description.
  const { selectedPlatformPromo: promotion } = getPromotionInfo(line);
  return promotion?.playTags ? (
    <View style={styles.promotion}>
      <PromotionTag>{promotion.playTags}</PromotionTag>
      <Text numberOfLines={1} style={styles.promotionText}>
        {promotion.playDescription}
      </Text>
    </View>
  ) : null;
}

function PictureTag({ line }: { line: CartLine }) {
  const tag = pictureTagOf(line);
  // The colour comes with the tag and is placed last in the style array, where it wins over the
  // shared style.
  return tag ? (
    <FormattedMessage {...tag.text} style={[styles.pictureTag, { backgroundColor: tag.bgColor }]} />
  ) : null;
}

const Labels = ({ line: { isPaidMemberPrice, item } }: { line: CartLine }) => {
  const isService = item?.businessType === ITEM_BUSINESS_TYPE_DICT.service;
  // Returning null matters for the layout: an empty view would still take up a `gap` in the info
  // column.
  if (!isPaidMemberPrice && !isService) return null;
  return (
    <View style={styles.labels}>
      {isPaidMemberPrice ? (
        <FormattedMessage
          id="trade.cart.productLabel.memberPrice"
          defaultMessage="会员价"
          style={[styles.label, styles.memberLabel]}
        />
      ) : null}
      {isService ? (
        <FormattedMessage
          id="trade.cart.productLabel.serviceLabel"
          defaultMessage="过期自动退"
          style={styles.label}
        />
      ) : null}
    </View>
  );
};

/**
 * The tick column is 72 high like the picture, which centres the checkbox beside it. `marginLeft:
 * 'auto'` keeps the promotion button at the right edge even when a line has no variant, and
 * `flexShrink` lets long variant values give way to it.
 */
const styles = createStyle({
  row: { flexDirection: 'row', paddingVertical: 12, paddingRight: 12, backgroundColor: '$white' },
  given: { backgroundColor: '$undoneBackground' },
  delete: { backgroundColor: '$primaryColor' },
  deleteText: { text: 'body', color: '$white' },
  tick: { alignItems: 'center', justifyContent: 'center', minWidth: 40, height: 72 },
  box: { paddingVertical: 10, paddingLeft: 12 },
  expired: {
    text: 'tiny',
    marginHorizontal: 6,
    paddingHorizontal: 4,
    borderRadius: 2,
    color: '$white',
    backgroundColor: '$colorIconAssist',
    overflow: 'hidden',
  },
  picture: { borderRadius: '$radius_sm' },
  faded: { opacity: 0.5 },
  pictureTag: {
    text: 'tiny',
    position: 'absolute',
    right: 0,
    bottom: 0,
    minWidth: 32,
    paddingHorizontal: 4,
    borderTopLeftRadius: 4,
    borderBottomRightRadius: 4,
    color: '$white',
    textAlign: 'center',
    overflow: 'hidden',
  },
  info: { flex: 1, gap: 4, marginLeft: 10 },
  name: { text: 'body' },
  grey: { color: '$colorTextNote' },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  label: {
    text: 'tiny',
    paddingHorizontal: 4,
    borderRadius: 2,
    color: '$primaryColor',
    backgroundColor: '$primaryBackground',
    overflow: 'hidden',
  },
  memberLabel: { color: '$vipTextColor', backgroundColor: '$vipColor' },
  choices: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  values: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 4, minHeight: 20 },
  valuesBox: { maxWidth: 140, paddingHorizontal: 6, borderRadius: 4, backgroundColor: '$panelBackground' },
  note: { text: 'note', flexShrink: 1 },
  promotions: { flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 'auto' },
  promotion: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingRight: 4,
    borderRadius: 2,
    backgroundColor: '$undoneBackground',
  },
  promotionText: { text: 'note', flex: 1 },
});
