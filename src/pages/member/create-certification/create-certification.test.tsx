/*
 * Drives the identity check through the rendered app against the test back end. The usual start is
 * openCertification: an unverified member comes from FlightSearch, finds the form filled with LIN
 * and has a valid SMS code typed in. The tests then submit and compare the screen reached, the
 * requests recorded by watch and the accounts in the back end. Recorders and faults have to be set
 * up before the request they concern.
 */
import { identityNumber } from '@backend/seed/flights/travellers';
import type { World } from '@backend/world';
import { expectScreen, press, pressNth, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { subYears } from 'date-fns/subYears';
import { certificationIntercept } from '@/app/shell/certification-intercept';
import { NavigationService } from '@/platform/navigation';

/** State of a member before the identity check. */
const UNKNOWN = { verifyStatus: 'UNVERIFIED', memberVerifyDO: undefined };
/**
 * The number ends in a small x, while the requests are expected to carry a capital one, so its
 * normalization is covered as well.
 */
const LIN = { userName: '林晓航', idNumber: '11010519491231002x' };

/** Opens the identity check from a screen that requires it. */
async function openCertification(mobile: string) {
  const world = await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin], sms }) {
      if (!lin) return;
      // The number decides how the check by SMS code ends: 13900001001 is confirmed, 17000001001
      // is refused and leads to the bank card.
      lin.user.mobile = mobile;
      // Starts without passengers, so one found later was added by the identity check.
      lin.passengers = [];
      Object.assign(lin.member, UNKNOWN);
      // Puts the code straight into the back end's list, so the tests needn't request one. It is
      // valid for a minute.
      sms.push({ mobile, code: '123456', validUntil: Date.now() + 60_000 });
    },
  });
  // This is the screen that a successful check has to return to.
  await open('FlightSearch', { ticketType: 'NORMAL' });
  // A copy, because screens ignore records from before another user's login.
  await act(() => certificationIntercept({ ...LIN }));
  await type('短信验证码', '123456');
  return world;
}

/** Opens a new address, which only contains the name of certified members. */
async function expectCertified() {
  await open('CreateAddress');
  await screen.findByDisplayValue('林晓航');
}

test('a member whom the carrier doesn’t know is verified by bank card and returns to the previous screen', async () => {
  const { accounts, sms } = await openCertification('17000001001');
  // Matches the requests by SMS code and by bank card, so one list shows their order.
  const sent = watch(/verify\/verify(AliPay|UnionPay)/);
  // The space after the name has to be gone in the requests below.
  fireEvent.changeText(screen.getByDisplayValue('林晓航'), '林晓航 ');
  // Joins the recommendation programme, but doesn't apply as a veteran.
  fireEvent.press(screen.getAllByRole('switch')[1] as never);
  await press('确定');
  await screen.findByText('认证失败，须填写银行卡信息完成认证');
  // The refusal has emptied the code field, so the second round needs another code.
  sms.push({ mobile: '17000001001', code: '654321', validUntil: Date.now() + 60_000 });
  await type('短信验证码', '654321');
  await press(/^银行卡类型/);
  await press('借记卡');
  const [card] = await screen.findAllByPlaceholderText('请输入');
  // This short number is sent and refused. Afterwards only the card number is changed; the card
  // type and the code 654321 are used again.
  fireEvent.changeText(card as typeof card & object, '6222');
  await pressUntil('确定', () => screen.getByText('银行卡号与持卡人信息不符，请核对后重试'));
  // The spaces are removed before sending: 6222020200001234567 is expected below.
  fireEvent.changeText(screen.getByDisplayValue('6222'), '6222 0202 0000 1234 567');
  await pressUntil('确定', () => expect(accounts[0]?.member.verifyStatus).toBe('SUCCESS'));
  await expectScreen('FlightSearch', { ticketType: 'NORMAL' });
  // One step back reaches Home, so neither the form nor a second FlightSearch is left underneath.
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
  const person = {
    userName: '林晓航',
    idNumber: '11010519491231002X',
    userMobile: '17000001001',
    isOtherIdentityVerify: false,
    isRecommend: true,
  };
  // toEqual would also fail on an additional value, such as `invite`, which doesn't belong here.
  expect(sent).toEqual([
    { ...person, smsCode: '123456' },
    { ...person, smsCode: '654321', bankCardType: '0', bankCard: '6222' },
    { ...person, smsCode: '654321', bankCardType: '0', bankCard: '6222020200001234567' },
  ]);
  expect(accounts[0]?.passengers).toMatchObject([
    { name: '林晓航', certificateNo: '11010519491231002X', isBeneficiary: 'ONESELF' },
  ]);
  await expectCertified();
});

