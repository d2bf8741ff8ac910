/*
 * Covers the sale of PLUS cards: which card a link preselects, what is handed to the order page,
 * and what follows from a purchase or a login on the way. The monthly card is chosen in the
 * purchases because it isn't the default, so a lost choice would show up.
 */
import { holdPaymentApp } from '@test/payment-app';
import { expectScreen, logInAs, press, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

// Without a type, the yearly card is expected because it is the first in the list.
test.each([
  [undefined, 'PLUS年卡'],
  ['month', 'PLUS月卡'],
] as const)('the card type "%s" in a link preselects %s', async (memberType, name) => {
  await renderApp();
  // Adds a card that is neither yearly nor monthly.
  rewrite('/plusMember/list', (field, value) =>
    field === 'data' ? [...(value as object[]), { id: 9, cardDisplayName: 'PLUS体验卡' }] : value,
  );
  await open('PlusMemberBuy', { memberType });
  expect(await screen.findByRole('radio', { name: new RegExp(name) })).toBeChecked();
});

test('a link for another card type also works while the page is open, and the chosen card is bought', async () => {
  await renderApp({ loggedIn: true });
  await open('PlusMemberBuy', { memberType: 'month' });
  expect(await screen.findByRole('radio', { name: /PLUS月卡/ })).toBeChecked();
  // The page is already open here, so this passes only if the new type replaces the earlier
  // selection.
  await open('PlusMemberBuy', { memberType: 'year' });
  expect(await screen.findByRole('radio', { name: /PLUS年卡/ })).toBeChecked();
  await press(/PLUS月卡/);
  await press('优先登机');
  // The id is that of the card pressed just before, not of the one in the link.
  await expectScreen('PlusMemberRights', { id: 132, index: 2 });
  await screen.findByText('专属值机柜台与登机通道。');
  await act(async () => NavigationService.goBack());
  // Nothing is selected again after coming back, so the sku below also proves that the choice
  // survived the visit to the rights.
  await press('立即购买');
  await expectScreen('PreOrderV2');
  expect(NavigationService.getParams()).toEqual({
    purchase: {
      tradeType: 'bbc',
      orderSource: 'PRODUCT_DETAIL_PAGE',
      orderLineList: [{ shopSkuId: 3_081_601, tradeQty: 1, orderedQty: 1, businessType: 'PLUS_MEMBER' }],
    },
  });
});

test('after the purchase of a PLUS card, the PLUS banner leads to this card instead of the offers', async () => {
  const paymentApp = holdPaymentApp();
  const { accounts } = await renderApp({ loggedIn: true });
  await open('MemberCenter');
  await press('PLUS会员专区');
  await press(/PLUS月卡/);
  await press('立即购买');
  fireEvent.press(await screen.findByRole('checkbox'));
  await press('提交订单');
  await press('好的，继续');
  await press('确定支付¥29.90');
  await paymentApp.pay();
  await screen.findByText('支付成功');
  // toMatchObject compares the length of arrays too, so there must be exactly one record.
  expect(accounts[0]?.member.plusMemberRecordList).toMatchObject([{ cardType: 'MONTH' }]);
  await open('MemberCenter');
  await screen.findByText('立即前往 >');
  // The same banner led to the offers before the purchase and has to lead to the member's card
  // now.
  await pressUntil('PLUS会员专区', () =>
    expect(NavigationService.getCurrentNav()?.name).toBe('PlusMemberCenter'),
  );
  await screen.findByText('PLUS月卡');
});

// The login comes between the choice and the order page, so the sku and the price show that the
// monthly card wasn't lost on the way.
test('a visitor who logs in to buy a PLUS card gets to the purchase of the chosen one', async () => {
  const world = await renderApp();
  await open('PlusMemberBuy');
  await press(/PLUS月卡/);
  await press('立即购买');
  await expectScreen('Login');
  await logInAs(world);
  await expectScreen('PreOrderV2', { purchase: { orderLineList: [{ shopSkuId: 3_081_601 }] } });
  await screen.findAllByText('¥29.90');
});
