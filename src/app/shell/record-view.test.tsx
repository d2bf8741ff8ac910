import { press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { screen } from '@testing-library/react-native';

test.each([
  ['OrderFlightDetail', { orderNo: 'KV7022', itemId: '702201' }, /KV7022/],
  ['ShopHome', { shopId: '1' }, '首页'],
] as const)('%s can be loaded again after a refusal', async (name, params, content) => {
  await renderApp({ loggedIn: true });
  let isRefusing = true;
  watch('', {
    change: answer => (isRefusing ? Response.json({ success: false, message: '请求过于频繁' }) : answer),
  });
  await open(name, params);
  await screen.findByText('请求过于频繁');
  expect(screen.queryByText(content)).toBeNull();
  isRefusing = false;
  await press('重试');
  await screen.findByText(content);
});
