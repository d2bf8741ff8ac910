/*
 * Runs the password reset from end to end for an account with the prefix 49: a wrong picture
 * answer, a right one, the SMS code, then four password pairs. The steps share `world`, from which
 * the test reads the current picture's text and the code that was sent. Their order matters,
 * because the password rows appear once the SMS code is accepted.
 */
import { digest } from '@backend/seed/account';
import type { World } from '@backend/world';
import { expectScreen, press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { answerNext } from '@test/watch';
import { screen, waitFor } from '@testing-library/react-native';

/**
 * A `Map` iterates in insertion order, so the last entry is the picture that was added last.
 */
const readCaptcha = (world: World) => {
  const solution = [...world.captchas.values()].at(-1);
  return solution && 'text' in solution ? solution.text : '';
};

test('sets a new password after verifying a foreign mobile number', async () => {
  const world = await renderApp({
    stored: { countryCode: '{"key":"DE","value":"49"}' },
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.user ?? {}, { prefix: '49' }),
  });
  await open('FlightSearch');
  await open('ForgetPassword');
  await waitFor(() => expect(world.captchas.size).toBe(1));
  await type('手机号', '13900001001');
  await type('图片验证码', 'WRNG');
  await pressUntil('获取验证码', () => screen.getByText('图形验证码错误'));
  // A wrong answer loads another picture.
  await waitFor(() => expect(world.captchas.size).toBe(2));
  await press('换一张图片');
  // The text is read after the third picture exists. Read earlier, it would belong to a replaced
  // one.
  await waitFor(() => expect(world.captchas.size).toBe(3));
  await type('图片验证码', readCaptcha(world));
  await pressUntil('获取验证码', () => screen.getByText('验证码发送成功'));
  // The picture's text is only needed to send the SMS.
  await type('图片验证码', '');
  await type('短信验证码', world.sms.at(-1)?.code ?? '');
  await pressUntil('下一步', () => screen.getByText('完成'));

  // The back end doesn’t accept the first password that it gets.
  answerNext('reset-by-sms-verify-token', { success: true, data: false });
  // 'Fresh26' has 7 characters, one too few. The queued `false` meets the first valid pair, so the
  // last row also shows that a second press succeeds.
  for (const [password, confirm, message] of [
    ['Fresh26', 'Fresh26', '密码长度在8到20位之间'],
    ['onlysmall', 'onlysmall', '必须包含大小写字母和数字'],
    ['Fresh2026', 'Fresh2027', '密码和确认密码不一致，请重新输入'],
    ['Fresh2026', 'Fresh2026', '重置成功'],
  ] as const) {
    await type('密码', password);
    await type('确认密码', confirm);
    await pressUntil('完成', () => screen.getByText(message));
  }
  // The verification works only once, so a second press would fail.
  expect(screen.getByRole('button', { name: '完成' })).toBeDisabled();
  expect(world.accounts[0]?.password).toBe(digest('Fresh2026'));
  await expectScreen('FlightSearch');
});
