import { extendMembership } from '@backend/seed/member/cards';
import { reportPayment } from '@test/backend';
import { holdPaymentApp } from '@test/payment-app';
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { DAY } from '@/utils/constants/durations';
import { formatDate } from '@/utils/dates';

test('buying the same PLUS card again extends it, and each of its benefits can be read', async () => {
  const paymentApp = holdPaymentApp();
  const end = Date.now() + 10 * DAY;
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      if (!lin) return;
      extendMembership(lin, 30816, 1, () => 7);
      for (const record of lin.member.plusMemberRecordList ?? []) record.expireDate = end;
    },
  });
  await open('PlusMemberCenter');
  await screen.findByText(new RegExp(`^${formatDate(end)} 到期`));

  await open('PlusMemberBuy', { memberType: 'month' });
  await press('立即购买');
  fireEvent.press(await screen.findByRole('checkbox'));
  await press('提交订单');
  await press('好的，继续');
  await press('确定支付¥29.90');
  await waitFor(() => expect(paymentApp.opened).toHaveLength(1));
  await reportPayment(paymentApp.opened[0]?.get('payOrderNo'));
  await paymentApp.finish('paid');
  await screen.findByText('支付成功');
  expect(accounts[0]?.member.plusMemberRecordList).toMatchObject([{ id: 7, expireDate: end + 31 * DAY }]);

  await open('PlusMemberCenter');
  await screen.findByText(new RegExp(`^${formatDate(end + 31 * DAY)} 到期`));
  await press('优选座位');
  await expectScreen('PlusMemberRights', { id: 132, index: 1 });
  await screen.findByText('免费选择前排与安全出口座位。');
  await press('优先登机');
  await screen.findByText('专属值机柜台与登机通道。');
  await act(async () => NavigationService.goBack());
  await expectScreen('PlusMemberCenter');
});