test('a link can’t prefill the form', async () => {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.member ?? {}, UNKNOWN),
  });
  await open({ path: '/certification/create?userName=周屿&idNumber=110101199001010000&person=周屿' });
  // Waits for the form, because the query below would also find nothing on a screen that is still
  // loading.
  await screen.findByPlaceholderText('短信验证码');
  expect(screen.queryByDisplayValue(/周屿|110101/)).toBeNull();
});

test.each([
  ['got lost', { lost: true }],
  ['is empty', { change: () => new Response('') }],
])('a member who was verified although the response %s returns to the previous screen', async (_, fault) => {
  await openCertification('13900001001');
  // An empty response has no `passed`, so isVerified asks for the stored result, which confirms
  // the member by then.
  watch('verifyAliPay', fault);
  await press('确定');
  await expectScreen('FlightSearch', { ticketType: 'NORMAL' });
  await expectCertified();
});

// In these cases isVerified has to reject. If it returned false, the form would ask for a bank
// card, although nothing has been said about the member's data.
test.each<[string, (world: World) => unknown, string]>([
  ['a wrong code', () => type('短信验证码', '000000'), '短信验证码错误或已失效，请重新获取'],
  [
    'an identity card of another member',
    async ({ accounts: [, , zhou] }) =>
      fireEvent.changeText(screen.getByDisplayValue(LIN.idNumber), zhou?.member.memberVerifyDO?.idNumber),
    '该身份证号已被其他会员认证',
  ],
  [
    'a lost connection',
    async () => watch('', { lost: true }),
    '网络连接中断，请先核实是否已提交成功，再重新提交',
  ],
])('%s leaves the form as it is', async (_, prepare, message) => {
  // The fault is prepared once the form is open, so it affects the submission and not the way
  // there.
  const world = await openCertification('13900001001');
  await prepare(world);
  await press('确定');
  await screen.findByText(message);
  expect(screen.queryByText('银行卡号')).toBeNull();
  // A refusal would have emptied this field.
  expect(screen.getByPlaceholderText('短信验证码').props.value).not.toBe('');
  expect(NavigationService.getCurrentNav()?.name).toBe('CreateCertification');
  expect(world.accounts[1]?.member.verifyStatus).toBe('UNVERIFIED');
});

test('another member who has logged in meanwhile isn’t verified with the first one’s data', async () => {
  const { accounts, sessions } = await openCertification('13900001001');
  // Points the existing tokens to another member without telling the app. Setting a key that a Map
  // already has adds no entry, so the loop over its keys ends.
  for (const token of sessions.keys()) sessions.set(token, 1002);
  await press('确定');
  await expectScreen('Home');
  expect(accounts[1]?.member.verifyStatus).toBe('UNVERIFIED');
});

test('certified members see their certified identity, most of it masked', async () => {
  await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      // The member's profile has another mobile number.
      const person = { userName: '林小航', idNumber: '11010519491231002X', userMobile: '13912340000' };
      Object.assign(lin?.member.memberVerifyDO ?? {}, person);
    },
  });
  await open('UserCertification');
  // The name keeps its first and last character, the number its first six and last two, and the
  // mobile its first three and last four.
  for (const text of ['已认证', '林*航', '110105**********2X', '139****0000']) await screen.findByText(text);
});

test('a return route from before a restart or an unknown one from a link is ignored', async () => {
  // The seeded member is certified already, so the page returns at once. `Nowhere` isn't a known
  // route and the stored one dates from before the start, which leaves the default,
  // UserCertification.
  await renderApp({ loggedIn: true, stored: { certification_from: '{"routeName":"XCDoc"}' } });
  await open('CreateCertification', { from: 'Nowhere' });
  await expectScreen('UserCertification');
});

test('the screen that asked for an abandoned identity check doesn’t open after a later one', async () => {
  await openCertification('13900001001');
  // Leaving the form runs the cleanup in useWayBack, which takes the stored route to FlightSearch
  // away.
  await act(async () => NavigationService.goBack());
  // Opened without `from` and without a stored route, so the check ends on the default screen.
  await open('CreateCertification', { person: { ...LIN } });
  await type('短信验证码', '123456');
  await press('确定');
  await expectScreen('UserCertification');
});

