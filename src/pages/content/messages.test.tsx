/*
 * Runs the message screens in the rendered app on top of a `World`, the backend's data, which the
 * tests both change and inspect. Steps on the screen go through the helpers for presses and
 * navigation, while `unreadIn` reads the stored read marks directly. Because requests finish after
 * the press that starts them, most checks wait for their result.
 */
import { letterOf } from '@backend/seed/content/letters';
import type { World } from '@backend/world';
import { expectScreen, press, returnToApp } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

/** Adds a like of the user's second post. */
function likeSecond({ accounts: [lin], posts }: World) {
  // The id 99 sets the new message apart from the seeded ones: after it has been read, exactly 1
  // to 5 must still be unread.
  const post = posts.find(({ id }) => id === 70_002);
  if (post) lin?.letters.push({ id: 99, ...letterOf('like', post, { nickname: '嘉树' }) });
}
const unreadIn = ({ accounts: [lin] }: World) =>
  lin?.letters.filter(({ isRead }) => !isRead).map(({ id }) => id);

// The first screen needs a tab press to reach the reactions, the second shows its list at once,
// hence the `undefined`.
test.each([
  ['the reactions to posts', 'NoticeCenter', '喜欢'],
  ['a group of messages', 'MessageList', undefined],
] as const)(
  'opens the post of the second message in %s, and only marks this one as read',
  async (_, name, tab) => {
    const world = await renderApp({ loggedIn: true, prepare: likeSecond });
    await open(name, { id: '4' });
    if (tab) await press(tab);
    await press(/喜欢了您的笔记《玉龙雪山下/);
    await expectScreen('ArticleProduct', { articleId: '70002' });
    await waitFor(() => expect(unreadIn(world)).toEqual([1, 2, 3, 4, 5]));
    NavigationService.pop();
    await expectScreen(name);
  },
);

test.each([
  ['NoticeCenter', '喜欢'],
  ['MessageList', undefined],
] as const)('%s shows on return what has arrived meanwhile', async (name, tab) => {
  const world = await renderApp({ loggedIn: true });
  await open(name, { id: '4' });
  if (tab) await press(tab);
  // The first load must be over before the message is added. Otherwise that load could already
  // contain it, and the test would pass without a refresh.
  await screen.findByText(/喜欢了您的笔记/);
  likeSecond(world);
  await returnToApp();
  await screen.findByText(/喜欢了您的笔记《玉龙雪山下/);
});

test('marks all messages as read after a question', async () => {
  const world = await renderApp({ loggedIn: true });
  // Cancelling has to leave exactly these ids unread, so they are noted before the question opens.
  const before = unreadIn(world);
  await open('MessageCenter');
  await press('全部标为已读');
  await press('取消');
  await waitFor(() => expect(screen.queryByText('清除未读记录？')).toBeNull());
  expect(unreadIn(world)).toEqual(before);
  await press('全部标为已读');
  await press('确定');
  await waitFor(() => expect(unreadIn(world)).toEqual([]));
});

test('what the user reads no longer counts as unread: one message, then all', async () => {
  await renderApp({ loggedIn: true });
  // Both helpers query the screen again at each call, because an element found earlier may be
  // outdated after a navigation.
  const badge = () => screen.getByRole('button', { name: '消息' });
  const group = (title: string) => screen.findByRole('button', { name: new RegExp(title) });
  await open('AliasCategory');
  await waitFor(() => expect(badge()).toHaveTextContent('5'));
  await press('消息');
  // The count follows the group's text directly, and `$` makes sure that nothing comes after it.
  // Once the group is read, the text must end without a number.
  await waitFor(async () => expect(await group('您的笔记正在热议')).toHaveTextContent(/聊聊3$/));

  await press(/您的笔记正在热议/);
  await expectScreen('MessageList', { id: 4 });
  await press(/^收到一条评论/);
  await expectScreen('ArticleProduct', { articleId: '70012' });
  await act(async () => NavigationService.pop());
  // One of the three unread messages has been opened, so two dots remain.
  await waitFor(() => expect(screen.getAllByLabelText('未读')).toHaveLength(2));
  await act(async () => NavigationService.pop());
  await waitFor(async () => expect(await group('您的笔记正在热议')).toHaveTextContent(/聊聊2$/));
  // Reading in one group must not lower the count of another.
  expect(await group('商城满500减60')).toHaveTextContent(/查看。1$/);

  await press('全部标为已读');
  await press('确定');
  await waitFor(async () => expect(await group('您的笔记正在热议')).toHaveTextContent(/聊聊$/));
  expect(await group('商城满500减60')).toHaveTextContent(/查看。$/);
  await act(async () => NavigationService.pop());
  await waitFor(() => expect(badge()).toHaveTextContent(''));
});

test('loads older messages when the user scrolls', async () => {
  await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      // The copies keep the group of the first message, so they appear in the same list as it
      // does.
      const [first] = lin?.letters ?? [];
      for (let id = 101; first && id <= 125; id++) lin?.letters.push({ ...first, id, title: `通知 ${id}` });
    },
  });
  await open('MessageList', { id: '1' });
  await screen.findByText('通知 108');
  expect(screen.queryByText('通知 109')).toBeNull();
  // The expected ends 108, 118 and 125 fit pages of ten with a shorter last one. The offset grows
  // from 1800 to 2500, so the second event is a further scroll down.
  for (const last of [118, 125]) {
    const contentOffset = { x: 0, y: (last - 100) * 100 };
    fireEvent.scroll(screen.getAllByText(/^通知 /)[0] as never, { nativeEvent: { contentOffset } });
    await screen.findByText(`通知 ${last}`);
  }
  // A link to another group replaces the list.
  await open('MessageList', { id: '3' });
  await screen.findByText('商城满500减60');
  expect(screen.queryByText(/^通知 /)).toBeNull();
  await press(/^商城满500减60/);
  await expectScreen('CouponCenter');
});
