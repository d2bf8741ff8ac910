import { SALE_RULES } from '@backend/seed/flights/notices';
import { toDateTime } from '@backend/seed/tickets/records';
import {
  expectScreen,
  logInAs,
  press,
  pressNth,
  pressTwice,
  pressUntil,
  returnToApp,
  type,
  wait,
} from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, loseRequests, REFUSAL, refuseRequests, rewrite, watch, watchTickets } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { DeviceEventEmitter } from 'react-native';
import { yuan } from '@/i18n/price';
import { NavigationService } from '@/platform/navigation';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import type { TicketBookRequest } from '@/services/types/flight/booking';
import { MINUTE } from '@/utils/constants/durations';

/** Sells every adult fare and every extra at the given price, until the returned function is called. */
function sellAt(price: number) {
  let isOn = true;
  watch(/search\/detail|ancl\/search/, {
    async change(answer) {
      if (!isOn) return answer;
      const offers = await answer.text();
      return new Response(
        offers.replace(/("psgType":"ADT","price"|"salePrice"):"?[\d.]+"?/g, `$1:${price}`),
        answer,
      );
    },
  });
  return () => {
    isOn = false;
  };
}

const tapDay = (days: number) =>
  press(new RegExp(`^${format(addDays(new Date(), days), 'yyyy年MM月d日')}( |$)`));

/** Chooses business class on tomorrow's flight from Beijing to Shanghai, and for a round trip any return fare. */
async function openForm({ isRoundTrip = false } = {}) {
  await open('FlightSearch', { ticketType: 'NORMAL' });
  if (isRoundTrip) await press('往返');
  await press(/^去程/);
  await tapDay(1);
  if (isRoundTrip) await tapDay(3);
  await press('查询航班');
  await press(/QZ5105/);
  await screen.findByText('轻享经济舱');
  await press('公务舱');
  await screen.findByText('C舱');
  await press('订票');
  if (isRoundTrip) {
    await press(/QZ5106/);
    const [first] = await screen.findAllByRole('button', { name: '订票' });
    fireEvent.press(first as never);
  }
  await expectScreen('FillinOrder');
}

afterEach(() => {
  delete SALE_RULES.KVC;
});

test('booking waits for the sale rules of the fare', async () => {
  SALE_RULES.KVC = { saleUserRule: { peopleLimit: 'Y', minPeople: 2, maxPeople: 2 } };
  const world = await renderApp({ loggedIn: true });
  const orders = world.accounts[0]?.ticketOrders.length;
  const letGo = holdBack('getSaleRule');
  await openForm();
  await press('林晓航');
  await press('预订');
  await letGo();
  await screen.findByText('乘机人数量必须为2人');
  await press('确定');

  await press('周屿');
  await pressUntil('预订', () => screen.getByText('机票预订购票须知'));
  expect(world.accounts[0]?.ticketOrders).toHaveLength(orders ?? 0);
});

test('a booking goes on after the back end has refused the saved contacts for a moment', async () => {
  await renderApp({ loggedIn: true });
  const accept = refuseRequests('contact/list');
  await openForm();
  await press('林晓航');
  const reason = await screen.findByText(REFUSAL);
  accept();
  fireEvent.press(reason);
  await pressUntil('预订', () => screen.getByText('机票预订购票须知'));
});

async function book() {
  await pressUntil('预订', () => screen.getByText('机票预订购票须知'));
  await acceptNotice();
}

async function acceptNotice() {
  await press('我已阅读，继续预订');
  // The notice may still be closing below the insurer's page. A test that returns this fast would mistake it
  // for the next notice.
  const notice = () => screen.queryByText('机票预订购票须知', { includeHiddenElements: true });
  await waitFor(() => expect(notice()).toBeNull());
}

