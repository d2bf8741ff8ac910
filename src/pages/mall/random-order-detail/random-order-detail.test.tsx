import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { screen } from '@testing-library/react-native';

it('shows the origin of a box, and whether it is a round trip', async () => {
  await renderApp({ loggedIn: true });
  await open('RandomOrderDetail', { orderId: 74_103 });
  await screen.findByText('始发地：昆明\n行程：往返');
});

it('leaves out what isn’t known about a box', async () => {
  await renderApp({ loggedIn: true });
  rewrite('order/detail', (_, value) => (value === '往返' ? null : value));
  await open('RandomOrderDetail', { orderId: 74_103 });
  await screen.findByText('始发地：昆明');
});

it('counts a box for each passenger', async () => {
  await renderApp({ loggedIn: true });
  await open('RandomOrderDetail', { orderId: 74_013 });
  await screen.findByText('x2');
  screen.getByText('共2件，实付：');
});

it('leaves out the phone number of a child without one', async () => {
  await renderApp({ loggedIn: true });
  await open('RandomOrderDetail', { orderId: 74_133 });
  await screen.findByText('周亦安');
  expect(screen.getAllByText(/^手机号：/)).toHaveLength(1);
});
