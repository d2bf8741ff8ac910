/*
 * Tests how people become certified members: by registering on a member's phone or their own, with
 * a bank card if the mobile isn't sufficient, or through an invitation. It also covers the result
 * page and the list of invited friends. The registration tests start from fillIn, which leaves a
 * complete form that only has to be submitted. They then compare the screens with the requests,
 * the backend's accounts and the data stored on the device.
 */
import { identityNumber } from '@backend/seed/flights/travellers';
import { logIn } from '@test/backend';
import { expectScreen, press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { answerNext, REFUSAL, refuseRequests, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { MINUTE } from '@/utils/constants/durations';
import { userStorage } from '@/utils/user-storage';

/**
 * The requests are expected to carry all of these codes, also the one that fillIn leaves out of
 * the link.
 */
const CHANNEL = {
  activityType: 'AIRPORT',
  registerChannelCode: 'KMG',
  firstRegisterEvent: 'COUNTER',
  firstVerifyEvent: 'GATE',
  classifyOneCode: 'A',
  classifyTwoCode: 'B',
  classifyThreeCode: '',
};

/** Fills in the form for a friend, by default on a member's phone. */
async function fillIn(mobile: string, { loggedIn = true } = {}) {
  // The stored list stands for data that the phone's user left behind. Later checks read it to see
  // whether it was removed (null) or kept ('[]').
  const world = await renderApp({ loggedIn, stored: { FLIGHT_NO_LIST: '[]' } });
  // The link contains no empty codes.
  const { classifyThreeCode, ...link } = CHANNEL;
  await open('MemberRecruitment', link);
  const [name, document] = await screen.findAllByPlaceholderText('请与证件保持一致');
  fireEvent.changeText(name as never, '沈知秋');
  // Typed in lower case, although the requests are expected to contain the number just as
  // identityNumber returns it. The form has to convert it.
  fireEvent.changeText(document as never, identityNumber(new Date(1988, 2, 3), 43).toLowerCase());
  const [number, code] = screen.getAllByPlaceholderText('请输入');
  fireEvent.changeText(number as never, mobile);
  await press('获取验证码');
  // Expects exactly one message, the one just requested, so its code can be read at index 0 here
  // and in the tests.
  await waitFor(() => expect(world.sms).toHaveLength(1));
  fireEvent.changeText(code as never, world.sms[0]?.code);
  fireEvent.press(screen.getByRole('checkbox'));
  return world;
}

test('a friend can register on a member’s phone and correct the data, and the member’s data is removed from it', async () => {
  // The carrier of this number doesn't know its owner.
  const world = await fillIn('17012345678');
  // One pattern covers both endpoints, so the list also records the order of the two steps.
  const sent = watch(/register-and-verify|verifyUnionPay/);
  await press('成为认证会员');
  await expectScreen('RecruitmentRegister');
  // The stored data is gone after the first step already, although the friend isn't certified yet.
  expect(await userStorage().get('FLIGHT_NO_LIST')).toBeNull();
  const recruit = world.accounts.find(({ user }) => user.mobile === '17012345678');
  // The first step has created the account, but it's unverified until the bank card is accepted.
  // The same object is read again at the end to see the corrected name.
  expect(recruit?.member.verifyStatus).toBe('UNVERIFIED');
  await press(/银行卡类型/);
  await press('借记卡');
  // The card number is the first field with this placeholder, because the page puts the bank rows
  // above the person's data, with the number on top.
  fireEvent.changeText(screen.getAllByPlaceholderText('请输入')[0] as never, '6222020200112233');
  fireEvent.changeText(screen.getByDisplayValue('沈知秋'), '沈秋');
  const idNo = identityNumber(new Date(1988, 2, 3), 43);
  const corrected = identityNumber(new Date(1988, 2, 13), 43);
  fireEvent.changeText(screen.getByDisplayValue(idNo), corrected);
  // The tick from the first form isn't carried over, so this press only brings up the reminder.
  await press('成为认证会员');
  await screen.findByText('您还未同意注册须知、隐私政策及Cookies政策！');
  fireEvent.press(screen.getByRole('checkbox'));
  // Returns a function that ends the refusal. The press after it succeeds without any typing, so a
  // refused request must leave the form as it was.
  const accept = refuseRequests('verifyUnionPay');
  await pressUntil('成为认证会员', () => screen.getByText(REFUSAL));
  accept();
  await pressUntil('成为认证会员', () => screen.getByText('认证成功'));
  expect(recruit?.member.memberVerifyDO?.userName).toBe('沈秋');
  const person = { ...CHANNEL, mobile: '17012345678' };
  // The second request repeats the channel and the mobile from the first form, but has the
  // corrected name and number and no SMS code. The refused attempt isn't in the list.
  expect(sent).toEqual([
    { ...person, idNo, userName: '沈知秋', smsCode: world.sms[0]?.code },
    { ...person, idNo: corrected, userName: '沈秋', bankCard: '6222020200112233', bankCardType: '0' },
  ]);
  // A new address contains the name of certified members.
  await open('CreateAddress');
  // The new name can only appear here if the member's data was loaded again after the check.
  await screen.findByDisplayValue('沈秋');
  await act(async () => NavigationService.goBack());
  // The forms are closed.
  await act(async () => NavigationService.goBack());
  await expectScreen('Home');
});

test('a friend whose mobile isn’t sufficient can go back and register with another one', async () => {
  const world = await fillIn('17012345678', { loggedIn: false });
  await press('成为认证会员');
  await expectScreen('RecruitmentRegister');
  await act(async () => NavigationService.goBack());
  await expectScreen('MemberRecruitment');
  // Puts a valid code for the other mobile straight into the backend, so the test needn't request
  // a second one through the form.
  world.sms.push({ mobile: '13812345678', code: '654321', validUntil: Date.now() + MINUTE });
  fireEvent.changeText(screen.getByDisplayValue('17012345678'), '13812345678');
  // The second field with this placeholder is the SMS code, as in fillIn.
  fireEvent.changeText(screen.getAllByPlaceholderText('请输入')[1] as never, '654321');
  const sent = watch('register-and-verify');
  await pressUntil('成为认证会员', () => screen.getByText('认证成功'));
  const idNo = identityNumber(new Date(1988, 2, 3), 43);
  expect(sent).toEqual([{ ...CHANNEL, userName: '沈知秋', idNo, mobile: '13812345678', smsCode: '654321' }]);
  const statusOf = (mobile: string) =>
    world.accounts.find(({ user }) => user.mobile === mobile)?.member.verifyStatus;
  // The two mobiles lead to two accounts. The first attempt leaves its account behind unverified,
  // and the second is certified at once.
  expect(['17012345678', '13812345678'].map(statusOf)).toEqual(['UNVERIFIED', 'SUCCESS']);
  await act(async () => NavigationService.goBack());
  await expectScreen('Home');
});

test('a friend who is certified already needs no bank card', async () => {
  // This mobile belongs to a certified member, so the first step already leads to a result and the
  // text is the message from the reply.
  await fillIn('13900001003');
  await press('成为认证会员');
  await screen.findByText('您已是认证会员');
});

test('the member’s data is also removed if the response is lost', async () => {
  await fillIn('13812345678');
  // Without a response the app can't know whether the friend was registered. It has to assume so,
  // remove the stored data and return to Home.
  watch('register-and-verify', { lost: true });
  await press('成为认证会员');
  await expectScreen('Home');
  expect(await userStorage().get('FLIGHT_NO_LIST')).toBeNull();
});

test('a refused registration changes nothing, and can be corrected, even if the new member isn’t logged in', async () => {
  const world = await fillIn('13812345678');
  const accounts = world.accounts.length;
  // fillIn has ticked the box already, so this press removes the tick and the next one sets it
  // again.
  fireEvent.press(screen.getByRole('checkbox'));
  await press('成为认证会员');
  await screen.findByText('您还未同意注册须知、隐私政策及Cookies政策！');
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.changeText(screen.getByDisplayValue(world.sms[0]?.code ?? ''), '000000');
  await pressUntil('成为认证会员', () => screen.getByText('短信验证码错误或已失效，请重新获取'));
  // A refusal must neither create an account nor clear the device, so the stored list is still
  // there.
  expect(world.accounts).toHaveLength(accounts);
  expect(await userStorage().get('FLIGHT_NO_LIST')).toBe('[]');
  fireEvent.changeText(screen.getByDisplayValue('000000'), world.sms[0]?.code);
  // The previous user stays logged in.
  watch('register-and-verify', {
    change(answer) {
      // Runs once the backend has its answer ready, and assigns every session to account 1001, so
      // the phone doesn't become the friend's.
      for (const token of world.sessions.keys()) world.sessions.set(token, 1001);
      return answer;
    },
  });
  await pressUntil('成为认证会员', () => screen.getByText('认证成功'));
  // The newest account is the friend's, and it's certified with the friend's own data although the
  // session belongs to someone else.
  expect(world.accounts.at(-1)?.member.memberVerifyDO).toMatchObject({
    userName: '沈知秋',
    userMobile: '13812345678',
  });
});

test.each([
  ['VERIFY_FAILED', '认证失败'],
  ['ALREADY_VERIFY_SUCCESS', '认证成功'],
])('the result %s without a message reads “%s”', async (optResult, text) => {
  await renderApp({ loggedIn: true });
  // Puts another page below the result, so that reaching Home proves the back button doesn't
  // simply go back one step.
  await open('PointsRecordPage');
  await open('RecruitmentResult', { result: { optResult } });
  await screen.findByText(text);
  await press('返回');
  await expectScreen('Home');
});

test.each([
  ['SUCCESS', '认证成功'],
  ['UNVERIFIED', '认证失败'],
])('after a reload, the result of a member with the status %s reads “%s”', async (verifyStatus, text) => {
  await renderApp({
    loggedIn: true,
    // The status is set in the backend before the app loads the member, because without a
    // handed-over result it's the only source of the outcome.
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.member ?? {}, { verifyStatus }),
  });
  // Opened by its path and without params, as after a reload.
  await open({ path: '/member-recruitment/result' });
  await screen.findByText(text);
});

test('an invited user is verified by bank card, and both members get points', async () => {
  const world = await renderApp({
    loggedIn: true,
    // The seeded member is made uncertified first, as the test checks that the status changes to
    // 'SUCCESS'.
    prepare: ({ accounts: [lin] }) =>
      Object.assign(lin?.member ?? {}, { verifyStatus: 'UNVERIFIED', memberVerifyDO: undefined }),
  });
  const [lin, , zhou] = world.accounts;
  // A function, so that the balances are read anew at each call: once before the check and once
  // after it.
  const points = () => [lin, zhou].map(account => account?.member.pointAccount?.availableAmt);
  const [own = 0, inviters = 0] = points();
  await open('InviteCertification', { memberId: String(zhou?.member.id) });
  const [name, document, mobile] = await screen.findAllByPlaceholderText('请输入');
  fireEvent.changeText(name as never, '林晓航');
  fireEvent.changeText(document as never, identityNumber(new Date(1992, 4, 18), 24));
  // The form doesn't suggest the member's own mobile, so a number has to be entered.
  expect(mobile).toHaveDisplayValue('');
  // The carrier of this number doesn't know its owner.
  fireEvent.changeText(mobile as never, '17012345678');
  await press('获取验证码');
  await waitFor(() => expect(world.sms).toHaveLength(1));
  await type('短信验证码', world.sms[0]?.code ?? '');
  // Pressed before the box is ticked, to see the reminder first.
  await press('成为认证会员');
  await screen.findByText('您还未同意注册须知、隐私政策及Cookies政策！');
  fireEvent.press(screen.getByRole('checkbox'));
  // Answers one request with a refusal. Its message must be shown and the form must stay usable,
  // because the next press sends the same data.
  answerNext('distribute/verify/verify', {
    success: false,
    errorCode: 'member.verify.mobile.already.success',
    message: '该手机号已认证',
  });
  await pressUntil('成为认证会员', () => screen.getByText('该手机号已认证'));
  // Watched from here on, so the refused request above isn't in the list.
  const sent = watch('distribute/verify/verify');
  // Unlike the registration of a friend, the bank card is asked for within the same form, which
  // keeps the person's data.
  await pressUntil('成为认证会员', () => screen.getByText('认证失败，须填写银行卡信息完成认证'));
  // The first code went with the failed attempt, so the card request needs a new one. The expected
  // requests below contain the two codes in this order.
  await press('获取验证码');
  await waitFor(() => expect(world.sms).toHaveLength(2));
  const [first, second] = world.sms.map(({ code }) => code);
  await type('短信验证码', second ?? '');
  await press(/^银行卡类型/);
  await press('借记卡');
  fireEvent.changeText(screen.getAllByPlaceholderText('请输入')[0] as never, '6222020200112233');
  await pressUntil('成为认证会员', () => expect(lin?.member.verifyStatus).toBe('SUCCESS'));
  const person = {
    userName: '林晓航',
    idNumber: identityNumber(new Date(1992, 4, 18), 24),
    userMobile: '17012345678',
    invite: true,
    inviterMemberId: '88001003',
  };
  // The card fields are sent only in the second request, after the form has asked for them.
  expect(sent).toEqual([
    { ...person, smsCode: first },
    { ...person, smsCode: second, bankCardType: '0', bankCard: '6222020200112233' },
  ]);
  await expectScreen('RecruitmentResult');
  await screen.findByText('认证成功');
  // Each of the two members gets 500 points, and only for the successful check, not for the
  // attempts before it.
  expect(points()).toEqual([own + 500, inviters + 500]);
  await press('返回首页');
  await expectScreen('MemberCenter');

  // Switches to the inviting member, whose list must now include the new friend.
  await logIn(zhou?.user.mobile);
  await open('InviteRecord');
  // Five friends, three of them with points.
  for (const total of ['5', '1,500']) await screen.findByText(total);
});

test('lists all rewards for each invited friend', async () => {
  // Half past midnight at +08:00 is still 16:30 of March 13 in UTC, so the expected 2026-03-14
  // would fail if the date were formatted in UTC.
  const inviteDate = Date.parse('2026-03-14T00:30+08:00');
  await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      const points = { prizeType: 'POINT', prizeContent: 500 } as const;
      // One friend with a single reward, one with two and one with none cover the three forms of
      // the last column.
      if (lin)
        lin.invitations = [
          { participatorName: '许诺', inviteDate, prizeList: [points] },
          {
            participatorName: '江晚晴',
            inviteDate,
            prizeList: [{ ...points, prizeContent: 300 }, { prizeType: 'COUPON' }],
          },
          { participatorName: '何雨', inviteDate, prizeList: [] },
        ];
    },
  });
  await open('InviteRecord');
  await screen.findByText('江**');
  // Collects the cells in the order of the screen: masked names, dates, and rewards or a dash. The
  // query matches texts with their white space collapsed, so the reward with a line break is found
  // too, while its children still contain the break.
  const cells = screen.getAllByText(/^(.\*+|2026.*|积分.*|-)$/).map(({ props }) => props.children);
  expect(cells).toEqual([
    ...['许*', '2026-03-14', '积分+500'],
    ...['江**', '2026-03-14', '积分+300\n优惠券'],
    ...['何*', '2026-03-14', '-'],
  ]);
});

test('after a reload, no failure is shown while the member is unknown', async () => {
  // The profile never arrives, so the page has neither a result nor a member to derive the outcome
  // from.
  await renderApp({ loggedIn: true, prepare: () => watch('profile/get', { lost: true }) });
  await open({ path: '/member-recruitment/result' });
  // The button is drawn whatever the outcome, so waiting for it makes sure the page is there
  // before the missing text is checked.
  await screen.findByText('返回首页');
  expect(screen.queryByText('认证失败')).toBeNull();
});
