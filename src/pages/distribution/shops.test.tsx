/*
 * Uses the pages of a shop as a visitor would: tabs, sorting, the cart, a shop that closes and
 * answers from the cache. `yunling` is a shop with tabs, and `flowers` a nearby one with a single
 * page. The tests share these objects, so one that changes a shop has to restore it.
 */
import { SHOPS } from '@backend/seed/mall/shops';
import { expectScreen, press, pressNth } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { PageScroll } from '@/components/scroll/page-scroll';
import { NavigationService } from '@/platform/navigation';

const { yunling, flowers } = SHOPS;

test('shows a shop’s items and categories, and its first tab when the user returns', async () => {
  await renderApp();
  await open('ShopHome', { shopId: yunling.id });
  await screen.findByText(/^云岭小粒咖啡/);
  await press('分类');
  await screen.findByText('云南味道');
  await press('当季鲜果');
  await screen.findByText(/^澄江高原蓝莓/);
  // Covers the shop, so that popping this page counts as a return to it.
  await open('PoiPicker');
  await act(async () => NavigationService.pop());
  expect(screen.getByRole('tab', { name: '首页' })).toBeSelected();
});

test('a tab of a shop doesn’t start where the last one was scrolled to', async () => {
  await renderApp();
  await open('ShopHome', { shopId: yunling.id });
  await screen.findByText(/^云岭小粒咖啡/);
  // Takes the last match, since pages further down in the stack can have scrollers too.
  const findScroller = () => screen.UNSAFE_getAllByType(PageScroll).at(-1);
  const scrolled = findScroller();
  await press('分类');
  await screen.findByText('云南味道');
  // Another instance means that the scroller was created anew and starts at the top. Comparing
  // first keeps a failure from printing both trees.
  expect(findScroller() === scrolled).toBe(false);
});

test('sorting the search results of a shop opens its list of items', async () => {
  await renderApp();
  await open('ShopSearch', { shopId: yunling.id, keyword: '礼盒' });
  await press('销量');
  // The keyword survives the change of order, and selectKey makes the list of items the initial
  // tab.
  await expectScreen('ShopHome', {
    shopId: String(yunling.id),
    keyword: '礼盒',
    selectKey: 'item',
    sortType: 'SALE_QUANTITY_DESC',
  });
  expect(screen.getByRole('tab', { name: '商品' })).toBeSelected();
  fireEvent.press(await screen.findByText(/^云岭小粒咖啡/));
  await expectScreen('ItemDetail', { shopItemId: 30_001, shopId: yunling.id });
  await act(async () => NavigationService.pop());
  // Returning selects the items tab again, because selectKey is 'item'. The shop's card is on that
  // tab, with the name as a link.
  await pressNth(yunling.name, 0, 'link');
  await expectScreen('ShopInfo', { shopId: yunling.id });
});

test('a nearby shop has a single page and its own cart', async () => {
  await renderApp({ loggedIn: true });
  await open('ShopHome', { shopId: flowers.id });
  await screen.findByText(/^昆明玫瑰花束/);
  expect(screen.queryByRole('tab')).toBeNull();
  await press('购物车');
  await expectScreen('Cart', { shopId: String(flowers.id), businessType: 'O2O' });
});

// The last column counts the search fields that remain: 1 for a shop with tabs, whose header stays
// when it's closed, and 0 for a nearby shop, which has no header.
test.each([
  ['of the mall', yunling, /^云岭小粒咖啡/, 1],
  ['nearby', flowers, /^昆明玫瑰花束/, 0],
])('shows that a shop %s has closed meanwhile', async (_, shop, item, searches) => {
  const { status } = shop;
  await renderApp();
  await open('ShopHome', { shopId: shop.id });
  await screen.findByText(item);
  await open('PoiPicker');
  // Changes the shop on the server only. The page notices because it asks again when it's shown.
  shop.status = 'CLOSE';
  try {
    await act(async () => NavigationService.pop());
    await screen.findByText('店铺已关闭');
    expect(screen.queryByRole('tab')).toBeNull();
    expect(screen.queryAllByText('请输入关键字')).toHaveLength(searches);
  } finally {
    // Runs even if an expectation fails. Otherwise later tests would find the shop closed.
    shop.status = status;
  }
});

test('shows that an online shop has no phone number and address', async () => {
  await renderApp();
  // Takes both fields out of the answer, which gives the two dashes expected below.
  rewrite('shop/shop/query', (name, value) => (['mobile', 'address'].includes(name) ? undefined : value));
  await open('ShopInfo', { shopId: String(yunling.id) });
  expect(await screen.findAllByText('-')).toHaveLength(2);
});

test('a shop that has closed since the last visit isn’t shown from the cache', async () => {
  await renderApp();
  await open('ShopInfo', { shopId: String(yunling.id) });
  await screen.findByText('店铺地址');
  await act(async () => NavigationService.pop());
  // The first visit has left an answer in the cache, and the refusal has to win over it.
  watch('shop/shop/query', { change: () => Response.json({ success: false, message: '店铺不存在' }) });
  await open('ShopInfo', { shopId: String(yunling.id) });
  await screen.findByText('店铺不存在');
});
