/*
 * Runs the page of the paid membership against a test back end, from the button to the item in the
 * mall and through a whole purchase. The cases differ in the status of the member's record, which
 * is either set before the page opens or changed by paying.
 */
import { NEVER_PAID } from '@backend/seed/member/cards';
import { holdPaymentApp } from '@test/payment-app';
import { expectScreen, press } from '@test/person';
import { buy } from '@test/purchase';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { act, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { formatDate } from '@/utils/dates';

// A membership that never began and one that has ended lead to the same button. The last row makes
// sure that ENABLE counts as in force, just like ENABLED.
test.each([
  ['opened', 'DISABLED', '立即开通'],
  ['opened again after its end', 'EXPIRED', '立即开通'],
  ['renewed', 'ENABLED', '我要续费'],
  ['renewed in the other spelling of its status', 'ENABLE', '我要续费'],
])('the paid membership is %s with its item in the mall', async (_, paidServiceRecordStatusDict, button) => {
  await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      if (lin) lin.member.paidServiceRecord = { ...NEVER_PAID, paidServiceRecordStatusDict };
    },
  });
  await open('PayingMemberCenterPage');
  // Has to start before the press, as the request is sent by it.
  const sent = watch('RenderItemByPaidServicePeriodCode');
  await press(button);
  await expectScreen('ItemDetail', { shopItemId: 30817, shopId: 5001 });
  expect(sent).toEqual([[{ id: 117001, retailFormatId: 1 }]]);
});

test('says so if the mall doesn’t sell the paid membership', async () => {
  await renderApp({ loggedIn: true });
  // An answer without an item leads the page to its message instead of the detail page.
  rewrite('RenderItemByPaidServicePeriodCode', { item: undefined });
  await open('PayingMemberCenterPage');
  await press('立即开通');
  await screen.findByText('未查询到付费会员商品信息');
  await expectScreen('PayingMemberCenterPage');
});

test('once the paid membership is bought, its page shows its end and the member’s own benefits', async () => {
  const paymentApp = holdPaymentApp();
  const { accounts } = await renderApp({ loggedIn: true });
  await open('PayingMemberCenterPage');
  await screen.findByText('暂未开通付费会员');
  await press('额外行李');
  await screen.findByText(/^国内航班额外免费托运一件/);
  // Only the index is expected, since the benefits on offer belong to no level. toEqual also
  // accepts a levelId that is undefined.
  expect(NavigationService.getParams()).toEqual({ index: 1 });
  await act(async () => NavigationService.goBack());

  await open('PreOrder', { purchase: buy({ shopSkuId: 3_081_701 }) });
  await press('提交订单');
  await press(/^确定支付/);
  await paymentApp.pay();
  await screen.findByText('支付成功');

  await open('PayingMemberCenterPage');
  // Read only now because the purchase sets the date.
  const { expiredAt } = accounts[0]?.member.paidServiceRecord ?? {};
  await screen.findByText(`有效期至：${formatDate(expiredAt, 'day')}`);
  await screen.findByText('我要续费');
  await press('优选座位');
  // The level id shows that the rights now come from the member's level.
  await expectScreen('RightsDetailPage', { levelId: 116_002, index: 3 });
  await screen.findByText('值机时免费选择前排与安全出口座位。');
});