test('the insurer’s code books the trip, unless the user left the insurer’s page before', async () => {
  const world = await renderApp({ loggedIn: true });
  const orders = () => world.accounts[0]?.ticketOrders.length ?? 0;
  const before = orders();
  await openForm();
  await press('林晓航');
  await press('航空综合险');
  await book();
  await expectScreen('WebPage');
  const { searchParams } = new URL(String(NavigationService.getParams().url));
  const path = `${decodeURIComponent(searchParams.get('redirect_uri') ?? '')}&code=KB1`;

  await act(async () => NavigationService.pop());
  await open({ path });
  await waitFor(() => expect(NavigationService.getParams().code).toBeUndefined());
  await expectScreen('FillinOrder');
  expect(orders()).toBe(before);

  await book();
  await expectScreen('WebPage');
  await open({ path });
  await expectScreen('ConfirmOrder');
  expect(orders()).toBe(before + 1);
});

test('a missing insurer URL shows an error, and an existing one keeps its query', async () => {
  await renderApp({ loggedIn: true });
  let page: string | undefined;
  rewrite('insure/preBook', (name, value) => (name === 'url' ? page : value));
  await openForm();
  await press('林晓航');
  await press('航空综合险');
  await book();
  await screen.findByText('操作未成功，请稍后重试');
  await press('确定');
  page = 'https://insurer.test/#/buy?offer=7';
  await book();
  await expectScreen('WebPage', { url: expect.stringContaining('/#/buy?offer=7&redirect_uri=') });
});

test('changed prices of flights and extras are shown beside the old ones, and the next submit uses them', async () => {
  const world = await renderApp({ loggedIn: true });
  const before = [...(world.accounts[0]?.ticketOrders ?? [])];
  const endSale = sellAt(10);
  await openForm({ isRoundTrip: true });
  await press('行李寄送');
  endSale();
  await type('填写接收信息的手机号', '13800001111');
  await press('林晓航');
  await screen.findByText('¥210');
  await book();
  const told = await screen.findByText(/总价由¥210变为¥/);
  const changed = told.props.children;
  await press('确定');
  await waitFor(() => expect(screen.queryByText('提示')).toBeNull());
  await book();
  await expectScreen('ConfirmOrder');
  const order = world.accounts[0]?.ticketOrders.find(each => !before.includes(each));
  expect(String(changed)).toContain(`变为${yuan(order?.orderPayInfos[0]?.payPrice ?? 0)}`);
});

test('a refused booking names the extras that are no longer sold, and the next submit leaves them out', async () => {
  const world = await renderApp({ loggedIn: true });
  const sent = watchTickets<TicketBookRequest>('bookApp');
  await openForm();
  await press('林晓航');
  await press('邮寄纸质行程单');
  await press('行李寄送');
  await type('填写接收信息的手机号', '13800001111');
  rewrite('ancl/search', (name, value) =>
    name === 'orderProducts'
      ? (value as AnclProduct[]).filter(({ productType }) => productType !== 'XLJS')
      : value,
  );
  world.mood.failing = 'bookApp';
  await book();
  await screen.findByText(/行李到家 x1 已停售，已从订单中移除。/);
  await press('确定');
  world.mood.failing = '';
  await book();
  await expectScreen('ConfirmOrder');
  expect(sent.at(-1)?.anclProducts).toMatchObject([{ productType: 'XCDJS' }]);
});

test('the chosen contact and postal address are booked, not the first ones', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const sent = watchTickets<TicketBookRequest>('bookApp');
  await openForm();
  await press('林晓航');
  await press(/^联系人/);
  await press('13708710268');
  await press('邮寄纸质行程单');
  await press(/光华路/);
  await press(/^林建国/);
  await book();
  await expectScreen('ConfirmOrder');
  expect(sent.map(({ contact, anclProducts }) => ({ contact, anclProducts }))).toEqual([
    {
      contact: { name: '周屿', mobile: '13708710268' },
      anclProducts: [
        {
          productName: '行程单邮寄',
          productCode: 'XCDJS01',
          productType: 'XCDJS',
          salePrice: 20,
          count: 1,
          contact: { name: '林建国', mobile: '13708710268' },
          address: [
            {
              country: '中国',
              prov: '云南省',
              city: '昆明市',
              address: '翠湖东路 18 号 3 单元 402 室',
              type: 'SH',
            },
          ],
          selectedAddress: accounts[0]?.addresses[1],
        },
      ],
    },
  ]);
});

