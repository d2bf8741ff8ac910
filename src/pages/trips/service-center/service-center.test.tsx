/*
 * Taps service tiles in the rendered app and checks which screen opens. The cases differ in login,
 * identity check and membership, which together decide where a tile leads. Account data is altered
 * directly in the accounts of the test app, either before the start or while the page is open.
 */
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

// Each row holds a description for the test name, the tile's label, the expected screen and its
// params.
test.each([
  ['a screen', '值机选座', 'CheckSeatSelection', undefined],
  ['a web page', '意见反馈', 'WebPage', { url: 'https://app.korvana.test/pages/feedback' }],
  ['a page that needs a login', '航变自助', 'Login', undefined],
  ['the paid membership', 'PLUS会员', 'PlusMemberBuy', undefined],
])('a visitor gets to %s', async (_, service, name, params) => {
  await renderApp();
  await open('ServiceCenter');
  await press(service);
  await expectScreen(name, params);
});

test('a service for verified members opens after the identity check', async () => {
  await renderApp({
    loggedIn: true,
    // An unfinished check must lead to the dialog. The screen originally wanted is then expected
    // in `from`.
    prepare: ({ accounts }) => Object.assign(accounts[0]?.member ?? {}, { verifyStatus: 'INIT' }),
  });
  await open('ServiceCenter');
  await press('积分密码');
  await screen.findByText('该功能须进行会员认证才能使用，快去认证吧~');
  await press('去认证');
  await expectScreen('CreateCertification', { from: 'PointsUpdatePassword' });
});

test('for a verified member the service opens at once, and web pages open logged in', async () => {
  await renderApp({ loggedIn: true });
  await open('ServiceCenter');
  await press('积分密码');
  await expectScreen('PointsUpdatePassword');
  await open('ServiceCenter');
  await press('航变自助');
  // Matches the wrapped address, in which the actual page is passed as the `url` parameter.
  const url = expect.stringMatching(/\/chat\/h5\?url=.*toGetTicketPage/);
  await expectScreen('WebPage', { url });
});

test('a membership that was bought on another phone is shown instead of offered', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  await open('ServiceCenter');
  await screen.findByText('PLUS会员');
  // Changed only after the tile is visible, so member data fetched earlier would lack the card.
  Object.assign(accounts[0]?.member ?? {}, { plusMemberRecordList: [{ id: 1, plusMemberCardId: 131 }] });
  await press('PLUS会员');
  await expectScreen('PlusMemberCenter');
});
