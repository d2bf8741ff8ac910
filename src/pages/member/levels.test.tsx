import { press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

test('a member sees how far the next level is, and what a right of the own one means', async () => {
  await renderApp({ loggedIn: true });
  await open('MineRightsPage');
  expect(await screen.findByText('成长值：8,420 / 20,000')).toBeVisible();
  await press('额外行李');
  expect(await screen.findByText('国内航班额外免费托运一件 10 公斤行李。')).toBeVisible();
});
