import { press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

const expectTab = (name: string) => screen.findByRole('tab', { name, selected: true });

test('whoever opens the orders again gets the tab that is asked for', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  Object.assign(accounts[0] ?? {}, { mallOrders: [], formerOrders: [] });
  await open('Orders', { tab: 'flight' });
  await screen.findByText('子单号：700801');
  await press('附加服务');
  await screen.findByText('订单号：720302');
  await open('Orders', { tab: 'flight' });
  await expectTab('机票订单');
  await open('Orders', { tab: 'shop' });
  await expectTab('盲盒/好物');
  await screen.findByText('暂无相关订单~');
});
