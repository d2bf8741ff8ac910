import { press, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { REFUSAL, refuseRequests } from '@test/watch';
import { act, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { markOutdated } from '@/services/changes';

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

test.each([
  ['ShopHome', { shopId: '5001' }, '分类'],
  ['OrderConfirmed', { orderId: '71403' }, '收货成功'],
  ['ConfirmOrder', { orderNo: 'KV7001' }, '请选择优惠券'],
] as const)('%s stays when the back end refuses to load it again', async (name, params, content) => {
  await renderApp({ loggedIn: true });
  await open(name, params);
  await screen.findByText(content);
  await open('About');
  markOutdated();
  refuseRequests();
  await act(async () => NavigationService.pop());
  await wait(100);
  screen.getByText(content);
});