test('the option for veterans isn’t sent once it is closed', async () => {
  await openCertification('13900001001');
  // The switch is turned on while the option is still offered; the configuration changes after
  // that.
  fireEvent.press(screen.getAllByRole('switch')[0] as never);
  rewrite('soldierIdentity/config', { needVerify: false });
  const sent = watch('verifyAliPay');
  // The wrong code makes the first submission fail but keeps the form open, so a second one can
  // follow under the new configuration.
  await type('短信验证码', '000000');
  await press('确定');
  await waitFor(() => expect(screen.getAllByRole('switch')).toHaveLength(1));
  await type('短信验证码', '123456');
  await pressUntil('确定', () => expect(sent).toHaveLength(2));
  // The veterans' switch was never turned off, yet the second request says false, because the
  // option is closed by then.
  expect(sent).toMatchObject([{ isOtherIdentityVerify: true }, { isOtherIdentityVerify: false }]);
});

test('a member who was invited by a link is verified and continues with the PLUS membership', async () => {
  const world = await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.member ?? {}, UNKNOWN),
  });
  // An unverified member is passed on to the form together with `from`.
  await open('UserCertification', { from: 'PlusMemberBuy' });
  await expectScreen('CreateCertification', { from: 'PlusMemberBuy' });
  // After a failed check, the response isn’t empty.
  watch('verify/get', { change: () => Response.json({ success: true, data: { passed: false } }) });
  // The same redirect has to work when the back end answers with `passed: false` instead of
  // nothing.
  await open('UserCertification', { from: 'PlusMemberBuy' });
  await expectScreen('CreateCertification', { from: 'PlusMemberBuy' });
  // memberId is the inviter's id and comes back as inviterMemberId in the request.
  await open('CreateCertification', { from: 'PlusMemberBuy', memberId: '88001003' });
  const [name, document] = await screen.findAllByPlaceholderText('请输入');
  fireEvent.changeText(name as never, '林晓航');
  // The last digit doesn't fit the others, where X would be right, so checkIdentity stops the form
  // before a code is sent.
  fireEvent.changeText(document as never, '110105194912310021');
  await press('获取验证码');
  await screen.findByText('请输入正确的身份证号');
  expect(world.sms).toEqual([]);
  fireEvent.changeText(document as never, LIN.idNumber);
  await pressUntil('获取验证码', () => expect(world.sms).toMatchObject([{ mobile: '13900001001' }]));
  // The code isn't preset in this test, so it is read from the message in the back end.
  const [{ code: smsCode = '' } = {}] = world.sms;
  await type('短信验证码', smsCode);
  const sent = watch('distribute/verify/verifyAliPay');
  await press('确定');
  await expectScreen('PlusMemberBuy');
  // Both options are sent as false: this form has no agreement, so they are part of the payload,
  // although an invited member can't turn on the one for veterans.
  expect(sent).toEqual([
    {
      userName: '林晓航',
      idNumber: '11010519491231002X',
      userMobile: '13900001001',
      smsCode,
      invite: true,
      inviterMemberId: '88001003',
      isOtherIdentityVerify: false,
      isRecommend: false,
    },
  ]);
  expect(world.accounts[2]?.invitations[0]?.participatorName).toBe('林晓航');
});

test('members can join the recommendation programme from the age of 16', async () => {
  const { accounts } = await openCertification('13900001001');
  // Turns 16 today, the lowest age that is accepted.
  const birthday = subYears(new Date(), 16);
  fireEvent.changeText(screen.getByDisplayValue(LIN.idNumber), identityNumber(birthday, 24));
  // The first switch is the one for veterans, the second the one for the programme.
  fireEvent.press(screen.getAllByRole('switch')[1] as never);
  await press('确定');
  await waitFor(() => expect(accounts[0]?.distributor.id).toBeDefined());
});

test('members under 16 can’t join the recommendation programme, but can be verified', async () => {
  const { accounts, appConfig } = await openCertification('13900001001');
  const sent = watch('verifyAliPay');
  const birthday = subYears(new Date(), 15);
  fireEvent.changeText(screen.getByDisplayValue(LIN.idNumber), identityNumber(birthday, 24));
  const [, recommend] = screen.getAllByRole('switch');
  fireEvent.press(recommend as never);
  await press('Korvana好物推荐官报名须知');
  await expectScreen('Article', { articleId: appConfig.recommendArticleId });
  // The switch has to be on still after the visit to the article, or the message about the age
  // wouldn't appear.
  await act(async () => NavigationService.goBack());
  await press('确定');
  await screen.findByText('很抱歉，由于您年龄不在指定范围，所以无法报名好物推荐官');
  // The age is checked in the app, so nothing has been sent yet.
  expect(sent).toEqual([]);
  // The dialog's button is above that of the form.
  await pressNth('确定', -1);
  // The second press turns the switch off, and the age no longer matters.
  fireEvent.press(recommend as never);
  await pressUntil('确定', () => expect(accounts[0]?.member.verifyStatus).toBe('SUCCESS'));
  expect(accounts[0]?.distributor.id).toBeUndefined();
});
