/*
 * Renders the cart as a tree by mutual recursion: `CartGroups` starts it with the valid shops and
 * the unavailable part, `Group` chooses the markup for one node, and `Groups` hands the children
 * back to `Group`. The id of the swiped line is held at the top and passed down, so opening one
 * delete button closes another. Ticks go the other way: a row or a shop head reports the affected
 * lines through `onTick`, and the caller decides whether that means selecting or marking.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Section } from '@/components/page/section';
import { WhenNear } from '@/components/scroll/page-scroll';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type {
  Cart,
  CartCampaignGroup,
  CartLine,
  CartLineGroup,
  CartShopGroup,
} from '@/services/types/trade/cart';
import { createStyle } from '@/utils/theme';
import { CampaignBanner } from './campaign-banner';
import { useCart } from './cart-context';
import { CartLineRow } from './cart-line';
import { getCheckboxProps, invalidGroupOf, isLine, linesIn, validGroupOf } from './cart-lines';
import { PlatformPromotions } from './platform-promotions';
import { ShopHead } from './shop-head';

interface Ticks {
  /** Ids of the lines marked in edit mode. */
  marks?: ReadonlySet<number>;
  onTick: (lines: CartLine[], isTicked: boolean) => void;
}

/** Shows the cart's lines by shop and campaign, then the unavailable ones. */
export function CartGroups({ content, ...ticks }: Ticks & { content: Cart }) {
  const { clear } = useCart();
  /** Id of the line whose delete button is open. */
  const [swiped, setSwiped] = useState<number>();
  const common = { ...ticks, swiped, onSwipe: setSwiped };
  const shops = validGroupOf(content)?.children ?? [];
  const invalid = invalidGroupOf(content);
  // Flattened once, because the list decides whether the section appears and is also what `clear`
  // receives.
  const unavailable = linesIn(invalid);
  // The height passed for a shop is an estimate from its line count: two lines give 44 + 112 * 2 =
  // 268. Shops at index 0 to 2 count as first.
  return (
    <>
      {shops.length ? (
        <PlatformPromotions
          campaigns={content.group?.hitPlatformCampaignList}
          coupons={content.group?.platformCartCouponList}
        />
      ) : null}
      {shops.map((group, index) => (
        <WhenNear
          key={keyOf(group)}
          isFirst={index < 3}
          keepsMounted
          height={44 + 112 * linesIn(group).length}
        >
          <Section isFull>
            <Group group={group} {...common} />
          </Section>
        </WhenNear>
      ))}
      {unavailable.length ? (
        <Section isFull>
          <View style={styles.head}>
            <FormattedMessage
              id="trade.cart.table.invalidTitle"
              defaultMessage="失效商品"
              role="heading"
              style={styles.title}
            />
            <PressArea hitSlop={12} onPress={() => clear(unavailable)}>
              <FormattedMessage
                id="trade.cart.table.clearInvalidBtn"
                defaultMessage="清除失效商品"
                style={styles.link}
              />
            </PressArea>
          </View>
          <Groups groups={invalid?.children} isInvalid {...common} />
        </Section>
      ) : null}
    </>
  );
}

type AnyGroup = CartShopGroup | CartCampaignGroup | CartLineGroup;

/**
 * The type is part of the key because a shop and a campaign may share an id. Lines are checked
 * first, since inside a campaign they may have no `type` to build a key from.
 */
function keyOf(group: AnyGroup) {
  if (isLine(group)) return `line ${group.cartLine?.id}`;
  return `${group.type} ${group.type === 'SHOP' ? group.shop?.id : group.cartCampaign?.id}`;
}

interface CommonProps extends Ticks {
  isInvalid?: boolean;
  swiped?: number;
  onSwipe: (id: number) => void;
}

/** Shows groups with separators between them. Those below a line are indented. */
const Groups = ({ groups = [], ...common }: CommonProps & { groups?: AnyGroup[] }) =>
  groups.map((group, index) => {
    // A separator depends on the group before it, so the first group gets none, and neither does
    // one that follows a shop.
    const previous = groups[index - 1];
    return (
      <Fragment key={keyOf(group)}>
        {previous && previous.type !== 'SHOP' ? (
          <View style={[styles.separator, isLine(previous) && styles.indented]} />
        ) : null}
        <Group group={group} {...common} />
      </Fragment>
    );
  });

interface GroupProps extends CommonProps {
  group: AnyGroup;
}

function Group({ group, ...common }: GroupProps) {
  const { isInvalid, marks, onTick, swiped, onSwipe } = common;
  if (isLine(group)) {
    const { cartLine: line } = group;
    if (!line) return null;
    // A boolean instead of the id keeps this prop unchanged for rows that a swipe doesn't concern,
    // so the memoized row can skip rendering. While nothing is swiped, it is true for each line.
    const isClosed = swiped !== line.id;
    return (
      <CartLineRow
        line={line}
        isInvalid={isInvalid}
        isClosed={isClosed}
        onSwipe={onSwipe}
        onTick={onTick}
        isMarked={marks?.has(line.id)}
      />
    );
  }
  const children = <Groups groups={group.children} {...common} />;
  if (group.type === 'CAMPAIGN') {
    return (
      <>
        {group.cartCampaign ? <CampaignBanner campaign={group.cartCampaign} group={group} /> : null}
        {children}
      </>
    );
  }
  const lines = linesIn(group);
  const { checked, disabled } = getCheckboxProps(group);
  // Stays undefined outside edit mode, so that `??` below falls back to the selection in the cart.
  // The length check is needed because `every` is true for an empty list.
  const isMarked = marks && lines.length > 0 && lines.every(({ id }) => marks.has(id));
  return (
    <>
      <ShopHead
        group={group}
        box={
          isInvalid
            ? undefined
            : { checked: isMarked ?? checked, disabled, onChange: isTicked => onTick(lines, isTicked) }
        }
      />
      {children}
    </>
  );
}

const styles = createStyle({
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: '$colorBorder' },
  indented: { marginLeft: 46 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '$colorBorder',
  },
  title: { text: 'title' },
  link: { text: 'link' },
});
