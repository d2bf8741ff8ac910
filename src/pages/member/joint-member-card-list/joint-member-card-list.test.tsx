import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { screen } from '@testing-library/react-native';

test('an answer that is no list shows no cards', async () => {
  await renderApp({ loggedIn: true });
  rewrite('jointMember/cardList', (name, value) => (name === 'data' ? {} : value));
  await open('JointMemberCardList');
  await screen.findByText('暂无数据');
});
