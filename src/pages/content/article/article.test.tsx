/*
 * Opens articles through links and routes in the running app and checks the title, the buttons and
 * the shared data that result. Each test renders the app first, and later steps build on the
 * screens opened before them.
 */
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { standIns } from '@test/stand-ins';
import { fireEvent, screen } from '@testing-library/react-native';

/**
 * The article's HTML is a prop of the WebView and not native text, so the text queries can't find
 * it. Throws unless exactly one WebView is mounted.
 */
const text = () => screen.UNSAFE_getByType('WebView' as never).props.source.html as string;

it('shows an agreement with the title from its link', async () => {
  await renderApp();
  await open({ path: '/article?articleId=4009&title=隐私条款' });
  await screen.findByRole('heading', { name: '隐私条款' });
  await screen.findByRole('button', { name: '首页' });
  expect(text()).toContain('Korvana 重视您的个人信息');
  // The title in the link turns the page into an agreement, which has no "more" button.
  expect(screen.queryByRole('button', { name: '更多' })).toBeNull();

  await open({ path: '/article?articleId=11506&title=行李购买须知&toXL=true' });
  await press('立即购买');
  await expectScreen('BuyOtherProductHome', { type: 'XL' });
});

it('shows an article with its own title and the button from its link, also after a retry', async () => {
  const world = await renderApp();
  world.mood.failing = 'article';
  await open({ path: '/article?articleId=30003&link=/about&buttonText=去看看' });
  const retry = await screen.findByText('重试');
  // Has to be reset before the press, or the retry would fail as well.
  world.mood.failing = '';
  fireEvent.press(retry);
  await screen.findByRole('heading', { name: '活动商品购买规则' });
  expect(screen.queryByText('立即购买')).toBeNull();
  await press('去看看');
  await expectScreen('About');

  // Without a link, the button leads back.
  await open({ path: '/article?articleId=20002&showButton=1' });
  // The previous screen was About too. Checking that the article has opened first means that the
  // last expectation can only pass if the button went back.
  await expectScreen('Article', { articleId: '20002' });
  await press('确定');
  await expectScreen('About');
});

it('shares the second article that the user opens, on several channels', async () => {
  await renderApp();
  await open('Article', { articleId: 82_001 });
  await screen.findByRole('button', { name: '分享至' });
  // The first article was opened on the same route, so this catches a page that keeps the old
  // article's share data.
  await open('Article', { articleId: 82_002 });
  await screen.findByText('丽江不踩坑：住哪里、几点出门、雪山怎么约');
  await press('分享至');
  const phone = standIns.socialSharing;
  // Makes the attempt end as a failure. It must leave no entry in `shared`, which holds just the
  // later one.
  phone.cancelling = true;
  await press('微信好友');
  await screen.findByText('分享失败');
  expect(screen.queryByText('分享成功')).toBeNull();
  phone.cancelling = false;
  await press('朋友圈');
  await screen.findByText('分享成功');
  expect(phone.shared).toEqual([
    {
      channel: 'wechat_circle',
      shareType: 'webpage',
      title: '丽江不踩坑：住哪里、几点出门、雪山怎么约',
      url: 'https://app.korvana.test/article?articleId=82002',
      image: expect.stringMatching(/^https:/),
    },
  ]);
});

it('doesn’t show a user’s post as a policy of the airline', async () => {
  const [post] = (await renderApp()).posts;
  await open({ path: `/com-article?articleId=${post?.id}` });
  await screen.findByText('抱歉，您访问的页面不存在');
});

// Covers a full address, one without a scheme, an own page that takes an address, and an own
// article whose link holds such a page, with the address encoded once more per level.
it.each([
  'https://other.test/win',
  '//other.test/win',
  '/web-page?url=https://other.test/win',
  '/article?articleId=1&link=%2Factivity%3Fpath%3Dhttps%253A%252F%252Fother.test',
])('shows no button that leads to %s', async link => {
  await renderApp();
  await open({ path: `/article?articleId=30003&link=${encodeURIComponent(link)}&buttonText=领奖` });
  // Waits until the article is there. Before that, the button would be absent in any case and the
  // next check would prove nothing.
  await screen.findByRole('heading', { name: '活动商品购买规则' });
  expect(screen.queryByText('领奖')).toBeNull();
});
