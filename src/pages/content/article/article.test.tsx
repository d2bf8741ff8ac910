import { open, renderApp } from '@test/render-app';
import { fireEvent, screen } from '@testing-library/react-native';

const text = () => screen.UNSAFE_getByType('WebView' as never).props.source.html as string;

it('shows an agreement under the title of its link', async () => {
  await renderApp();
  await open({ path: '/article?articleId=4009&title=隐私条款' });
  await screen.findByRole('heading', { name: '隐私条款' });
  await screen.findByRole('button', { name: '首页' });
  expect(text()).toContain('Korvana 重视您的个人信息');
  expect(screen.queryByRole('button', { name: '更多' })).toBeNull();
});

it('shows a story with its own title and what its link adds, after a failure too', async () => {
  const world = await renderApp();
  world.mood.failing = 'article';
  await open({ path: '/article?articleId=30003&link=/about&buttonText=去看看' });
  const retry = await screen.findByText('重试');
  world.mood.failing = '';
  fireEvent.press(retry);
  await screen.findByRole('heading', { name: '活动商品购买规则' });
  screen.getByText('去看看');
  expect(screen.queryByText('立即购买')).toBeNull();
});

it('shows no post of a traveller as a policy of the airline', async () => {
  const [post] = (await renderApp()).posts;
  await open({ path: `/com-article?articleId=${post?.id}` });
  await screen.findByText('抱歉，您访问的页面不存在');
});

it.each([
  'https://other.test/win',
  '//other.test/win',
  '/web-page?url=https://other.test/win',
  '/article?articleId=1&link=%2Factivity%3Fpath%3Dhttps%253A%252F%252Fother.test',
])('puts no way to %s under an article', async link => {
  await renderApp();
  await open({ path: `/article?articleId=30003&link=${encodeURIComponent(link)}&buttonText=领奖` });
  await screen.findByRole('heading', { name: '活动商品购买规则' });
  expect(screen.queryByText('领奖')).toBeNull();
});
