/*
 * Checks the route table and the translation between paths and screens in both directions, then
 * the interceptor's decisions. The navigation tests replace the service's operations with
 * recorders, catch the function that `supportPathRouter` registers, and call it directly, so
 * nothing is really opened.
 */
import { NavigationService } from '@/platform/navigation';
import { pickHarmless } from '@/utils/harmless-params';
import { getPathFromState, getStateFromLink, type getStateFromPath, supportPathRouter } from './path-router';
import { businessRouterArray, mainRouterArray, routeRecords } from './route-table';

/** Returns the names of the nested navigators and the screen, followed by its parameters. */
function leaf(state: ReturnType<typeof getStateFromPath>): unknown[] {
  // Follows the last route of each level, which is the one on top. "/buyer/index" thus gives Main,
  // then UserCenter and its missing parameters.
  const route = state.routes.at(-1);
  return route?.state ? [route.name, ...leaf(route.state)] : [route?.name, route?.params];
}

test('every screen has a unique path', () => {
  // With a shared path, a link could only open one of the two screens.
  const paths = [...mainRouterArray, ...businessRouterArray].map(route => route.path);
  expect(new Set(paths).size).toBe(paths.length);
});

test('the parameters in paths are allowed in the browser’s address', () => {
  // Collects the names after colons in all route paths. A path such as "/a/:id" would yield "id".
  const named = routeRecords.flatMap(({ path }) =>
    [...path.matchAll(/:(\w+)/g)].map(([, name = '']) => name),
  );
  // Tries each name with a sample value. A name that the filter drops would be missing from the
  // address, so the screen couldn't be opened from it again.
  expect(named.filter(name => !(name in (pickHarmless({ [name]: '7' }) ?? {})))).toEqual([]);
});

test.each([
  ['', ['Main', 'Home', undefined]],
  ['buyer/order/detail/42', ['OrderDetail', { orderId: '42' }]],
  ['/flight-search?org=BJS&dst=SHA', ['FlightSearch', { org: 'BJS', dst: 'SHA' }]],
  ['/buyer/index', ['Main', 'UserCenter', undefined]],
  ['/o2o/index', ['AliasMain', 'AliasHome', { businessType: 'o2o' }]],
  ['/login#top', ['Auth', 'Login', undefined]],
  ['/no/such/page?a=1', ['Activity', { path: '/no/such/page?a=1' }]],
])('the link "%s" opens %j', (link, screen) => {
  expect(leaf(getStateFromLink(link))).toEqual(screen);
});

test("the browser's address contains no personal data", () => {
  const params = {
    orderNo: 'KV1',
    idNo: '110101199003070000',
    pointPassword: '123456',
    passenger: { name: 'Lin' },
  };
  // The order number fills its place in the path. The other parameters are dropped instead of
  // being appended as a query.
  expect(getPathFromState({ routes: [{ name: 'OrderFlightDetail', params }] })).toBe(
    '/buyer/order/flight-detail/KV1',
  );
});

test('the address of a screen without its optional order number opens the screen again', () => {
  const path = getPathFromState({ routes: [{ name: 'OrderMeal', params: { isFromTrip: true } }] });
  // `isFromTrip` is dropped as well, so the screen opens again with empty parameters.
  expect(path).toBe('/buyer/order/flight-detail/meal');
  expect(leaf(getStateFromLink(path))).toEqual(['OrderMeal', {}]);
});

describe('navigation', () => {
  const moves: unknown[] = [];
  beforeEach(() => {
    moves.length = 0;
    for (const operation of ['navigate', 'push', 'replace'] as const) {
      // Records the operation with its arguments. Without the mock, the interceptor's own calls
      // would start real navigation.
      jest.spyOn(NavigationService, operation).mockImplementation((...move) => {
        moves.push([operation, ...move]);
      });
    }
  });

  // Each row has the requested operation, target and parameters, then the call that the
  // interceptor should make. Undefined means that it makes none and returns false. A requested
  // "navigate" to a path becomes a push, and parameters given beside a known path aren't passed
  // on.
  test.each([
    ['a tab', 'replace', 'Home', undefined, ['navigate', 'Main', { screen: 'Home' }]],
    ['a login screen', 'replace', 'Login', undefined, ['replace', 'Auth', { screen: 'Login' }]],
    ['another name', 'push', 'Search', undefined, undefined],
    [
      'a path',
      'navigate',
      { path: '/buyer/order/detail/7' },
      { a: 1 },
      ['push', 'OrderDetail', { orderId: '7' }],
    ],
    [
      'a path of the site',
      'replace',
      { path: 'https://app.korvana.test/search?q=1' },
      {},
      ['replace', 'Search', { q: '1' }],
    ],
    [
      'another host',
      'replace',
      { path: 'https://evil.test/search' },
      { a: 1 },
      ['push', 'Activity', { a: 1, path: 'https://evil.test/search' }],
    ],
    [
      'an unknown path',
      'replace',
      { path: '/nowhere' },
      { a: 1 },
      ['push', 'Activity', { a: 1, path: '/nowhere' }],
    ],
    [
      'a path without "/"',
      'navigate',
      { path: 'flight-search' },
      {},
      ['push', 'Activity', { path: 'flight-search' }],
    ],
  ] as const)('to %s', (_, operation, target, params, expected) => {
    // Replaced as soon as `supportPathRouter` registers its function. The initial one only
    // satisfies the type.
    let intercept: Parameters<typeof NavigationService.setNavIntercept>[0] = () => false;
    jest.spyOn(NavigationService, 'setNavIntercept').mockImplementation(next => {
      intercept = next;
    });
    supportPathRouter('app.korvana.test');
    // The return value must agree with the recorded moves: true exactly when the interceptor has
    // navigated itself.
    expect(intercept(target, params, operation)).toBe(!!expected);
    expect(moves).toEqual(expected ? [expected] : []);
  });
});
