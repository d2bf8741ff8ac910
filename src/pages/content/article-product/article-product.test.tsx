/*
 * Checks the post screen inside the whole app: plain-text content, likes, linked items, the login
 * for visitors and deletion by the author. `world` exposes the data behind the services, so a test
 * can compare the screen with what was stored, and `world.mood.failing` makes the named request
 * fail until it is cleared. Likes show before their request is done, which is why some tests check
 * an interim state first and the final one afterwards. Each test renders its own app.
 */
import { expectScreen, press, pressNth } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

const DELETED = '玉龙雪山下，有一汪蓝到不真实的湖';

it('shows a post as plain text, and reverts a like that fails', async () => {
  // Mixes real tags with escaped ones. Finding the whole string as one text proves that the tags
  // weren't parsed and the entities weren't decoded.
  const content = '<h1>中奖了</h1>\n<script>alert(1)</script>&lt;img src=x onerror=alert(1)>';
  const world = await renderApp({
    loggedIn: true,
    prepare: ({ posts }) => Object.assign(posts[0] ?? {}, { content }),
  });
  await open('ArticleProduct', { articleId: 70_001 });
  await screen.findByText(content);
  // The more button is for the author, and this user didn't write the post.
  expect(screen.queryByRole('button', { name: '更多' })).toBeNull();
  world.mood.failing = 'up/create';
  // This request fails, so the count must rise from 18 to 19 and then fall back to 18.
  await press('喜欢(18)');
  await screen.findByText('喜欢(19)');
  await screen.findByText('喜欢(18)');
  world.mood.failing = '';
  // Starts after the failed attempt, so the list below holds just the request of the second press.
  const sent = watch('up/create');
  await press('喜欢(18)');
  await waitFor(() => expect(world.accounts[0]?.operations[0]).toMatchObject({ targetId: 70_001 }));
  expect(sent).toEqual([
    {
      targetId: 70_001,
      targetOwner: { id: world.posts[0]?.createdBy.id },
      targetType: 'UGC_ARTICLE',
      opType: 'LIKE',
    },
  ]);
  screen.getByText('喜欢(19)');
});

it('shows the user’s earlier like, even if the post doesn’t contain it', async () => {
  const like = { id: 1, targetId: 70_001, targetType: 'UGC_ARTICLE', opType: 'LIKE', updatedAt: 0 };
  await renderApp({ loggedIn: true, prepare: ({ accounts }) => accounts[0]?.operations.push(like) });
  // Strips the like from the article's own answer, so the pressed state can only come from the
  // separate like request.
  rewrite('article/query', { operated: undefined });
  await open('ArticleProduct', { articleId: 70_001 });
  expect(await screen.findByRole('button', { name: '喜欢(19)' })).toHaveProp('aria-pressed', true);
});

it('shows a like that was sent after the user had opened another screen', async () => {
  await renderApp({ loggedIn: true });
  await open('AliasContent');
  const isLiked = () => screen.getAllByRole('button', { name: '点赞' })[0]?.props['aria-pressed'];
  const title = await screen.findByText('右舷靠窗，值回票价的落日');
  await pressNth('点赞', 0);
  fireEvent.press(title);
  // The post already shows 19 because of the like on the card, so this press takes the like back.
  await press('喜欢(19)');
  NavigationService.pop();
  await expectScreen('AliasContent');
  // Right after the return the card still shows its own like; it follows the removal in the post a
  // moment later.
  expect(isLiked()).toBe(true);
  await waitFor(() => expect(isLiked()).toBe(false));
});

it('no longer shows the like of a card that the user has removed in the post', async () => {
  await renderApp({ loggedIn: true });
  await open('AliasContent');
  const title = await screen.findByText('右舷靠窗，值回票价的落日');
  const sent = watch(/up\/(create|cancel)/);
  await pressNth('点赞', 0);
  // Waits until the like is sent before the post opens, unlike the test above, which moves on at
  // once.
  await waitFor(() => expect(sent).toHaveLength(1));
  fireEvent.press(title);
  await press('喜欢(19)');
  await waitFor(() => expect(sent).toHaveLength(2));
  await act(async () => NavigationService.pop());
  await waitFor(() =>
    expect(screen.getAllByRole('button', { name: '点赞' })[0]).toHaveProp('aria-pressed', false),
  );
});

it('opens the login when a visitor likes a post', async () => {
  await renderApp();
  await open('ArticleProduct', { articleId: 70_001 });
  await press('喜欢(18)');
  await expectScreen('Login');
});

it('opens the chosen item of a post', async () => {
  await renderApp();
  await open('ArticleProduct', { articleId: 70_012 });
  fireEvent.press(await screen.findByText(/^云岭小粒咖啡/));
  await expectScreen('ItemDetail', { shopItemId: 30_001 });
  NavigationService.pop();
  await expectScreen('ArticleProduct', { articleId: 70_012 });
});

it('stays open if a post couldn’t be deleted, and a second attempt removes it from the user’s posts', async () => {
  const world = await renderApp({ loggedIn: true });
  const before = world.posts.map(({ id }) => id);
  await open('UgcCenter');
  // Posts in `EDITING` don't count towards the number on the 已发布 tab.
  const own = world.posts.filter(({ createdBy, status }) => createdBy.id === 1001 && status !== 'EDITING');
  await screen.findByRole('tab', { name: `已发布(${own.length})` });
  fireEvent.press(await screen.findByText(DELETED));
  await expectScreen('ArticleProduct', { articleId: 70_002 });
  await press('更多');
  await press('删除');
  // Set once the dialog is open, so the deletion is the request that fails. The message must
  // appear, the screen must stay and the stored posts must be unchanged.
  world.mood.failing = 'article/delete';
  await press('确定');
  await screen.findByText('系统繁忙，请稍后重试');
  await expectScreen('ArticleProduct', { articleId: 70_002 });
  expect(world.posts.map(({ id }) => id)).toEqual(before);

  world.mood.failing = '';
  // Returns to the list and opens the post again, so the second attempt starts from a new screen.
  await act(async () => NavigationService.pop());
  await expectScreen('UgcCenter');
  fireEvent.press(await screen.findByText(DELETED));
  await press('更多');
  await press('删除');
  await press('确定');
  await expectScreen('UgcCenter');
  await screen.findByRole('tab', { name: `已发布(${own.length - 1})` });
  await waitFor(() => expect(screen.queryByText(DELETED)).toBeNull());
  screen.getByText('在普洱，喝一杯刚烘好的咖啡');
  // Compares the ids in order, which shows that this post alone was removed.
  expect(world.posts.map(({ id }) => id)).toEqual(before.filter(id => id !== 70_002));
});

it('lets the author delete a post', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('ArticleProduct', { articleId: 70_012 });
  await press('更多');
  await press('删除');
  await press('确定');
  // No other screen was opened before the post, so leaving it ends on `Home`; in the test above it
  // ends on `UgcCenter`.
  await expectScreen('Home');
  expect(world.posts.some(({ id }) => id === 70_012)).toBe(false);
  // Asking for the removed id must lead to the note about deleted content, not to an error.
  await open('ArticleProduct', { articleId: 70_012 });
  await screen.findByText('该内容已被删除');
});
