/*
 * Builds the cart screen for one pair of business type and shop. Each `Cart` creates its own
 * store, and the store's answer combined with the pending changes becomes `content`, which feeds
 * the groups, the footer and the empty state. Ticks travel back to the store or, in edit mode,
 * into local marks, while removing, favorites and buying go through `useCartActions`. Components
 * further down get the store, the actions and the sheet opener from `CartContext`, so `CartTabs`
 * has to be rendered inside it.
 */
import { useRoute } from '@react-navigation/native';
import { memo, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useStore } from 'zustand';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Empty } from '@/app/shell/empty';
import { HeaderButton } from '@/app/shell/header-button';
import { loginIntercept } from '@/app/shell/login-intercept';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { flag, text, usePageUrl, useRouteParams } from '@/app/shell/route-params';
import { RecommendItems } from '@/components/product/recommend-items';
import { PageScroll } from '@/components/scroll/page-scroll';
import type { GatherOrder } from '@/components/search/search-params';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { Tabs } from '@/kit/tabs/tabs';
import { NavigationService } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import type { CartLine } from '@/services/types/trade/cart';
import type { CartScope } from '@/utils/cart-params';
import { CART_LINE_TAG } from '@/utils/constants/cart';
import { SHOP_TYPE } from '@/utils/constants/items';
import { reuseUnchanged, useRefetch } from '@/utils/hooks/use-refetch';
import { createStyle } from '@/utils/theme';
import { CartContext, type LineSheet, useCart } from './cart-context';
import { CartFooter } from './cart-footer';
import { CartGroups } from './cart-groups';
import { linesIn, validGroupOf, withPending } from './cart-lines';
import { createCart } from './cart-store';
import { PromotionSheet } from './promotion-sheet';
import { RegionChoice } from './region-choice';
import { useCartActions } from './use-cart-actions';
import { VariantSheet } from './variant-sheet';

export const params = { businessType: text, shopId: text, isSmallCart: flag };

/** Shopping cart, as a page and as a tab of the mall. */
export default function CartPage() {
  // `isSmallCart` is left out of the key below, so a change of it alone only alters the title and
  // keeps the store, the marks and the open sheet.
  const { businessType, shopId, isSmallCart } = useRouteParams(params);
  // The key resets the state when another cart is opened.
  return (
    <Cart key={`${businessType} ${shopId}`} scope={{ businessType, shopId }} isSmallCart={isSmallCart} />
  );
}

