import './';
import '../flight-list';
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { fullDateText } from '@/components/flight/date-texts';

const inDays = (days: number) => format(addDays(new Date(), days), 'yyyy-MM-dd');
const tapDay = (days: number) => press(new RegExp(`^${fullDateText(inDays(days))}`));

/** What the searches ask for. */
function watchSearches() {
  const { fetch } = global;
  const queries: unknown[] = [];
  global.fetch = (input, init) => {
    if (String(input).includes('/search/list')) queries.push(JSON.parse(String(init?.body)).reqData);
    return fetch(input, init);
  };
  return queries;
}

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
  const queries = watchSearches();
  await open('FlightSearch', params);
  await screen.findByRole('button', { name: /^目的地 ./ });
  await press('查询航班');
  await expectScreen('FlightList', { ticketType: params.ticketType ?? 'memberActive', voyageType: 'go' });
  expect(queries).toEqual([expect.objectContaining(query)]);
});

test('a return before the new day of departure is dropped', async () => {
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

test('only veterans stay on the search for their tickets, and only members search', async () => {
  await renderApp();
  await open('FlightSearch', { ticketType: 'UPGRADE' });
  await screen.findByText(/^您还未完善/);
  await press('确定');
  await expectScreen('Home');
  await open('FlightSearch');
  await press('查询航班');
  await expectScreen('Login');
});
