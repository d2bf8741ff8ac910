/*
 * Tests the shared data items against a simulated back end: the route rules, which components
 * render again, and how overlapping, late and failed requests end. `mount` loads the initial data
 * and renders two readers, which hand the container's value to the tests through `common` and
 * count their renders in `drawn`. The tests then change or request items inside `act` and check
 * the outcome.
 */
import { logIn, startBackend } from '@test/backend';
import { watch } from '@test/watch';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { installRequests } from '@/app/start/request-config';
import { markOutdated } from '@/services/changes';
import { Container, useCommonData } from './common-data';
import { commonDataItems } from './items';
import { getAsyncInitialData, getInitialData, initCommonDataConfig, matchRouterName } from './requests';

beforeAll(async () => {
  await installRequests();
  initCommonDataConfig({ items: commonDataItems });
});

type Common = ReturnType<typeof useCommonData>;
let common: Common;
/**
 * Isn't reset between tests, so a test must compare with a copy that it took before its change.
 */
const drawn: Record<string, number> = {};

function Reader({ name }: { name: 'user' | 'cartCount' }) {
  common = useCommonData();
  drawn[name] = (drawn[name] ?? 0) + 1;
  return <Text>{`${name}: ${JSON.stringify(common[name])}`}</Text>;
}

async function mount() {
  const initialState = await getInitialData();
  render(
    <Container initialState={initialState}>
      <Reader name="user" />
      <Reader name="cartCount" />
    </Container>,
  );
}

// The inclusion list isn't consulted if there is an exclusion list: 'Trip' is admitted although
// `includeRoute` has just 'Home'. Without a screen name an exclusion list admits and an inclusion
// list refuses.
test.each([
  ['an exclusion list', { excludeRoute: ['Auth'] }, 'Auth', false],
  ['an exclusion list', { excludeRoute: ['Auth'] }, 'Home', true],
  ['an exclusion list, at start', { excludeRoute: ['Auth'] }, undefined, true],
  ['both lists: the exclusion counts', { excludeRoute: ['Auth'], includeRoute: ['Home'] }, 'Trip', true],
  ['an inclusion list', { includeRoute: ['Home'] }, 'Home', true],
  ['an inclusion list, at start', { includeRoute: ['Home'] }, undefined, false],
  ['no list', {}, 'Home', false],
])('route rule with %s %o on %s', (_, rule, screenName, admitted) => {
  expect(matchRouterName({ name: 'user', ...rule }, screenName)).toBe(admitted);
});

test('a component renders again only for items that it has read', async () => {
  startBackend();
  await mount();
  const before = { ...drawn };
  await act(() => common.refresh('user', { id: 7 }));
  expect(screen.getByText('user: {"id":7}')).toBeTruthy();
  expect([drawn.user, drawn.cartCount]).toEqual([(before.user ?? 0) + 1, before.cartCount]);
});

test('an item can be set to undefined', async () => {
  startBackend();
  await mount();
  await act(() => common.refresh('routeController', { showAuth: true }));
  // An explicit `undefined` is a value to set, whereas leaving out the second argument requests
  // the item.
  await act(() => common.refresh('routeController', undefined));
  await act(() => common.refresh('cityData', current => current && { ...current, org: current.dst }));
  expect([common.routeController, common.cityData?.org.cityCode]).toEqual([undefined, 'SHA']);
});

test('two updates in one batch are both applied', async () => {
  startBackend();
  await mount();
  const before = common.cityData;
  // Swapping twice restores the start only if the second function receives the result of the
  // first. If both received the old value, the cities would end up swapped.
  const swap = () => common.refresh('cityData', current => current && { org: current.dst, dst: current.org });
  await act(() => Promise.all([swap(), swap()]));
  expect(common.cityData).toEqual(before);
});

test('an item is not requested twice at the same time, but can be refetched after a login', async () => {
  startBackend();
  await mount();
  await act(async () => {
    const first = common.refresh(['user', 'memberInfo']);
    // `memberInfo` is already under way in `first`, so this call requests and returns just
    // `distributorInfo`.
    expect(await common.refresh(['memberInfo', 'distributorInfo'])).toEqual([{ distributorInfo: {} }]);
    await first;
    const beforeLogin = common.refresh('user');
    await logIn();
    // `forceRefresh` requests the user although the request from before the login is still
    // pending, whose answer would be that of a visitor.
    expect((await common.forceRefresh(['user', 'memberInfo'])).user?.id).toBe(1001);
    await beforeLogin;
  });
  expect(common.memberInfo?.currentLevel?.levelName).toBe('银卡会员');
});

test('a response that arrives after the logout is ignored', async () => {
  startBackend();
  await logIn();
  await mount();
  await act(async () => {
    const late = common.refresh('user');
    // Sets the item while its request is pending, as a logout does. The answer that follows must
    // not bring the user back.
    await common.refresh('user', {});
    await late;
  });
  expect(common.user).toEqual({});
});

test('after a failure an item has the value of its onError, or keeps its old value', async () => {
  const world = startBackend();
  await logIn();
  await mount();
  await act(() => common.refresh(['user', 'cartCount', 'searchCommonWords']));
  world.mood.failing = '.';
  await act(() => common.refresh(['user', 'cartCount', 'searchCommonWords']));
  // `cartCount` loses its value through the failure, while `user` and `searchCommonWords` keep
  // what the first refresh loaded.
  expect([common.user?.id, common.cartCount]).toEqual([1001, undefined]);
  expect(common.searchCommonWords?.defaultWord).toBe('登机箱');
});

test('after a 401 response the user is a visitor', async () => {
  startBackend();
  await mount();
  await act(() => common.refresh('user', { id: 1001 }));
  // Unlike the failures above, this status has to empty the user instead of keeping the old one.
  global.fetch = async () => new Response('{}', { status: 401 });
  await act(() => common.refresh('user'));
  expect(common.user).toEqual({});
});

test('only the requests at start have a short timeout', async () => {
  const world = startBackend();
  await logIn();
  await mount();
  jest.useFakeTimers();
  world.mood.delay = 10_000;
  const answer = global.fetch;
  global.fetch = (input, init) =>
    new Promise((resolve, reject) => {
      // The replacement must reject on an abort as the real `fetch` does, or a timeout would have
      // no effect on the waiting request.
      init?.signal?.addEventListener('abort', reject);
      answer(input, init).then(resolve);
    });
  const start = getAsyncInitialData();
  const refreshed = common.refresh('user');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  jest.useRealTimers();
  await refreshed;
  // Both requests face a delay of 10 seconds. Those at start give up earlier and leave an empty
  // result, while the refresh waits and gets the user.
  expect([await start, common.user?.id]).toEqual([{}, 1001]);
});

// The counts are the requests sent after the first and after the second refresh. `answered` spares
// the first one unless `markOutdated` has run; the second one sends a request in both cases.
test.each([
  ['nothing has changed', () => {}, [0, 1]],
  ['something may have changed', markOutdated, [1, 2]],
])(
  'after the start, when %s, the first screen requests the user only if needed',
  async (_, change, counts) => {
    startBackend();
    render(
      <Container initialState={{}} answered={['user']}>
        <Reader name="user" />
      </Container>,
    );
    const asked = watch('current-user');
    change();
    for (const count of counts) {
      await act(() => common.refresh('user'));
      expect(asked).toHaveLength(count);
    }
  },
);
