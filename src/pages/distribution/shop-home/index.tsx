/*
 * Shows a shop in one of several forms: a notice that it can't be found, a notice that it's
 * closed, a single page with a cart button, or tabs below a search header. ShopHome loads the shop
 * and chooses the form. The type of the shop decides on the frame, and its status only on what's
 * inside. While the shop is still unknown, the tabs already work with the id from the route. Panes
 * holds the selected tab, which starts from selectKey and goes back to it when the user returns.
 */
import { useState } from 'react';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { needed, oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { OfferRetry } from '@/app/shell/start-over';
import { IconButton } from '@/components/icon/icon-button';
import { ViewMoreModal } from '@/components/more-sheet/view-more-modal';
import { PageScroll } from '@/components/scroll/page-scroll';
import { ActivityText } from '@/components/search/activity-text';
import { FilterQuick } from '@/components/search/filter-quick';
import { FilterSort } from '@/components/search/filter-sort';
import { ItemList } from '@/components/search/item-list';
import { SearchProvider } from '@/components/search/search-context';
import { SearchHeader } from '@/components/search/search-header';
import { searchParams } from '@/components/search/search-params';
import { useShopSort } from '@/components/search/use-shop-sort';
import { BusinessDesignPage } from '@/design/business-design-page';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { NavigationService, useReturn } from '@/platform/navigation';
import { getApiItemShopShopQuery } from '@/services/item';
import type { Shop } from '@/services/types/item';
import { SHOP_TYPE } from '@/utils/constants/items';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { ShopInfoCard } from '../shop-info-card';
import { ShopNotFound } from '../shop-not-found';
import { ShopTabBar } from './shop-tab-bar';

/**
 * The search parameters belong to the route because the items tab shows search results. Sorting in
 * the shop's search opens this page with the keyword and the order.
 */
export const params = {
  ...searchParams,
  shopId: needed(text),
  /** The initial tab. */
  selectKey: oneOf('home', 'item', 'category'),
};

/** Shows a header without a title. */
const NO_TITLE = ' ';

/** Shows a shop of the mall: its home page, its items and its categories. */
export default function ShopHome() {
  const { shopId = '' } = useRouteParams(params);
  // Without an id the query gets no arguments, instead of the id 0 that Number('') would give.
  // isOnShow is for a shop that closes while another page covers this one: coming back shows it as
  // closed.
  const {
    answer: shop,
    error,
    refresh,
  } = useRecord(getApiItemShopShopQuery, shopId ? { id: Number(shopId) } : undefined, {
    isOnShow: true,
    showsCached: true,
    hasToast: true,
  });
  const sort = useShopSort();
  // False while the shop is unknown, so the notice appears only once the status is CLOSE.
  const isClosed = shop?.status === 'CLOSE';
  // Other errors, and a final refusal while there still is a shop to show, go on to the branches
  // below.
  if (!shop && error?.refusal === 'final') {
    return (
      <PageContainer title={NO_TITLE} trackTitle="店铺页">
        <OfferRetry value={refresh}>
          <ShopNotFound reason={error.message} />
        </OfferRetry>
      </PageContainer>
    );
  }
  // A shop with same-day delivery has a single page and its own cart.
  if (shop?.shopType === SHOP_TYPE.o2o) {
    // This branch has no SearchProvider and no search header, so a closed shop of this type shows
    // the notice alone.
    return (
      <PageContainer title={NO_TITLE} trackTitle="店铺页">
        {isClosed ? <Closed /> : <SameDayShop shopId={shopId} />}
      </PageContainer>
    );
  }
  // The provider encloses the header and the panes, because the filters and the list of the items
  // tab belong to the same search. A new order goes to `sort`, which opens the items tab.
  return (
    <PageContainer trackTitle="店铺页">
      <SearchProvider onSort={sort}>
        <ShopSearchHeader />
        {isClosed ? <Closed /> : <Panes shopId={shopId} shop={shop} />}
      </SearchProvider>
    </PageContainer>
  );
}

/**
 * The page has the same path as the home tab of other shops. The button passes the shop and the
 * business type, so that Cart opens for this shop alone.
 */
function SameDayShop({ shopId }: { shopId: string }) {
  const { formatMessage } = useIntl();
  return (
    <>
      <DesignedPane path={`/shops/${shopId}/index`} />
      <IconButton
        icon="icon-shopping-bag-fill"
        size={24}
        label={formatMessage({ id: 'common.viewMoreModal.cartBtn', defaultMessage: '购物车' })}
        onPress={() => NavigationService.navigate('Cart', { shopId, businessType: 'O2O' })}
        style={styles.cart}
      />
    </>
  );
}

/**
 * `shop` is undefined until it has loaded. The items tab then leaves out the card, but shows the
 * filters and the list.
 */
function Panes({ shopId, shop }: { shopId: string; shop?: Shop }) {
  const { selectKey = 'home' } = useRouteParams(params);
  // selectKey counts here only for the first render. After that, a press on a tab or a return to
  // the page sets the selection.
  const [selected, select] = useState(selectKey);
  // Without a selectKey, a user who left from 分类 finds 首页 selected on return.
  useReturn(() => select(selectKey));
  return (
    <ShopTabBar
      selected={selected}
      onSelect={select}
      items={[
        {
          key: 'home',
          title: { id: 'shop.basic.homePage', defaultMessage: '首页' },
          icon: 'icon-outlet',
          selectedIcon: 'icon-outlet-fill',
          screen: <DesignedPane path={`/shops/${shopId}/index`} />,
        },
        {
          key: 'item',
          title: { id: 'shop.basic.item', defaultMessage: '商品' },
          icon: 'icon-shopping-bag',
          selectedIcon: 'icon-shopping-bag-fill',
          screen: (
            <>
              {shop ? <ShopInfoCard shopInfo={shop} /> : null}
              <FilterSort />
              <FilterQuick />
              <ActivityText />
              <ItemList itemCols={2} />
            </>
          ),
        },
        {
          key: 'category',
          title: { id: 'shop.basic.classification', defaultMessage: '分类' },
          icon: 'icon-category',
          selectedIcon: 'icon-category-fill',
          screen: <DesignedPane path={`/shops/${shopId}/categories`} />,
        },
      ]}
    />
  );
}

/**
 * The home and category tabs differ only in their path. React would keep the scroller between them
 * if ShopTabBar didn't give its pane a key.
 */
const DesignedPane = ({ path }: { path: string }) => (
  <PageScroll>
    <BusinessDesignPage path={path} />
  </PageScroll>
);

/**
 * Holds the state of the menu itself, so opening the menu doesn't render the panes again.
 */
function ShopSearchHeader() {
  const { formatMessage } = useIntl();
  const [isMoreOpen, showMore] = useState(false);
  return (
    <>
      <SearchHeader
        isWhite
        placeholder={formatMessage({ id: 'shop.search', defaultMessage: '请输入关键字' })}
      >
        <IconButton
          icon="more"
          size={24}
          label={formatMessage({ id: 'shop.more', defaultMessage: '更多' })}
          onPress={() => showMore(true)}
        />
      </SearchHeader>
      <ViewMoreModal
        visible={isMoreOpen}
        btns={['message', 'home', 'cart', 'collect', 'history']}
        onClose={() => showMore(false)}
      />
    </>
  );
}

/**
 * Replaces only the content, so a shop with tabs keeps its search header when it's closed.
 */
const Closed = () => (
  <Empty
    imgOpt={{ img: require('@/images/empty/shop-closed.png'), width: 120, height: 120 }}
    emptyLabel={<FormattedMessage id="shop.basic.emptyShop" defaultMessage="店铺已关闭" />}
  />
);

/**
 * The radius is half of the 50 by 50 size, which makes the button round. Its absolute position
 * lets it float over the page.
 */
const styles = createStyle({
  cart: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    width: 50,
    height: 50,
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.1)',
    borderRadius: 25,
    backgroundColor: '$white',
  },
});
