import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { fireEvent, screen } from '@testing-library/react-native';

const text = () => screen.UNSAFE_getByType('WebView' as never).props.source.html as string;

it('shows an agreement with the title from its link', async () => {
  await renderApp();
  await open({ path: '/article?articleId=4009&title=隐私条款' });
  await screen.findByRole('heading', { name: '隐私条款' });
  await screen.findByRole('button', { name: '首页' });
  expect(text()).toContain('Korvana 重视您的个人信息');
  expect(screen.queryByRole('button', { name: '更多' })).toBeNull();
});

it('shows an article with its own title and the button from its link, also after a retry', async () => {
  const world = await renderApp();
  world.mood.failing = 'article';
  await open({ path: '/article?articleId=30003&link=/about&buttonText=去看看' });
  const retry = await screen.findByText('重试');
  world.mood.failing = '';
  fireEvent.press(retry);
  await screen.findByRole('heading', { name: '活动商品购买规则' });
  expect(screen.queryByText('立即购买')).toBeNull();
  await press('去看看');
  await expectScreen('About');
});

it('doesn’t show a user’s post as a policy of the airline', async () => {
  const [post] = (await renderApp()).posts;
  await open({ path: `/com-article?articleId=${post?.id}` });
  await screen.findByText('抱歉，您访问的页面不存在');
});

it.each([
  'https://other.test/win',
  '//other.test/win',
  '/web-page?url=https://other.test/win',
  '/article?articleId=1&link=%2Factivity%3Fpath%3Dhttps%253A%252F%252Fother.test',
])('shows no button that leads to %s', async link => {
  await renderApp();
  await open({ path: `/article?articleId=30003&link=${encodeURIComponent(link)}&buttonText=领奖` });
  await screen.findByRole('heading', { name: '活动商品购买规则' });
  expect(screen.queryByText('领奖')).toBeNull();
});
