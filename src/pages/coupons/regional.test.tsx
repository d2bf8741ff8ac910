/*
 * Runs the regional campaign as a user would, from the campaign's link through joining and
 * activation to the flight search. Each test renders the app with a simulated back end, whose
 * accounts can be prepared before and inspected afterwards. Other helpers alter, record, refuse,
 * lose or delay single requests, which covers the cases where the screen and the stored
 * participation could drift apart. The expected texts are the Chinese ones that the screens show.
 */
import type { World } from '@backend/world';
import { expectScreen, press, pressUntil, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, REFUSAL, refuseRequests, rewrite, watch } from '@test/watch';
import { act, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

/**
 * The ids are shared by most tests; `link` adds a complete route, as a campaign's link may.
 */
const campaign = { campaignId: '4201', playInstanceId: '5201' };
const link = { ...campaign, depCode: 'KMG', arrCode: 'LJG', depCityName: '昆明', arrCityName: '丽江' };

test('joining through a link requires a certification, and the page shows the real route', async () => {
  const world = await renderApp({
    loggedIn: true,
    // Changes the first account, the one that is checked at the end through `world.accounts[0]`.
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.member ?? {}, { verifyStatus: 'UNVERIFIED' }),
  });
  // The name 三亚 contradicts the code LJG on purpose. The page has to show 丽江, which proves that
  // the name is taken from the offer.
  await open({ path: `/regional-airline/confirm?${new URLSearchParams({ ...link, arrCityName: '三亚' })}` });
  await screen.findByText('昆明 - 丽江');
  await press('立即参与');
  await screen.findByText(/请认证后/);
  // The message alone wouldn't show that no join request got through; the stored account does.
  expect(world.accounts[0]?.region).toBeUndefined();
});

test.each([
  ['RAconfirm', campaign],
  ['RAactivate', campaign],
  // A link must not look like a success.
  ['RAresult', link],
] as const)('%s leads back to the campaign if its step is still missing', async (name, params) => {
  // The parameters are also expected after the restart, so the campaign must open with the same
  // ids, and for `RAresult` with the same route.
  await renderApp({ loggedIn: true });
  await open(name, params);
  await press('重新开始');
  await expectScreen('RAactivity', params);
});

test.each([
  ['no routes', 'data', null],
  ['fixed routes', 'canChooseFlight', false],
])('joins and activates a campaign with %s with the route from its link', async (_, field, content) => {
  const world = await renderApp({ loggedIn: true });
  // Replaces one field of the answer by its name. Both cases leave the user nothing to select, so
  // the campaign's button skips `RAselect`.
  rewrite('queryFlights', (name, value) => (name === field ? content : value));
  // The back end returns no record for users who don't take part or have just joined.
  rewrite('queryRegionRecord', { success: false });
  await open('RAactivity', {
    campaignId: '4201',
    playInstanceId: '5201',
    depCode: 'KMG',
    arrCode: 'BJS',
    depCityName: '昆明',
    arrCityName: '北京',
  });
  // The campaign and the confirmation have a button with the same label. Waiting for the route
  // between the two presses makes sure that the second one hits the confirmation.
  await press('立即参与');
  await screen.findByText('昆明 - 北京');
  await press('立即参与');
  await screen.findByText(/昆明一北京的往返行程/);
  await press('立即激活');
  await screen.findByText('您的昆明-北京的优惠机票激活成功');
  expect(world.accounts[0]?.region).toMatchObject({ to: 'BJS', isActive: true });
  await press('去首页看看');
  await expectScreen('Home');
});

test('names the cities after joining, although the link only contains their codes', async () => {
  await renderApp({ loggedIn: true });
  rewrite('queryRegionRecord', { success: false });
  // Contains no city names. As the record is also unavailable, the activation can only know them
  // from what the confirmation passes on.
  await open('RAconfirm', { campaignId: '4201', playInstanceId: '5201', depCode: 'KMG', arrCode: 'BJS' });
  await press('立即参与');
  await screen.findByText(/昆明一北京的往返行程/);
});

