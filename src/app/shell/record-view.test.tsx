import { press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { REFUSAL, refuseRequests } from '@test/watch';
import { screen } from '@testing-library/react-native';

test.each([
  ['OrderFlightDetail', { orderNo: 'KV7022', itemId: '702201' }, /KV7022/],
  ['ShopHome', { shopId: '1' }, '首页'],
] as const)('%s can be loaded again after a refusal', async (name, params, content) => {
  await renderApp({ loggedIn: true });
  const accept = refuseRequests();
  await open(name, params);
  await screen.findByText(REFUSAL);
  expect(screen.queryByText(content)).toBeNull();
  accept();
  await press('重试');
  await screen.findByText(content);
});
