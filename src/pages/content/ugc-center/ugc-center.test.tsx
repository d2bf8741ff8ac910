/*
 * Runs the screens of the user's posts against a simulated server. One test makes the requests for
 * numbers fail, and the other follows a blocked post through editing and checks the screens, the
 * stored posts and the way back.
 */
import { expectScreen, press, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

it('shows no number of posts or comments if it can’t be loaded', async () => {
  await renderApp({
    loggedIn: true,
    // A pattern with two alternatives: the request for the tab numbers and the one for a post's
    // statistics both fail, while the lists still load.
    prepare: ({ mood }) => Object.assign(mood, { failing: 'articleNum|query-statistics' }),
  });
  await open('UgcCenter');
  await screen.findByText('玉龙雪山下，有一汪蓝到不真实的湖');
  // The exact names prove that no number is appended, not even "(0)".
  screen.getByRole('tab', { name: '已发布' });
  screen.getByRole('tab', { name: '草稿箱' });
  await open('ArticleComment', { articleId: 70_012 });
  await screen.findByRole('heading', { name: '评论' });
});

it('lets the author change a blocked post, which has no likes', async () => {
  const world = await renderApp({ loggedIn: true });
  // A deep copy, because edits may change the objects in `world.posts`. Without it the comparison
  // at the end could compare changed posts with themselves.
  const others = structuredClone(world.posts.filter(({ id }) => id !== 70_101));
  // Gives the stack a known screen below UgcCenter, which the last step returns to.
  await open('ServiceCenter');
  await open('UgcCenter');
  await press('互动消息');
  await expectScreen('NoticeCenter');
  await act(async () => NavigationService.pop());
  await screen.findByText('已拦截');
  fireEvent.press(screen.getByText('转让一张三亚机票，加微信'));
  await expectScreen('ArticleProduct', { articleId: 70_101 });
  await press('更多');
  expect(screen.queryByRole('button', { name: /^喜欢/ })).toBeNull();
  await press('编辑');
  await screen.findByDisplayValue('转让一张三亚机票，加微信');
  await type('有标题可以获得更多赞哦', '三亚的海');
  await press('提交');
  await expectScreen('UgcCenter', { source: 'postArticle' });
  await screen.findByText('三亚的海');
  await waitFor(() => expect(screen.queryByText('已拦截')).toBeNull());
  expect(world.posts.filter(({ id }) => id !== 70_101)).toEqual(others);
  // A single Back must reach ServiceCenter. An older UgcCenter or ArticleProduct left in the stack
  // would appear instead.
  await press('返回');
  await expectScreen('ServiceCenter');
});
