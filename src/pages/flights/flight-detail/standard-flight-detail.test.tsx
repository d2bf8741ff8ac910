/*
 * Drives the rendered app the way a user would: openFlight searches, opens a flight and returns
 * the world, and the tests then press cabins and fares. They steer the answers of the back end
 * through world.mood, where failing names a request that fails and delay holds answers back. Some
 * tests replace the page with changed parameters to reach a state that the search doesn't lead to.
 * The last test needs no app and calls groupFares directly.
 */
import { expectScreen, press, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watchTickets } from '@test/watch';
import { act, screen, waitFor, within } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { Dimensions, ScrollView } from 'react-native';
import { groupFares } from '@/components/flight/flight-detail/group-fares';
import { NavigationService } from '@/platform/navigation';
import type { FlightBrand } from '@/services/types/flight/search';

/** Opens tomorrow's flight, by default from Beijing to Shanghai, with a list of its fares. */
async function openFlight(flightNo: string, route = {}) {
  const world = await renderApp({
    loggedIn: true,
    // Gives the first account a PLUS membership record before the app is rendered.
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.member ?? {}, { plusMemberRecordList: [{}] }),
  });
  // The route comes last, so a test can set other airports or override the ticket type.
  await open('FlightSearch', { ticketType: 'NORMAL', ...route });
  await press(/^去程/);
  await press(new RegExp(`^${format(addDays(new Date(), 1), 'yyyy年MM月d日')}( |$)`));
  await press('查询航班');
  await press(new RegExp(flightNo));
  await expectScreen('FlightDetail');
  return world;
}

/**
 * A function, so that waitFor looks up the tab afresh on every try. The query throws unless
 * exactly one tab is selected, so it checks that as well.
 */
const markedCabin = () => screen.getByRole('tab', { selected: true });

test('a cabin whose fares fail to load is neither selected nor sold', async () => {
  const world = await openFlight('QZ5105');
  await screen.findByText('轻享经济舱');
  // Set after the first cabin has loaded, so that the failure hits the change of cabin.
  world.mood.failing = 'search/detail';
  await press('公务舱');
  await screen.findByText('系统繁忙，请稍后重试');
  expect(markedCabin()).toHaveTextContent('经济舱');
  expect(screen.getByText('轻享经济舱')).toBeTruthy();

  world.mood.failing = '';
  // Watching starts after the failed try. The expected list has one entry, so a second request for
  // the same press would fail the test.
  const requests = watchTickets('search/detail');
  await press('公务舱');
  await waitFor(() => expect(markedCabin()).toHaveTextContent('公务舱'));
  await screen.findByText('C舱');
  expect(screen.queryByText('轻享经济舱')).toBeNull();
  // False would hide the coupon prices.
  expect(requests).toEqual([expect.not.objectContaining({ showCouponPrice: false })]);
});

test("a late answer doesn't replace the next flight", async () => {
  const world = await openFlight('QZ5105');
  await screen.findAllByText('R舱');
  await wait(500); // Right after a flight, the list would ignore the next one as a double tap.
  // Holds back the answer for the cabin until the page has been left. The delay is reset before
  // the next flight is opened, so that flight loads at once.
  world.mood.delay = 1500;
  await press('公务舱');
  await act(async () => NavigationService.pop());
  world.mood.delay = 0;
  await press(/QZ5101/);
  await screen.findByText('Korvana QZ5101');
  // Longer than the delay of 1500 ms, so the late answer has had time to arrive before the last
  // check.
  await wait(1600);
  expect(screen.getByText('Korvana QZ5101')).toBeTruthy();
});

test('in a low window, the summary of a connection leaves its place to the fares', async () => {
  const window = Dimensions.get('window');
  // The height grows with the font scale: 1000 at a scale of 2. Without the scale, 500 is below
  // the 560 that the page passes to useFixedTop.
  Dimensions.set({ window: { ...window, height: 500 * window.fontScale } });
  await openFlight('QZ5828 / QZ5549', { org: 'LUM', dst: 'SHA' });
  await screen.findAllByText('选择');
  // One scroll view has to hold both the summary and the fares. A summary fixed above the list
  // would not be found next to the buttons.
  const lists = screen.UNSAFE_getAllByType(ScrollView);
  expect(
    lists.some(list => within(list).queryByText('中转') && within(list).queryAllByText('选择').length),
  ).toBe(true);
  // Dimensions are global, so the old window is put back for the tests that follow.
  act(() => Dimensions.set({ window }));
});

test('the return flight has the same discount as the outbound flight', async () => {
  await openFlight('QZ5105');
  const discount = { tripType: 'RT', promoCode: 'AREAPKX50' } as const;
  const params = { ...NavigationService.getParams(), ...discount };
  await act(async () => NavigationService.replace('FlightDetail', params));
  await press('公务舱');
  await screen.findByText('C舱');
  await press('订票');
  await expectScreen('FlightList', { ...discount, voyageType: 'back' });
});

test('tickets for others are in the selected cabin', async () => {
  await openFlight('QZ5109');
  const params = NavigationService.getParams();
  // The button for others takes its first state from vip.
  await act(async () => NavigationService.replace('FlightDetail', { ...params, vip: true }));
  await press('公务舱');
  await screen.findByText('C舱');
  await press('为他人购票');
  // The button goes away on the branch that loads the prices in place. The page stays, and its
  // fares must still be those of the business cabin.
  await waitFor(() => expect(screen.queryByText('为他人购票')).toBeNull());
  await screen.findByText('C舱');
  expect(screen.queryByText('R舱')).toBeNull();
});

test('seats for others are in the selected cabin', async () => {
  await openFlight('QZ5131');
  await press('公务舱');
  // The selected cabin comes from the loaded journey. An earlier press on the button would still
  // send the old cabin.
  await waitFor(() => expect(markedCabin()).toHaveTextContent('公务舱'));
  await press('为他人购票');
  await expectScreen('PriceSeat', { cabinClass: 'C' });
});

// PLN13 comes first in the input but its group comes second, so the order of groups doesn't follow
// the fares. Within a group the input order and the spelling stay: pl12 before PL12.
test('fares are grouped by promo code, and fares without a known one are for everybody', () => {
  const fares = ['PLN13', '', 'pl12', 'UHT', 'PL01', 'PL12'].map(promoCode => ({ promoCode }) as FlightBrand);
  const groups = groupFares(fares).map(({ heading, fares: group }) => [
    heading.defaultMessage,
    ...group.map(({ promoCode }) => promoCode),
  ]);
  expect(groups).toEqual([
    ['PLUS会员折扣专享', 'pl12', 'PL12'],
    ['PLUS会员优惠券专享', 'PLN13'],
    ['PLUS会员专享', 'PL01'],
    ['为他人购票', '', 'UHT'],
  ]);
});
