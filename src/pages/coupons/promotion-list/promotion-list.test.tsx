/*
 * Checks the selection on two levels: toGifts and countOf directly with a table of limits, then
 * the whole path from the cart to the offers and back in the rendered app. The app tests compare
 * the recorded requests as well as the resulting cart, because the cart alone wouldn't show a
 * request sent twice.
 */
import type { World } from '@backend/world';
import { expectScreen, press, pressNth, pressTwice, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { REFUSAL, refuseRequests, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { type Changes, countOf, toGifts } from './choice';

/**
 * Matches the offers below by skuId 7, so each case starts with the gift ticked and a quantity of
 * 4.
 */
const line = { cartLineId: 1, skuId: 7, selectedQuantity: 4 };

// The lowest limit wins: stock 9, limitQty 5 and joinLimit 2 reduce the 4 in the cart to 2. A
// maximum of 0 deselects the gift, so it counts as 0 although its quantity is kept at 1. The
// changes use the key 1, the id of the offer.
test.each<[string, object, Changes, number]>([
  ['as in the cart', { restQuantity: 9 }, {}, 4],
  ['limited by the stock', { restQuantity: 3 }, {}, 3],
  ['limited per user', { restQuantity: 9, limitQty: 5, joinLimit: 2 }, {}, 2],
  ['sold out', { restQuantity: 0 }, { 1: { quantity: 2 } }, 0],
  ['no longer allowed', { restQuantity: 5, limitQty: 0 }, {}, 0],
  ['deselected', { restQuantity: 9 }, { 1: { isChosen: false } }, 0],
])('the selected quantity: %s', (_, offer, changes, count) => {
  expect(countOf(toGifts([{ id: 1, skuId: 7, ...offer }], [line], changes))).toBe(count);
});

/** Adds two bangles for ¥368 each to the cart, which qualify for two gifts. */
const withBangles = ({ accounts: [account] }: World) => {
  if (account) account.cart = [{ id: 1, skuId: 3040101, quantity: 2, isSelected: true }];
};

test('selects as many gifts as the cart qualifies for, and removes them again', async () => {
  const world = await renderApp({ loggedIn: true, prepare: withBangles });
  // A function, because the cart has to be read anew after each step.
  const gifts = () =>
    world.accounts[0]?.cart.filter(({ givenBy }) => givenBy).map(({ skuId, quantity }) => [skuId, quantity]);
  const tick = async (name: string) => fireEvent.press(await screen.findByRole('checkbox', { name }));
  await open('Cart');
  const sent = watch('cart/campaign/batch-add');
  const offers = watch('effect-scope');
  await press(/选赠品/);
  await tick('航徽行李牌');
  await tick('云端旅行香薰 30g');
  // Raises 云端旅行香薰 to 2. With one 航徽行李牌 that makes 3, one more than allowed.
  await pressNth('增加', 0);
  await screen.findByText('已选择3/2件');
  await press('确定');
  await screen.findByText('已超出赠品数量，赠品数量为2件');
  // The button is disabled above the limit, so pressing it has changed nothing.
  expect(gifts()).toEqual([]);
  await tick('航徽行李牌');
  // Pressed twice on purpose: the list of sent requests below must still have a single entry.
  await pressTwice('确定');
  await expectScreen('Cart');
  expect(gifts()).toEqual([[3090101, 2]]);
  await waitFor(() => screen.getByText('× 2'));

  // One entry also shows that ticking and changing quantities didn't load the offers again.
  expect(offers).toEqual([
    {
      benefitDiscountTO: { id: '7102', discount: { id: '8102' } },
      id: '7102',
      discountContentId: '71021',
      buyerId: 1001,
      lastMatchedStep: expect.anything(),
    },
  ]);
  expect(sent).toEqual([
    {
      campaignCartLineList: [{ selectShopCampaign: '7102', shopSkuId: 3090101, skuQty: 2, snapshotPrc: 0 }],
      cartLineIds: ['1'],
      sourceType: 'PREFERENTIAL_GIFT',
    },
  ]);

  // On the second visit the gift is preselected from the cart with its quantity of 2, so one tick
  // removes it and leaves nothing chosen.
  await press(/选赠品/);
  await screen.findByText('已选择2/2件');
  await tick('云端旅行香薰 30g');
  await press('确定');
  await expectScreen('Cart');
  // The items stay in the cart.
  expect(world.accounts[0]?.cart.map(({ skuId, quantity }) => [skuId, quantity])).toEqual([[3040101, 2]]);
});

test('adds the chosen item at its special price', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      if (!lin) return;
      // Two backpacks for ¥329 each, and an item that doesn't count.
      lin.cart = [
        { id: 1, skuId: 3030301, quantity: 1, isSelected: true },
        { id: 2, skuId: 3010201, quantity: 2, isSelected: true },
      ];
    },
  });
  await open('Cart');
  const sent = watch('cart/campaign/batch-add');
  // Refuses the request until accept() is called, to show that a failure keeps the user on the
  // page without a success message.
  const accept = refuseRequests('cart/campaign/batch-add');
  await press(/去换购/);
  fireEvent.press((await screen.findAllByRole('checkbox'))[1] as never);
  await press('确定');
  await screen.findByText(REFUSAL);
  await expectScreen('PromotionList');
  expect(screen.queryByText('加入购物车成功')).toBeNull();
  accept();
  await pressUntil('确定', () => expect(NavigationService.getCurrentNav()?.name).toBe('Cart'));
  expect(sent).toEqual([
    {
      campaignCartLineList: [{ selectShopCampaign: '7104', shopSkuId: 3010501, skuQty: 1, snapshotPrc: 9.9 }],
      cartLineIds: ['2'],
      sourceType: 'PREFERENTIAL_EXCHANGE',
    },
  ]);
  // The chosen item is a line of its own beside the two from the start.
  expect(accounts[0]?.cart).toHaveLength(3);
  // ¥592.20 for the backpacks, ¥45 and ¥9.90.
  await screen.findByText(/647\.1$/);
});
