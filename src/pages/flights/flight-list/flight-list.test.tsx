import { setClock } from '@test/clock';
import { expectScreen, press, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { millisecondsInDay } from 'date-fns/constants';
import { format } from 'date-fns/format';
import { createBooking } from '@/components/flight/booking';
import type { RouteParams } from '@/platform/navigation';
import type { FlightJourney } from '@/services/types/flight/search';

/** Searches for tomorrow's flights and presses the given one. */
async function choose(flight: string, search: RouteParams, prepareDetail = () => {}) {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.member ?? {}, { plusMemberRecordList: [{}] }),
  });
  // Lists render only their first flights until they are scrolled.
  const isChosen = ({ flightInfoKey }: FlightJourney) => flightInfoKey.includes(flight);
  rewrite('search/list', (name, value) =>
    name === 'goJourney' ? (value as FlightJourney[]).filter(isChosen).slice(0, 1) : value,
  );
  prepareDetail();
  await open('FlightSearch', search);
  await press(/^去程/);
  await press(new RegExp(`^${format(addDays(new Date(), 1), 'yyyy年MM月d日')}( |$)`));
  await press('查询航班');
  await press(/¥\d+起/);
}

const member = { ticketType: 'memberActive' };
const standard = { ticketType: 'NORMAL' };

test.each([
  ['cheapest in premium economy', 'QZ5129', member, 'FlightDetail', { ...member, cabinClass: 'W' }],
  ['flown by the parent carrier', 'QZ5111', member, 'FlightDetail', standard],
  ['connecting', '~', member, 'FlightDetail', { ...member, isTransfer: true }],
  ['connecting', '~', standard, 'FlightDetail', standard],
  ['sold by seat', 'QZ5107', standard, 'PriceSeat', standard],
  ['sold by seat with the prices in a list', 'QZ5109', standard, 'FlightDetail', standard],
  [
    'sold by seat with fares for PLUS members',
    'QZ5131',
    standard,
    'FlightDetail',
    { ...standard, vip: true },
  ],
])('a flight %s (%s) opens from the list of %j', async (_, flight, search, name, params) => {
  await choose(flight, search);
  await expectScreen(name, params);
});

test('a flight sold by seat without offers shows a message', async () => {
  await choose('QZ5109', member, () => rewrite('detail.mulprice', { journeys: undefined }));
  await screen.findByText('该航班暂不可售，请选择其他航班');
  await expectScreen('FlightList');
});

test('coupon prices are hidden from users without coupons', async () => {
  await choose('QZ5105', member, () => rewrite('plus/un-used', { data: null }));
  await expectScreen('FlightDetail', { showCouponPrice: false });
});

test('after a flight of the parent carrier the return opens at the price of the list', async () => {
  await renderApp({ loggedIn: true });
  const inDays = (days: number) => format(addDays(new Date(), days), 'yyyy-MM-dd');
  const { fetchFlight, getBooking } = createBooking(undefined, () => {});
  const route = { org: 'SHA', dst: 'BJS', ticketType: 'memberActive' } as const;
  await fetchFlight({
    ...route,
    tripType: 'RT',
    depDate: inDays(1),
    backDate: inDays(3),
    refreshDetail: true,
  });
  const booking = getBooking();
  const flightList = booking.flightStore.flightList ?? { goJourney: [], backJourney: [] };
  // Its cheapest cabin is premium economy.
  const backJourney = flightList.backJourney.filter(({ flightNo }) => flightNo === 'QZ5129');
  const flightStore = { ...booking.flightStore, flightList: { ...flightList, backJourney } };
  await open('FlightList', {
    booking: { ...booking, flightStore },
    tripType: 'RT',
    voyageType: 'back',
    ticketType: 'NORMAL',
  });
  await press(/QZ5129/);
  await expectScreen('FlightDetail');
  await screen.findByText(`¥${backJourney[0]?.minimaPrice}`);
});

test('a return flight soon after the landing opens only after a confirmation', async () => {
  await renderApp({ loggedIn: true });
  const day = format(addDays(new Date(), 1), 'yyyy-MM-dd');
  const { fetchFlight, updateFlightDetail, getBooking } = createBooking(undefined, () => {});
  const days = { depDate: day, backDate: day, tripType: 'RT' } as const;
  await fetchFlight({ org: 'BJS', dst: 'SHA', ticketType: 'memberActive', refreshDetail: true, ...days });
  // It lands at 08:35. The first flight back leaves at 09:10.
  const outbound = getBooking().flightStore.flightList?.goJourney.find(
    ({ flightNo }) => flightNo === 'QZ5101',
  );
  updateFlightDetail(outbound as FlightJourney, 'go');
  const trip = { tripType: 'RT', voyageType: 'back', ticketType: 'memberActive' } as const;
  await open('FlightList', { booking: getBooking(), ...trip });
  await press(/QZ5108/);
  const question = /起飞时间与上一段的到达时间间隔较短/;
  await screen.findByText(question);
  await press('取消');
  await waitFor(() => expect(screen.queryByText(question)).toBeNull());
  await expectScreen('FlightList');
  await pressUntil(/QZ5108/, () => screen.getByText(question));
  await press('确认');
  await expectScreen('FlightDetail', { ...trip, cabinClass: 'Y' });
  await screen.findByText('Korvana QZ5108');
});

test('a list that stays open shows the flights of the new day after midnight', async () => {
  await renderApp({ loggedIn: true });
  await open('FlightSearch');
  await press('查询航班');
  const tomorrow = await screen.findByRole('radio', { name: /明天/ });
  const day = format(addDays(new Date(), 1), 'MM-dd');
  expect(tomorrow).toHaveTextContent(new RegExp(day));
  setClock(millisecondsInDay);
  try {
    await waitFor(() => {
      const today = screen.getByRole('radio', { name: /今天/ });
      expect(today).toHaveTextContent(new RegExp(day));
      expect(today).toBeChecked();
    });
  } finally {
    setClock(-millisecondsInDay);
  }
});
