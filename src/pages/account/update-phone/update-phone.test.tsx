import type { World } from '@backend/world';
import { expectScreen, press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { screen, waitFor } from '@testing-library/react-native';

/** Types the letters of the picture, and the code that they have sent. */
async function prove(world: World) {
  const sent = world.sms.length;
  await waitFor(() => expect(world.captchas.size).toBe(sent + 1));
  const solution = [...world.captchas.values()].at(-1);
  await type('图片验证码', solution && 'text' in solution ? solution.text : '');
  await pressUntil('获取验证码', () => expect(world.sms).toHaveLength(sent + 1));
  await type('短信验证码', world.sms.at(-1)?.code ?? '');
}

test('a new number counts though the answer is lost', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('UpdatePhone');
  await prove(world);
  await press('下一步');
  await type('新手机号', '13812345678');
  await prove(world);
  watch('/mobile/reset', { lost: true });
  await pressUntil('完成', () => screen.getByText('修改成功'));
  await expectScreen('UserSetting');
  expect(world.accounts[0]?.user.mobile).toBe('13812345678');
});
