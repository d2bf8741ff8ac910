/*
 * Combines the tab bar, the filter and the list, and decides which filters are in force. The tab
 * and the first filters come from the route, while filters confirmed on the screen are kept in
 * state with the tab they belong to. Pressing a tab only changes the route; the new value then
 * comes back through useOrderParams and redraws bar, filter and list together.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Tabs } from '@/kit/tabs/tabs';
import { NavigationService } from '@/platform/navigation';
import { createStyle, themes } from '@/utils/theme';
import { ORDER_TABS, type OrderFilters, type OrderTab, useOrderParams } from '../order-filters';
import { OrderList } from '../order-list';
import { OrderFilter } from './order-filter';

/**
 * Typed by OrderTab, so a new tab without a title doesn't compile.
 */
const TITLES: Record<OrderTab, MessageDescriptor> = {
  flight: { id: 'order.tab.flight', defaultMessage: '机票订单' },
  extraService: { id: 'order.tab.extraService', defaultMessage: '附加服务' },
  shop: { id: 'order.tab.shop', defaultMessage: '盲盒/好物' },
};

export { params } from '../order-filters';

/** Lists the user's orders of tickets, extras and the mall. */
export default function Orders() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const navigation = useNavigation();
  // What remains in `search` is the keyword and the page size, which go on to the list.
  const { tab, backToFrom, filters: given, ...search } = useOrderParams();
  const [chosen, setChosen] = useState<{ tab: OrderTab; filters: OrderFilters }>();
  // Serves as the list's key. The key inside OrderList depends on the filters alone and stays the
  // same when equal filters are confirmed; going from 0 to 1 here mounts the list again.
  const [confirmations, setConfirmations] = useState(0);
  // Chosen filters count only for their own tab. If another screen switches the tab through the
  // route, the stored tab no longer matches and the route's filters apply, so those of the shop
  // can't leak into the flight list.
  const filters = chosen?.tab === tab ? chosen.filters : given;

  return (
    <PageContainer
      title={formatMessage({ id: 'order.manage.myOrder', defaultMessage: '我的订单' })}
      onLeftClick={() => (backToFrom ? NavigationService.goBack() : NavigationService.returnTo('UserCenter'))}
    >
      <View style={styles.bar}>
        <Tabs
          tabs={ORDER_TABS.map(key => ({ title: formatMessage(TITLES[key]) }))}
          page={ORDER_TABS.indexOf(tab)}
          // The tab is a route parameter, so that other screens can select one.
          onChange={index => {
            // Without this, coming back to the earlier tab would match the stored choice again and
            // revive its filters.
            setChosen(undefined);
            // setParams merges into the present parameters, so pageSize has to be set to undefined
            // to be dropped, and the keyword stays. The cast is needed because useNavigation
            // doesn't know this screen's parameters here.
            navigation.setParams({ tab: ORDER_TABS[index], pageSize: undefined } as never);
          }}
          style={styles.tabs}
        />
        <OrderFilter
          tab={tab}
          filters={filters}
          onChange={next => {
            // The tab is stored along with the filters, because the comparison above relies on it.
            setChosen({ tab, filters: next });
            setConfirmations(confirmations + 1);
          }}
        />
      </View>
      {/* Confirming the same filters again also reloads the list. */}
      <OrderList key={confirmations} tab={tab} filters={filters} {...search} />
      {tab === 'shop' ? <AfterSalesButton /> : null}
    </PageContainer>
  );
}

/**
 * Drawn after the list and positioned absolutely, so it floats above the orders. Its offset and
 * height determine the bottom padding that the mall's list needs.
 */
const AfterSalesButton = () => (
  <PressArea onPress={() => NavigationService.navigate('AfterSales')} style={styles.afterSales}>
    <Icon type="shouhoudan" size={24} color={themes.$primaryColor} />
    <FormattedMessage id="order.manage.afterSales" defaultMessage="售后单" style={styles.afterSalesText} />
  </PressArea>
);

const styles = createStyle({
  bar: { flexDirection: 'row', backgroundColor: '$white' },
  tabs: { flex: 1 },
  afterSales: {
    position: 'absolute',
    right: 16,
    bottom: 98,
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: '$white',
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.12)',
  },
  afterSalesText: { text: 'tiny', color: '$colorText' },
});
