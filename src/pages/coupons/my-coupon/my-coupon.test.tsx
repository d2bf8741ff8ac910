import { receive } from '@backend/seed/mall/coupons';
import { expectScreen, press, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, rewrite } from '@test/watch';
import { fireEvent, screen } from '@testing-library/react-native';

test('exchanges a code for a coupon, and lists it as used later', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  await open('MyCoupon');
  await screen.findByText('已领取(15)');
  await press('兑换优惠券');
  await type('请输入优惠券兑换码', ' TRIP2026 ');
  await press('兑换');
  await press('确定');
  await press('查看列表');
  await expectScreen('MyCoupon');
  await screen.findByText('已领取(16)');
  await screen.findByText('出行礼包满100减30');

  for (const coupon of accounts[0]?.mallCoupons ?? []) coupon.status = 'USE';
  await press(/^已使用/);
  await screen.findByText('出行礼包满100减30');
  await screen.findByText('新会员机票立减券');
});

test('keeps a wrong code, so that the user can correct it', async () => {
  await renderApp({ loggedIn: true });
  await open('CouponExchange');
  await type('请输入优惠券兑换码', 'TRIP2025');
  await press('兑换');
  await press('确定');
  await screen.findByText('兑换码错误，请核对后重试');
  screen.getByDisplayValue('TRIP2025');
});

test('receives a coupon from the coupon centre', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  // An offer may have another id than its coupon.
  rewrite('pagingAvailableCoupon', (name, value) =>
    name === 'data' && Array.isArray(value) ? value.map((offer, id) => ({ ...offer, id })) : value,
  );
  await open('CouponCenter');
  const [, second] = await screen.findAllByRole('button', { name: '立即领取' });
  if (second) fireEvent.press(second);
  await screen.findByText('领取成功');
  expect(accounts[0]?.mallCoupons[0]?.name).toBe('over500');
  await open('MyCoupon');
  await screen.findByText('已领取(16)');
});

test('shows an empty coupon centre after a single request if the response contains no coupons', async () => {
  await renderApp();
  const send = global.fetch;
  const asked = jest.spyOn(global, 'fetch').mockImplementation(async (input, init) => {
    const url = String(input instanceof Request ? input.url : input);
    const isList = url.includes('pagingAvailableCoupon');
    return isList ? Response.json({ success: true, data: { total: 12 } }) : send(input, init);
  });
  await open('CouponCenter');
  await screen.findByText('暂无优惠券');
  expect(asked.mock.calls.filter(([input]) => String(input).includes('pagingAvailableCoupon'))).toHaveLength(
    1,
  );
});

test('doesn’t open the item of a coupon if the user has left before it was found', async () => {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => Object.assign(lin ?? {}, { mallCoupons: [receive(1, 'passCode')] }),
  });
  await open('MyCoupon');
  const answer = holdBack('shopSku/query');
  fireEvent.press((await screen.findAllByRole('button', { name: '立即使用' }))[0] as never);
  await open('AppSetting');
  await answer();
  await wait(100);
  await expectScreen('AppSetting');
});
