import { useState } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { needed, oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { Icon, type IconName } from '@/components/icon/icon';
import { IconButton } from '@/components/icon/icon-button';
import { ViewMoreModal } from '@/components/more-sheet/view-more-modal';
import { ShopHead } from '@/components/product/shop-head';
import { PageScroll } from '@/components/scroll/page-scroll';
import { FilterQuick } from '@/components/search/filter-quick';
import { FilterSort } from '@/components/search/filter-sort';
import { ItemList } from '@/components/search/item-list';
import { SearchProvider } from '@/components/search/search-context';
import { searchParams } from '@/components/search/search-params';
import { BusinessDesignPage } from '@/design/business-design-page';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { getApiItemShopShopQuery } from '@/services/item';
import type { Shop } from '@/services/types/item';
import { SHOP_TYPE } from '@/utils/constants/items';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';

export const params = {
  ...searchParams,
  shopId: needed(text),
  /** The pane that shows first. */
  selectKey: oneOf('home', 'item', 'category'),
};

type Tab = 'home' | 'item' | 'category';

const TABS: { key: Tab; icon: IconName; chosenIcon: IconName; title: MessageDescriptor }[] = [
  {
    ...{ key: 'home', icon: 'icon-outlet', chosenIcon: 'icon-outlet-fill' },
    title: { id: 'shop.basic.homePage', defaultMessage: '首页' },
  },
  {
    ...{ key: 'item', icon: 'icon-shopping-bag', chosenIcon: 'icon-shopping-bag-fill' },
    title: { id: 'shop.basic.item', defaultMessage: '商品' },
  },
  {
    ...{ key: 'category', icon: 'icon-category', chosenIcon: 'icon-category-fill' },
    title: { id: 'shop.basic.classification', defaultMessage: '分类' },
  },
];

/** A shop of the mall: what it shows off, all its items, and its shelves. */
export default function ShopHome() {
  const { shopId = '', selectKey = 'home', keyword } = useRouteParams(params);
  const shop = useRecord(getApiItemShopShopQuery, shopId ? { id: Number(shopId) } : undefined, {
    showsLast: true,
  });
  // A search inside the shop comes back to this screen.
  const visit = `${shopId} ${selectKey} ${keyword ?? ''}`;
  return (
    <PageContainer trackTitle="店铺页">
      <SearchHeader shopId={shopId} keyword={keyword} />
      {shop.answer?.status === 'CLOSE' ? (
        <Closed />
      ) : (
        <SearchProvider>
          <Panes key={visit} shopId={shopId} shop={shop.answer} first={selectKey} />
        </SearchProvider>
      )}
    </PageContainer>
  );
}

function Panes({ shopId, shop, first }: { shopId: string; shop?: Shop; first: Tab }) {
  const { formatMessage } = useIntl();
  const [chosen, choose] = useState(first);
  const isSameDay = shop?.shopType === SHOP_TYPE.o2o;
  return (
    <>
      <View style={styles.pane}>
        {chosen === 'home' ? (
          <PageScroll>
            <BusinessDesignPage path={`/shops/${shopId}/index`} currentPageName={shop?.name} />
          </PageScroll>
        ) : null}
        {chosen === 'item' ? (
          <>
            {shop ? <ShopHead shop={shop} /> : null}
            <FilterSort />
            <FilterQuick />
            <ItemList itemCols={2} />
          </>
        ) : null}
        {chosen === 'category' ? (
          <BusinessDesignPage path={`/shops/${shopId}/categories`} currentPageName={shop?.name} />
        ) : null}
        {isSameDay ? (
          <IconButton
            icon="icon-shopping-bag-fill"
            label={formatMessage({ id: 'common.viewMoreModal.cartBtn', defaultMessage: '购物车' })}
            onPress={() => NavigationService.navigate('Cart', { shopId, businessType: 'O2O' })}
            style={styles.cart}
          />
        ) : null}
      </View>
      <View role="tablist" style={styles.tabs}>
        {TABS.map(({ key, icon, chosenIcon, title }) => {
          const isChosen = key === chosen;
          return (
            <PressArea
              key={key}
              role="tab"
              aria-selected={isChosen}
              onPress={() => choose(key)}
              style={styles.tab}
            >
              <Icon
                type={isChosen ? chosenIcon : icon}
                size={22}
                color={isChosen ? themes.$primaryColor : themes.$colorBtnText}
              />
              <Text style={[styles.title, isChosen && styles.chosen]}>{formatMessage(title)}</Text>
            </PressArea>
          );
        })}
      </View>
    </>
  );
}

function SearchHeader({ shopId, keyword }: { shopId: string; keyword?: string }) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const [isMoreOpen, showMore] = useState(false);
  const placeholder = formatMessage({ id: 'shop.search', defaultMessage: '请输入关键字' });
  return (
    <View style={[styles.header, { marginTop: top }]}>
      <IconButton
        icon="left"
        label={formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' })}
        onPress={() => NavigationService.pop()}
      />
      <PressArea
        role="link"
        reach={6}
        onPress={() => NavigationService.navigate('SearchPop', { keyword, shopId })}
        style={styles.search}
      >
        <Icon type="search" size={16} color={themes.$searchBarIconColor} />
        <Text numberOfLines={1} style={[styles.words, !keyword && styles.placeholder]}>
          {keyword || placeholder}
        </Text>
      </PressArea>
      <IconButton
        icon="more"
        label={formatMessage({ id: 'shop.more', defaultMessage: '更多' })}
        onPress={() => showMore(true)}
      />
      <ViewMoreModal
        visible={isMoreOpen}
        btns={['message', 'home', 'cart', 'collect', 'history']}
        onClose={() => showMore(false)}
      />
    </View>
  );
}

const Closed = () => (
  <Empty
    imgOpt={{ img: require('@/images/empty/orders.png'), width: 120, height: 120 }}
    emptyLabel={<FormattedMessage id="shop.basic.emptyShop" defaultMessage="店铺已关闭" />}
  />
);

const styles = createStyle({
  pane: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', height: 44, backgroundColor: '$white' },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '$colorBackground',
  },
  words: { text: 'body', flex: 1 },
  placeholder: { color: '$colorTextNote' },
  tabs: {
    flexDirection: 'row',
    minHeight: 50,
    borderTopWidth: 0.5,
    borderColor: '$colorBorder',
    backgroundColor: '$white',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  title: { text: 'tiny' },
  chosen: { color: '$primaryColor' },
  cart: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: '$white',
    boxShadow: '0px 2px 8px rgba(15, 32, 99, 0.2)',
  },
});
