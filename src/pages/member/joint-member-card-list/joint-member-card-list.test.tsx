import { expectScreen, press, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { screen, waitFor } from '@testing-library/react-native';

test('a response without a list shows no cards', async () => {
  await renderApp({ loggedIn: true });
  rewrite('jointMember/cardList', { data: {} });
  await open('JointMemberCardList');
  await screen.findByText('联名卡列表');
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(screen.queryByText(/立即成为联名会员|重试/)).toBeNull();
});

test('opens the page of the chosen partner after a confirmation', async () => {
  await renderApp({ loggedIn: true });
  let cards = 0;
  rewrite('jointMember/cardList', (name, value) =>
    name === 'appJumpUrl' ? `/pages/card/${++cards}` : value,
  );
  await open('JointMemberCardList');
  await press(/星汇银行联名卡/);
  await screen.findByText('点击确认您将跳转至星汇银行联名卡页面');
  await press('取消');
  await pressUntil(/云川银行旅行卡/, () => screen.getByText('点击确认您将跳转至云川银行旅行卡页面'));
  await expectScreen('JointMemberCardList');
  await press('确认');
  await expectScreen('WebPage', { url: '/pages/card/2' });
});
