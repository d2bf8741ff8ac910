/*
 * Runs the cart against a simulated back end: a test seeds an account's cart, opens the screen,
 * acts through visible labels, and then checks the account, the watched requests or the parameters
 * of the next screen. `cartWith` and `openCart` do the seeding and opening, while `ordered` reads
 * the resulting purchase. Several tests delay, refuse or rewrite responses, because the store
 * shows changes before they are confirmed and has to reconcile them later. The order of steps
 * therefore matters: conditions are set before the action that triggers the request.
 */
import { receive } from '@backend/seed/mall/coupons';
import type { World } from '@backend/world';
import { expectScreen, press, pressNth, pressUntil, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { answerNext, holdBack, REFUSAL, rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import type { CartCampaignGroup, CartLine } from '@/services/types/trade/cart';
import type { Purchase } from '@/utils/purchase';
import { toQuantity } from './cart-lines';

/** Fills the member's cart with these lines only. */
const cartWith =
  (...lines: [skuId: number, quantity: number][]) =>
  ({ accounts: [account] }: World) => {
    if (!account) return;
    // Ids follow the order of the arguments, starting at 1, so the expectations below can refer to
    // a line by its position. Lines start out selected, which means that the first press on a
    // checkbox deselects.
    account.cart = lines.map(([skuId, quantity], index) => ({
      id: index + 1,
      skuId,
      quantity,
      isSelected: true,
    }));
  };
const coffee = cartWith([3000101, 2]);

/**
 * Waiting for the checkout button ensures that the screen shows the cart before a test acts on it.
 * Tests that must change the back end before the first load use `renderApp` directly.
 */
async function openCart(prepare?: (world: World) => void) {
  const world = await renderApp({ loggedIn: true, prepare });
  await open('Cart');
  await screen.findByText(/^去结算/);
  return world;
}
/**
 * Reads the parameters of the current screen, so it has to be called after the checkout screen has
 * been reached.
 */
const ordered = () => (NavigationService.getParams().purchase as Purchase).orderLineList;

// With a step of 0.5, 1.2 is 2.4 steps, rounded up to 3, which gives 1.5. A maximum of 7 with a
// step of 2 holds 3 whole steps, so 8 is cut to 6. A maximum of 0 gives undefined, and the line
// then keeps its quantity.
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

// The noodles go from 2 to 3 in the first request and to 5 while its answer is held back. The
// answer confirms 3, which differs from the wanted 5, so the store keeps the pending change and
// checkout has to send it before ordering.
test('checkout right after the last tap orders the quantities on the screen', async () => {
  await openCart(cartWith([3000101, 2], [3030301, 2]));
  const answer = holdBack('update-quantity');
  const increase = () => fireEvent.press(screen.getAllByRole('button', { name: '增加' })[1] as never);
  increase();
  // The first change is sent before the next ones, and answered after them.
  await wait(400);
  // Selection and quantity are pending fields of the same line. Changing one must merge with the
  // other, or the 5 would be lost here.
  for (let tap = 0; tap < 2; tap++) increase();
  // Deselecting and selecting the line again keeps its quantity.
  for (let tap = 0; tap < 2; tap++) await tick(/米线/);
  await answer();
  await press(/^去结算/);
  await expectScreen('PreOrder');
  expect(ordered()).toMatchObject([
    { shopSkuId: 3000101, tradeQty: 2, orderedQty: 2 },
    { shopSkuId: 3030301, tradeQty: 5, orderedQty: 5 },
  ]);
});

test('a quantity that the back end refuses is reset without the others, and nothing is ordered', async () => {
  const { mood, accounts } = await openCart(cartWith([3000101, 2], [3030301, 1]));
  // The delay keeps the request open while checkout is pressed, so checkout has to wait for the
  // refusal instead of ordering the 3 on the screen.
  Object.assign(mood, { delay: 500, failing: 'update-quantity' });
  await pressNth('增加', 0);
  await press(/^去结算/);
  await screen.findByText('系统繁忙，请稍后重试');
  // The coffee is back at its seeded quantity, which shows that the cart was loaded again after
  // the refusal.
  await screen.findByText('2');
  await expectScreen('Cart');

  Object.assign(mood, { delay: 0, failing: '' });
  // Both quantities are sent in one turn but in separate requests, in ascending order of line id.
  // The coffee is refused and stays at 2, while the noodles still rise from 1 to 2.
  answerNext('update-quantity', { success: false, message: REFUSAL });
  for (const button of screen.getAllByRole('button', { name: '增加' })) fireEvent.press(button);
  await waitFor(() => expect(accounts[0]?.cart.map(({ quantity }) => quantity)).toEqual([2, 2]));
});

// The store raises the last line from 1 to its minimum of 3 when the cart arrives. This doesn't
// depend on a mounted row, which matters because shops further down may render later.
test('checkout orders the minimum quantity, also of lines that are not rendered yet', async () => {
  await openCart(cartWith([3000101, 1], [3060101, 1], [3040201, 1], [3020801, 1]));
  await press(/^去结算/);
  await expectScreen('PreOrder');
  expect(ordered()).toContainEqual(expect.objectContaining({ shopSkuId: 3020801, tradeQty: 3 }));
});

test('quantities that are changed right before leaving the cart are kept', async () => {
  const { accounts } = await openCart(cartWith([3000101, 1], [3030301, 1]));
  // Both presses fall within the 300 ms debounce, so no request has been sent yet when the screen
  // is left. The waiting changes have to be sent at that point.
  for (const button of screen.getAllByRole('button', { name: '增加' })) fireEvent.press(button);
  await act(async () => NavigationService.pop());
  await waitFor(() => expect(accounts[0]?.cart.map(({ quantity }) => quantity)).toEqual([2, 2]));
});

test('checkout asks first if the user could still choose an add-on', async () => {
  const { accounts } = await openCart(cartWith([3000101, 1], [3010201, 2]));
  const question = /^已选择的商品数量小于可享受的数量/;
  // Throws while the question is absent, which makes it usable as a condition to wait for.
  const isAsked = () => screen.getByText(question);
  await press(/^去结算/);
  await waitFor(isAsked);
  await press('取消');
  // The first question has to be gone before checkout is pressed again; otherwise the next check
  // could match the old one.
  await waitFor(() => expect(screen.queryByText(question)).toBeNull());
  await expectScreen('Cart');
  await pressUntil(/^去结算/, isAsked);
  await press('确定');
  await expectScreen('PreOrder');
  expect(ordered()).toMatchObject([{ shopSkuId: 3000101 }, { shopSkuId: 3010201 }]);

  // With an add-on, nothing is asked.
  accounts[0]?.cart.push({ id: 3, skuId: 3010501, quantity: 1, isSelected: true, givenBy: 7104 });
  // The add-on was put straight into the account, so the cart has to be opened again and show the
  // slippers before checkout.
  await open('Cart');
  await screen.findByText(/拖鞋/);
  await pressUntil(/^去结算/, () => expectScreen('PreOrder'));
  expect(ordered()).toContainEqual(
    expect.objectContaining({ cartLineId: 3, shopSkuId: 3010501, tradeQty: 1, businessType: 'EXCHANGE' }),
  );
});

// The first load finds 1 below the minimum and asks for more. The refusal triggers another load
// with the same quantity and minimum, which `linesBelowMinimum` recognises as known, so it doesn't
// ask again. Without that check, the two would loop.
test('a refused minimum quantity is requested only once', async () => {
  const { mood } = await renderApp({ loggedIn: true, prepare: cartWith([3020801, 1]) });
  // Watching and failing are set up before the cart opens, because the request follows directly
  // from the first load.
  const asked = watch('update-quantity');
  mood.failing = 'update-quantity';
  await open('Cart');
  await screen.findByText('系统繁忙，请稍后重试');
  // Leaves time for a second request to show up; checking at once would pass too early.
  await wait(1000);
  expect(asked).toHaveLength(1);
});

test('a change with an empty response keeps the other lines', async () => {
  await openCart(cartWith([3000101, 1], [3030301, 1]));
  // An answer without a cart must not empty the screen. The store's `change` loads the cart when a
  // response has no `group`.
  rewrite('batch-delete', { data: null });
  await press('编辑');
  await tick(/咖啡/);
  await pressNth('删除', -1);
  await press('确定');
  await waitFor(() => expect(screen.queryByText(/咖啡|确认要删除/)).toBeNull());
  await screen.findByText(/米线/);
});

const tick = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('checkbox', { name }));
/**
 * Reads the state at this moment without waiting, so that a test can tell an immediate change from
 * one that came with a response.
 */
const isTicked = (name: string | RegExp) =>
  screen.getByRole('checkbox', { name }).props.accessibilityState?.checked;

test('lines are selected at once, even if responses are slow', async () => {
  const { mood } = await openCart(cartWith([3000101, 1], [3030301, 1], [3000504, 1]));
  mood.delay = 100;
  // Everything is selected at first, so this press deselects all three lines. The check after it
  // runs before the delayed response can arrive.
  await tick('全选');
  expect([/咖啡/, /米线/, /登机箱/].map(isTicked)).toEqual([false, false, false]);
  await tick('全选');
  await tick(/咖啡/);
  // The shop is no longer fully selected once the coffee is off, so pressing its box selects the
  // coffee again. Deselecting the suitcase afterwards leaves the shop ticked and the box for the
  // whole cart unticked.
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

test('promotions of the shop and of the mall are chosen together, and ordered for the chosen region', async () => {
  const { mood } = await openCart(cartWith([3000101, 1], [3010201, 2], [3000504, 1]));
  const sent = watch('update-campaign');
  // The first press is on the region currently shown; the others step from its province to the new
  // province, city and district.
  const deliverToHefei = async () => {
    for (const name of ['云南省昆明市五华区', '云南省', '安徽省', '合肥市', '包河区']) await press(name);
  };
  // Choosing a region while loading fails must not make it stick, which the next visit checks: the
  // helper can start from the old region again.
  mood.failing = 'cart/render';
  await deliverToHefei();
  await screen.findByText('系统繁忙，请稍后重试');
  mood.failing = '';
  // The next visit shows the old region, too.
  await open('Home');
  await open('Cart');
  await deliverToHefei();
  await screen.findByText('安徽省合肥市包河区');
  // The backpack's promotions.
  await pressNth('换促销', 1);
  await pressNth('不使用优惠', 0, 'radio');
  await press(/^年终出行季/);
  await press('完成');
  await waitFor(() => expect(screen.queryByText('请选择促销')).toBeNull());
  await press(/^去结算/);
  await expectScreen('PreOrder');
  expect(sent).toEqual([
    {
      type: 'B2C',
      location: { districtList: [340000, 340100, 340111] },
      cartLines: [{ id: 2, noUseShopCampaign: true, selectShopCampaign: null, selectPlatformCampaign: 7003 }],
    },
  ]);
  expect(NavigationService.getParams()).toEqual({
    purchase: {
      tradeType: 'bbc',
      orderSource: 'CART_NORMAL',
      locationList: {
        districtList: [
          { level: 1, id: 340000, code: '340000', name: '安徽省' },
          { level: 2, id: 340100, code: '340100', name: '合肥市' },
          { level: 3, id: 340111, code: '340111', name: '包河区' },
        ],
      },
      orderLineList: [
        {
          cartLineId: 1,
          shopSkuId: 3000101,
          tradeQty: 1,
          orderedQty: 1,
          chosenShopBenefit: { linkId: 7101 },
        },
        {
          cartLineId: 3,
          shopSkuId: 3000504,
          tradeQty: 1,
          orderedQty: 1,
          campaignId: 730005,
          piscesBenefitId: 830005,
          chosenShopBenefit: { linkId: 7104 },
          chosenPlatformBenefit: { linkId: 7003 },
        },
        {
          cartLineId: 2,
          shopSkuId: 3010201,
          tradeQty: 2,
          orderedQty: 2,
          noUseShopCampaigns: true,
          chosenPlatformBenefit: { linkId: 7003 },
        },
      ],
    },
  });
});

test('items of nearby shops are ordered from their own cart, and imported ones as such', async () => {
  await openCart(cartWith([3000101, 1], [3031401, 1], [3040401, 1], [3070401, 1]));
  await press('当日达');
  await screen.findByText('斗南花市');
  await press('去结算(3)');
  await expectScreen('PreOrder', {
    purchase: {
      tradeType: 'o2o',
      orderLineList: [{ shopSkuId: 3031401 }, { shopSkuId: 3090401 }, { shopSkuId: 3040401 }],
    },
  });
  // The cart of a single shop.
  await open('Cart', { businessType: 'O2O', shopId: '5003', isSmallCart: true });
  // The count in the label proves that the cart of the shop has replaced the one with three items.
  await press('去结算(1)');
  await expectScreen('PreOrder', {
    purchase: { tradeType: 'o2o', orderLineList: [{ shopSkuId: 3040401 }] },
  });
  await open('Cart', { businessType: 'B2C' });
  // Deselects the coffee, leaving the imported item as the one selected line. The purchase then
  // gets the trade type `cbe`.
  await tick(/咖啡/);
  await press('去结算(1)');
  await expectScreen('PreOrder', {
    purchase: { tradeType: 'cbe', orderLineList: [{ shopSkuId: 3070401 }] },
  });
});

test('a gift is ordered with its item, under the promotion that the user has chosen', async () => {
  await openCart(cartWith([3000401, 1]));
  await press('换促销');
  // The sheet offers this choice twice. The second one declines the mall's promotion, as the order
  // shows: the shop's benefit remains.
  const [, none] = await screen.findAllByRole('radio', { name: '不使用优惠' });
  fireEvent.press(none as never);
  await press('完成');
  // The old promotion disappears once the changed cart is shown, so checkout doesn't run on the
  // previous one.
  await waitFor(() => expect(screen.queryByText(/会员日全员95折/)).toBeNull());
  await press(/^去结算/);
  await expectScreen('PreOrder');
  // One seeded line becomes two order lines, because the back end adds the gift.
  expect(ordered()).toEqual([
    expect.objectContaining({ noUsePlatformCampaigns: true, chosenShopBenefit: { linkId: 7103 } }),
    expect.objectContaining({ businessType: 'GIFT', giftSendType: 'ALL' }),
  ]);
});

test('lines without a type and groups without counts can be ordered', async () => {
  await renderApp({ loggedIn: true, prepare: cartWith([3000401, 1]) });
  // Drops the total count and strips the lines of a campaign down to `cartLine`. The code then has
  // to recognise lines by that property and treat missing counts as 0.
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

test('lines can be moved to the favourites or deleted, and unavailable ones removed at once', async () => {
  const skus = [3000101, 3030301, 3000504, 3010801, 3010501, 3001001, 3001201];
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare: cartWith(...skus.map((skuId): [number, number] => [skuId, 1])),
  });
  const [lin] = accounts;
  await open('ItemDetail', { shopId: 1, shopItemId: 30101 });
  const expectCount = (count: string) =>
    waitFor(() => expect(screen.getByTestId('badge-text')).toHaveTextContent(count));
  await expectCount('7');
  await press('购物车');
  // A function, so that each check reads the account's current cart rather than an earlier copy.
  const skuIds = () => lin?.cart.map(({ skuId }) => skuId);
  // The account may already have favourites, so the final check compares with this count plus one.
  const kept = lin?.operations.filter(({ opType }) => opType === 'FAVORITES').length ?? 0;
  await press('编辑');
  await tick(/米线/);
  await press('移到收藏');
  await press('确定');
  // Waits until the dialog is closed, too.
  await waitFor(() => expect(screen.queryByText(/米线|移动后/)).toBeNull());
  expect(skuIds()).toEqual([3000101, 3000504, 3010801, 3010501, 3001001, 3001201]);
  expect(lin?.operations[0]).toMatchObject({ targetId: 30303, targetType: 'ITEM', opType: 'FAVORITES' });

  // Pressing the box for everything twice marks and unmarks the lines. The coffee is pressed twice
  // as well, so the suitcase and the luggage scale stay marked and are the two deleted.
  for (const name of ['全选', '全选', /登机箱/, /咖啡/, /行李秤/, /咖啡/]) await tick(name);
  // Each line has a delete button, too. The last one is that of the footer.
  await pressNth('删除', -1);
  await press('确定');
  await waitFor(() => expect(screen.queryByText(/登机箱|行李秤|确认要删除/)).toBeNull());
  expect(skuIds()).toEqual([3000101, 3010501, 3001001, 3001201]);
  // The second delete button belongs to the slippers, now second in the cart, and works on that
  // line alone.
  await pressNth('删除', 1);
  await press('确定');
  await waitFor(() => expect(screen.queryByText(/拖鞋|确认要删除/)).toBeNull());
  expect(skuIds()).toEqual([3000101, 3001001, 3001201]);
  await press('清除失效商品');
  await press('确定');
  await waitFor(() => expect(skuIds()).toEqual([3000101]));
  // Checked at the end, so it also proves that deleting and clearing added no favourites.
  expect(lin?.operations.filter(({ opType }) => opType === 'FAVORITES')).toHaveLength(kept + 1);
  await act(async () => NavigationService.pop());
  await expectCount('1');
});

test('another variant replaces that of its line, with the same quantity', async () => {
  const { accounts } = await openCart(cartWith([3000101, 1], [3000507, 2]));
  await press('枫叶红；20英寸');
  await press('24英寸');
  await waitFor(() => expect(screen.getByRole('button', { name: '加入购物车' })).toBeEnabled());
  await press('加入购物车');
  await screen.findByText('枫叶红；24英寸');
  // The line keeps id 2 and quantity 2 while its SKU changes from 3000507 to 3000508: it is
  // replaced in place, not added as a new line.
  expect(accounts[0]?.cart).toEqual([
    { id: 1, skuId: 3000101, quantity: 1, isSelected: true },
    { id: 2, skuId: 3000508, quantity: 2, isSelected: true },
  ]);
  fireEvent.press(screen.getByRole('button', { name: /登机箱/ }));
  await expectScreen('ItemDetail', { shopItemId: 30005, shopId: 5001 });
});

test('a coupon is claimed in the cart, and one that is refused isn’t reported as received', async () => {
  const { accounts } = await openCart(world => {
    coffee(world);
    const [lin] = world.accounts;
    // One coupon is already claimed before the cart opens, so that claiming it again is refused.
    if (lin) lin.mallCoupons = [receive(1, 'over99')];
  });
  const [lin] = accounts;
  const claim = (place: number) => pressNth('立即领取', place);
  // The first of these buttons opens the mall's coupons and the second, used further down, those
  // of the shop.
  const [ofTheMall] = await screen.findAllByRole('button', { name: '领券' });
  fireEvent.press(ofTheMall as never);
  await claim(0);
  await screen.findByText('您已领取过该优惠券');
  expect(screen.queryByText('领取成功')).toBeNull();
  expect(lin?.mallCoupons).toHaveLength(1);
  await claim(1);
  await screen.findByText('领取成功');
  // A newly claimed coupon goes to the front of the list, which is why the shop's coupon is looked
  // up at index 0 below.
  expect(lin?.mallCoupons.map(({ name }) => name)).toEqual(['over500', 'over99']);
  await press('关闭');
  await waitFor(() => expect(screen.queryByText('优惠券')).toBeNull());
  const [, ofTheShop] = screen.getAllByRole('button', { name: '领券' });
  fireEvent.press(ofTheShop as never);
  await claim(0);
  await waitFor(() => expect(lin?.mallCoupons[0]?.name).toBe('local'));
});

test.each([
  [
    'PLATFORM',
    0,
    7003,
    [
      { id: 2, selectPlatformCampaign: 7003 },
      { id: 3, selectPlatformCampaign: 7003 },
    ],
  ],
  ['SHOP', 2, 7104, [{ id: 2, selectShopCampaign: 7104 }]],
])(
  'more items can be added for a campaign (%s), which then applies to its lines',
  async (campaignGroupType, place, campaignId, cartLines) => {
    await openCart(cartWith([3000101, 1], [3000504, 1], [3010501, 1]));
    const sent = watch('update-campaign');
    await pressNth('去凑单', place);
    await expectScreen('GetherOrder');
    // The campaign is applied to the lines before the next screen opens, and the request asks for
    // no refreshed cart because the user is leaving it.
    expect(sent).toEqual([{ needRefreshCart: false, cartLines }]);
    expect(NavigationService.getParams()).toEqual({
      campaignId,
      optionalParams: { campaignGroupType, playDescription: expect.any(String), prevScreen: 'Cart' },
    });
  },
);

test.each([
  ['a visitor', false],
  ['a member whose session has expired', true],
])('%s sees an empty cart and a login button', async (_, loggedIn) => {
  const { sessions } = await renderApp({ loggedIn });
  // The app still starts as logged in for the member, but the back end no longer knows the
  // session. Both cases must end at the same login button.
  sessions.clear();
  await open('Cart');
  await press('随便逛逛');
  await expectScreen('Home');
  await open('Cart');
  await screen.findByText('购物车没有商品喔');
  await press('登录');
  await expectScreen('Login');
});
