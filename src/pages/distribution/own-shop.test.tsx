import type { World } from '@backend/world';
import { choosePhotosFor, photoOf } from '@test/album';
import { advanceMinutes } from '@test/backend';
import { expectScreen, press, pressNth, pressUntil, returnToApp, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { standIns } from '@test/stand-ins';
import { holdBack, rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import type { ReactTestInstance } from 'react-test-renderer';
import { NavigationService } from '@/platform/navigation';
import '@/platform/social-sharing'; // with its stand-in

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

beforeEach(() => {
  standIns.socialSharing.shared = [];
});

const COFFEE = '云岭小粒咖啡 挂耳礼盒 10g×10包';
const SUITCASE = '28英寸铝框托运箱 航空级防撞';
const MYSTERY_FLIGHT = '盲盒飞行家 国内往返 随机日期';

/**
 * The third account already owns a shop, which serves as the shop of somebody else.
 */
const zhousShop = ({ accounts }: World) => accounts[2]?.ownShop?.id;

/** Opens the first user's shop with the recommended items. */
async function openOwnShop(recommended: number[] = []) {
  const world = await renderApp({
    loggedIn: true,
    // Copies the distributor and the shop of the third account and replaces their ids and the
    // shop's texts. Details that aren't replaced, such as the logo, still come from the third
    // account, and so does the name in the title of a shared item.
    prepare: ({ accounts: [lin, , zhou] }) =>
      Object.assign(lin ?? {}, {
        distributor: { ...zhou?.distributor, id: 66_001 },
        recommended,
        ownShop: { ...zhou?.ownShop, id: 66_101, distributorId: 66_001, name: '晓航的店', desc: '说走就走' },
      }),
  });
  await open('DistributionShop');
  await screen.findByText('我的店铺');
  return world;
}

/** Presses a button on the card of an item. */
async function pressOn(item: string, button: string | RegExp) {
  // Climbs from the item's text to the nearest ancestor that contains the button, which is the
  // item's card. The card must really have that button: the climb doesn't stop at its edge and
  // could reach the button of a neighbour.
  let card: ReactTestInstance | null = await screen.findByText(item);
  while (card && !within(card).queryByText(button)) card = card.parent;
  fireEvent.press(within(card ?? screen.root).getByText(button));
}

/**
 * Counts the items on offer, whether already added or not. It throws if there are none, which
 * makes waitFor try again.
 */
const countOffers = () => screen.getAllByText(/^加入我的店铺$|^已加入我的店铺$/).length;

test('adds an item to the shop without skipping the next one, and shares it for a reward', async () => {
  const { accounts } = await openOwnShop([30102]);
  await press('添加店铺商品');
  await waitFor(() => expect(countOffers()).toBe(10));
  await pressOn(SUITCASE, '加入我的店铺');
  await press('确定');
  await screen.findByText('已加入我的店铺');
  // One more item has moved up to the first page.
  await waitFor(() => expect(countOffers()).toBe(11));
  // A new item goes to the front of the shop, before the ones already there.
  expect(accounts[0]?.recommended).toEqual([30101, 30102]);

  NavigationService.pop();
  await screen.findAllByText(/^最高赚/);
  // The poster's address contains the item's link in encoded form: %2F is a slash, %3F a question
  // mark and %3D an equals sign. Decoded, the pattern asks for items/5001/30101?dId=66001.
  const drawn = watch(/item-share\/generate.*price=699&.*items%2F5001%2F30101%3FdId%3D66001/);
  const codes = watch('getUnLimitQECode');
  await pressOn(SUITCASE, /^最高赚/);
  await press('复制链接');
  await press('图文分享');
  await press('微信好友');
  const page = 'package/pages/item-detail/index?shopId=5001&shopItemId=30101&dId=66001';
  const url = 'https://app.korvana.test/items/5001/30101?dId=66001';
  const card = { title: `周以安推荐：${SUITCASE}`, path: page, url };
  // Checks only the listed fields of the card, but the array must have exactly one entry.
  await waitFor(() => expect(standIns.socialSharing.shared).toMatchObject([card]));
  expect(setStringAsync).toHaveBeenCalledWith(url);
  await waitFor(() => expect(drawn).toHaveLength(1));
  // The code carries the same three ids as the link, under shorter names.
  expect(codes).toEqual([{ path: 'package/pages/item-detail/index', scene: 'sId=5001&iId=30101&dId=66001' }]);
  await pressOn(SUITCASE, '移出我的店铺');
  await press('确定');
  await waitFor(() => expect(accounts[0]?.recommended).toEqual([30102]));
  // Once the dialog has closed, item 30102 has the only remove button left, so the next press
  // needs no card to be unambiguous.
  await waitFor(() => expect(screen.queryByText(/^确定移出/)).toBeNull());
  await press('移出我的店铺');
  await press('确定');
  await screen.findByText('店铺暂无商品');
});

test('an item that couldn’t be added isn’t shown as added', async () => {
  const { accounts } = await openOwnShop();
  await press('添加店铺商品');
  await waitFor(() => expect(countOffers()).toBe(10));
  // Closes the shop after the list has loaded. The app still offers the item, and only the backend
  // can refuse it.
  Object.assign(accounts[0]?.ownShop ?? {}, { status: 'CLOSED' });
  await pressOn(SUITCASE, '加入我的店铺');
  await press('确定');
  await screen.findByText('您没有营业中的店铺');
  expect(screen.queryByText('已加入我的店铺')).toBeNull();
  expect(accounts[0]?.recommended).toEqual([]);
});

test('shares the shop with its link on the poster', async () => {
  await openOwnShop();
  // Encodes the link the way it appears in the poster's address. This also turns its question mark
  // into %3F, which would otherwise act as a quantifier in the regular expression below.
  const link = new URLSearchParams({
    qrUrl: 'https://app.korvana.test/distribution/shop/index?shopId=66101',
  });
  const drawn = watch(new RegExp(`dis-shop-share/generate.*${link}`));
  const codes = watch('getUnLimitQECode');
  await press('分享赚收益');
  await press('图文分享');
  await press('微信好友');
  const page = 'package/pages/distribution-shop/index?shopId=66101';
  const url = 'https://app.korvana.test/distribution/shop/index?shopId=66101';
  // The card takes its title and content from the shop's name and description.
  const shop = { title: '晓航的店', content: '说走就走', path: page, url };
  await waitFor(() => expect(standIns.socialSharing.shared).toMatchObject([shop]));
  await waitFor(() => expect(drawn).toHaveLength(1));
  expect(codes).toEqual([{ path: 'package/pages/distribution-shop/index', scene: 'shopId=66101' }]);
});

test('a flight product is shared and opened with its own page', async () => {
  await openOwnShop([30102, 30801]);
  // The stand-in has no rewards for flight products.
  rewrite('shopItem/page', (_, value) =>
    Object(value).businessTypeDict === 'RANDOM_PRODUCT'
      ? { ...Object(value), distributionReward: 5, distributionRewardType: 'CASH' }
      : value,
  );
  // Sorting fetches the items again, this time through the rewrite set up above.
  await press('价格');
  await screen.findByText('最高赚500积分');
  await pressOn(MYSTERY_FLIGHT, /^最高赚/);
  await press('图文分享');
  await press('微信好友');
  const card = {
    path: 'package/pages/random-item-detail/index?shopId=5001&shopItemId=30801&dId=66001',
    url: 'https://app.korvana.test/random-items/5001/30801?dId=66001',
  };
  await waitFor(() => expect(standIns.socialSharing.shared).toMatchObject([card]));
  fireEvent.press(screen.getByText(MYSTERY_FLIGHT));
  await expectScreen('RandomItemDetail', { shopItemId: 30_801, shopId: 5001, dId: 66_001 });
});

test('adds an item from the search results, but only once the user has confirmed it', async () => {
  const { accounts } = await openOwnShop([30102]);
  await open('DistributionSearch', { keyword: '箱' });
  await screen.findByText(SUITCASE);
  await pressOn(SUITCASE, '加入我的店铺');
  await press('取消');
  // Waits for the cancelled dialog to close before checking that nothing was added and asking
  // again.
  await waitFor(() => expect(screen.queryByText('取消')).toBeNull());
  expect(accounts[0]?.recommended).toEqual([30102]);
  await pressOn(SUITCASE, '加入我的店铺');
  await press('确定');
  await screen.findByText('移出我的店铺');
  await waitFor(() => expect(accounts[0]?.recommended).toEqual([30101, 30102]));
  fireEvent.press(screen.getByText(SUITCASE));
  // The item opens with the user's own distributor id, as it does from the shop.
  await expectScreen('ItemDetail', { shopItemId: 30_101, dId: 66_001 });
  // The first pop leaves the item and the second the search. The shop below was opened before the
  // item was added, so it has to show the new item on return.
  await act(async () => NavigationService.pop());
  await act(async () => NavigationService.pop());
  await expectScreen('DistributionShop');
  await screen.findByText(SUITCASE);
});

test('removes the confirmed item, even if the list has changed meanwhile', async () => {
  const { accounts } = await openOwnShop([30001, 30005, 30107, 30102]);
  const ask = (place: number) => pressNth('移出我的店铺', place);
  await ask(0);
  // Holds back the list that is fetched after the removal. The removed item has to vanish without
  // it, which leaves three buttons.
  const showRest = holdBack('shopItem/page');
  await press('确定');
  await waitFor(() => expect(screen.getAllByText('移出我的店铺')).toHaveLength(3));
  // Without 30001 the shop holds 30005, 30107 and 30102, so place 1 is 30107. The list arrives
  // while the question is open, yet the confirmation must still remove 30107 and leave 30005 and
  // 30102.
  await ask(1);
  await showRest();
  await press('确定');
  await waitFor(() => expect(accounts[0]?.recommended).toHaveLength(2));
  expect(accounts[0]?.recommended).toEqual([30005, 30102]);
});

test('doesn’t add an item that the user wanted to remove, after it was removed on another phone', async () => {
  const { accounts } = await openOwnShop([30101]);
  await open('DistributionSearch', { keyword: '箱' });
  await press('移出我的店铺');
  await screen.findByText('确定移出我的店铺吗？');
  // Empties the backend's list in place, as a removal on another phone would.
  accounts[0]?.recommended.splice(0);
  // Enough time passes for the app to fetch the results again when the user returns. The item then
  // loses its remove button while the question stays open.
  const clock = advanceMinutes(11);
  await returnToApp();
  await waitFor(() => expect(screen.queryByText('移出我的店铺')).toBeNull());
  clock.mockRestore();
  const sent = watch('shopItem/');
  await press('确定');
  // Exactly one request goes out, and the empty list below proves that it didn't add the item.
  await waitFor(() => expect(sent).toHaveLength(1));
  expect(accounts[0]?.recommended).toEqual([]);
});

// The second value of each row starts the app in the role named by the first: without a login, or
// as a distributor with a different shop.
test.each([
  ['visitors', () => renderApp()],
  ['other distributors', () => openOwnShop([30102])],
])('%s can buy from a shop but not change it, and its distributor gets the reward', async (_, start) => {
  const world = await start();
  // Opens the shop by the scene of a scanned code, where %3D is the encoded equals sign in
  // shopId=….
  await open('DistributionShop', { scene: `shopId%3D${zhousShop(world)}` });
  await screen.findByText('以安的旅行好物');
  for (const name of ['分享赚收益', '移出我的店铺', '添加店铺商品'])
    expect(screen.queryByText(name)).toBeNull();
  await screen.findByText(COFFEE);
  // Only the refetched list contains this item.
  world.accounts[2]?.recommended.push(30101);
  await press('价格');
  await screen.findByText(SUITCASE);
  // The first press sorted by rising price, and this one reverses the order.
  await press(/^价格/);
  await screen.findByRole('button', { name: '价格，从高到低' });
  fireEvent.press(await screen.findByText(COFFEE));
  // The reward follows the shop, not the viewer: the id is that of the shop's distributor, even if
  // the viewer is a distributor too.
  await expectScreen('ItemDetail', { shopItemId: 30001, dId: world.accounts[2]?.distributor.id });
});

test.each(['DISABLED', 'CLOSED'])('shows that a shop is %s', async status => {
  const { accounts } = await renderApp({
    prepare: ({ accounts: [, , zhou] }) => Object.assign(zhou?.ownShop ?? {}, { status }),
  });
  await open('DistributionShop', { shopId: accounts[2]?.ownShop?.id });
  await screen.findByText('闭店中');
  await screen.findByText('店铺已打烊');
});

test('changes a shop’s name and clears its description', async () => {
  const { accounts } = await openOwnShop();
  await open('DistributionShopEdit');
  // A name made of spaces counts as missing.
  await type('暂未设置', ' ');
  await press('确认更新');
  await screen.findByText('请设置店铺名称');
  // Eleven characters are one too many, and the stored name stays as it was. The ten characters
  // further down are accepted.
  await type('暂未设置', '一二三四五六七八九十一');
  await pressUntil('确认更新', () => screen.getByText('店铺名称不能超过10个字符'));
  expect(accounts[0]?.ownShop?.name).toBe('晓航的店');
  await type('暂未设置', '一二三四五六七八九十');
  // Clearing the description has to reach the backend as a change, whereas the untouched logo must
  // survive.
  await type('请输入20个字符以内的描述', '');
  await pressUntil('确认更新', () => expect(accounts[0]?.ownShop?.name).toBe('一二三四五六七八九十'));
  await expectScreen('DistributionShop');
  await screen.findByText('一二三四五六七八九十');
  expect(screen.queryByText('说走就走')).toBeNull();
  expect(accounts[0]?.ownShop?.logo).toBe('/pictures/shops/zhou.svg');
});

test('changes a shop’s logo and name, and keeps its description', async () => {
  const { accounts } = await openOwnShop();
  await open('DistributionShopEdit');
  await choosePhotosFor('店铺头像（请上传2Mb以内图片）', photoOf('logo.jpg'));
  await type('暂未设置', '晓航的行李');
  await pressUntil('确认更新', () => expect(accounts[0]?.ownShop?.name).toBe('晓航的行李'));
  // Compares the whole shop, so the update may change nothing besides the name and the logo.
  expect(accounts[0]?.ownShop).toEqual({
    id: 66_101,
    distributorId: 66_001,
    status: 'ENABLED',
    name: '晓航的行李',
    desc: '说走就走',
    logo: expect.stringMatching(/^\/pictures\/uploads\/.+\.jpg$/),
  });
  await expectScreen('DistributionShop');
});