test('joins with a route, activates the discount for it and opens the flight search', async () => {
  const world = await renderApp({
    loggedIn: true,
    // Contains today's flights, which depend on the time.
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.trips ?? {}, { upcoming: [] }),
  });
  const [lin] = world.accounts;
  await open('RAbuy');
  await press(/2\.5折票/);
  await press('确定');
  expect(screen.queryByText('您没有参与区域航线折扣机票活动或该活动已结束')).toBeTruthy();

  const play = { playInstanceId: '5201', executeType: 'REGION_SIGN_IN' };
  // Starts recording before the campaign opens, so that the list below covers the whole way to the
  // confirmation.
  const offers = watch('queryFlights');
  await open('RAactivity', { ...campaign, ...play });
  await press('立即参与');
  // Picks another route first. The later requests must contain LJG, so the second press has to
  // replace the first choice.
  await press('三亚');
  await press('丽江');
  await press('立即参与');
  await expectScreen('RAconfirm');
  // One flight there and two back: equal counts would hide a mix-up of the directions.
  await screen.findByText(/具有 昆明-丽江 航班1段，丽江-昆明 航班2段。/);
  await screen.findByText('林*航');
  // Two digits, 14 asterisks and two more characters: 18 in all, with only the ends readable.
  await screen.findByText(/^\d{2}\*{14}\w{2}$/);
  // For the campaign, for the selection and for its confirmation.
  expect(offers).toEqual([play, play, play]);
  // One pattern covers joining and activation, so the list keeps their order. The two equal
  // entries expected below are one of each.
  const sent = watch(/play\/join|activeRegionSignInTask/);
  await press('立即参与');
  await expectScreen('RAactivate');
  // Joining stores the route but leaves it inactive; only the activation may change that.
  expect(lin?.region).toEqual({ from: 'KMG', to: 'LJG', isActive: false });
  await screen.findByText('您具有昆明一丽江的往返行程，可立即激活机票优惠!');
  await press('立即激活');
  await screen.findByText('您的昆明-丽江的优惠机票激活成功');
  const route = { flightDep: 'KMG', flightArr: 'LJG' };
  expect(sent).toEqual([
    { ...campaign, ...route },
    { ...campaign, ...route },
  ]);
  expect(lin?.region).toEqual({ from: 'KMG', to: 'LJG', isActive: true });
  // The finished steps are closed.
  await act(async () => NavigationService.goBack());
  await expectScreen('RAactivity');
  await pressUntil('立即参与', () => screen.getByText('您已经参与并激活了该优惠！'));

  await open('RAbuy');
  await pressUntil(/2\.5折票/, () => expect(NavigationService.getCurrentNav()?.name).toBe('FlightSearch'));
  // Compares the whole object, so an extra parameter would fail too. `RAbuy` was opened without
  // any, which means that the route comes from the stored participation.
  expect(NavigationService.getParams()).toEqual({
    ticketType: 'QYZK',
    promoCode: 'AREAPKX25',
    depCityCode: 'KMG',
    arrCityCode: 'LJG',
    depCityName: '昆明',
    arrCityName: '丽江',
  });
});

test('after a lost response, the campaign tells that the user has joined, and leads to the activation', async () => {
  const world = await renderApp({ loggedIn: true });
  const route = { depCode: 'KMG', arrCode: 'SYX', depCityName: '昆明', arrCityName: '三亚' };
  await open('RAconfirm', { campaignId: '4201', playInstanceId: '5201', ...route });
  // The back end handles the request and only its answer is lost, so the user has joined although
  // the screen can't know it.
  const sent = watch('play/join', { lost: true });
  await press('立即参与');
  await press('查看活动');
  await expectScreen('RAactivity');
  await press('立即参与');
  await screen.findByText('您已经参与成功，请去激活优惠机票');
  await press('去激活');
  await expectScreen('RAactivate');

  await open('RAbuy');
  // The hyphen makes the pattern unique: it fits 国内-5折票 but not 国内-2.5折票.
  await press(/-5折票/);
  await screen.findByText('您未激活区域航线权益，请先激活权益');
  await press('去激活');
  await expectScreen('RAactivate');
  await screen.findByText('您具有昆明一三亚的往返行程，可立即激活机票优惠!');
  const activations = watch('activeRegionSignInTask');
  await press('立即激活');
  await screen.findByText('您的昆明-三亚的优惠机票激活成功');
  // The ids and the route have to be right even though `RAbuy` passed on only the ids.
  expect(activations).toEqual([
    { campaignId: '4201', playInstanceId: '5201', flightDep: 'KMG', flightArr: 'SYX' },
  ]);
  expect(world.accounts[0]?.region).toEqual({ from: 'KMG', to: 'SYX', isActive: true });
  // Joined once, in spite of the lost answer and the second press on the campaign's button.
  expect(sent).toHaveLength(1);
});

test.each([
  ['there', 'KMG'],
  ['back', 'LJG'],
  ['neither there nor back', undefined],
])('only a flight on the route allows the activation: %s', async (_, from) => {
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      if (!lin) return;
      // Starts with a joined but inactive route, so the test can open the activation directly.
      lin.region = { from: 'KMG', to: 'LJG', isActive: false };
      // Keeps all trips off the route, and those on it only if they start at `from`. With KMG, a
      // flight from KMG to LJG stays and one from LJG to KMG goes; with undefined, both go.
      const past = lin.trips.past.filter(({ org, dst }) => {
        const isOnRoute = [org, dst].every(({ airportCode }) => ['KMG', 'LJG'].includes(airportCode));
        return !isOnRoute || org.airportCode === from;
      });
      // Without upcoming trips, the activation can only rest on the past ones left by the filter.
      lin.trips = { upcoming: [], past };
    },
  });
  await open('RAactivate', campaign);
  await screen.findByText(from ? /可立即激活/ : /暂时无法激活/);
  // The third case ends here, since a disabled button leaves nothing to activate.
  if (!from) return expect(screen.getByRole('button', { name: '立即激活' })).toBeDisabled();
  await press('立即激活');
  await screen.findByText('您的昆明-丽江的优惠机票激活成功');
  expect(accounts[0]?.region?.isActive).toBe(true);
});

