/*
 * Seeds cards for the first account, presses through the app from the list to a card, and checks
 * which screen and texts follow. The first test shows that type and id pick one card out of
 * several. The second shows that an id without a card still leaves a way back to the list.
 */
import { extendMembership, jointCard } from '@backend/seed/member/cards';
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

test.each([
  [
    '退役军人优待证',
    { type: 'memberSoldierIdentity', id: undefined },
    '额外行李',
    '国内航班额外免费托运一件 10 公斤行李。',
  ],
  ['PLUS月卡', { type: 'plusMemberRecord', id: 2 }, '专享机票价', '以月卡会员价为本人购买国内机票。'],
  ['云川银行旅行卡', { type: 'jointMemberRecord', id: 4 }, '刷卡积分', '刷卡购票双倍积分，次月到账。'],
])('the card %s opens with its own benefits, although it isn’t the first one', async (...expected) => {
  const [name, params, benefit, description] = expected;
  await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      if (!lin) return;
      lin.member.memberSoldierIdentityDO = { identityStatus: 'SUCCESS' };
      // The number from the callback becomes the record id: PLUS月卡 is expected with id 2, next to
      // another membership with id 1.
      extendMembership(lin, 30814, 1, () => 1);
      extendMembership(lin, 30816, 1, () => 2);
      const [first, second] = [3, 4].map(id => jointCard(id, lin.member.id));
      // The second joint card, with id 4, gets a name of its own, so pressing that name can't hit
      // the first.
      Object.assign(second?.jointMemberCardProductWebVO ?? {}, { jointProductName: '云川银行旅行卡' });
      lin.member.jointMemberRecordList = [first, second].filter(card => !!card);
    },
  });
  await open('Card');
  await press(name);
  await expectScreen('CardDetail', params);
  await screen.findByText(name);
  await screen.findByText(/ 到期 剩余 \d+ 天$/);
  await press(benefit);
  await screen.findByText(description);
});

test('a link to a card that the member no longer has leads to the other cards', async () => {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => lin && extendMembership(lin, 30816, 1, () => 2),
  });
  // The member has a card with id 2 but none with id 1.
  await open('CardDetail', { type: 'plusMemberRecord', id: 1 });
  await press('重新开始');
  await expectScreen('Card');
  await press('PLUS月卡');
  await expectScreen('CardDetail', { type: 'plusMemberRecord', id: 2 });
  await screen.findByText('专享机票价');
});
