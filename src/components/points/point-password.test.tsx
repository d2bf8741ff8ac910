/*
 * Plays a member who pays with points through the purchase screen, against a simulated world whose
 * accounts and SMS messages the test can read. The first case sets a password through a rejected
 * and then an accepted SMS code, and ends by checking the order request. The second leaves the
 * password sheet in two ways, by closing it and by following the link to the handbook.
 */
import { digest } from '@backend/seed/account';
import { expectScreen, press, pressUntil, type } from '@test/person';
import { buy, openPurchase } from '@test/purchase';
import { watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

const BAG = buy({ shopSkuId: 3_010_201 });

test('a member who sets a password to use points isn’t asked for it again', async () => {
  const world = await openPurchase(BAG, {
    prepare({ accounts: [lin] }) {
      // With no password on the account, the sheet to set one opens instead of the sheet that asks
      // for it.
      Object.assign(lin?.member ?? {}, { payPassword: false });
      Object.assign(lin ?? {}, { pointPassword: undefined });
    },
  });
  await press(/^积分抵扣/);
  await pressUntil('获取验证码', () => screen.getByText('验证码发送成功'));
  const code = world.sms.at(-1)?.code ?? '';
  // Differs from the code that was sent in either case, so the first submission has to fail.
  await type('短信验证码', code === '111111' ? '222222' : '111111');
  await type('请设置支付密码', '135790');
  await press('提交');
  await screen.findByText(/^短信验证码错误/);
  expect(world.accounts[0]?.pointPassword).toBeUndefined();
  await type('短信验证码', code);
  await pressUntil('提交', () => screen.getByText('初始化积分支付密码成功'));
  await waitFor(() => expect(screen.queryByText('设置积分支付密码')).toBeNull());

  // No password is typed from here on, yet the order has to carry its digest.
  await press(/^积分抵扣/);
  await press('自定义使用积分数量');
  await press('提交');
  await screen.findByText('使用100积分 -¥1.00');
  const sent = watch('order/create');
  await press('提交订单');
  await expectScreen('Cashier');
  expect(sent).toMatchObject([{ usedPointNum: 100, pointPassword: digest('135790') }]);
});

test('a half-typed password is gone the next time, and Back leads from the handbook to the purchase', async () => {
  await openPurchase(BAG);
  await press(/^积分抵扣/);
  fireEvent.changeText(await screen.findByLabelText('积分支付密码'), '25');
  await press('关闭');
  // Without this wait, the field of the closing sheet could satisfy the next `pressUntil`.
  await waitFor(() => expect(screen.queryByLabelText('积分支付密码')).toBeNull());
  await pressUntil(/^积分抵扣/, () => screen.getByLabelText('积分支付密码'));
  expect(screen.getByLabelText('积分支付密码')).toHaveProp('value', '');
  await press('《Korvana会员积分手册》');
  await expectScreen('Article');
  await act(async () => NavigationService.goBack());
  await expectScreen('PreOrder');
  await pressUntil(/^积分抵扣/, () => screen.getByLabelText('积分支付密码'));
});