test('a passenger who is deselected and selected again in the list keeps the chosen extras', async () => {
  await renderApp({ loggedIn: true });
  await openForm();
  await press('林晓航');
  await press('周屿');
  await pressNth('周屿', 0, 'tab');
  await press('航空综合险');
  await press('更多');
  await screen.findByText('选择乘机人');
  // The boxes on the page keep showing the order.
  for (const count of [1, 2]) {
    await pressNth('周屿', -1, 'checkbox');
    await waitFor(() =>
      expect(screen.getAllByRole('checkbox', { name: '周屿', checked: true })).toHaveLength(count),
    );
  }
  await press('确定');
  await waitFor(() => expect(screen.queryByText('选择乘机人')).toBeNull());
  expect(screen.getByRole('checkbox', { name: '航空综合险' })).toBeChecked();
});

test('a booking without an answer keeps the form, unless the back end has the order', async () => {
  const world = await renderApp({ loggedIn: true });
  await openForm();
  await press('周屿');
  await book();
  await expectScreen('ConfirmOrder');

  await openForm();
  await press('林晓航');
  const arrive = loseRequests('bookApp');
  const reconnect = loseRequests();
  await book();
  await press('查看订单');
  await screen.findByText('返回首页');
  reconnect();
  await press('查看订单');
  // The only unpaid order is for 周屿.
  await screen.findByText('未提交成功，请重新提交');
  await expectScreen('FillinOrder');

  arrive();
  rewrite('bookApp', { resultData: undefined });
  await book();
  await press('查看订单');
  await expectScreen('Orders');

  // An unpaid order for the same passenger, but from before this booking.
  const createTime = toDateTime(Date.now() - 5 * MINUTE);
  Object.assign(world.accounts[0]?.ticketOrders[0]?.itemInfo ?? {}, { createTime });
  // The two bookings above may have taken the last seats.
  world.sales = {};
  await openForm();
  await press('林晓航');
  loseRequests('bookApp');
  await book();
  await press('查看订单');
  await screen.findByText('未提交成功，请重新提交');
  await expectScreen('FillinOrder');
});

test('after a lost booking and an expired session, the login opens the orders', async () => {
  const world = await renderApp({ loggedIn: true });
  await openForm();
  await press('林晓航');
  watch('bookApp', { lost: true });
  await book();
  await screen.findByText('查看订单');
  world.sessions.clear();
  await press('查看订单');
  await expectScreen('Login');
  await logInAs(world);
  await expectScreen('Orders');
});

/** Chooses Claire Martin and changes her document to an identity card. */
async function correct(whileLeaving: () => void) {
  await press('更多');
  await press(/MARTIN/);
  await press('确定');
  await press('编辑 MARTIN CLAIRE');
  await press(/^证件类型/);
  await press('公民身份证');
  for (const [row, text] of Object.entries({ 姓: '周', 名: '岚', 证件号码: '11010519491231002X' }))
    fireEvent.changeText(await screen.findByLabelText(row), text);
  whileLeaving();
  await pressUntil('确定', () => screen.getByText('我已知晓'));
  await press('我已知晓');
  await expectScreen('FillinOrder');
}

async function expectCorrected(sent: unknown[]) {
  await book();
  await expectScreen('ConfirmOrder');
  const booked = JSON.stringify(sent);
  expect(booked).toContain('11010519491231002X');
  expect(booked).not.toContain('"FR"');
}

