import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

test.each([
  ['a screen', '值机选座', 'CheckSeatSelection', undefined],
  ['a web page', '意见反馈', 'WebPage', { url: 'https://app.korvana.test/pages/feedback' }],
  ['a page for who is logged in', '航变自助', 'Login', undefined],
  ['the paid membership', 'PLUS会员', 'PlusMemberBuy', undefined],
])('a visitor gets to %s', async (_, service, name, params) => {
  await renderApp();
  await open('ServiceCenter');
  await press(service);
  await expectScreen(name, params);
});

test('who has to be certified first comes to the service after that', async () => {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts }) => Object.assign(accounts[0]?.member ?? {}, { verifyStatus: 'INIT' }),
  });
  await open('ServiceCenter');
  await press('积分密码');
  await screen.findByText('该功能须进行会员认证才能使用，快去认证吧~');
  await press('去认证');
  await expectScreen('CreateCertification', { from: 'PointsUpdatePassword' });
});

test('a certified member gets to the service at once', async () => {
  await renderApp({ loggedIn: true });
  await open('ServiceCenter');
  await press('积分密码');
  await expectScreen('PointsUpdatePassword');
});

test('who has bought a membership on another phone sees it, and isn’t offered it again', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  await open('ServiceCenter');
  await screen.findByText('PLUS会员');
  Object.assign(accounts[0]?.member ?? {}, { plusMemberRecordList: [{ id: 1, plusMemberCardId: 131 }] });
  await press('PLUS会员');
  await expectScreen('PlusMemberCenter');
});