function Cart({ scope, isSmallCart }: { scope: CartScope; isSmallCart?: boolean }) {
  const { formatMessage } = useIntl();
  // The cast is not checked at run time. The name is also the target of the tabs' navigation, so
  // switching carts stays on the route the page was opened with.
  const screen = useRoute().name as GatherOrder['prevScreen'];
  const isInTab = screen === 'AliasTabCart';
  // The initializer runs once per mount and ignores later values of `scope`. It therefore depends
  // on the key in `CartPage` to get a fresh store for another cart.
  const [cart] = useState(() => createCart(scope));
  const { cart: answer, region, error, pending } = useStore(cart.store);
  const last = useRef<typeof answer>(undefined);
  // Pending changes are laid over the raw answer each time, not over the previous content, so none
  // is applied twice. The ref then keeps the result for `reuseUnchanged` to compare with on the
  // next pass. When there is no answer, the ref is cleared too.
  const content = useMemo(() => {
    last.current = answer && reuseUnchanged(last.current, withPending(answer, pending));
    return last.current;
  }, [answer, pending]);
  // Only the valid group counts here, so "tick all" and the marks of edit mode work on its lines
  // alone.
  const lines = linesIn(validGroupOf(content));
  // The total count wins over the children: a count of 0 means empty even with 2 children, and the
  // children's length matters only if the count is missing. Without content this is true as well,
  // which hides the edit button and the footer until the first answer.
  const isEmpty = !(content?.group?.totalLineCnt ?? content?.group?.children?.length);

  // The arrow function delays the lookup of `load`, which is declared below; passing `load` itself
  // would throw a ReferenceError. `cart.forget` is handed over detached, like `cart.flush` and
  // `cart.settle`, so these methods must not rely on `this`.
  const refetching = useRefetch({ refetch: () => load(), clear: cart.forget, isOnShow: true });
  // The first load, the refetch and the refresh of `RecordView` share this function, so
  // `refetching` hears of the request before it starts.
  const load = usePersistFn(() => {
    refetching.onRequest();
    return cart.load();
  });
  // `cart` keeps its identity for the whole mount, so this loads once, and React calls
  // `cart.flush` as the cleanup when the component goes away.
  useEffect(() => {
    load();
    return cart.flush;
  }, [cart]);

  /** Ids of the lines marked in edit mode. Undefined outside it. */
  const [marks, setMarks] = useState<ReadonlySet<number>>();
  // Filtering the current lines drops marks whose lines have since left the cart. The footer's
  // handlers for removing and favorites do nothing when this list is empty.
  const marked = lines.filter(line => marks?.has(line.id) && line.cartLineSourceDict !== CART_LINE_TAG.gift);
  const tick = usePersistFn((ticked: CartLine[], isTicked: boolean) => {
    if (!marks) return cart.select(ticked, isTicked);
    const ids = ticked.map(({ id }) => id);
    setMarks(new Set(isTicked ? [...marks, ...ids] : [...marks].filter(id => !ids.includes(id))));
  });

  const { run, isRunning, remove, clear, moveToFavorites, buy } = useCartActions(cart, scope);
  // One state serves both sheets, so opening one closes the other. It holds the line as it was at
  // the moment of opening; a later load doesn't replace it.
  const [sheet, setSheet] = useState<{ what: LineSheet; line: CartLine }>();
  const lineFor = (what: LineSheet) => (sheet?.what === what ? sheet.line : undefined);
  // Memoized so that a tick or a new answer doesn't by itself re-render everything that reads the
  // context. `setSheet` is missing from the dependencies because React keeps state setters stable.
  const context = useMemo(
    () => ({
      cart,
      scope,
      screen,
      run,
      remove,
      clear,
      openSheet: (what: LineSheet, line: CartLine) => setSheet({ what, line }),
    }),
    [cart, scope, screen, run, remove, clear],
  );

  const name = formatMessage({ id: 'trade.cart.pageTitle', defaultMessage: '购物车' });
  const place = region ? <RegionChoice region={region} /> : null;
  // Entering edit mode starts with an empty set, and leaving it discards the marks.
  const editButton = isEmpty ? null : (
    <HeaderButton onPress={() => setMarks(marks ? undefined : new Set())}>
      {marks
        ? formatMessage({ id: 'trade.cart.completeBtn', defaultMessage: '完成' })
        : formatMessage({ id: 'trade.cart.editBtn', defaultMessage: '编辑' })}
    </HeaderButton>
  );
  const bag = formatMessage({ id: 'trade.cart.bag', defaultMessage: '购物袋' });
  return (
    <CartContext value={context}>
      <PageContainer
        trackTitle={name}
        forceInset={isInTab ? { bottom: 'never' } : undefined}
        {...(isInTab
          ? { leftContent: place ?? <View />, headerLeftStyle: styles.place }
          : { title: isSmallCart ? bag : (place ?? name) })}
        titleType="custom"
        rightContent={editButton}
        isHideChat
        isHideHome
      >
        <LoginHint />
        <CartTabs />
        <RecordView record={{ answer: content, loading: !content && !error, error, refresh: load }}>
          {shown => (
            <>
              <PageScroll onRefresh={cart.settle} contentStyle={styles.content}>
                {isEmpty ? <EmptyCart /> : <CartGroups content={shown} marks={marks} onTick={tick} />}
                <Recommended />
              </PageScroll>
              {isEmpty ? null : (
                <CartFooter
                  content={shown}
                  marks={marks}
                  onTickAll={isTicked => tick(lines, isTicked)}
                  onBuy={buy}
                  onRemove={() => marked.length && remove(marked)}
                  onFavorite={() => marked.length && moveToFavorites(marked)}
                />
              )}
            </>
          )}
        </RecordView>
        <PromotionSheet line={lineFor('promotions')} onClose={() => setSheet(undefined)} />
        <VariantSheet line={lineFor('variant')} onClose={() => setSheet(undefined)} />
        <Loading toast visible={isRunning} />
      </PageContainer>
    </CartContext>
  );
}