test('nothing is booked until edited passengers have reloaded', async () => {
  const world = await renderApp({ loggedIn: true });
  const sent = watch('bookApp');
  await openForm();
  await correct(() => {
    world.mood.failing = 'passenger/list';
  });
  const retry = () => screen.findByRole('button', { name: '系统繁忙，请稍后重试' });
  await retry();
  expect(screen.getByRole('button', { name: '预订' })).toBeDisabled();
  world.mood.failing = '';
  fireEvent.press(await retry());

  await pressUntil('预订', () => screen.getByText('机票预订购票须知'));
  world.mood.failing = 'passenger/list';
  await returnToApp();
  await screen.findByText('系统繁忙，请稍后重试');
  await press('我已阅读，继续预订');
  await wait(300);
  expect(sent).toEqual([]);
  world.mood.failing = '';
  fireEvent.press(await retry());
  await expectCorrected(sent);
});

test('an article that loads after the notice was closed doesn’t open over the form', async () => {
  await renderApp({ loggedIn: true });
  await openForm();
  await press('林晓航');
  await pressUntil('预订', () => screen.getByText('机票预订购票须知'));
  const letGo = holdBack('article/query');
  await press('《国内旅客须知》');
  await screen.findByTestId('loading-overlay');
  await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
  // The form can be used again.
  await waitFor(() => expect(screen.queryByTestId('loading-overlay')).toBeNull());
  await letGo();
  await wait(300);
  expect(screen.queryByText('国内旅客须知')).toBeNull();
});

test('confirming the notice waits until the saved passengers have reloaded', async () => {
  await renderApp({ loggedIn: true });
  await openForm();
  await press('林晓航');
  await pressUntil('预订', () => screen.getByText('机票预订购票须知'));
  const sent = watch('bookApp');
  const letGo = holdBack('passenger/list');
  await returnToApp();
  await press('我已阅读，继续预订');
  await wait(300);
  expect(sent).toEqual([]);
  await letGo();
  await expectScreen('ConfirmOrder');
});

test.each(['更多', /^额外托运行李/])(
  'an edited passenger is booked with the new record, even if it loads while %s is open',
  async next => {
    await renderApp({ loggedIn: true });
    const sent = watch('bookApp');
    await openForm();
    let letGo = async () => {};
    await correct(() => {
      letGo = holdBack('passenger/list');
    });
    // Waits until nothing covers the page.
    await waitFor(() => expect(screen.queryByTestId('loading-overlay')).toBeNull());
    await pressTwice(next);
    const confirm = await screen.findByRole('button', { name: '确定' });
    await letGo();
    await wait(300);
    fireEvent.press(confirm);
    await expectScreen('FillinOrder');
    await expectCorrected(sent);
  },
);

test('a passenger removed on another phone leaves the order on return, or when the booking is refused', async () => {
  const world = await renderApp({ loggedIn: true });
  const sent = watchTickets<TicketBookRequest>('bookApp');
  await openForm();
  await press('林晓航');
  await press('周屿');
  await press('周亦安');
  const [account] = world.accounts;
  const remove = (removed: string) => {
    if (account) account.passengers = account.passengers.filter(({ name }) => name !== removed);
  };
  const isGone = (name: string) => waitFor(() => expect(screen.queryByText(name)).toBeNull());
  await pressUntil('预订', () => screen.getByText('机票预订购票须知'));
  remove('周亦安');
  await returnToApp();
  await isGone('周亦安');
  await acceptNotice();
  await screen.findByText('未提交成功，请重新提交');
  expect(sent).toEqual([]);

  remove('周屿');
  world.mood.failing = 'bookApp';
  await book();
  await press('确定');
  await isGone('周屿');
  world.mood.failing = '';

  const [contact] = account?.contacts.splice(0) ?? [];
  await returnToApp();
  await pressUntil('预订', () => screen.getByText('请选择联系人'));
  await press('确定');
  if (contact) account?.contacts.push(contact);
  await returnToApp();
  await book();
  await expectScreen('ConfirmOrder');
  expect(sent.at(-1)?.passengers).toHaveLength(1);
});
