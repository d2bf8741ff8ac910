import { LEVELS } from '@backend/seed/member/levels';
import { press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { analytics } from '@/platform/analytics';
import { NavigationService } from '@/platform/navigation';

afterEach(() => jest.restoreAllMocks());

test.each<[string, number, { difference?: number }]>([
  ['how much the member has spent', 8420, {}],
  ['an amount with cents', 359.2, { difference: -5640.8 }],
  ['0 if the back end names no difference', 0, { difference: undefined }],
])('a level that requires purchases shows %s', async (_, spent, changes) => {
  const { left } = LEVELS[1]?.upCondition ?? {};
  if (left) jest.replaceProperty(left, 'code', 'SUM_AMOUNT');
  await renderApp({ loggedIn: true });
  rewrite('/level/difference/query', (name, value) => (name in changes ? changes.difference : value));
  await open('MineRightsPage');
  await screen.findByText(`累计消费金额：${spent} / 6000`);
});

test('shows the progress to the next level, and the details of a benefit', async () => {
  const track = jest.spyOn(analytics, 'trackWithArgs');
  await renderApp({ loggedIn: true });
  await open('MineRightsPage');
  expect(await screen.findByText('成长值：8420 / 20000')).toBeVisible();
  await waitFor(() =>
    expect(track).toHaveBeenCalledWith(
      'Um_Event_PageView',
      expect.objectContaining({ Um_Key_PageName: 'MineRightsPage', Um_Key_UserID: '1001' }),
    ),
  );
  await press('额外行李');
  expect(await screen.findByText('国内航班额外免费托运一件 10 公斤行李，在“行李购买”中添加。')).toBeVisible();
});

test('shows the benefits of the chosen level, and the details of the chosen benefit', async () => {
  await renderApp({ loggedIn: true });
  await open('MineRightsPage');
  await screen.findByText('银卡会员权益');
  expect(screen.queryByText('优先登机')).toBeNull();
  fireEvent(screen.getByText('金卡会员'), 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x: 2 * Dimensions.get('window').width, y: 0 } },
  });
  await screen.findByText('金卡会员权益');
  await screen.findByText('有效期两年，期内成长值满 20,000 即可保级。');
  await press('优先登机');
  await screen.findByText('专属值机柜台与登机通道，行李优先交付。');
  await press('生日礼遇');
  await screen.findByText('生日当月双倍积分。');
  await act(async () => NavigationService.goBack());
  await press('全部等级权益');
  await screen.findByText('乘坐 Korvana 航班即可累积积分，100 积分可抵 1 元。');
  await screen.findByRole('button', { name: '优先登机' });
});

test('the benefits of the paid membership can be loaded again after the member profile failed', async () => {
  await renderApp({ loggedIn: true, prepare: () => watch('profile/get', { lost: true }) });
  await open('RightsDetailPage');
  await screen.findByText('重试');
});