/** Items with same-day delivery have a separate cart. */
const CARTS = [
  { businessType: SHOP_TYPE.b2c, name: { id: 'trade.cart.bbc_shop', defaultMessage: '商城' } },
  { businessType: SHOP_TYPE.o2o, name: { id: 'trade.cart.o2o_send', defaultMessage: '当日达' } },
] as const;

/**
 * Must match the order of `CARTS`. A missing or unknown business type falls to the first tab.
 */
const indexOf = ({ businessType }: CartScope) => (businessType === SHOP_TYPE.o2o ? 1 : 0);

/**
 * The active tab follows from the scope, not from local state. A change navigates with another
 * `businessType`; once the route carries it, the key in `CartPage` changes and a new `Cart`
 * mounts.
 */
function CartTabs() {
  const { formatMessage } = useIntl();
  const { scope, screen } = useCart();
  // The cart of a single shop has no tabs.
  if (scope.shopId) return null;
  return (
    <Tabs
      type="segmentation"
      tabs={CARTS.map(({ name, businessType }) => ({ title: formatMessage(name), businessType }))}
      page={indexOf(scope)}
      onChange={(_, { businessType }) => NavigationService.navigate(screen, { businessType })}
      style={styles.tabs}
    />
  );
}

function LoginHint() {
  const { user } = useCommonData();
  // Without user data the login state is still unknown, so no hint appears. A user without an id
  // counts as not logged in.
  if (!user || user.id) return null;
  return (
    <View style={styles.hint}>
      <Button type="primary" size="small" capsule onPress={() => loginIntercept(true)} style={styles.login}>
        <FormattedMessage id="trade.cart.login.loginBtn" defaultMessage="登录" />
      </Button>
      <FormattedMessage
        id="trade.cart.login.tip"
        defaultMessage="当前未登录，登录后商品将合并到您的账号中"
        style={styles.hintText}
      />
    </View>
  );
}

function EmptyCart() {
  // The `void` below keeps the effect from returning the result of `forceRefresh`, since React
  // accepts only a cleanup function or undefined.
  const { forceRefresh } = useCommonData();
  // After the session has expired, the back end returns a visitor's cart. `LoginHint` then offers the login.
  useEffect(() => void forceRefresh(['user']), [forceRefresh]);
  return (
    <Empty
      imgOpt={{ img: require('@/images/empty/cart.png'), width: 220, height: 220 }}
      emptyLabel={<FormattedMessage id="trade.cart.emptyTip" defaultMessage="购物车没有商品喔" />}
      buttonText={
        <Button
          type="primary"
          size="small"
          capsule
          onPress={() => NavigationService.navigate('Home')}
          style={styles.shop}
        >
          <FormattedMessage id="trade.cart.goShoppingBtn" defaultMessage="随便逛逛" />
        </Button>
      }
      style={styles.empty}
    />
  );
}

/**
 * It takes no props, so `memo` spares the recommendations a new render whenever `Cart` renders,
 * for instance on each tick.
 */
const Recommended = memo(function Recommended() {
  const { url = '' } = usePageUrl();
  return (
    <RecommendItems
      pageType="cart"
      isExpose
      isIntelligent
      exposeProps={{ Um_Key_ComponentType: '推荐板块', Um_Key_ElementInfo: '相关推荐', Um_Key_Url: url }}
      nativeID="page-cart-cart-detail"
      wrapStyle={styles.recommended}
    />
  );
});

const styles = createStyle({
  place: { flexShrink: 1, paddingLeft: 12 },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 12,
    marginTop: 8,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  login: { minWidth: 60 },
  hintText: { text: 'note', flex: 1 },
  tabs: { marginHorizontal: 12, marginTop: 12, borderRadius: '$radius_common', overflow: 'hidden' },
  content: { gap: 8, padding: 12 },
  empty: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', paddingVertical: 32 },
  shop: { minWidth: 120, marginTop: 20 },
  recommended: { marginTop: 16 },
});
