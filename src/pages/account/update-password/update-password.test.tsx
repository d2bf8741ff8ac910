/*
 * Goes through the form with each mistake in turn until the change succeeds, then checks the
 * stored password and the sessions. A second test covers an account that has no password yet.
 */
import { digest } from '@backend/seed/account';
import { expectScreen, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { answerNext } from '@test/watch';
import { screen } from '@testing-library/react-native';

test('changes the password and logs out', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('UpdatePassword');
  await screen.findByPlaceholderText('原密码');
  await type('原密码', 'wrong');
  await type('新密码', 'Fresh2026');
  await type('确认密码', 'Fresh2027');
  // The old password is wrong as well, but the mismatch is reported first. The wrong one shows up
  // only after the confirmation has been corrected.
  await pressUntil('确认', () => screen.getByText('密码和确认密码不一致，请重新输入'));
  await type('确认密码', 'Fresh2026');
  await pressUntil('确认', () => screen.getByText('原密码错误'));
  await type('原密码', 'Korvana2026');
  // The first response refuses the change without an error.
  answerNext('change-password', { success: true, data: false });
  // The first press gets the refusal set up above and must leave the form usable, so that a later
  // press succeeds.
  await pressUntil('确认', () => screen.getByText('修改成功，请重新登录'));
  expect(world.accounts[0]?.password).toBe(digest('Fresh2026'));
  await expectScreen('Home');
  expect(world.sessions.size).toBe(0);
});

test('doesn’t ask for an old password if there is none', async () => {
  const world = await renderApp({ loggedIn: true });
  // Turns the seeded account into one without a password before the screen asks for it.
  Object.assign(world.accounts[0] ?? {}, { password: undefined });
  await open('UpdatePassword');
  await screen.findByPlaceholderText('新密码');
  expect(screen.queryByPlaceholderText('原密码')).toBeNull();
  await type('新密码', 'Fresh2026');
  await type('确认密码', 'Fresh2026');
  await pressUntil('确认', () => screen.getByText('修改成功，请重新登录'));
  expect(world.accounts[0]?.password).toBe(digest('Fresh2026'));
});
