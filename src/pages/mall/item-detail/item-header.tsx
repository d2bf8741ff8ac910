/*
 * Renders the top bar of the item page and, on request, tabs that fade in below it. It holds no
 * scroll state: the parent decides whether tabs show and which is active, and a pressed tab only
 * reports its key back for the parent to scroll. The cart button reads the item from the item
 * context, so the header has to be rendered inside its provider.
 */
import { useEffect, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { useCartCount } from '@/app/shell/common-data/use-cart-count';
import { Header, HomeButton } from '@/app/shell/header';
import { useWithLogin } from '@/app/shell/use-with-login';
import { IconButton } from '@/components/icon/icon-button';
import { useIntl } from '@/i18n/intl';
import { Badge } from '@/kit/badge/badge';
import { isNative } from '@/kit/platform';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { ITEM_BUSINESS_TYPE_DICT, SHOP_TYPE } from '@/utils/constants/items';
import { createStyle } from '@/utils/theme';
import { useItemDetail } from './item-context';

/** Sections to which the tabs scroll. */
const TABS = [
  { key: 'item', title: { id: 'trade.itemDetail.commodity', defaultMessage: '商品' } },
  { key: 'detail', title: { id: 'trade.itemDetail.forMoreInformation', defaultMessage: '详情' } },
] as const;

interface ItemHeaderProps {
  /** Set once the pictures are scrolled out of view. */
  showTab?: boolean;
  /**
   * Wider than the keys of the tabs, because the layout also passes the shop section. No tab is
   * highlighted then.
   */
  activeTab?: string;
  handleChangeTab?: (tab: (typeof TABS)[number]['key']) => void;
}

/** Header with buttons for Back, Home and the cart, and with tabs for the sections of the page. */
export function ItemHeader({ showTab, activeTab, handleChangeTab }: ItemHeaderProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.header}>
      <Header
        title={formatMessage({ id: 'itemDetail.title', defaultMessage: '商品详情' })}
        isHideChat
        isHideHome
        rightContent={
          <>
            <CartButton />
            <HomeButton />
          </>
        }
        headerStyle={styles.bar}
      />
      {showTab ? <Tab activeTab={activeTab} onChange={handleChangeTab} /> : null}
    </View>
  );
}

/** Hidden for items that can't be added to the cart. */
function CartButton() {
  const { formatMessage } = useIntl();
  const cartCount = useCartCount();
  const withLogin = useWithLogin();
  const { staticData, dynamicData } = useItemDetail();
  // Both conditions are needed: a normal item whose price isn't plain cash has no cart button
  // either.
  const isForCart =
    staticData.itemInfo.businessType === ITEM_BUSINESS_TYPE_DICT.normal && dynamicData.priceType === 'CASH';
  // Has to stay below the hooks, which must run in the same order even when the price type changes
  // between variants.
  if (!isForCart) return null;
  // Decides which cart opens. An item whose site names no shop type goes to the b2c cart.
  const businessType = staticData.site.shopType ?? SHOP_TYPE.b2c;
  return (
    <Badge text={cartCount} containerStyle={styles.count}>
      <IconButton
        icon="shopping-cart"
        size={20}
        label={formatMessage({ id: 'common.viewMoreModal.cartBtn', defaultMessage: '购物车' })}
        onPress={withLogin(() => NavigationService.navigate('Cart', { businessType }))}
        iconStyle={styles.icon}
      />
    </Badge>
  );
}

/**
 * Mounted anew each time the tabs appear, so the fade runs on each appearance.
 */
function Tab({ activeTab, onChange }: { activeTab?: string; onChange: ItemHeaderProps['handleChangeTab'] }) {
  const { formatMessage } = useIntl();
  // Kept in state so that renders share one value and don't restart the fade. On the web it starts
  // at 1, so the tabs are visible at once.
  const [opacity] = useState(() => new Animated.Value(isNative ? 0 : 1));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 150, useNativeDriver: isNative }).start();
  }, [opacity]);
  return (
    <Animated.View role="tablist" style={[styles.tabs, { opacity }]}>
      {TABS.map(({ key, title }) => (
        <PressArea
          key={key}
          role="tab"
          aria-selected={key === activeTab}
          onPress={() => onChange?.(key)}
          style={styles.tab}
        >
          <Text maxFontSizeMultiplier={1.3} style={[styles.title, key === activeTab && styles.active]}>
            {formatMessage(title)}
          </Text>
        </PressArea>
      ))}
    </Animated.View>
  );
}

/**
 * The raised header keeps the tabs above the page content that is rendered after it. Their height
 * of 32 has to match the constant in the item layout, which subtracts it when it scrolls to a
 * section.
 */
const styles = createStyle({
  header: { zIndex: 1 },
  bar: { backgroundColor: '$white' },
  icon: { color: '$colorIconBase' },
  count: { top: 2, right: 18, backgroundColor: '$primaryColorRed' },
  // The tabs overlay the page, so it doesn't jump when they appear.
  tabs: {
    position: 'absolute',
    top: '100%',
    right: 0,
    left: 0,
    flexDirection: 'row',
    height: 32,
    backgroundColor: '$white',
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { text: 'quiet' },
  active: { color: '$primaryColor', fontWeight: '500' },
});
