/*
 * Tests the search page in the full app against a simulated backend. The tests open a route, act
 * on filters, order or links, and check the visible items, the route or the requests recorded by
 * watch. Requests run asynchronously, so the record is read after a visible change or inside
 * waitFor; otherwise an older request could be checked by mistake.
 */
import type { World } from '@backend/world';
import { expectScreen, press, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ItemSearch } from '@/services/types/item';

/** Makes the first user a distributor. */
const recommend = ({ accounts: [first, , zhou] }: World) =>
  Object.assign(first ?? {}, { distributor: zhou?.distributor, recommended: [30108, 30005] });

/**
 * CUBES, EYE_MASK and TEA_SET all contain 旅行, so one search can find them and the filters tell
 * them apart.
 */
const CARRY_ON = '20英寸前开盖登机箱 静音万向轮';
const CUBES = '旅行收纳袋六件套 防水压缩';
const EYE_MASK = '真丝眼罩耳塞旅行套装';
const TEA_SET = '便携旅行茶具 一壶两杯';
const SOLD_OUT = '晴雨两用折叠伞 仅重190g';

test('words, order and filters are combined, and a reset keeps the words and the order', async () => {
  await renderApp();
  const asked = watch<ItemSearch>('/search/front-item');
  await open('Search', { keyword: '旅行' });
  await screen.findByText(TEA_SET);
  await press('价格');
  await expectScreen('Search', { keyword: '旅行', sortType: 'PRICE_ASC' });
  await press('筛选');
  fireEvent.press(await screen.findByText('云途'));
  await waitFor(() => expect(screen.queryByText(TEA_SET)).toBeNull());
  const lowest = screen.getByPlaceholderText('最低价');
  // Adds the keys ' 8', '0', '.', '5' and '元' one by one to whatever the field kept of the earlier
  // ones, as typing would. The request checked below must carry a lowPrc of 80.
  for (const key of [' 8', ...'0.5元']) fireEvent.changeText(lowest, lowest.props.value + key);
  fireEvent(lowest, 'blur');
  await waitFor(() => expect(screen.queryByText(EYE_MASK)).toBeNull());
  await screen.findByText(CUBES);
  const search = { keyword: '旅行', sortType: 'PRICE_ASC', pageNo: 1 };
  expect(asked.at(-1)).toMatchObject({ ...search, brandIds: ['8101'], lowPrc: 80, inStock: true });
  // Typed without the blur that followed the first price. The reset must empty the field all the
  // same.
  fireEvent.changeText(lowest, '90');
  fireEvent.press(screen.getByText('重置'));
  await screen.findByText(TEA_SET);
  expect(screen.getByPlaceholderText('最低价').props.value).toBe('');
  // Unlike toMatchObject above, toEqual fails on extra fields, so brandIds, lowPrc and inStock
  // must be gone, while the words and the order stay.
  expect(asked.at(-1)).toEqual({ ...search, pageSize: 20, geoLocation: expect.anything() });
});

test('filters of different groups apply together', async () => {
  await renderApp();
  const asked = watch<ItemSearch>('/search/front-item');
  await open('Search', { keyword: '箱' });
  for (const name of ['筛选', '松石绿', '20英寸']) await press(name);
  fireEvent.changeText(screen.getByPlaceholderText('最高价'), '500');
  fireEvent(screen.getByPlaceholderText('最高价'), 'blur');
  // Attributes are sent as group and value joined by a colon. Both groups and the price must be in
  // the same request.
  const filters = { attributes: ['颜色:松石绿', '尺寸:20英寸'], highPrc: 500 };
  await waitFor(() => expect(asked.at(-1)).toMatchObject(filters));
});

test('sold-out items are hidden until the in-stock filter is turned off', async () => {
  await renderApp();
  await open('Search', { frontCategoryId: 6144 });
  // The in-stock filter is on from the start, so this category looks empty although it has a
  // sold-out item.
  await screen.findByText('暂无商品信息');
  await press('仅看有货');
  await screen.findByText(SOLD_OUT);
});

test('a reset also removes the category of a link', async () => {
  await renderApp();
  await open('Search', { keyword: '旅行', frontCategoryId: 6122 });
  await screen.findByText(EYE_MASK);
  // The link's category keeps CUBES out, so its return below shows that the reset dropped the
  // category too.
  expect(screen.queryByText(CUBES)).toBeNull();
  await press('筛选');
  await press('重置');
  await screen.findByText(CUBES);
});

test('results load before the phone’s position is known, and stay when it is', async () => {
  await renderApp();
  const asked = watch<ItemSearch>('/search/front-item');
  await open('Search', { keyword: '登机箱' });
  const places = () => new Set(asked.map(({ geoLocation }) => geoLocation?.lat));
  // A Set keeps the order of first use: the first request carries the latitude 30.132317, and a
  // later one about 25.05, when the phone's position is known.
  await waitFor(() => expect([...places()]).toEqual([30.132317, expect.closeTo(25.05, 1)]));
  await screen.findByText(CARRY_ON);
});

test('a failed request doesn’t show the results of the previous filter', async () => {
  const { mood } = await renderApp();
  await open('Search', { keyword: '旅行' });
  await screen.findByText(TEA_SET);
  // Makes the item search fail until failing is emptied again, so the change of order below gets
  // no results.
  mood.failing = 'front-item';
  await press('销量');
  await screen.findByText('重试');
  expect(screen.queryByText(TEA_SET)).toBeNull();
  mood.failing = '';
  await press('重试');
  await screen.findByText(TEA_SET);
});

test('a link to another search replaces all parameters of the open one', async () => {
  await renderApp();
  await open('Search', { keyword: '旅行' });
  await press('价格');
  await screen.findByText(TEA_SET);
  await open('Search', { keyword: '登机箱', sortType: 'PRICE_DESC' });
  await screen.findByText(CARRY_ON);
  expect(screen.queryByText(TEA_SET)).toBeNull();
  await screen.findByRole('button', { name: '价格，从高到低' });
  // This link has no sortType, so the PRICE_DESC of the link before must be gone: the first press
  // sorts upwards and the second downwards.
  await open('Search', { keyword: '登机箱' });
  await press('价格');
  await press('价格，从低到高');
  await expectScreen('Search', { keyword: '登机箱', sortType: 'PRICE_DESC' });
  fireEvent.press(await screen.findByText(CARRY_ON));
  await expectScreen('ItemDetail', { shopItemId: 30005, shopId: 5001 });
});

test('distributors see rewards and remove items from their shop, and can search for shops', async () => {
  const { accounts } = await renderApp({ loggedIn: true, prepare: recommend });
  await open('DistributionSearch', { keyword: '20英寸' });
  await screen.findByText('最高赚2653积分');
  await press('移出我的店铺');
  await press('确定');
  await screen.findByText('加入我的店铺');
  // The account began with 30108 and 30005, so the removal has reached the backend.
  expect(accounts[0]?.recommended).toEqual([30108]);
  await press('搜索 20英寸');
  await type('登机箱', '双肩包');
  fireEvent(screen.getByPlaceholderText('登机箱'), 'submitEditing');
  await expectScreen('DistributionSearch', { keyword: '双肩包' });
  // A purchase from here earns their own commission.
  fireEvent.press(await screen.findByText(/^通勤双肩包/));
  await expectScreen('ItemDetail', { shopItemId: 30102, dId: accounts[0]?.distributor.id });
  // With the sortType shop, the same page lists shops instead of items.
  await open('Search', { sortType: 'shop', keyword: '花' });
  fireEvent.press(await screen.findByText('斗南花市'));
  await expectScreen('ShopHome', { shopId: 5003 });
});
