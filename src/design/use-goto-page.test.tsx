import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

test.each([
  ['a member', {}, 'PlusMemberBuy', undefined],
  ['a new PLUS member', { plusMemberRecordList: [{ id: 1 }] }, 'PlusMemberCenter', undefined],
  ['an uncertified member', { verifyStatus: 'INIT' }, 'CreateCertification', { from: 'PlusMemberBuy' }],
])('a designed link to the PLUS membership leads %s to the next step', async (_, change, name, params) => {
  const { accounts } = await renderApp({ loggedIn: true });
  await open('MemberCenter');
  await screen.findByRole('button', { name: 'PLUS会员' });
  // The membership may change on another phone while the page is open.
  Object.assign(accounts[0]?.member ?? {}, change);
  await press('PLUS会员');
  await expectScreen(name, params);
});
