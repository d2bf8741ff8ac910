import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { screen, waitFor } from '@testing-library/react-native';

test('a response without a list shows no cards', async () => {
  await renderApp({ loggedIn: true });
  rewrite('jointMember/cardList', (name, value) => (name === 'data' ? {} : value));
  await open('JointMemberCardList');
  await screen.findByText('联名卡列表');
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(screen.queryByText(/立即成为联名会员|重试/)).toBeNull();
});
