/*
 * Renders a small stack of otherwise empty pages, each framed by `PageContainer`, and checks what
 * the frame adds: the back and home buttons, the customer service menu and the page view reports.
 * `NavigationService` is connected to this stack, so the tests navigate the same way as the app
 * does. The reports build on each other through the storage, so a test must wait for one visit to
 * be stored before it opens the next page. The last test covers `CommonModal` alone.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { HOST } from '@test/backend';
import { expectScreen, press } from '@test/person';
import { renderInShell } from '@test/render-in-shell';
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import { analytics } from '@/platform/analytics';
import { NavigationService, type RouteName } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { blockPage } from '@/utils/dialogs';
import { CommonModal } from './common-modal';
import { PageContainer } from './page-container';

const Stack = createNativeStackNavigator();
/**
 * The stack starts with the first name, so Home is the initial page.
 */
const names: RouteName[] = ['Home', 'Orders', 'Cashier', 'WebPage', 'Login'];
/**
 * Gives each page its lower-case name as path: Orders becomes "orders", which the tracked
 * addresses below rely on.
 */
const config = { screens: Object.fromEntries(names.map(name => [name, name.toLowerCase()])) };

/**
 * Without an id the user counts as a visitor. The member id is 88 in both cases.
 */
async function renderPages(user: { id?: number } = {}) {
  await renderInShell(
    <NavigationContainer ref={NavigationService.setTopLevelNavigator} linking={{ prefixes: [], config }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {names.map(name => (
          <Stack.Screen key={name} name={name}>
            {() => <PageContainer title={name} />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
    { commonData: { user, memberInfo: { id: 88 } } },
  );
  // The navigator has to be ready before a test calls `NavigationService`.
  await waitFor(() => expect(NavigationService.getCurrentNav()).toBeTruthy());
}

const open = (name: RouteName, params?: object) =>
  act(async () => NavigationService.navigate(name, { ...params }));

it('goes back, goes home, and also goes home when there is no previous screen', async () => {
  await renderPages();
  await open('Orders');
  await open('Cashier');
  await press('返回');
  await expectScreen('Orders');
  await press('首页');
  await expectScreen('Home');

  // Replacing Home leaves Orders as the only page, so the back button has nothing to return to and
  // must open Home.
  await act(async () => NavigationService.replace('Orders'));
  await press('返回');
  await expectScreen('Home');
});

it('frees the previous page when the user leaves a page that is loading', async () => {
  await renderPages();
  await open('Orders');
  // `void` drops the result, so `act` doesn't wait for the block to end.
  await act(async () => void blockPage());
  await screen.findByText('正在加载...');
  await act(async () => NavigationService.pop());
  await waitFor(() => expect(screen.queryByText('正在加载...')).toBeNull());
});

describe('customer service', () => {
  const choose = async (name: string) => {
    await open('Orders');
    await press('联系客服');
    await press(name);
  };

  it('offers the chat, the feedback page and the number', async () => {
    // Makes the call fail, as on a device without a phone, so the menu falls back to the contact
    // sheet.
    const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue('a tablet');
    await renderPages({ id: 1001 });
    await choose('在线客服');
    // There is no login cookie here, so the address ends right after "userId=".
    await expectScreen('WebPage', { url: expect.stringMatching(/&userId=$/), showTopInset: true });
    await choose('旅客反馈');
    await expectScreen('WebPage', { url: '/pages/feedback' });
    // A device that can't make calls shows the number.
    await choose('客服热线');
    expect(openURL).toHaveBeenCalledWith('tel:400-855-0137');
    expect(await screen.findByText('400-855-0137')).toBeTruthy();
    await press('关闭');
    // The number must still be there when this wait begins, as the helper throws otherwise. The
    // sheet thus disappears with a delay.
    await waitForElementToBeRemoved(() => screen.queryByText('400-855-0137'));
  });

  it('sends visitors who want to chat to the login', async () => {
    await renderPages();
    await choose('在线客服');
    await expectScreen('Login');
  });
});

it('reports each visit of a page, the page before it and the user, but nothing personal', async () => {
  const track = jest.spyOn(analytics, 'trackWithArgs');
  const visits = () => track.mock.calls.map(([, args]) => args);
  await renderPages({ id: 1001 });
  // The next visit reads its previous page from the storage. If Orders opened earlier, its
  // `referrer` could be empty.
  await waitFor(async () => expect(await appStorage.get('previousRouteName')).toBeTruthy());

  await open('Orders', { shopId: '12', shopItemId: 5, passengerName: '张三', cardNo: '110101' });
  // The name and card number passed to the page must not become part of the tracked address.
  const url = `${HOST}/orders?shopId=12&shopItemId=5`;
  await waitFor(async () => expect(await appStorage.get('previousRouteName')).toContain(url));
  await open('Cashier');
  await press('返回');
  // Home, Orders, Cashier and Orders again: returning to a page counts as a visit.
  await waitFor(() => expect(visits()).toHaveLength(4));

  const [, order, payment, orderAgain] = visits();
  // The types are converted on the way: the text '12' is reported as a number and the number 5 as
  // text.
  expect(order).toMatchObject({
    page_name: 'Orders',
    source_page: 'Home',
    referrer: `${HOST}/home`,
    page_url: url,
    shop_id: 12,
    goods_id: '5',
    user_id: '1001',
    member_id: '88',
  });
  // Cashier was opened without parameters, so the shop falls back to 1 and the item to an empty
  // text.
  expect(payment).toMatchObject({ page_name: 'Cashier', referrer: url, shop_id: 1, goods_id: '' });
  expect(orderAgain?.page_url).toBe(url);
  // The address is the same, but `PageContainer` renews the scene id at each focus.
  expect(orderAgain?.scene_id).not.toBe(order?.scene_id);
  expect(JSON.stringify(visits())).not.toMatch(/张三|110101/);
});

it('closes a sheet with its close button and confirms with the footer button', async () => {
  const onClose = jest.fn();
  const onPress = jest.fn();
  await renderInShell(
    <CommonModal visible title="选择乘机人" onClose={onClose} footerProps={{ onPress }}>
      <Text>林晓航</Text>
    </CommonModal>,
  );
  expect(screen.getByText('林晓航')).toBeTruthy();
  fireEvent.press(screen.getByText('确定'));
  expect(onPress).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: '关闭' }));
  // Still one call after both presses, so the footer button doesn't close the sheet by itself.
  expect(onClose).toHaveBeenCalledTimes(1);
});
