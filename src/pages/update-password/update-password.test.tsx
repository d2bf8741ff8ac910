import { digest } from '@backend/seed/people';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import '@/pages/update-password';
import { open, renderApp } from '../../../test/render-app';

const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);

/** The button drops taps that follow each other too fast. */
const confirm = (outcome: string) =>
  waitFor(
    async () => {
      fireEvent.press(screen.getByRole('button', { name: '确认' }));
      await screen.findByText(outcome, {}, { timeout: 300 });
    },
    { timeout: 4000 },
  );

test('a new password takes the place of the old one and ends the login', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('UpdatePassword');
  await screen.findByPlaceholderText('原密码');
  type('原密码', 'wrong');
  type('新密码', 'Fresh2026');
  type('确认密码', 'Fresh2027');
  await confirm('密码和确认密码不一致，请重新输入');
  type('确认密码', 'Fresh2026');
  await confirm('原密码错误');
  type('原密码', 'Korvana2026');
  await confirm('修改成功，请重新登录');
  expect(world.accounts[0]?.password).toBe(digest('Fresh2026'));
  await screen.findByText('您好，想去哪里？');
  expect(world.sessions.size).toBe(0);
});

test('who has no password yet is asked for none', async () => {
  const world = await renderApp({ loggedIn: true });
  Object.assign(world.accounts[0] ?? {}, { password: undefined });
  await open('UpdatePassword');
  await screen.findByPlaceholderText('新密码');
  expect(screen.queryByPlaceholderText('原密码')).toBeNull();
  type('新密码', 'Fresh2026');
  type('确认密码', 'Fresh2026');
  await confirm('修改成功，请重新登录');
  expect(world.accounts[0]?.password).toBe(digest('Fresh2026'));
});
