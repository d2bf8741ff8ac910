/*
 * Drives the desktop-login confirmation through the rendered app and reads the result from the
 * test back end's `desktopLogins`. Both tests create two codes, so a confirmation that reached the
 * wrong desktop would show up in the other one's state.
 */
import type { World } from '@backend/world';
import { HOST } from '@test/backend';
import { expectScreen, logInAs, press, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

/** Shows a code on a desktop. Returns its id. */
async function showCode() {
  const answer = await fetch(`${HOST}/api/user/web/qrcode/get-qr-code`);
  return String((await answer.json()).data.uid);
}

/**
 * Looks the entry up anew on every call, so an assertion after a press sees the current state.
 */
const stateOf = (world: World, uid: string) => world.desktopLogins.get(uid);

test('a visitor logs in first and then confirms the scanned desktop only', async () => {
  const world = await renderApp();
  const [other, uid] = [await showCode(), await showCode()];
  // Gives the confirmation screen something to return to: the test ends by expecting `About`
  // again.
  await open('About');
  await open('AuthorizedQrcode', { scanned: { uid } });
  await expectScreen('Login');
  // Opening the screen, even with a scanned code, must not confirm anything by itself.
  expect(stateOf(world, uid)?.state).toBe('WAITING');
  await logInAs(world, '13900001002');
  await press('确认登录电脑端');
  await expectScreen('About');
  expect(stateOf(world, uid)).toMatchObject({ state: 'CONFIRMED', userId: 1002 });
  expect(stateOf(world, other)?.state).toBe('WAITING');
});

test('an expired code logs in no desktop, and the user can scan another one', async () => {
  const world = await renderApp({ loggedIn: true });
  const [old, uid] = [await showCode(), await showCode()];
  // Zero lies in the past, so the code has expired without any waiting.
  Object.assign(stateOf(world, old) ?? {}, { validUntil: 0 });
  await open('AuthorizedQrcode', { scanned: { uid: old } });
  await press('确认登录电脑端');
  await screen.findByText('二维码已失效，请在电脑上刷新后重新扫描');
  // A refused code leaves the user where they are instead of closing the screen as a success does.
  await expectScreen('AuthorizedQrcode');
  await open('AuthorizedQrcode', { scanned: { uid } });
  await pressUntil('确认登录电脑端', () => expect(stateOf(world, uid)?.state).toBe('CONFIRMED'));
  await expectScreen('Home');
  expect(stateOf(world, old)?.state).toBe('WAITING');
});
