/*
 * Drives the order screens through a rendered app, pressing labels and reading texts as a user
 * would. The tests cover the choice of tab, the filters, where Back leads, orders of the old
 * system and the payment of exchanges. Each renders an app of its own, and some change the
 * account's data or rewrite a response before the screen opens, so that its first fetch already
 * sees the change. Watched requests show which query the filters led to.
 */
import { expectScreen, press, pressNth, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch, watchTickets } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { chinaDay, momentOf } from '@/platform/china-time';
import type { TradeOrderQuery } from '@/services/types/trade/orders';

/**
 * Rejects if no selected tab of that name appears in time, so awaiting it is the assertion.
 */
const expectTab = (name: string) => screen.findByRole('tab', { name, selected: true });

test('opening the orders again selects the requested tab', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  // With both lists emptied, the shop tab can show the text for no orders, which the last step
  // expects.
  Object.assign(accounts[0] ?? {}, { mallOrders: [], formerOrders: [] });
  await open('Orders', { tab: 'flight' });
  await screen.findByText('子单号：700801');
  await press('附加服务');
  await screen.findByText('订单号：720302');
  // The parameter is the same as at the first opening, but the user has switched tabs since. The
  // repeated request must still win.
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
  // Lowers the year and keeps the rest: '2027-05-10' becomes '2026-05-10'.
  const aYearAgo = `${Number(today.slice(0, 4)) - 1}${today.slice(4)}`;
  for (const [name, day] of [
    ['起始时间', aYearAgo],
    ['结束时间', today],
  ] as const) {
    await press(name);
    // The first adjustable element is the year. One decrement takes it from this year to the last,
    // and the end day needs none.
    const [year] = await screen.findAllByRole('adjustable');
    const nativeEvent = { actionName: 'decrement' };
    if (day === aYearAgo) fireEvent(year as never, 'accessibilityAction', { nativeEvent });
    // The drawer has a confirm button with the same label, so the index picks the last one, that
    // of the day picker.
    await pressNth('确定', -1);
    // Waits until the picked day has reached the form, before the next picker opens or the filters
    // are confirmed.
    await screen.findByLabelText(`${name} ${day}`);
  }
  await press('确定');
  const filters = {
    itemBusinessType: { value: 'NORMAL' },
    searchStatus: { value: 'COMPLETE' },
    orderedTime: { rangeValue: { startValue: momentOf(aYearAgo), endValue: momentOf(today) } },
  };
  // `toMatchObject` lets the query hold further fields, so only the three filters are checked.
  await waitFor(() => expect(asked.at(-1)).toMatchObject(filters));
});

test('filters tickets and extras separately, and a reset lists all again', async () => {
  await renderApp({ loggedIn: true });
  const tickets = watchTickets('queryItemList');
  const extras = watchTickets('ancl/list');
  // Comes in with the route and isn't touched in the drawer. Finding it in the query below shows
  // that confirming keeps filters that were already set.
  const startDepDate = '2027-03-01';
  await open('Orders', { tab: 'flight', startDepDate });
  await press('筛选');
  await press('取消改期');
  await press('起始时间');
  // Confirms the picker as it opens, which selects today. The query expected below shows that this
  // is the start of the booking range.
  await pressNth('确定', -1);
  const startBookDate = chinaDay();
  await screen.findByLabelText(`起始时间 ${startBookDate}`);
  await press('确定');
  // `toEqual` ignores keys that are `undefined` but fails on any other extra value, so a filter
  // that slipped in would show.
  await waitFor(() =>
    expect(tickets.at(-1)).toEqual({ orderStatus: 'CANCELCHANGED', startDepDate, startBookDate }),
  );

  // Another screen links to the extras.
  await open('Orders', { tab: 'extraService' });
  // Empty, because the filters of the tickets must not carry over to the extras.
  await waitFor(() => expect(extras.at(-1)).toEqual({}));
  await press('筛选');
  await press('部分退改');
  await press('行李');
  await press('确定');
  const filters = { orderStatus: 'PARTCHANGED', productType: 'XL' };
  await waitFor(() => expect(extras.at(-1)).toEqual(filters));
  await pressUntil('筛选', () => screen.getByRole('button', { name: '重置' }));
  await press('重置');
  // The list is asked for again without a press on the confirm button, since a reset applies at
  // once.
  await waitFor(() => expect(extras.at(-1)).toEqual({}));
});

test('Back leads to the user’s page, or to the mall if the orders were opened there', async () => {
  await renderApp({ loggedIn: true });
  // Puts another screen beneath the orders, so the test can tell going to the user's page from
  // merely going one screen back.
  await open('Cashier', { contractId: 70_300 });
  await open('Orders', { tab: 'shop' });
  await press('返回');
  await expectScreen('UserCenter');
  await open('Market');
  await open('Orders', { tab: 'shop', backToFrom: 'true' });
  await press('返回');
  await expectScreen('Market');
});

test('an order of the old system opens on its web page', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const [order] = accounts[0]?.formerOrders ?? [];
  // Copies an existing order and changes only its id and code. The search below uses the start of
  // that code, 'BD20240318'.
  accounts[0]?.formerOrders.push({ ...order, id: 79_002, orderCode: 'BD202403180043' });
  await open('SearchOrders', { tab: 'shop', keyword: 'BD20240318' });
  await press(/BD202403180043/);
  await expectScreen('WebPage', { url: expect.stringContaining('BD202403180043') });
});

test('a mystery box of the old system is hidden while its airports are unknown', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7001');
  Object.assign(order?.own ?? {}, { isOldOrder: true });
  Object.assign(order?.itemInfo ?? {}, { orderType: 'BLIND_BOX' });
  // The account's order is made an old mystery box above, and here the response loses its
  // departure airport. The test needs both.
  rewrite('queryItemList', { orgAirport: undefined });
  await open('Orders', { tab: 'flight' });
  // Waits for another order first. Otherwise the check for absence would pass simply because the
  // list hadn't loaded.
  await screen.findByText('子单号：700801');
  expect(screen.queryByText('子单号：700101')).toBeNull();
});

// Each row gives a name, the amount paid, the amount still to pay and the screen expected after
// pressing pay. With 0 paid and 130 open that is the cashier; with both unknown it is the
// confirmation.
test.each([
  ['with an open amount', 0, 130, 'TktCashier'],
  ['with an unknown price', undefined, undefined, 'ConfirmOrder'],
])('an exchange %s isn’t treated as free', async (_, totalCashPaid, cashPricePay, next) => {
  await renderApp({ loggedIn: true });
  const exchange = { createReason: 'EXCHANGE', totalCashPaid, cashPricePay };
  // Adds the exchange's fields to each entry of `items` and returns other values unchanged.
  rewrite('queryItemList', (name, value) =>
    name === 'items' ? (value as object[]).map(item => ({ ...item, ...exchange })) : value,
  );
  await open('Orders', { tab: 'flight' });
  const [pay] = await screen.findAllByRole('button', { name: '立即支付' });
  fireEvent.press(pay as never);
  await expectScreen(next);
});
