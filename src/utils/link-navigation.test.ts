import { NavigationService } from '@/platform/navigation';
import { getQrUrl, jumpTo } from './link-navigation';

const host = 'www.korvana.test';
const own = `https://${host}`;
const moves = {
  navigate: jest.spyOn(NavigationService, 'navigate').mockImplementation(),
  replace: jest.spyOn(NavigationService, 'replace').mockImplementation(),
};

beforeEach(() => jest.clearAllMocks());

it.each([
  ['flight-search', { path: 'flight-search' }],
  [own, { path: '/index' }],
  [`${own}:8080/?from=code`, { path: '/index?from=code' }],
  [`${own}/search?keyword=B%26B`, { path: '/search?keyword=B%26B' }],
  [`${own}/search?keyword=%E6%9`, { path: '/search?keyword=%E6%9' }],
  [`${own}/activity?path=%2Fbuyer%2Forders%3Ftab%3D1%26from%3Da&x=1`, { path: '/buyer/orders?tab=1&from=a' }],
  [`${own}/activity?x=1`, { path: '/activity?x=1' }],
])('opens %s in the app', (path, target) => {
  jumpTo({ path, host });
  expect(moves.navigate.mock.calls).toEqual([[target]]);
});

it.each([`https://other.test/?to=${own}`, `${own}.other.test/`, `https://${host}@other.test/`])(
  'opens %s as an external web page',
  path => {
    jumpTo({ path, host, title: '扫一扫', action: 'replace' });
    expect(moves.replace.mock.calls).toEqual([['WebPage', { title: '扫一扫', url: path }]]);
  },
);

it('calls `failCallback` for a text that is no URL', () => {
  const failCallback = jest.fn();
  jumpTo({ path: '6901234567892', host, failCallback });
  expect(failCallback).toHaveBeenCalledTimes(1);
  expect(moves.navigate).not.toHaveBeenCalled();
});

it('builds the URLs of shared items and group-buying orders', () => {
  const item = { sharePathPrefix: own, shopItemId: 3, skuId: 9, shopId: 1, categoryId: 5 };
  expect(getQrUrl({ ...item, userId: 7 })).toBe(`${own}/items/3/9/1?shareCode=7:3&categoryId=5`);
  expect(getQrUrl(item)).toBe(`${own}/items/3/9/1`);
  expect(getQrUrl({ ...item, orderLineId: 4, groupId: 8 })).toBe(`${own}/buyer/group/detail/4?groupId=8`);
});
