/*
 * Runs the renewal of a PLUS card through the rendered app, from the membership page through the
 * order and payment to the benefits page. The seeded backend account is changed before the start
 * and read again after payment, so the test checks both the stored records and the screens.
 */
import { extendMembership } from '@backend/seed/member/cards';
import { holdPaymentApp } from '@test/payment-app';
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { DAY } from '@/utils/constants/durations';
import { formatDate } from '@/utils/dates';

test('buying one of two PLUS cards again extends only this one, and its benefits can be read', async () => {
  const paymentApp = holdPaymentApp();
  // Both cards get this same end, so a change in either expiry can come only from the purchase.
  const end = Date.now() + 10 * DAY;
  const later = end + 365 * DAY;
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      if (!lin) return;
      extendMembership(lin, 30814, 1, () => 7);
      extendMembership(lin, 30816, 1, () => 8);
      for (const record of lin.member.plusMemberRecordList ?? []) record.expireDate = end;
    },
  });
  await open('PlusMemberCenter');
  await screen.findByText(new RegExp(`^${formatDate(end)} 到期`));

  await open('PlusMemberBuy', { memberType: 'year' });
  await press('立即购买');
  fireEvent.press(await screen.findByRole('checkbox'));
  await press('提交订单');
  await press('好的，继续');
  await press('确定支付¥299.00');
  await paymentApp.pay();
  await screen.findByText('支付成功');
  // Card 7 moves from 10 to 375 days ahead, while card 8 keeps its end.
  expect(accounts[0]?.member.plusMemberRecordList).toMatchObject([
    { id: 7, expireDate: later },
    { id: 8, expireDate: end },
  ]);

  await open('PlusMemberCenter');
  await screen.findByText(new RegExp(`^${formatDate(later)} 到期`));
  await press('贵宾休息室');
  await expectScreen('PlusMemberRights', { id: 131, index: 1 });
  await screen.findByText('每月一次免费使用机场贵宾休息室。');
  await press('生日礼遇');
  await screen.findByText('生日当月双倍积分。');
  // One step back must reach the membership page, so switching benefits may not add a screen to
  // the history.
  await act(async () => NavigationService.goBack());
  await expectScreen('PlusMemberCenter');
});
