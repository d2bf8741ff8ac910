/*
 * Follows the closing of an account by SMS code from the notice to the success message, and checks
 * both the request sent and the account's removal from the test back end.
 */
import { expectScreen, press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

test('closes the account after an agreement and an SMS code', async () => {
  const world = await renderApp({ loggedIn: true });
  await open({ path: '/account/destroy' });
  await screen.findByText('将139****1001所绑定的账号注销');
  const agreement = screen.getByRole('checkbox');
  expect(agreement).not.toBeChecked();
  expect(screen.getByRole('button', { name: '下一步' })).toBeDisabled();
  // Agrees through the article's button first. The steps after it use the checkbox, since both
  // ways must set the same agreement.
  fireEvent.press(screen.getByText('《注销须知》'));
  await press('同意');
  await waitFor(() => expect(screen.getByRole('checkbox')).toBeChecked());
  fireEvent.press(screen.getByRole('checkbox'));
  await waitFor(() => expect(screen.getByRole('button', { name: '下一步' })).toBeDisabled());
  fireEvent.press(screen.getByRole('checkbox'));

  await press('下一步');
  await screen.findByDisplayValue('13900001001');
  // The picture code is requested after the form appears, so its solution can't be read before
  // this.
  await waitFor(() => expect(world.captchas.size).toBe(1));
  const [solution] = world.captchas.values();
  await type('图形验证码', solution && 'text' in solution ? solution.text : '');
  await press('获取验证码');
  await screen.findByText('验证码发送成功');
  await type('短信验证码', world.sms[0]?.code ?? '');
  // Shows that an empty picture code blocks the final step too: the account must still exist
  // afterwards.
  await type('图形验证码', '');
  await pressUntil('完成注销', () => screen.getByText('请输入图片验证码'));
  const isMember = () => world.accounts.some(({ user }) => user.id === 1001);
  expect(isMember()).toBe(true);
  const applied = watch('/cancel/apply');
  // The text needn't match the picture here, because the final request carries no picture code, as
  // the recorded body shows.
  await type('图形验证码', 'ABCD');
  await pressUntil('完成注销', () => screen.getByText('注销成功'));
  await expectScreen('Home');
  expect(isMember()).toBe(false);
  expect(applied).toEqual([
    {
      smsCode: world.sms[0]?.code,
      cancelReason: '其他',
      reasonType: expect.arrayContaining(['OTHER']),
      memberSignature: '签名',
    },
  ]);
  // A page that needs a login must now lead to `Login`, which shows that the app's session ended
  // with the account.
  await open('UserInfo');
  await expectScreen('Login');
});
