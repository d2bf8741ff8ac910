import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

it('shows the origin of a box, and whether it is a round trip', async () => {
  await renderApp({ loggedIn: true });
  await open('RandomOrderDetail', { orderId: 74_103 });
  await screen.findByText('始发地：昆明\n行程：往返');
});

it('counts a box for each passenger', async () => {
  await renderApp({ loggedIn: true });
  await open('RandomOrderDetail', { orderId: 74_013 });
  await screen.findByText('x2');
  screen.getByText('共2件，实付：');
});
