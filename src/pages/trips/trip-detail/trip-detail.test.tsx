import { expectScreen, press, pressUntil, returnToApp } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watchTickets } from '@test/watch';
import { act, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

test('a gate that failed to load is not shown as unassigned', async () => {
  const { mood } = await renderApp({
    loggedIn: true,
    prepare: ({ mood }) => Object.assign(mood, { failing: 'trip/list' }),
  });
  const ticketNo = '638-2957022500';
  await open('TripDetail', { flightInfo: { ticketNo, flightNo: '5742', couponStatus: 'R' } });
  await screen.findByText('已退票');
  await screen.findByText('系统繁忙，请稍后重试');
  expect(screen.queryByText('登机口')).toBeNull();
  mood.failing = '';
  const flights = [{ ckiCounter: 'H', boardingGate: '23', carousel: '7' }];
  rewrite('xbe/trip/list', (name, value) => (name === 'resultData' ? [{ flights }] : value));
  await press('系统繁忙，请稍后重试');
  await screen.findByText('登机口');
  const places = screen.getAllByText(/^(H|23|7)$/);
  expect(places.map(({ props }) => props.children)).toEqual(['H', '23', '7']);
});

test('the page of a trip finds its ticket, and sells each extra for it', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const trip = accounts[0]?.trips.upcoming.find(({ status }) => status === 'O');
  const { ticketNo: digits = '', travellerName, flightNo } = trip ?? {};
  const ticketNo = digits.replace(/^638/, '638-');
  const asked = watchTickets(/xbe\/trip\/list|seglist/);
  const offers = watchTickets('ancl/search');
  await open('Trip');
  await press(ticketNo);
  await screen.findByText(`票号：${ticketNo}`);
  expect(asked[0]).toEqual({ ticketNo: digits, passengerName: travellerName, flightNo });
  for (const [service, shop, productType] of [
    ['行李购买', 'OrderCheckedBaggage', 'XL'],
    ['机上餐食', 'OrderMeal', 'CS'],
    ['机会升舱', 'ChanceUpgrade', 'JHSC'],
    ['登机口升舱', 'GateUpgrade', 'DJKSC'],
  ] as const) {
    await pressUntil(service, () => expect(NavigationService.getCurrentNav()?.name).toBe(shop));
    const order = { goJourneys: [{ flightNo: `QZ${flightNo}` }], extra: { ticketNo } };
    await expectScreen(shop, { served: { order, offers: { 0: { productType } } } });
    expect(offers.at(-1)).toMatchObject({ tripTicket: { ticketNo }, productType });
    await act(async () => NavigationService.pop());
  }
  await press('值机/选座');
  await expectScreen('SeatSelection', { ticket: { guestName: travellerName } });
  expect(asked.at(-1)).toEqual({ name: travellerName, idType: 'TN', idNo: ticketNo, flightNo });
  await act(async () => NavigationService.pop());
  await press('电子行程单');
  await screen.findByDisplayValue(new RegExp(`^${digits}`));
});

test.each(['upcoming', 'past'])(
  'an open trip that is %s on return shows its new time and status',
  async list => {
    const { accounts } = await renderApp({ loggedIn: true });
    const trips = accounts[0]?.trips;
    const trip = trips?.upcoming.find(({ status }) => status === 'O');
    await open('Trip');
    await press(trip?.ticketNo.replace(/^638/, '638-') ?? '');
    await screen.findByText(/^票号/);
    const current = { ...trip, departTime: '05:55', status: 'R' };
    Object.assign(trips ?? {}, { upcoming: [], past: [], [list]: [current] });
    await returnToApp();
    await screen.findByText('05:55');
    screen.getByText('已退票');
  },
);
