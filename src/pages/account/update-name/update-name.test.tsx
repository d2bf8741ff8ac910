/*
 * Enters nicknames that break the rules, then saves a valid one and looks for it on other screens,
 * while loading the user is made to fail.
 */
import { expectScreen, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { fireEvent, screen } from '@testing-library/react-native';

test('validates, saves and shows a nickname', async () => {
  const world = await renderApp({ loggedIn: true });
  // Gives the form a screen to return to after saving.
  await open('UserCenter');
  await open('UpdateName');
  const input = await screen.findByDisplayValue('晓航');
  // One name for each limit: empty, digits only, 26 characters where 25 are allowed, and a space.
  for (const [name, message] of [
    ['', '昵称不能为空'],
    ['12345', '请勿填写纯数字'],
    ['林'.repeat(26), '只能由 1-25 位的中文、英文组成'],
    ['Li Hang', '只能由 1-25 位的中文、英文组成'],
  ] as const) {
    fireEvent.changeText(input, name);
    await pressUntil('确定', () => screen.getByText(message));
  }
  // The app must not need to load the user again.
  world.mood.failing = 'current-user';
  fireEvent.changeText(input, 'li_航1');
  await pressUntil('确定', () => expect(world.accounts[0]?.user.nickname).toBe('li_航1'));
  await expectScreen('UserCenter');
  await open('UpdateName');
  await screen.findByDisplayValue('li_航1');
  await open('UserInfo');
  await screen.findByText('139****1001');
});
