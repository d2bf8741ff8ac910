/*
 * Drives blind boxes and the exchange check through the whole rendered app, by pressing visible
 * texts on an order's page and checking which screen, text or request follows. A test renders the
 * app logged in, adjusts the account's data or the service's answers if it needs to, and then
 * opens the order. Watchers are installed before the press that causes the request, because the
 * lists they return are compared as a whole, including their length.
 */
import { expectScreen, press, pressNth, pressTwice, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { sendChoice } from '@/app/shell/choice';
import { NavigationService } from '@/platform/navigation';
import type { BoxChoice } from './box-choice';

/**
 * Counts from the current day, so the tests don't age: on 1 January, dayIn(31) is 1 February.
 */
const dayIn = (days: number) => format(addDays(new Date(), days), 'yyyy-MM-dd');

/**
 * Works just for orders whose box is still closed, since it waits for their button and so also for
 * the order to load. Orders that offer 兑换 at once are opened directly by their tests. The returned
 * world lets a test change the service's behaviour later.
 */
const show = async (orderId: number) => {
  const world = await renderApp({ loggedIn: true });
  await open('RandomOrderDetail', { orderId });
  await screen.findByRole('button', { name: '立即查看' });
  return world;
};

it('opens a box once, and shows the selection again if the flights are sold out', async () => {
  await show(74_013);
  const opened = watch('calculate-result-instant');
  // The second press must not send a second request, which the length of the watched list confirms
  // below.
  await pressTwice('立即查看');
  await press('恭喜！5个目的地任您挑选');
  expect(opened).toHaveLength(1);
  // Confirms without a selection: the prompt appears and the sheet stays, so the next presses
  // still find the destinations.
  await press('确定');
  await screen.findByText('请选择目的地或时间');
  const asked = watch('exchange/exchange-info');
  await press('丽江');
  await press('确定');
  await expectScreen('OrderRandomExchange');
  const { chosen } = NavigationService.getParams() as { chosen: BoxChoice };
  // The exchange page may send its request after it has appeared, so the list can still be empty
  // here.
  await waitFor(() => expect(asked).toHaveLength(1));
  expect(asked).toEqual([
    {
      tradeOrderId: '74013',
      pushNoticeId: 740131,
      blindBoxType: 'ORIGINATING_PLACES',
      selectedDest: { cityCode3: 'LJG', cityNameCn: '丽江' },
    },
  ]);
  // Does what an exchange page does when the flights are sold out. The page is left and the choice
  // sent within one act, so both updates are applied before the sheet is queried.
  await act(async () => {
    NavigationService.pop();
    sendChoice(chosen.again, true);
  });
  // The sheet is back, but the earlier selection of 丽江 is gone.
  expect(await screen.findByRole('radio', { name: '丽江' })).not.toBeChecked();
  expect(screen.queryByText('立即查看')).toBeNull();
});

it('refetches the order if the response to opening was lost', async () => {
  await show(74_013);
  // The box counts as opened although the app gets no answer. Only the reload after the error can
  // bring up the button 兑换.
  watch('calculate-result-instant', { lost: true });
  await press('立即查看');
  await screen.findByRole('button', { name: '兑换' });
});

it('sends the chosen wishes, and then shows the button for their history', async () => {
  const world = await renderApp({ loggedIn: true });
  const flight = world.accounts[0]?.mallOrders.find(({ id }) => id === 74_043)?.flight;
  // Starts from no wishes, so that the count at the end covers just the two sent here. The same
  // object is read again there.
  if (flight) flight.wishes = [];
  await open('RandomOrderDetail', { orderId: 74_043 });
  await press('兑换');
  await press('许愿');
  const sent = watch('makeWish');
  for (const city of ['北京', '丽江', '杭州']) await press(city);
  // Removes the middle one of three, which shows that the others keep their order: 北京, then 杭州.
  await press('删除 丽江');
  // The sheet has 许愿 both as its title and on its button, so the last match is pressed.
  await pressNth('许愿', -1);
  // On the order's page and in the sheet above it.
  await waitFor(() => expect(screen.getAllByText('许愿历史')).toHaveLength(2));
  expect(sent).toEqual([
    {
      tradeOrderId: 74_043,
      randomType: 'ORIGINATING_PLACES',
      randomDestination: [
        { cityCode3: 'BJS', cityNameCn: '北京' },
        { cityCode3: 'HGH', cityNameCn: '杭州' },
      ],
    },
  ]);
  expect(flight?.wishes).toHaveLength(2);
});

it('accepts a wish for a day, and lists it without a destination', async () => {
  await renderApp({ loggedIn: true });
  await open('RandomOrderDetail', { orderId: 74_063 });
  await press('兑换');
  await press('许愿');
  const sent = watch('makeWish');
  // Builds the chip's label from the same offset of 31 days as the expected request below, where
  // the day is sent with the time 00:00:00.
  await press(format(addDays(new Date(), 31), 'MM月dd日'));
  await pressNth('许愿', -1);
  await screen.findByText('已许愿');
  expect(sent).toEqual([
    {
      tradeOrderId: 74_063,
      randomType: 'AIR_ROUTE',
      randomDate: `${dayIn(31)} 00:00:00`,
      randomDestination: [],
    },
  ]);
  await open('WishHistory', { tradeOrderId: '74063' });
  await screen.findByText('许愿历史(2)');
  // Both listed wishes have a day, and neither may show the label for destinations.
  expect(screen.getAllByText('许愿日期：')).toHaveLength(2);
  expect(screen.queryByText('目的地：')).toBeNull();
});

it('lets the user retry if opening failed', async () => {
  const world = await show(74_033);
  world.mood.failing = 'calculate-result-instant';
  await press('立即查看');
  // Waits until the failed attempt has closed its layer. Clearing the failure earlier could let
  // the first attempt succeed.
  await waitFor(() => expect(screen.queryByText('正在为您开启…')).toBeNull());
  world.mood.failing = '';
  await pressUntil('立即查看', () => screen.getByText(/^恭喜/));
  await press(/^恭喜/);
  await screen.findByText('去程:');
});

it('accepts a day without a destination for a new box', async () => {
  const world = await renderApp({ loggedIn: true });
  const [first, day] = [dayIn(16), dayIn(30)];
  const draw = world.accounts[0]?.mallOrders.find(({ id }) => id === 74_103)?.flight?.draw;
  // Sets the offered days, so that the second radio button is known to be the day 30 days from
  // now.
  if (draw) draw.dates = [first, day];
  await open('RandomOrderDetail', { orderId: 74_103 });
  await press('兑换');
  await press('确定');
  await screen.findByText('请选择目的地或时间');
  const asked = watch('exchange/exchange-info');
  fireEvent.press((await screen.findAllByRole('radio'))[1] as never);
  await press('确定');
  await expectScreen('OrderNewRandomExchange');
  await screen.findByText('选择去程日期');
  // A day alone is enough: the destination is sent as an empty object.
  expect(asked).toEqual([
    {
      tradeOrderId: '74103',
      pushNoticeId: 741031,
      blindBoxType: 'NEW_RANDOM_PRODUCT',
      selectedDest: {},
      selectedDate: day,
    },
  ]);
});

it('offers a destination without a name by its code', async () => {
  await show(74_013);
  // Blanks the name wherever it occurs in the answer and leaves the other values as they are.
  rewrite('calculate-result', (_, value) => (value === '三亚' ? null : value));
  await press('立即查看');
  await press('恭喜！5个目的地任您挑选');
  await screen.findByRole('radio', { name: 'SYX' });
});

it('says why a box can’t be opened', async () => {
  await show(74_023);
  await press('立即查看');
  await screen.findByText('本期盲盒已全部开启，请等待下一期推送');
  await press('确定');
  // A refusal leaves the order as it was, with the box still closed.
  await screen.findByRole('button', { name: '立即查看' });
});

it('says why a lucky bag can’t be exchanged, and then shows its details', async () => {
  await renderApp({ loggedIn: true });
  rewrite('check-before-exchange', (name, value) =>
    name === 'data' ? { canExchange: false, msg: '该福袋已兑换' } : value,
  );
  // Keeps the answer back until answer() is called, because the progress indicator would otherwise
  // be gone too soon to be found.
  const answer = holdBack('check-before-exchange');
  await open('RandomOrderDetail', { orderId: 74_113 });
  await press('兑换');
  await screen.findByRole('progressbar');
  await answer();
  await screen.findByText('该福袋已兑换');
  await press('确定');
  await expectScreen('LuckybagExchangeDetail');
});
