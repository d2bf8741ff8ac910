import type { World } from '@backend/world';
import { expectScreen, press, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, rewrite, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import type { CartCampaignGroup, CartLine } from '@/services/types/trade/cart';
import type { Purchase } from '@/utils/purchase';
import { toQuantity } from './cart-lines';

/** Fills the member's cart with these lines only. */
const cartWith =
  (...lines: [skuId: number, quantity: number][]) =>
  ({ accounts: [account] }: World) => {
    if (!account) return;
    account.cart = lines.map(([skuId, quantity], index) => ({
      id: index + 1,
      skuId,
      quantity,
      isSelected: true,
    }));
  };
const coffee = cartWith([3000101, 2]);

async function openCart(prepare?: (world: World) => void) {
  const world = await renderApp({ loggedIn: true, prepare });
  await open('Cart');
  await screen.findByText(/^去结算/);
  return world;
}
const ordered = () => (NavigationService.getParams().purchase as Purchase).orderLineList;

test.each<[number, Partial<CartLine>, number | undefined]>([
  [0, {}, undefined],
  [3, {}, 3],
  [1.2, { sku: { id: 1, adjustStep: 0.5 }, maxLimitQty: 10 }, 1.5],
  [1, { minLimitQty: 3 }, 3],
  [8, { sku: { id: 1, adjustStep: 2 }, maxLimitQty: 7 }, 6],
  [8, { maxLimitQty: 5 }, 5],
  [2, { maxLimitQty: 0 }, undefined],
])('a quantity of %d for %j becomes %s', (wanted, line, quantity) => {
  expect(toQuantity({ id: 1, ...line }, wanted)).toBe(quantity);
});

test('checkout right after the last tap orders the quantity on the screen', async () => {
  await openCart(coffee);
  const answer = holdBack('update-quantity');
  await press('增加');
  // The first change is sent before the next ones, and answered after them.
  await wait(400);
  for (let tap = 0; tap < 2; tap++) await press('增加');
  await answer();
  await press(/^去结算/);
  await expectScreen('PreOrder');
  expect(ordered()).toEqual([expect.objectContaining({ shopSkuId: 3000101, tradeQty: 5 })]);
});

test('a quantity that the back end refuses is reset, and nothing is ordered', async () => {
  const { mood } = await openCart(coffee);
  Object.assign(mood, { delay: 500, failing: 'update-quantity' });
  await press('增加');
  await press(/^去结算/);
  await screen.findByText('系统繁忙，请稍后重试');
  await screen.findByText('2');
  await expectScreen('Cart');
});

test('checkout orders the minimum quantity, also of lines that are not rendered yet', async () => {
  await openCart(cartWith([3000101, 1], [3060101, 1], [3040201, 1], [3020801, 1]));
  await press(/^去结算/);
  await expectScreen('PreOrder');
  expect(ordered()).toContainEqual(expect.objectContaining({ shopSkuId: 3020801, tradeQty: 3 }));
});

test('a refused minimum quantity is requested only once', async () => {
  const { mood } = await renderApp({ loggedIn: true, prepare: cartWith([3020801, 1]) });
  const asked = watch('update-quantity');
  mood.failing = 'update-quantity';
  await open('Cart');
  await screen.findByText('系统繁忙，请稍后重试');
  await wait(1000);
  expect(asked).toHaveLength(1);
});

test('a change with an empty response keeps the other lines', async () => {
  await openCart(cartWith([3000101, 1], [3030301, 1]));
  rewrite('batch-delete', (name, value) => (name === 'data' ? null : value));
  await press('编辑');
  await tick(/咖啡/);
  fireEvent.press(screen.getAllByRole('button', { name: '删除' }).at(-1) as never);
  await press('确定');
  await waitFor(() => expect(screen.queryByText(/咖啡|确认要删除/)).toBeNull());
  await screen.findByText(/米线/);
});

const tick = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('checkbox', { name }));
const isTicked = (name: string | RegExp) =>
  screen.getByRole('checkbox', { name }).props.accessibilityState?.checked;

