import { NEVER_PAID } from '@backend/seed/member/cards';
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { screen } from '@testing-library/react-native';

test.each([
  ['opened', 'DISABLED', '立即开通'],
  ['renewed', 'ENABLED', '我要续费'],
  ['renewed in the other spelling of its status', 'ENABLE', '我要续费'],
])('the paid membership is %s with its item in the mall', async (_, paidServiceRecordStatusDict, button) => {
  await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      if (lin) lin.member.paidServiceRecord = { ...NEVER_PAID, paidServiceRecordStatusDict };
    },
  });
  await open('PayingMemberCenterPage');
  const sent = watch('RenderItemByPaidServicePeriodCode');
  await press(button);
  await expectScreen('ItemDetail', { shopItemId: 30817, shopId: 5001 });
  expect(sent).toEqual([[{ id: 117001, retailFormatId: 1 }]]);
});

test('says so if the mall doesn’t sell the paid membership', async () => {
  await renderApp({ loggedIn: true });
  rewrite('RenderItemByPaidServicePeriodCode', (name, value) => (name === 'item' ? undefined : value));
  await open('PayingMemberCenterPage');
  await press('立即开通');
  await screen.findByText('未查询到付费会员商品信息');
  await expectScreen('PayingMemberCenterPage');
});
