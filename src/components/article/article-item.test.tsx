/*
 * Checks that a like outlives the card that shows it.
 */
import { press } from '@test/person';
import { renderInShell } from '@test/render-in-shell';
import { screen } from '@testing-library/react-native';
import { ArticleItem } from './article-item';

test('a liked post is still liked after its card was unmounted by scrolling', async () => {
  const post = { id: 7, title: '右舷靠窗', operated: [] };
  const show = () => renderInShell(<ArticleItem data={post} />, { commonData: { user: { id: 1001 } } });
  await show();
  await press('点赞');
  screen.unmount();
  // Renders the same `post`, whose `operated` is still empty, so the like can't come from the
  // props.
  await show();
  expect(screen.getByRole('button', { name: '点赞' })).toHaveProp('aria-pressed', true);
});
