/*
 * Opens the detail page of prepared orders in the full app and checks the box description, the
 * passenger count, the coupon links and the phone lines by their visible text.
 */
import { expectScreen, press, pressNth } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { act, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

it('shows the origin of a box, and whether it is a round trip', async () => {
  await renderApp({ loggedIn: true });
  await open('RandomOrderDetail', { orderId: 74_103 });
  await screen.findByText('始发地：昆明\n行程：往返');
});

it('leaves out what isn’t known about a box', async () => {
  await renderApp({ loggedIn: true });
  // Turns the value 往返 into null in the answer. This has to be set up before the page opens and
  // asks for the order.
  rewrite('order/detail', (_, value) => (value === '往返' ? null : value));
  await open('RandomOrderDetail', { orderId: 74_103 });
  await screen.findByText('始发地：昆明');
});

it('counts a box for each passenger, and opens the coupon of each', async () => {
  await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      // Gives the order one coupon for each passenger. The link pressed below has index 1, the
      // second one, hence 51_002.
      const order = lin?.mallOrders.find(({ id }) => id === 74_013);
      if (order) order.contract.coupons = [51_001, 51_002];
    },
  });
  await open('RandomOrderDetail', { orderId: 74_013 });
  await screen.findByText('x2');
  screen.getByText('共2件，实付：');
  await pressNth('用券详情', 1);
  await expectScreen('CouponDetail', { id: 51_002 });
  // Leaves the coupon page, so that the back button pressed next is that of the order page.
  await act(async () => NavigationService.pop());
  await press('返回');
  await expectScreen('Orders', { tab: 'shop' });
});

it('leaves out the phone number of a child without one', async () => {
  await renderApp({ loggedIn: true });
  await open('RandomOrderDetail', { orderId: 74_133 });
  await screen.findByText('周亦安');
  // A label without a number for the child would make this two.
  expect(screen.getAllByText(/^手机号：/)).toHaveLength(1);
});
