import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

it('shows no number of posts or comments if it can’t be loaded', async () => {
  await renderApp({
    loggedIn: true,
    prepare: ({ mood }) => Object.assign(mood, { failing: 'articleNum|query-statistics' }),
  });
  await open('UgcCenter');
  await screen.findByText('玉龙雪山下，有一汪蓝到不真实的湖');
  screen.getByRole('tab', { name: '已发布' });
  screen.getByRole('tab', { name: '草稿箱' });
  await open('ArticleComment', { articleId: 70_012 });
  await screen.findByRole('heading', { name: '评论' });
});