test('lines are selected at once, even if responses are slow', async () => {
  const { mood } = await openCart(cartWith([3000101, 1], [3030301, 1], [3000504, 1]));
  mood.delay = 100;
  await tick(/咖啡/);
  await tick('云岭风物');
  await tick(/登机箱/);
  expect([/咖啡/, /米线/, /登机箱/, '云岭风物', '全选'].map(isTicked)).toEqual([
    true,
    true,
    false,
    true,
    false,
  ]);
  await press('去结算(2)');
  await expectScreen('PreOrder');
  expect(ordered().map(({ shopSkuId }) => shopSkuId)).toEqual([3000101, 3030301]);
});

test('another promotion of the mall can be chosen beside that of the shop', async () => {
  await openCart(cartWith([3010201, 1]));
  await press('换促销');
  await press(/^年终出行季/);
  await press('完成');
  await press(/^去结算/);
  await expectScreen('PreOrder');
  expect(ordered()).toMatchObject([{ chosenPlatformBenefit: { linkId: 7003 } }]);
});

test('items of nearby shops are ordered from their own cart', async () => {
  await openCart(cartWith([3000101, 1], [3040401, 1]));
  await press('当日达');
  await screen.findByText('斗南花市');
  await press(/^去结算/);
  await expectScreen('PreOrder', {
    purchase: { tradeType: 'o2o', orderLineList: [{ shopSkuId: 3040401 }] },
  });
});

test('a gift is ordered with its item, under the promotion that the user has chosen', async () => {
  await openCart(cartWith([3000401, 1]));
  await press('换促销');
  const [, none] = await screen.findAllByRole('radio', { name: '不使用优惠' });
  fireEvent.press(none as never);
  await press('完成');
  await waitFor(() => expect(screen.queryByText(/会员日全员95折/)).toBeNull());
  await press(/^去结算/);
  await expectScreen('PreOrder');
  expect(ordered()).toEqual([
    expect.objectContaining({ noUsePlatformCampaigns: true, chosenShopBenefit: { linkId: 7103 } }),
    expect.objectContaining({ businessType: 'GIFT', giftSendType: 'ALL' }),
  ]);
});

test('lines without a type and groups without counts can be ordered', async () => {
  await renderApp({ loggedIn: true, prepare: cartWith([3000401, 1]) });
  rewrite('/cart/render', (name, value) => {
    if (name === 'totalLineCnt') return undefined;
    const group = value as CartCampaignGroup;
    return group?.type === 'CAMPAIGN'
      ? { ...group, children: group.children?.map(({ cartLine }) => ({ cartLine })) }
      : group;
  });
  await open('Cart');
  await press(/^去结算/);
  await expectScreen('PreOrder');
  expect(ordered()).toHaveLength(2);
});

test('marked lines and unavailable lines can be removed', async () => {
  const { accounts } = await openCart(cartWith([3000101, 1], [3030301, 1], [3001001, 1]));
  await press('编辑');
  await tick(/咖啡/);
  // Each line has a delete button, too. The last one is that of the footer.
  fireEvent.press(screen.getAllByRole('button', { name: '删除' }).at(-1) as never);
  await press('确定');
  // Waits until the dialog is closed, too.
  await waitFor(() => expect(screen.queryByText(/咖啡|确认要删除/)).toBeNull());
  await press('清除失效商品');
  await press('确定');
  await waitFor(() => expect(accounts[0]?.cart.map(({ skuId }) => skuId)).toEqual([3030301]));
});

test.each([
  ['a visitor', false],
  ['a member whose session has expired', true],
])('%s sees an empty cart and a login button', async (_, loggedIn) => {
  const { sessions } = await renderApp({ loggedIn });
  sessions.clear();
  await open('Cart');
  await screen.findByText('购物车没有商品喔');
  await press('登录');
  await expectScreen('Login');
});
