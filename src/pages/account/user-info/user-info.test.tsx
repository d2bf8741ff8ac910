/*
 * Checks which values a certified member can only read, what a change stores, and what stays on
 * the screen when a request fails or the session has ended. `openProfile` prepares the first
 * account and opens the page, and `pick` makes one change through a picker. The tests then compare
 * the screen with the accounts in the `world`.
 */
import type { World } from '@backend/world';
import { choosePhotosFor, photoOf } from '@test/album';
import { expectScreen, returnToApp, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Avatar } from '@/components/image/avatar';
import { NavigationService } from '@/platform/navigation';

/**
 * The given fields are laid over the member of the first account. A key with the value `undefined`
 * counts too, since `Object.assign` copies it: that is how a test removes the certified birthday.
 */
async function openProfile(member?: object) {
  const prepare = ({ accounts }: World) => Object.assign(accounts[0]?.member ?? {}, member);
  const world = await renderApp({ loggedIn: true, prepare });
  await open('UserInfo');
  await screen.findByText('个人资料');
  return world;
}

/**
 * Moves only the first wheel, by one step down, and confirms. The expected values follow from
 * that: the year goes from 1992 to 1991 with month and day unchanged, and the gender from 2 to 1.
 */
async function pick(row: string) {
  fireEvent.press(screen.getByText(row));
  const [wheel] = await screen.findAllByRole('adjustable');
  fireEvent(wheel as never, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  fireEvent.press(screen.getByText('确定'));
}

test('shows certified data without a way to change it', async () => {
  await openProfile();
  for (const text of ['林晓航', '已认证', '1992年05月18日', '女', '139****1001']) screen.getByText(text);
  fireEvent.press(screen.getByText('性别'));
  expect(screen.queryByText('确定')).toBeNull();
});

test('shows the mobile number that was changed on another phone when the user returns to the app', async () => {
  const { accounts } = await openProfile();
  // Changes the account directly, so the app can learn of it only by loading the member again.
  Object.assign(accounts[0]?.member ?? {}, { memberMobile: '13812345678' });
  await returnToApp();
  await screen.findByText('138****5678');
});

const uncertified = { verifyStatus: 'UNVERIFIED' };
test.each([
  ['an uncertified member', '生日', '1991年 5月 18日', { birthday: '1991-05-18', gender: 2 }, uncertified],
  ['an uncertified member', '性别', '男', { birthday: '1992-05-18', gender: 1 }, uncertified],
  [
    'a member without a certified birthday',
    '生日',
    '1991年 5月 18日',
    { birthday: '1991-05-18', gender: 2 },
    { memberBirthdayDate: undefined },
  ],
])('%s changes only %s', async (_, row, shown, stored, member) => {
  const { accounts } = await openProfile(member);
  await pick(row);
  await screen.findByText(shown);
  // Compares the whole object, so the test also fails if the value that wasn't picked is lost.
  await waitFor(() => expect(accounts[0]?.user.userDetail).toEqual(stored));
});

test('uploads a new avatar, and shows it without loading the user again', async () => {
  const { accounts, mood } = await openProfile();
  // A copy, because a reference to the account could show the later change as well, and the
  // comparison would prove nothing.
  const before = structuredClone(accounts[0]?.user);
  const sources = () => screen.UNSAFE_queryAllByType(Avatar).map(({ props }) => props.src);
  // From here on the user can't be loaded, so the new avatar can only come from the saved change.
  mood.failing = 'current-user';
  await choosePhotosFor('头像', photoOf('me.jpg'));
  await screen.findByText('更新成功');
  const avatar = expect.stringMatching('/pictures/uploads/');
  expect(accounts[0]?.user).toEqual({ ...before, avatar });
  await waitFor(() => expect(sources()).toEqual([avatar]));
});

test('shows the stored value after a failed change', async () => {
  const { mood } = await openProfile({ verifyStatus: 'UNVERIFIED' });
  mood.failing = 'user-info';
  await pick('生日');
  await screen.findByText('系统繁忙，请稍后重试');
  screen.getByText('1992年 5月 18日');
});

test('stays open if the session has expired and the user cancels the login', async () => {
  const { sessions } = await openProfile({ verifyStatus: 'UNVERIFIED' });
  // Ends the session on the back end only. The app notices when it sends the change.
  sessions.clear();
  await pick('生日');
  await expectScreen('Login');
  await act(async () => NavigationService.pop());
  await screen.findByText('1992年 5月 18日');
});

test('stays open if a change fails and the session has expired', async () => {
  const { sessions, mood } = await openProfile({ verifyStatus: 'UNVERIFIED' });
  sessions.clear();
  mood.failing = 'user-info';
  const asked = watch('current-user');
  await pick('生日');
  await waitFor(() => expect(asked).toHaveLength(1));
  // The old date may be on the screen already and would be found at once. The pause gives an
  // unwanted change of screen time to happen first.
  await wait(100);
  await screen.findByText('1992年 5月 18日');
});

test('asks a visitor to log in', async () => {
  await renderApp();
  await open('UserInfo');
  await waitFor(() => expect(NavigationService.getCurrentNav()?.name).toBe('Login'));
});
