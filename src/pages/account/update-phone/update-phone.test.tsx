/*
 * Drives a phone number change through its two steps: picture text and SMS code for the stored
 * number, then the same for the new one. `changeTo` runs both steps up to the last button, so a
 * test only decides how the final request ends. The helpers share the `world`, whose captchas,
 * messages and accounts show what the back end holds.
 */
import type { World } from '@backend/world';
import { expectScreen, press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { answerNext, watch } from '@test/watch';
import { screen, waitFor } from '@testing-library/react-native';
import { appStorage } from '@/platform/storage';

/** Enters the picture's text and the SMS code. */
async function verify(world: World) {
  // Counts the messages sent so far, because a change calls this twice. The second time `sent` is
  // 1, so it waits for a second captcha and reads the newest. Without the wait it could type the
  // text of the first picture.
  const sent = world.sms.length;
  await waitFor(() => expect(world.captchas.size).toBe(sent + 1));
  const solution = [...world.captchas.values()].at(-1);
  await type('图片验证码', solution && 'text' in solution ? solution.text : '');
  await pressUntil('获取验证码', () => expect(world.sms).toHaveLength(sent + 1));
  await type('短信验证码', world.sms.at(-1)?.code ?? '');
}

async function changeTo(mobile: string, stored = {}) {
  const world = await renderApp({ loggedIn: true, stored: { LOGIN_MOBILE: '13900001001', ...stored } });
  await open('UpdatePhone');
  await verify(world);
  const checked = watch('check-sms-code');
  answerNext('check-sms-code', { success: true, data: { passed: false } });
  await pressUntil('下一步', () => screen.getByPlaceholderText('新手机号'));
  // Otherwise the back end returns no token, which the new number needs.
  expect(checked).toMatchObject([{ needVerifyToken: true }]);
  await type('新手机号', mobile);
  await verify(world);
  return world;
}

test('changes to a foreign number even if the response is lost', async () => {
  const world = await changeTo('13812345678', { countryCode: '{"key":"DE","value":"49"}' });
  watch('/mobile/reset', { lost: true });
  // Neither a lost response nor an answer with `data: false` may keep the success message away.
  answerNext('/mobile/reset', { success: true, data: false });
  await pressUntil('完成', () => screen.getByText('修改成功'));
  await expectScreen('UserSetting');
  expect(world.accounts[0]?.user).toMatchObject({ mobile: '13812345678', prefix: '49' });
  // The next login starts with it.
  expect(await appStorage.get('LOGIN_MOBILE')).toBe('13812345678');
  // So does the next change.
  await open('UpdatePhone');
  await screen.findByDisplayValue('13812345678');
  // The member is still verified.
  await open('CreateAddress', { addressType: 'bbc' });
  await screen.findByDisplayValue('林晓航');
});

test.each([
  ['the new', '13812345678'],
  ['the old', '13900001001'],
])('reports a wrong code for %s number', async (_, mobile) => {
  await changeTo(mobile);
  // Replaces the valid code that `changeTo` has already typed.
  await type('短信验证码', '000000');
  await press('完成');
  await screen.findByText('短信验证码错误或已失效，请重新获取');
  // While the request runs, a success message could still follow, so its absence proves something
  // only once the button is idle.
  await waitFor(() => expect(screen.getByRole('button', { name: '完成' })).not.toBeBusy());
  expect(screen.queryByText('修改成功')).toBeNull();
});
