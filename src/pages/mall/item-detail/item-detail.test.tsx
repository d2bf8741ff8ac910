/*
 * Plays a user on the item pages of the rendered app and checks what leaves them: cart lines,
 * requests and the parameters of the order page. Each test renders the app, sometimes with a
 * prepared world, opens an item by its route and presses controls by their visible label. The
 * world is shared with the running app, so changes to its mood affect the requests that follow and
 * its accounts show what was stored. Watches, rewrites and held answers likewise have to be set up
 * before the request they are meant for. Negative checks come after a wait, since nothing signals
 * that something did not happen.
 */
import { SHOWCASE } from '@backend/seed/mall/showcase';
import type { World } from '@backend/world';
import { expectScreen, press, pressNth, pressUntil, returnToApp, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { answerNext, holdBack, REFUSAL, refuseRequests, rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { NavigationService } from '@/platform/navigation';

/**
 * Opens an item of shop 1 by its name in the showcase. The second argument adds parameters of a
 * link, such as groupId or dId.
 */
const openItem = (name: keyof typeof SHOWCASE, more = {}) =>
  open('ItemDetail', { shopId: 1, shopItemId: SHOWCASE[name], ...more });

/**
 * The visitor test logs in with this number and cartOf reads the cart of the account that has it,
 * so both have to use the same one.
 */
const mobile = '13900001001';
const memberOf = (world: World) => world.accounts.find(({ user }) => user.mobile === mobile);
/** Returns the cart lines of an item as variant and quantity. */
const cartOf = (world: World, { variants }: typeof SHOWCASE = SHOWCASE) =>
  memberOf(world)
    ?.cart.filter(({ skuId }) => Math.floor(skuId / 100) === variants)
    .map(({ skuId, quantity }) => [skuId - variants * 100, quantity]);
/**
 * Passed as prepare, so it runs on the world before the test acts. The exact comparisons of the
 * cart rely on finding only lines that the test itself added.
 */
const emptyCart = (world: World) => {
  for (const account of world.accounts) account.cart = [];
};

/**
 * Tells whether a variant is the chosen one. The query throws unless exactly one radio has the
 * name, so a missing option fails the test instead of counting as unmarked.
 */
const isMarked = (name: string) => screen.getByRole('radio', { name }).props.accessibilityState.checked;

/** Returns a button of the sheet. The page below may have one with the same name. */
const offer = (name: string) => screen.getAllByRole('button', { name }).at(-1);
/**
 * Presses the last button with the name, the same one that offer returns, so that the check and
 * the press concern the same button.
 */
const pressOffer = (name: string) => pressNth(name, -1);

// One sheet is taken through an incomplete choice, a slow price, a refused price and a refused
// addition. The steps build on each other: the variant and quantity left by one are the starting
// point of the next.
test('only a complete choice with a known price can be added to the cart', async () => {
  const world = await renderApp({ loggedIn: true, prepare: emptyCart });
  await openItem('variants');
  await press('加入购物车');
  // The choice is incomplete.
  await press('松石绿');
  expect(offer('加入购物车')).toBeDisabled();

  // The delay keeps the price request open long enough to see the button disabled although the
  // choice is complete. The press in between must have no effect, which the empty cart confirms
  // afterwards.
  world.mood.delay = 200;
  await press('海军蓝');
  await press('枫叶红');
  expect(offer('加入购物车')).toBeDisabled();
  await pressOffer('加入购物车');
  await waitFor(() => expect(offer('加入购物车')).toBeEnabled());
  expect(cartOf(world)).toEqual([]);

  // The choice returns to the variant whose price is shown.
  Object.assign(world.mood, { delay: 0, failing: 'shopItem/dynamic' });
  // The price of this variant is refused, so the mark has to jump back to the one chosen before.
  await press('云雾灰');
  await waitFor(() => expect(isMarked('枫叶红')).toBe(true));
  // It says why, also if the user was in another app in the meantime.
  const answer = holdBack('shopItem/dynamic');
  await press('云雾灰');
  await wait(100);
  // The first request is still held back here, so the refusal that appears after the return to the
  // app comes from a newer request.
  const stop = refuseRequests('shopItem/dynamic');
  await returnToApp();
  await screen.findByText(REFUSAL);
  await waitFor(() => expect(isMarked('枫叶红')).toBe(true));
  stop();
  // The held answer arrives after the choice has already gone back. It must not bring the other
  // variant back, which the cart line below shows.
  await answer();
  await press('增加');
  await pressOffer('加入购物车');
  await screen.findByText('加入购物车成功');
  // Variant 7 has the id 3000507: divided by 100 and rounded down it gives the item 30005, and
  // less 3000500 it gives 7. The quantity is 2 because the minimum of one was raised once.
  expect(cartOf(world)).toEqual([[7, 2]]);
  // Two pieces were added but the badge shows 1, so it counts cart lines and not pieces.
  await waitFor(() => expect(screen.getByTestId('badge-text')).toHaveTextContent('1'));

  // A response without success isn't reported as one.
  await waitFor(() => expect(screen.queryByText(/^(加入购物车成功|选择规格)$/)).toBeNull());
  // A single press might fall into the half second after closing, in which the page doesn't reopen
  // the sheet. The press is therefore repeated until the sheet is there.
  await pressUntil('加入购物车', () => screen.getByText('选择规格'));
  await press('增加');
  // Of the next variant there is only one left.
  world.mood.failing = '';
  // Sets the value of each field whose name ends in purchaseLimit to 1, whatever the case of its
  // letters, and leaves the others alone. The quantity was just raised to 2, so it has to fall to
  // 1 with the next variant.
  rewrite('shopItem/dynamic', (name, value) => (/purchaseLimit$/i.test(name) ? 1 : value));
  await press('24英寸');
  await waitFor(() => expect(offer('加入购物车')).toBeEnabled());
  // The request itself succeeds but its data says that nothing was added. The sheet still closes,
  // only without the message of success.
  answerNext('cart/batch-add', { success: true, data: false });
  const sent = watch('cart/batch-add');
  await pressOffer('加入购物车');
  await waitFor(() => expect(screen.queryByText('选择规格')).toBeNull());
  expect(screen.queryByText('加入购物车成功')).toBeNull();
  // The quantity sent is 1 and not the 2 chosen for the previous variant, so the new limit was
  // applied before sending.
  expect(sent).toMatchObject([[{ shopSkuId: 3000508, skuQty: 1 }]]);
});

test('the cart button of a same-day item opens the cart that it was added to', async () => {
  const { accounts } = await renderApp({ loggedIn: true, prepare: emptyCart });
  await openItem('sameDay');
  await press('加入购物车');
  await press('增加');
  await pressOffer('加入购物车');
  await waitFor(() => expect(accounts[0]?.cart).toMatchObject([{ skuId: 3_040_401, quantity: 2 }]));
  // The header passes the shop type of the item to the cart. With another type the cart would not
  // list this line, and the checkout button would not count its two pieces.
  await press('购物车');
  await press('去结算(2)');
  await expectScreen('PreOrder', {
    purchase: { tradeType: 'o2o', orderLineList: [{ shopSkuId: 3_040_401, tradeQty: 2 }] },
  });
});

test('a purchase that fails without a network shows only its own message', async () => {
  await renderApp({ loggedIn: true });
  await openItem('variants');
  await press('加入购物车');
  await waitFor(() => expect(offer('加入购物车')).toBeEnabled());
  // Replaced only now, when the item and its price are loaded, so the purchase is the first
  // request to fail. A rejected TypeError is what fetch gives without a connection.
  const send = jest.spyOn(global, 'fetch').mockRejectedValue(new TypeError('offline'));
  await pressOffer('加入购物车');
  await screen.findByText(/请先核实是否已提交成功/);
  // The page refetches.
  await waitFor(() => expect(send.mock.calls.length).toBeGreaterThan(3));
  await wait(100);
  expect(screen.queryByText(/网络连接失败/)).toBeNull();
});

test('an item is ordered for the chosen region, which stays unchanged if the price for it can’t be loaded', async () => {
  const world = await renderApp({ loggedIn: true });
  await openItem('variants');
  // Starts from the region on show, which is in Yunnan. The same presses work a second time only
  // because the failed first attempt leaves that region unchanged.
  const deliverToHefei = async () => {
    for (const name of [/^送至/, '云南省', '安徽省', '合肥市', '包河区']) await press(name);
  };
  await screen.findByText('云南省 昆明市 五华区');
  world.mood.failing = 'shopItem/dynamic';
  await deliverToHefei();
  await screen.findByText('系统繁忙，请稍后重试');
  screen.getByText('云南省 昆明市 五华区');
  world.mood.failing = '';
  await deliverToHefei();
  await screen.findByText('安徽省 合肥市 包河区');

  await press('立即购买');
  // Both watches start after the region was changed, so they record only what the switch of the
  // variant requests.
  const priced = watch('shopItem/dynamic');
  const coupons = watch('queryCampaignCoupon');
  await press('24英寸');
  await press('增加');
  await waitFor(() => expect(offer('立即购买')).toBeEnabled());
  // The exact comparison also proves that there was a single price request, and that it carried
  // the ids of the new province, city and district.
  expect(priced).toEqual([
    {
      shopSkuId: 3000502,
      provinceId: 340000,
      cityId: 340100,
      regionId: 340111,
      geoLocation: expect.anything(),
    },
  ]);
  await waitFor(() => expect(coupons).toMatchObject([{ skuId: 3000502 }]));
  await pressOffer('立即购买');
  await expectScreen('PreOrder');
  // Compares the whole object, so an additional field with a value would fail too. The promotion
  // and benefit ids are 700000 and 800000 plus the item id 30005, which gives 730005 and 830005.
  expect(NavigationService.getParams()).toEqual({
    purchase: {
      tradeType: 'bbc',
      orderSource: 'PRODUCT_DETAIL_PAGE',
      activityTag: 'STRAIGHT_DOWN',
      locationList: {
        districtList: [
          { level: 1, id: 340000, code: '340000', name: '安徽省' },
          { level: 2, id: 340100, code: '340100', name: '合肥市' },
          { level: 3, id: 340111, code: '340111', name: '包河区' },
        ],
      },
      orderLineList: [
        {
          shopSkuId: 3000502,
          tradeQty: 2,
          orderedQty: 2,
          businessType: 'NORMAL',
          campaignId: 730005,
          piscesBenefitId: 830005,
        },
      ],
    },
  });
  // The region chosen on the item page also applies to the cart, so it has to be kept outside the
  // page.
  await open('Cart');
  await screen.findByText('安徽省合肥市包河区');
});

test('a retry after a start without a network also loads the delivery region', async () => {
  const { mood } = await renderApp({
    loggedIn: true,
    // Has to be set before the app starts, so that the first load already fails. The page loads
    // the item and the region together, so its one retry must fetch both.
    prepare: ({ mood }) => Object.assign(mood, { failing: '.' }),
  });
  await openItem('variants');
  await screen.findByRole('button', { name: '重试' });
  mood.failing = '';
  await press('重试');
  await screen.findByText('云南省 昆明市 五华区');
});

test('a visitor logs in and adds the chosen variant to the cart', async () => {
  const world = await renderApp({ prepare: emptyCart });
  await openItem('variants');
  await press('加入购物车');
  await press('24英寸');
  await press('增加');
  await waitFor(() => expect(offer('加入购物车')).toBeEnabled());
  await pressOffer('加入购物车');
  await expectScreen('Login');
  // Puts the code into the world directly instead of requesting one. It has to belong to the
  // number typed below and is valid for one minute from now.
  world.sms.push({ mobile, code: '123456', validUntil: Date.now() + 60_000 });
  await type('手机号', mobile);
  await type('短信验证码', '123456');
  fireEvent.press(screen.getByRole('checkbox'));
  await press('登录');
  // The login returns to the same page with its sheet still open. Variant and quantity are not
  // chosen again, so the request below proves that they survived.
  await expectScreen('ItemDetail');
  await waitFor(() => expect(offer('加入购物车')).toBeEnabled());
  // Watching starts after the login, so the one recorded request belongs to the second press. It
  // also carries the price that was on show.
  const sent = watch('cart/batch-add');
  await pressOffer('加入购物车');
  await screen.findByText('加入购物车成功');
  expect(sent).toEqual([[{ shopSkuId: 3000502, skuQty: 2, snapshotPrc: 679 }]]);
  expect(cartOf(world)).toEqual([[2, 2]]);
});

/**
 * Ids of the promotion and its benefit are the item id plus a fixed offset. The expected orders
 * and the activityId of the links are built from the same sum.
 */
const promotion = 700_000 + SHOWCASE.group;
const inGroup = { activityTag: 'GROUP_PURCHASING', isGroupPurchasing: true };
const campaign = { campaignId: promotion, piscesBenefitId: 800_000 + SHOWCASE.group };
// Each row gives the link parameters, the label that opens the sheet, the button that buys in it,
// and the fields expected in the purchase and in its order line. Only purchases in a group carry
// the campaign. The group id is text in the link but has to arrive as the number 60001.
test.each<[string, object, RegExp | string, string, object, object]>([
  ['in a new group', {}, /开团购买/, '开团购买', { ...inGroup, groupPurchasingId: null }, campaign],
  ['without a group', {}, /原价购买/, '立即购买', { isGroupPurchasing: false }, {}],
  [
    'in the group of an invitation',
    { groupId: '60001' },
    /^已选/,
    '拼团购买',
    { ...inGroup, groupPurchasingId: 60_001 },
    campaign,
  ],
])('the chosen variant is ordered %s', async (_, invitation, label, offered, group, line) => {
  await renderApp({ loggedIn: true });
  await openItem('group', { ...invitation, activityId: String(promotion) });
  await press(label);
  await press('客机+登机桥');
  await waitFor(() => expect(offer(offered)).toBeEnabled());
  await pressOffer(offered);
  await expectScreen('PreOrder');
  // A new group is expected as null, which this comparison tells apart from a missing field.
  // Without a group the field must be absent or undefined.
  expect(NavigationService.getParams()).toEqual({
    purchase: {
      tradeType: 'bbc',
      orderSource: 'PRODUCT_DETAIL_PAGE',
      locationList: { districtList: expect.any(Array) },
      ...group,
      orderLineList: [
        {
          shopSkuId: SHOWCASE.group * 100 + 2,
          tradeQty: 1,
          orderedQty: 1,
          businessType: 'NORMAL',
          ...line,
        },
      ],
    },
  });
});

test('before a pre-sale, the user agrees to the regular price', async () => {
  await renderApp({ loggedIn: true });
  await openItem('presaleSoon');
  await press(/原价购买/);
  await screen.findByText('选择规格');
  await pressOffer('立即购买');
  await screen.findByText('活动未开始，你需要以¥169.00购买');
  // The question alone must not open the order, so the page is checked before the user confirms.
  await expectScreen('ItemDetail');
  await press('确定');
  await expectScreen('PreOrder');
});

test('a wish flight is ordered from the chosen city', async () => {
  await renderApp({ loggedIn: true });
  await open('RandomItemDetail', { shopId: 1, shopItemId: SHOWCASE.randomOrigin });
  await press('立即购买');
  // The city takes the place of a variant here: choosing it decides the id in the order line.
  await press('北京');
  await waitFor(() => expect(offer('立即购买')).toBeEnabled());
  await pressOffer('立即购买');
  await expectScreen('PreOrderV2', {
    isWish: true,
    purchase: { orderLineList: [{ shopSkuId: 3_081_304 }] },
  });
});

test('a pre-sale can be bought from its own stock when the item is sold out', async () => {
  await renderApp({ loggedIn: true });
  // Sets the regular limit of the item to zero, so the deposit can only be paid if the pre-sale
  // has its own limit.
  rewrite('shopItem/dynamic', { purchaseLimit: 0 });
  await openItem('presaleWithDeposit');
  await press('订金¥100.00 立即预订');
  await press('支付订金');
  await expectScreen('PreOrder');
});

// Each group id stands for another reason why the user can't join. All four lead to the same
// question.
test.each([
  ['full', '60003'],
  ['over', '60012'],
  ['the user’s own', '60011'],
  ['unknown', '7'],
])('offers a new group if the one of the invitation is %s', async (_, groupId) => {
  await renderApp({ loggedIn: true });
  await openItem('group', { groupId, activityId: String(700_000 + SHOWCASE.group) });
  await press('我要参团');
  await press('客机+登机桥');
  await press('增加');
  await waitFor(() => expect(offer('拼团购买')).toBeEnabled());
  await pressOffer('拼团购买');
  await screen.findByText('当前团已满，是否需要新开团');
  // Confirming replaces the group with null but keeps variant 2 and the quantity of 2, so the user
  // doesn't choose again.
  await press('确认新开');
  await expectScreen('PreOrder');
  expect(NavigationService.getParams()).toMatchObject({
    purchase: {
      groupPurchasingId: null,
      orderLineList: [{ shopSkuId: SHOWCASE.group * 100 + 2, tradeQty: 2 }],
    },
  });
});

// The first way emits the event of the Android back button, wrapped in act because it changes
// state. The second opens another page on top.
test.each<[string, () => unknown]>([
  ['closed the sheet', () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'))],
  ['left the page', () => open('AppSetting')],
])('nothing is bought if the user has %s before the group was checked', async (_, leave) => {
  await renderApp({ loggedIn: true });
  await openItem('group', { groupId: '60001', activityId: String(700_000 + SHOWCASE.group) });
  await press('我要参团');
  // Holds back the check of the group, so that the user leaves while the purchase is still
  // undecided.
  const answer = holdBack('is-succeed');
  await press('拼团购买');
  // Otherwise the user could choose another variant, but would buy this one.
  await screen.findByTestId('loading-overlay');
  await leave();
  await wait(600);
  await answer();
  // Gives the late answer time to take effect. Without it the check below would pass even if the
  // order page opened a moment later.
  await wait(100);
  expect(NavigationService.getCurrentNav()?.name).not.toBe('PreOrder');
});

test('an item that is opened again keeps the parameters of its link, unless the new link has some', async () => {
  await renderApp({ loggedIn: true });
  const invitation = { groupId: '7', activityId: String(700_000 + SHOWCASE.group) };
  await openItem('group', invitation);
  await screen.findByRole('button', { name: '我要参团' });
  await openItem('group');
  await screen.findByRole('button', { name: '我要参团' });
  // Opening another item drops the parameters kept for the group. The plain link that follows
  // therefore offers a new group and not the invitation.
  await openItem('variants');
  await screen.findByRole('button', { name: '加入购物车' });
  await openItem('group');
  await screen.findByRole('button', { name: /开团购买/ });
  await openItem('group', invitation);
  await screen.findByRole('button', { name: '我要参团' });
});

test('a flight product opened as goods moves to its own page and keeps the parameters of its link', async () => {
  await renderApp({ loggedIn: true });
  rewrite('shopItem/static', { shopRenderTO: null });
  await openItem('randomRoute', { dId: '7' });
  await expectScreen('RandomItemDetail', { shopItemId: SHOWCASE.randomRoute, dId: '7' });
  await press('共7个航线可选，请选择');
  // Opens the picker of a row, moves it by one entry through its accessibility action and
  // confirms. This needs no scroll gesture.
  const choose = async (row: RegExp, step: 'increment' | 'decrement') => {
    await press(row);
    fireEvent(await screen.findByRole('adjustable'), 'accessibilityAction', {
      nativeEvent: { actionName: step },
    });
    await press('确定');
  };
  await choose(/^始发地/, 'increment');
  expect(offer('立即购买')).toBeDisabled();
  await choose(/^目的地/, 'increment');
  await screen.findByText('已选：北京 – 三亚');
  // Two routes lead to Sanya.
  await choose(/^始发地/, 'decrement');
  expect(offer('立即购买')).toBeDisabled();
  await press(/^目的地/);
  // Confirms the destination without moving the picker. The entry it stands on is accepted, which
  // completes the choice again.
  await press('确定');
  await waitFor(() => expect(offer('立即购买')).toBeEnabled());
  await pressOffer('立即购买');
  await expectScreen('PreOrderV2');
  expect(NavigationService.getParams()).toEqual({
    isWish: false,
    purchase: {
      tradeType: 'bbc',
      orderSource: 'PRODUCT_DETAIL_PAGE',
      locationList: { districtList: expect.any(Array) },
      orderLineList: [{ shopSkuId: 3080101, tradeQty: 1, orderedQty: 1, businessType: 'RANDOM_PRODUCT' }],
    },
  });
});

test('another item of the series also earns a reward for the distributor of the link', async () => {
  await renderApp({ loggedIn: true });
  rewrite('shopItem/static', { isDistributionItem: true });
  rewrite('distribute/config', { rewardMode: 'SHARE_LINK' });
  await openItem('series', { dId: '7' });
  await press('立即购买');
  // The first unmarked radio is another item of the series. The cast is needed because the list
  // could be empty for the type checker.
  fireEvent.press((await screen.findAllByRole('radio', { checked: false }))[0] as never);
  await press('支付订金');
  await expectScreen('PreOrder');
  expect(NavigationService.getParams()).toMatchObject({
    purchase: { orderLineList: [{ distributorId: '7' }] },
  });
});

test('an item can’t be bought before its distributor reward is loaded', async () => {
  await renderApp({ loggedIn: true });
  rewrite('shopItem/static', { isDistributionItem: true });
  rewrite('distribute/config', { rewardMode: 'SHARE_LINK' });
  // Set before the item is opened, because the page requests the reward configuration as soon as
  // the item is loaded.
  const answer = holdBack('distribute/config');
  await openItem('plain', { dId: '7' });
  await press('立即购买');
  await screen.findByText('选择规格');
  expect(offer('立即购买')).toBeDisabled();
  await answer();
  await pressOffer('立即购买');
  await expectScreen('PreOrder');
  expect(NavigationService.getParams()).toMatchObject({
    purchase: { orderLineList: [{ distributorId: '7' }] },
  });
});

test('a distributor shares an item with their own id, unless they have left the page', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    // Gives the first account the distributor of the third before the app starts, since the share
    // button needs one.
    prepare: ({ accounts: [lin, , zhou] }) => Object.assign(lin ?? {}, { distributor: zhou?.distributor }),
  });
  rewrite('shopItem/static', { isDistributionItem: true });
  await openItem('variants');
  const answer = holdBack('getUnLimitQECode');
  await press(/^最高赚/);
  await open('AppSetting');
  await answer();
  await wait(100);
  expect(screen.queryByText('复制链接')).toBeNull();

  // The equals sign is expected as %3D because the link with the distributor's id is itself a
  // parameter of the picture's address.
  const drawn = watch(new RegExp(`item-share.*dId%3D${accounts[0]?.distributor.id}`));
  await act(async () => NavigationService.pop());
  // The press is repeated until exactly one picture with the user's own id has been requested.
  await pressUntil(/^最高赚/, () => expect(drawn).toHaveLength(1));
});
