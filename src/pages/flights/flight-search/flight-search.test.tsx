import { expectScreen, logInAs, press, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watchTickets } from '@test/watch';
import { screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { fullDateText } from '@/utils/date-texts';
import { domesticCities, foreignCities } from '../places';

const inDays = (days: number) => format(addDays(new Date(), days), 'yyyy-MM-dd');
const tapDay = (days: number) => press(new RegExp(`^${fullDateText(inDays(days))}`));

test.each<[params: { ticketType?: string; [name: string]: string | undefined }, query: object]>([
  [
    { ticketType: 'NORMAL', dst: 'CNX' },
    { ticketType: null, org: 'BJS', dst: 'CNX', flyType: 'I', tripType: 'OW', depDate: inDays(0) },
  ],
  [{ dst: 'BJS' }, { ticketType: 'memberActive', org: 'SHA', dst: 'BJS', flyType: null, promoCodes: [] }],
  [
    { ticketType: 'QYZK', promoCode: 'AREAPKX50', depCityCode: 'BJS', arrCityCode: 'KMG' },
    { ticketType: 'QYZK', promoCodes: ['AREAPKX50'], dst: 'KMG', tripType: 'RT', backDate: inDays(1) },
  ],
])('opened with %j it searches for %j', async (params, query) => {
  await renderApp({ loggedIn: true });
  const searches = watchTickets('/search/list');
  await open('FlightSearch', params);
  await screen.findByRole('button', { name: /^目的地 ./ });
  await press('查询航班');
  await expectScreen('FlightList', { ticketType: params.ticketType ?? 'memberActive', voyageType: 'go' });
  await waitFor(() => expect(searches).toMatchObject([query]));
});

test('cities are found by pinyin or code, and a choice changes only one end of the trip', async () => {
  const world = await renderApp({
    prepare: ({ mood }) => {
      mood.failing = 'airport/query';
    },
  });
  await open('FlightSearch');
  await press(/^目的地/);
  await type('城市/拼音/简拼/三字码', "xi'an");
  await screen.findByText('系统繁忙，请稍后重试');
  world.mood.failing = '';
  await press('重试');
  await press(/西安/);
  await press('交换出发地和目的地');
  await press('出发地 西安');
  await press('国际城市');
  await type('城市/拼音/简拼/三字码', 'lundun');
  await press(/伦敦.*LON/);
  await press('目的地 北京');
  await press('国际城市');
  await type('城市/拼音/简拼/三字码', 'LON');
  await press(/伦敦.*LON/);
  await screen.findByRole('button', { name: '出发地 伦敦' });
  await screen.findByRole('button', { name: '目的地 伦敦' });
});

test('a chosen place stays when the place of a link loads later', async () => {
  for (const list of [domesticCities, foreignCities]) list.responses.clear();
  const world = await renderApp({
    prepare: ({ mood }) => {
      mood.failing = 'city';
    },
  });
  await open('FlightSearch', { dst: 'KMG' });
  await press('目的地 上海');
  await screen.findByText('系统繁忙，请稍后重试');
  world.mood.failing = '';
  await press('重试');
  await type('城市/拼音/简拼/三字码', 'xian');
  await press(/西安/);
  await expectScreen('FlightSearch');
  // Meanwhile the link's places load again.
  await wait(500);
  await screen.findByRole('button', { name: '目的地 西安' });
});

test('a return date before the new departure date is cleared', async () => {
  await renderApp({ loggedIn: true });
  await open('FlightSearch');
  await press('往返');
  await press(/^去程/);
  await tapDay(1);
  await tapDay(2);
  await screen.findByRole('button', { name: '查询航班', disabled: false });
  await press('单程');
  await press(/^去程/);
  await tapDay(3);
  await press('往返');
  await screen.findByRole('button', { name: '查询航班', disabled: true });
});

test('a discount without trips left finds no flights', async () => {
  await renderApp({ loggedIn: true });
  rewrite('qyzk.count', { leftCount: 0 });
  const searches = watchTickets('/search/list');
  const route = { depCityCode: 'BJS', arrCityCode: 'KMG' };
  await open('FlightSearch', { ticketType: 'QYZK', promoCode: 'AREAPKX50', ...route });
  await press('查询航班');
  await screen.findByText('您该折扣下的优惠客票次数已用完');
  expect(searches).toEqual([]);
});

test('a veteran who was accepted meanwhile can use the search for their tickets', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  Object.assign(accounts[0]?.member ?? {}, { memberSoldierIdentityDO: { identityStatus: 'SUCCESS' } });
  await open('FlightSearch', { ticketType: 'UPGRADE' });
  await waitFor(() => expect(screen.queryByText(/^您还未完善/)).toBeNull());
});

test('only veterans can use the search for their tickets, and visitors log in first', async () => {
  const world = await renderApp();
  await open('FlightSearch', { ticketType: 'UPGRADE' });
  await press('查询航班');
  await expectScreen('Login');
  expect(screen.queryByText(/^您还未完善/)).toBeNull();
  await logInAs(world);
  await screen.findByText(/^您还未完善/);
  await press('确定');
  await expectScreen('Home');
});
