import { expectScreen, press, pressNth } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { chinaDay, momentOf } from '@/platform/china-time';
import type { TradeOrderQuery } from '@/services/types/trade/orders';

const expectTab = (name: string) => screen.findByRole('tab', { name, selected: true });

test('opening the orders again selects the requested tab', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  Object.assign(accounts[0] ?? {}, { mallOrders: [], formerOrders: [] });
  await open('Orders', { tab: 'flight' });
  await screen.findByText('子单号：700801');
  await press('附加服务');
  await screen.findByText('订单号：720302');
  await open('Orders', { tab: 'flight' });
  await expectTab('机票订单');
  await open('Orders', { tab: 'shop' });
  await expectTab('盲盒/好物');
  await screen.findByText('暂无相关订单~');
});

test('lists the orders of the chosen type, status and days', async () => {
  await renderApp({ loggedIn: true });
  const asked = watch<TradeOrderQuery>('api/trade/order/page');
  await open('Orders', { tab: 'shop' });
  await press('筛选');
  await press('一般实物');
  await press('已完成');
  const today = chinaDay();
  const aYearAgo = `${Number(today.slice(0, 4)) - 1}${today.slice(4)}`;
  for (const [name, day] of [
    ['起始时间', aYearAgo],
    ['结束时间', today],
  ] as const) {
    await press(name);
    const [year] = await screen.findAllByRole('adjustable');
    const nativeEvent = { actionName: 'decrement' };
    if (day === aYearAgo) fireEvent(year as never, 'accessibilityAction', { nativeEvent });
    await pressNth('确定', -1);
    await screen.findByLabelText(`${name} ${day}`);
  }
  await press('确定');
  const filters = {
    itemBusinessType: { value: 'NORMAL' },
    searchStatus: { value: 'COMPLETE' },
    orderedTime: { rangeValue: { startValue: momentOf(aYearAgo), endValue: momentOf(today) } },
  };
  await waitFor(() => expect(asked.at(-1)).toMatchObject(filters));
});

test('a mystery box of the old system is hidden while its airports are unknown', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7001');
  Object.assign(order?.own ?? {}, { isOldOrder: true });
  Object.assign(order?.itemInfo ?? {}, { orderType: 'BLIND_BOX' });
  rewrite('queryItemList', (name, value) => (name === 'orgAirport' ? undefined : value));
  await open('Orders', { tab: 'flight' });
  await screen.findByText('子单号：700801');
  expect(screen.queryByText('子单号：700101')).toBeNull();
});

test.each([
  ['with an open amount', 0, 130, 'TktCashier'],
  ['with an unknown price', undefined, undefined, 'ConfirmOrder'],
])('an exchange %s isn’t treated as free', async (_, totalCashPaid, cashPricePay, next) => {
  await renderApp({ loggedIn: true });
  const exchange = { createReason: 'EXCHANGE', totalCashPaid, cashPricePay };
  rewrite('queryItemList', (name, value) =>
    name === 'items' ? (value as object[]).map(item => ({ ...item, ...exchange })) : value,
  );
  await open('Orders', { tab: 'flight' });
  const [pay] = await screen.findAllByRole('button', { name: '立即支付' });
  fireEvent.press(pay as never);
  await expectScreen(next);
});
