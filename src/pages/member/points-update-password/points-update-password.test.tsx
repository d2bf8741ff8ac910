/*
 * Plays through one change of the points password, from the points page to the form and back. The
 * form must first survive two invalid entries and a declined request. The watched requests and the
 * stored account then show what was sent and saved.
 */
import { digest } from '@backend/seed/account';
import { expectScreen, press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { answerNext, rewrite, watch } from '@test/watch';
import { screen } from '@testing-library/react-native';

test('a new points password is typed twice, confirmed by an SMS code to a foreign mobile and sent as a hash', async () => {
  const world = await renderApp({
    loggedIn: true,
    // A prefix set just for this test proves that the SMS request takes it from the user.
    prepare: () => rewrite('current-user', { prefix: '49' }),
  });
  const requested = watch('password-change-sms-code/send');
  await open('PointsRecordPage');
  await press('积分服务');
  await press('积分密码修改');
  await expectScreen('PointsUpdatePassword');
  await pressUntil('确认重置', () => screen.getByText('请输入短信验证码'));
  await pressUntil('获取验证码', () => screen.getByText('验证码发送成功'));
  expect(requested).toMatchObject([{ receiver: '13900001001', mobilePrefix: '49' }]);
  await type('短信验证码', world.sms.at(-1)?.code ?? '');
  // Five digits break the six-digit rule. The confirmation differs too, but the length is reported
  // first; 135791 below has the right length and so reaches the comparison with 135790.
  await type('请输入新密码', '13579');
  await type('请确认新密码', '135790');
  await pressUntil('确认重置', () => screen.getByText('密码必须为6位数字'));
  await type('请输入新密码', '135791');
  await pressUntil('确认重置', () => screen.getByText('密码和确认密码不一致，请重新输入'));
  await type('请输入新密码', '135790');
  // A declined password isn't saved.
  answerNext('point/password/change', { success: true, data: false });
  const sent = watch('point/password/change');
  // This press gets the declined answer. The next one succeeds without any typing, so the form
  // must have kept its values and the SMS code.
  await pressUntil('确认重置', () => expect(sent).toHaveLength(1));
  await pressUntil('确认重置', () => screen.getByText('修改成功'));
  const newPassword = digest('135790');
  const verifyCode = world.sms.at(-1)?.code;
  const request = { receiver: '13900001001', verifyCode, newPassword, confirm: newPassword };
  expect(sent).toEqual([request, request]);
  expect(world.accounts[0]?.pointPassword).toBe(newPassword);
  await expectScreen('PointsRecordPage');
});