/** Joins with another route than the one in the campaign's link. */
const joinedForSanya = (isActive: boolean) => ({
  loggedIn: true,
  prepare({ accounts: [lin] }: World) {
    // The link in these tests leads to LJG, so SYX in a request or a text shows that the joined
    // route was used.
    if (lin) lin.region = { from: 'KMG', to: 'SYX', isActive };
  },
});

test('activates the joined route once, even after a refusal and a lost response', async () => {
  const { accounts } = await renderApp(joinedForSanya(false));
  // The first press is refused. After `accept`, the next one reaches the back end but its answer
  // is lost, so the test passes through both kinds of failure.
  const sent = watch('activeRegionSignInTask', { lost: true });
  const accept = refuseRequests('activeRegionSignInTask');
  await open('RAactivity', link);
  await press('立即参与');
  await press('去激活');
  await screen.findByText('您具有昆明一三亚的往返行程，可立即激活机票优惠!');
  await press('立即激活');
  await screen.findByText(REFUSAL);
  await expectScreen('RAactivate');
  accept();
  // Presses again until the dialog for the unclear result appears; the earlier refusal must not
  // have blocked another attempt.
  await pressUntil('立即激活', () => screen.getByText('查看活动'));
  await press('查看活动');
  await expectScreen('RAactivity', link);
  await press('立即参与');
  await screen.findByText('您已经参与并激活了该优惠！');
  // Just one entry is expected, with the joined route instead of the one from the link.
  expect(sent).toEqual([{ ...campaign, flightDep: 'KMG', flightArr: 'SYX' }]);
  expect(accounts[0]?.region?.isActive).toBe(true);
  await press('确定');
  // Going back from the campaign has to lead home, so no finished step may remain below it.
  await act(async () => NavigationService.goBack());
  await expectScreen('Home');
});

test('a failed request for the participation doesn’t look like a missing one', async () => {
  const { mood } = await renderApp(joinedForSanya(true));
  // Fails the lookup although the discount is active. Without an answer, neither screen may claim
  // that the user hasn't joined.
  mood.failing = 'queryRegionRecord';
  await open('RAactivity', link);
  await press('立即参与');
  await screen.findByText('系统繁忙，请稍后重试');
  await expectScreen('RAactivity');
  // An airport may have another code than its city.
  rewrite('queryRegionRecord', { flightArr: 'SYA' });
  await open('RAbuy');
  await press(/-5折票/);
  await screen.findByText('系统繁忙，请稍后重试');
  expect(screen.queryByText(/^您没有参与/)).toBeNull();
  mood.failing = '';
  // The same screen has to recover once the request works again, without being opened anew.
  await pressUntil(/-5折票/, () => expect(NavigationService.getCurrentNav()?.name).toBe('FlightSearch'));
  // The record says SYA, yet the search needs the city's code SYX.
  expect(NavigationService.getParams()).toMatchObject({ promoCode: 'AREAPKX50', arrCityCode: 'SYX' });
});

test.each([
  ['RAbuy', /2\.5折票/, 'queryRegionRecord'],
  ['RAactivity', '立即参与', 'queryRegionRecord'],
  ['RAactivity', '立即参与', 'profile/get'],
] as const)('%s opens no dialog once the user has gone back: %s, %s', async (name, button, request) => {
  // The certification only matters in the case that holds back the profile. The other cases use a
  // verified member, so that the press gets as far as the participation.
  const verifyStatus = request === 'profile/get' ? 'UNVERIFIED' : 'SUCCESS';
  await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      // A joined route that isn't active would normally bring up the dialog with 去激活, so its
      // absence below means something.
      Object.assign(lin ?? {}, { region: { from: 'KMG', to: 'BJS' } });
      Object.assign(lin?.member ?? {}, { verifyStatus });
    },
  });
  await open(name, campaign);
  // Set after the screen has opened, so that it holds back the request of the press and not an
  // earlier one.
  const answer = holdBack(request);
  await press(button);
  // Gives the press time to reach the held request before the user goes back.
  await wait(100);
  await act(async () => NavigationService.pop());
  await answer();
  // Leaves time for a late dialog to appear; checking at once could pass too early.
  await wait(100);
  expect(screen.queryByText(/^去(激活|认证)$/)).toBeNull();
});
