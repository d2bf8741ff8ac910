/*
 * Checks the campaign page in the rendered app, and the texts of its footer on their own. The
 * first test adds an item for a shop campaign and for a platform campaign, then follows the
 * footer, the cart and the links to other screens. The second lets requests fail once the page has
 * loaded, and counts on a single message. The last is a table of campaign details and expected
 * texts.
 */
import { expectScreen, press, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import type { CampaignDetails } from '@/services/types/trade/campaigns';
import { getActivityText } from './campaign-tip';

/**
 * Serves as the route parameter, and is expected back as `selectShopCampaign` in the requests.
 */
const SHOP_CAMPAIGN = 7101;

// Each row holds the campaign, the footer before and after, and the item with the line it should
// send. An item for 298 passes the shop threshold of 199, so the text changes to the reached form.
// An item for 329 leaves 500 - 329 = 171 missing for the platform campaign.
test.each([
  [
    'SHOP',
    SHOP_CAMPAIGN,
    '再加购199.00元，减30.00元',
    '满199.00元，已减30.00元',
    [
      /^加入购物车 古树普洱/,
      '2016年',
      { shopSkuId: 3_000_202, snapshotPrc: 298, selectShopCampaign: SHOP_CAMPAIGN },
    ],
  ],
  [
    'PLATFORM',
    7003,
    '再加购500.00元，减50.00元',
    '再加购171.00元，减50.00元',
    [
      /^加入购物车 通勤双肩包/,
      '橄榄绿',
      { shopSkuId: 3_010_203, snapshotPrc: 329, selectPlatformCampaign: 7003 },
    ],
  ],
] as const)(
  'items added for a campaign (%s) count towards it, and the footer shows what is still missing',
  async (campaignGroupType, campaignId, before, after, [item, variant, line]) => {
    const { accounts } = await renderApp({
      loggedIn: true,
      // An empty cart makes the first footer show the whole threshold, and leaves the added item
      // as the only line at the end.
      prepare: ({ accounts: [first] }) => Object.assign(first ?? {}, { cart: [] }),
    });
    const optionalParams = {
      campaignGroupType,
      playDescription: '限时活动',
      prevScreen: 'Cart',
      businessType: 'B2C',
    } as const;
    await open('GetherOrder', { campaignId, optionalParams });
    await screen.findByText('限时活动');
    await screen.findByText(before);
    // Has to start before the item is added, or the request would be missed.
    const sent = watch('cart/batch-add');
    // The button stops the event, because the card around it opens the item.
    fireEvent.press(await screen.findByLabelText(item), { stopPropagation() {} });
    await press(variant);
    // Waits for the price.
    await waitFor(() => expect(screen.getByRole('button', { name: '加入购物车' })).toBeEnabled());
    await press('加入购物车');
    await screen.findByText(after);
    // The outer array holds the requests and the inner one the lines of a request, so this expects
    // one request with one line.
    expect(sent).toEqual([[{ skuQty: 1, ...line }]]);
    expect(accounts[0]?.cart).toMatchObject([{ quantity: 1, skuId: line.shopSkuId }]);
    await press('查看购物车');
    await expectScreen('Cart', { businessType: 'B2C' });
    // In another order, the items still count towards the campaign.
    await act(async () => NavigationService.pop());
    await press('价格');
    await expectScreen('Search', { campaignId, sortType: 'PRICE_ASC', optionalParams });
  },
);

test('an item that can’t be added without a network shows only one message', async () => {
  await renderApp({ loggedIn: true });
  // Starts before the page opens, so that the first load is counted too.
  const carts = watch('partial-render');
  await open('GetherOrder', {
    campaignId: SHOP_CAMPAIGN,
    optionalParams: {
      campaignGroupType: 'SHOP',
      playDescription: '全店满199减30',
      businessType: 'O2O',
      shopId: '5003',
      prevScreen: 'Cart',
    },
  });
  await screen.findByText('云岭小粒咖啡 挂耳礼盒 10g×10包');
  fireEvent.press(screen.getAllByLabelText(/^加入购物车 /)[0] as never, { stopPropagation() {} });
  await screen.findByText('选择规格');
  await waitFor(() => expect(screen.getByRole('button', { name: '加入购物车' })).toBeEnabled());
  // The page refetches once the phone’s position is known.
  await waitFor(() => expect(carts).toHaveLength(2));
  // The route passes the shop id as the string '5003', while the request carries the number 5003.
  expect(carts[0]).toEqual({
    type: 'O2O',
    smallCarId: 5003,
    location: { districtList: [530000, 530100, 530102] },
    selectShopCampaign: SHOP_CAMPAIGN,
  });
  // Replaced only after both loads, so that the page has its data and the failures begin with the
  // add request.
  const send = jest.spyOn(global, 'fetch').mockRejectedValue(new TypeError('offline'));
  await press('加入购物车');
  await screen.findByText(/请先核实是否已提交成功/);
  // The page refetches.
  await waitFor(() => expect(send.mock.calls.length).toBeGreaterThan(2));
  // Leaves time for a second message to appear. Without the pause, the check below could pass too
  // early.
  await wait(100);
  expect(screen.queryByText(/网络连接失败/)).toBeNull();
});

// The columns are key, reached or not, details and text. Undefined is expected both for a known
// type that lacks the fitting text and for a key that has no entry, such as 'fixed.price'.
test.each<[string, boolean, CampaignDetails, string | undefined]>([
  ['deduction', true, { fee: 100, discount: 10 }, '满100.00元，已减10.00元'],
  ['deduction', false, { needQuantity: 2, nextDiscount: 5 }, '再加购2件，减5.00元'],
  ['deduction', false, { needFee: 20, needQuantity: 2, nextDiscount: 5 }, '再加购20.00元，减5.00元'],
  ['percent.discount', false, { discount: 3 }, '无门槛，已减3.00元'],
  ['percent.discount', false, { needQuantity: 1, nextDiscountRatio: 9 }, undefined],
  ['percent.discount', true, { quantity: 2, discountRatio: 9 }, '满2件，享9折'],
  ['emit.exchange', true, { discount: 1 }, undefined],
  ['emit.free.gift', true, { discount: 2 }, '无门槛，可享2件赠品'],
  ['full.rebate', false, { needFee: 50, nextDiscount: 2 }, '再加购50.00元，返2张优惠券'],
  ['compose.fixed.price', true, { quantity: 3, discount: 149 }, '已满3件，享149.00元组合价'],
  ['fixed.price', true, { quantity: 2 }, undefined],
])('%s, reached %s, %j', (key, satisfied, details, text) => {
  expect(getActivityText({ id: 1, satisfied, display: { key, details } })).toBe(text);
});
