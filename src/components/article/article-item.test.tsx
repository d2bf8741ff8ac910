import { press } from '@test/person';
import { recordRequests } from '@test/record-requests';
import { render, screen } from '@testing-library/react-native';
import { ArticleItem } from './article-item';

test('a post that was liked stays so when its card has scrolled away and comes back', async () => {
  recordRequests();
  const post = { id: 7, title: '右舷靠窗', operated: [] };
  render(<ArticleItem data={post} />);
  await press('点赞');
  screen.unmount();
  render(<ArticleItem data={post} />);
  expect(screen.getByRole('button', { name: '点赞' })).toHaveProp('aria-pressed', true);
});
