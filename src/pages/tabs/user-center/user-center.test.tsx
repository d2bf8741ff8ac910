/*
 * Checks the user centre in the rendered app, against a back end whose accounts and answers the
 * tests can change. They make a change, open the tab or return to the app so that it loads again,
 * and then look at the screen or at the route. Changes therefore have to come before the opening
 * or the return that should show them.
 */
import type { World } from '@backend/world';
import { expectScreen, logInAs, press, pressNth, returnToApp } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { screen, waitFor, within } from '@testing-library/react-native';

test('the tools and the invitation open their screens', async () => {
  await renderApp({ loggedIn: true });
  for (const [name, target, params] of [
    ['会员认证', 'UserCertification'],
    ['地址管理', 'AddressManage'],
    ['发票管理', 'InvoiceList'],
    ['我的收藏', 'MyCollection'],
    ['浏览记录', 'BrowseRecord'],
    ['扫一扫', 'ScanPage'],
    ['Korvana邀请人', 'Activity', { path: '/FXYLXGZY' }],
  ] as const) {
    // Each press leaves the tab, so it has to be opened again for the next tool.
    await open('UserCenter');
    await press(name);
    await expectScreen(target, params);
  }
});

test('shows the points, the coupons, the inviter, and no tools for distributors', async () => {
  await renderApp({ loggedIn: true });
  rewrite('coupon', { availableQty: 31 });
  await open('UserCenter');
  // The checks below don't wait, so they need this rewritten figure on the screen first.
  await screen.findByText('31');
  expect(screen.getByRole('button', { name: '优惠券' })).toHaveTextContent('31优惠券');
  expect(screen.getByRole('button', { name: '积分' })).toHaveTextContent('12860积分');
  screen.getByText(/^周\*+/);
  await screen.findByText('分销服务');
  // Checked after the service for non-distributors has appeared. On a tab that is still loading,
  // the absence would prove nothing.
  expect(screen.queryByText('推广中心')).toBeNull();
});

test('offers the pages for distributors as soon as the user’s application was accepted', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  await open('UserCenter');
  await screen.findByText('分销服务');
  // Gives the first account the third one's distributor record while the app is open, so only the
  // return can reveal it.
  Object.assign(accounts[0] ?? {}, { distributor: accounts[2]?.distributor });
  await returnToApp();
  await press('推荐赚积分');
  await expectScreen('DistributionProfile');
});

test('only marks the mall’s orders while one is unpaid', async () => {
  await renderApp({ loggedIn: true });
  // Replaces the data field alone and hands the other fields of the answer through unchanged.
  const show = (unpaid: number, sent: number) =>
    rewrite('order/status/count', (name, value) =>
      name === 'data'
        ? [
            { displayOrderStatus: 'PENDING_PAY', quantity: unpaid },
            { displayOrderStatus: 'SHIPPED', quantity: sent },
          ]
        : value,
    );
  // Counts the dots inside one button, and gives 0 instead of throwing when there are none.
  const marks = (name: string) =>
    within(screen.getByRole('button', { name })).queryAllByTestId('badge-dot').length;
  show(1, 0);
  await open('UserCenter');
  await waitFor(() => expect(marks('盲盒/好物')).toBe(1));
  expect(marks('机票')).toBe(0);
  // Two orders are still listed as sent, so the dot must depend on the unpaid quantity and not on
  // the total.
  show(0, 2);
  await returnToApp();
  await waitFor(() => expect(marks('盲盒/好物')).toBe(0));
});

test('an uncertified member starts the certification from the tools', async () => {
  const prepare = ({ accounts: [lin] }: World) =>
    Object.assign(lin?.member ?? {}, { verifyStatus: 'UNVERIFIED' });
  await renderApp({ loggedIn: true, prepare });
  await open('UserCenter');
  await press('会员认证');
  await expectScreen('CreateCertification');
});

test('any press of a visitor opens the login, and the login returns to the tab', async () => {
  const world = await renderApp();
  await open('UserCenter');
  // The second one covers the tab.
  await pressNth('登录/注册', 1);
  await expectScreen('Login');
  await logInAs(world);
  await expectScreen('UserCenter');
  await screen.findByText('林晓航');
  expect(screen.queryByText('登录/注册')).toBeNull();
  await press('地址管理');
  await expectScreen('AddressManage');
});
