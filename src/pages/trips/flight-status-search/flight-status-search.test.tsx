import { setClock } from '@test/clock';
import { expectScreen, press, returnToApp, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch, watchTickets } from '@test/watch';
import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { format } from 'date-fns/format';
import { NavigationService } from '@/platform/navigation';
import type { FlightStatusRecord } from '@/services/types/flight/status';
import { DAY } from '@/utils/constants/durations';
import { fullDateText, shortWeekdayText } from '@/utils/date-texts';
import { userStorage } from '@/utils/user-storage';

const route = (id: string) => ({
  id,
  orgCity: { cityCode: id.slice(0, 3) },
  dstCity: { cityCode: id.slice(3) },
});

test.each([
  [
    'a sixth route replaces the oldest',
    ['KMGCAN', 'KMGSYX', 'KMGCTU', 'KMGSZX', 'SHABJS'],
    ['KMGSYX', 'KMGCTU', 'KMGSZX', 'SHABJS', 'BJSSHA'],
  ],
  ['a known route stays where it is', ['BJSSHA', 'KMGCAN'], ['BJSSHA', 'KMGCAN']],
])('%s', async (_, before, after) => {
  await renderApp({ stored: { HOT_CITY_LIST: JSON.stringify(before.map(route)) } });
  const screen = await open('FlightStatusSearch');
  // The search adds to the stored routes, so they must be loaded.
  await screen.findAllByText(/-/);
  await press('查询航班');
  await expectScreen('FlightStatusList', { searchType: 'OrgDst', orgCode: 'PKX', dstCode: 'SHA' });
  await waitFor(async () => {
    const stored: { id: string }[] = JSON.parse((await userStorage().get('HOT_CITY_LIST')) ?? '[]');
    expect(stored.map(({ id }) => id)).toEqual(after);
  });
});

test('a new destination and day keep the place of departure, and a recent route can be searched again', async () => {
  await renderApp();
  await open('FlightStatusSearch');
  await press('查询航班');
  await expectScreen('FlightStatusList', { orgCode: 'PKX', dstCode: 'SHA' });
  await act(async () => NavigationService.pop());
  await press(/^目的地/);
  await type('城市/拼音/简拼', 'kunming');
  await press(/昆明-/);
  const asked = watchTickets('flight/status$');
  const [today = '', time = ''] = [0, DAY].map(later => format(Date.now() + later, 'yyyy-MM-dd'));
  await press(shortWeekdayText(today));
  await press(new RegExp(`^${fullDateText(time)}`));
  await press('查询航班');
  await expectScreen('FlightStatusList', { orgCode: 'PKX', dstCode: 'KMG', time });
  await waitFor(() => expect(asked.at(-1)).toEqual({ depApt: 'PKX', arrApt: 'KMG', flyDate: time }));
  await act(async () => NavigationService.pop());
  await press('北京-上海');
  await press('查询航班');
  await expectScreen('FlightStatusList', { orgCode: 'PKX', dstCode: 'SHA', time });
  await act(async () => NavigationService.pop());
  await press('交换出发地和目的地');
  await press('查询航班');
  await expectScreen('FlightStatusList', { orgCode: 'SHA', dstCode: 'PKX', time });
});

test('a space is not a flight number, but a recent search has one', async () => {
  await renderApp({ stored: { FLIGHT_NO_LIST: '["5103","5119"]' } });
  const screen = await open('FlightStatusSearch');
  await press('按航班号');
  await type('请输入航班号', ' ');
  expect(screen.getByRole('button', { name: '查询航班' })).toBeDisabled();
  await press('5119');
  await press('查询航班');
  const time = format(Date.now(), 'yyyy-MM-dd');
  await expectScreen('FlightStatusList', { searchType: 'FlightNo', flightNo: '5119', time });
});

test('a list that was left open for days shows the flights of today', async () => {
  await renderApp();
  const screen = await open('FlightStatusList', { searchType: 'OrgDst', orgCode: 'KMG', dstCode: 'LJG' });
  await screen.findByRole('radio', { checked: true });
  setClock(3 * DAY);
  try {
    await returnToApp();
    const day = await screen.findByRole('radio', { checked: true });
    expect(day).toHaveTextContent(new RegExp(format(new Date(), 'MM-dd')));
  } finally {
    setClock(-3 * DAY);
  }
});

test.each([
  [
    'route',
    { searchType: 'OrgDst', orgCode: 'KMG', dstCode: 'LJG' } as const,
    { depApt: 'KMG', arrApt: 'LJG' },
    1,
    '未起飞',
  ],
  ['number', { searchType: 'FlightNo', flightNo: '5151' } as const, { flightNo: '5151' }, -1, '已取消'],
])('the last flight found by its %s on another day opens with its day and status', async (...row) => {
  const [, search, query, days, status] = row;
  await renderApp();
  const asked = watchTickets('flight/status');
  const screen = await open('FlightStatusList', search);
  await screen.findAllByText(/^QZ\d+ \//);
  const flyDate = format(Date.now() + days * DAY, 'yyyy-MM-dd');
  fireEvent.press(screen.getAllByRole('radio')[2 + days] as never);
  await waitFor(() => expect(asked.at(-1)).toEqual({ ...query, flyDate }));
  const flight = (await screen.findAllByText(/^QZ\d+ \//)).at(-1);
  const [, flightNo] = /^QZ(\d+)/.exec(String(flight?.props.children)) ?? [];
  fireEvent.press(flight as never);
  await expectScreen('FlightStatusDetail', { flyDate, flight: { flightNo } });
  await screen.findByRole('heading', { name: status });
  await waitFor(() => expect(asked.at(-1)).toEqual({ flightNo, flyDate }));
});

test.each([
  ['on its day', '2026-01-05 13:40', '预计起飞'],
  ['on the next day', '2026-01-06 13:40', '预计起飞 01-06'],
])('a delayed flight that leaves %s shows when, and its gate', async (_, expectedDeptTime, caption) => {
  await renderApp();
  const flight = {
    flightNo: '5802',
    planDepTime: '2026-01-05 12:15',
    expectedDeptTime,
    planArrTime: '2026-01-06 15:20',
    expectedArrTime: '2026-01-06 16:45',
    checkinCounter: 'H',
    boardIngGate: '23',
    baggageCarousel: '7',
  };
  const screen = await open('FlightStatusDetail', { flyDate: '2026-01-05', flight });
  await screen.findByText('13:40');
  screen.getByText(caption);
  // Lands on the planned day.
  screen.getByText('预计到达');
  const places = screen.getAllByText(/^(H|23|7)$/);
  expect(places.map(({ props }) => props.children)).toEqual(['H', '23', '7']);
});

test('the status and gate of an open flight are up to date on return', async () => {
  await renderApp();
  const screen = await open('FlightStatusList', { searchType: 'FlightNo', flightNo: '5802' });
  await press(/^QZ5802/);
  await screen.findByText('登机口');
  const news: Partial<FlightStatusRecord> = { status: '返航', boardIngGate: '999' };
  rewrite('flight/status$', (name, value) => news[name as keyof FlightStatusRecord] ?? value);
  await returnToApp();
  await screen.findByRole('heading', { name: '返航' });
  screen.getByText('999');
});

test('an empty list shows the back end’s reason', async () => {
  await renderApp();
  const reply = { resultCode: 200, msg: '该日期暂无航班计划' };
  watch('/api/tkt/xbe/flight/status', { change: () => Response.json(reply) });
  const screen = await open('FlightStatusList', { searchType: 'FlightNo', flightNo: '1234' });
  await screen.findByText(reply.msg);
});
