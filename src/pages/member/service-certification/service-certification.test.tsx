import { expectScreen, logInAs, press, pressUntil, returnToApp } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { loseRequests, rewrite, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

async function fillIn(sms: { mobile: string; code: string }[]) {
  await press('获取验证码');
  await waitFor(() => expect(sms).toHaveLength(1));
  fireEvent.changeText(screen.getAllByPlaceholderText('请输入').at(-1) as never, sms[0]?.code);
}

test('the application uses the member’s verified identity, including the mobile number', async () => {
  // The member's profile has another mobile number.
  const person = { userName: '林小航', idNumber: '11010519491231002X', userMobile: '13912340000' };
  const { accounts, sms } = await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      Object.assign(lin?.member.memberVerifyDO ?? {}, person);
      // An earlier application has expired.
      Object.assign(lin?.member ?? {}, { memberSoldierIdentityDO: { identityStatus: 'INVALID' } });
    },
  });
  await open('ServiceCertification');
  await fillIn(sms);
  expect(sms).toMatchObject([{ mobile: '13912340000' }]);
  const sent = watch('identity-by-sms-code');
  const [smsCode = ''] = sms.map(({ code }) => code);
  const typeCode = (code: string) =>
    fireEvent.changeText(screen.getAllByPlaceholderText('请输入').at(-1) as never, code);
  typeCode('1');
  await press('认证');
  await screen.findByText('短信验证码错误或已失效，请重新获取');
  typeCode(smsCode);
  await pressUntil('认证', () => screen.getByText(/^信息已提交/));
  expect(sent).toEqual([
    { ...person, smsCode: '1' },
    { ...person, smsCode },
  ]);
  expect(accounts[0]?.member.memberSoldierIdentityDO).toEqual({
    identityStatus: 'WAIT',
    realName: '林小航',
    idNumber: '11010519491231002X',
    mobile: '13912340000',
  });
  // The status is below the dialog.
  await screen.findByText('认证中，请等待');
  await press('确定');
  await expectScreen('Home');
  Object.assign(accounts[0]?.member.memberSoldierIdentityDO ?? {}, { identityStatus: 'SUCCESS' });
  await open('ServiceCertification');
  await screen.findByText('已成为退役军人优待证');
});

test('the status of a new application is shown even if its response was lost, and on return to the app', async () => {
  const { accounts, sms } = await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) =>
      Object.assign(lin?.member ?? {}, { memberSoldierIdentityDO: { identityStatus: 'FAIL' } }),
  });
  await open('ServiceCertification');
  await screen.findByText('认证失败');
  await press('重新申请');
  await fillIn(sms);
  watch('identity-by-sms-code', { lost: true });
  await press('认证');
  await press('查看进度');
  await screen.findByText('认证中，请等待');
  Object.assign(accounts[0]?.member.memberSoldierIdentityDO ?? {}, { identityStatus: 'SUCCESS' });
  await returnToApp();
  await screen.findByText('已成为退役军人优待证');
});

test('after a lost application and an expired session, the login opens its status', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('ServiceCertification');
  await fillIn(world.sms);
  watch('identity-by-sms-code', { lost: true });
  await press('认证');
  await screen.findByText('查看进度');
  world.sessions.clear();
  await press('查看进度');
  await expectScreen('Login');
  await logInAs(world);
  await expectScreen('ServiceCertification');
  await screen.findByText('认证中，请等待');
});

test('an application that never arrived can be sent again', async () => {
  const { accounts, sms } = await renderApp({ loggedIn: true });
  await open('ServiceCertification');
  await fillIn(sms);
  const reconnect = loseRequests('identity-by-sms-code');
  await press('认证');
  await press('查看进度');
  await screen.findByText('未提交成功，请重新提交');
  reconnect();
  await pressUntil('认证', () => screen.getByText(/^信息已提交/));
  expect(accounts[0]?.member.memberSoldierIdentityDO).toMatchObject({
    identityStatus: 'WAIT',
    realName: '林晓航',
  });
});

test('uncertified members can’t apply, and nobody can while the applications are closed', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.member ?? {}, { verifyStatus: 'UNVERIFIED' }),
  });
  await open('PointsRecordPage');
  await open('ServiceCertification');
  await screen.findByText('请先认证会员');
  await press('确定');
  await expectScreen('PointsRecordPage');
  Object.assign(accounts[0]?.member ?? {}, { verifyStatus: 'SUCCESS' });
  rewrite('soldierIdentity/config', { needVerify: false });
  await open('ServiceCertification');
  await screen.findByText('优待证认证服务暂未开通，敬请期待');
  expect(screen.queryByText('认证')).toBeNull();
});

test('the status of an application from another phone is shown', async () => {
  const { accounts, sms } = await renderApp({ loggedIn: true });
  await open('ServiceCertification');
  await fillIn(sms);
  Object.assign(accounts[0]?.member ?? {}, { memberSoldierIdentityDO: { identityStatus: 'IN' } });
  await press('认证');
  await screen.findByText('认证中，请等待');
});
