/*
 * Follows the way to becoming a distributor: the application form, its review, and the profile
 * that opens afterwards. Each test renders its own app over a simulated backend, prepares the
 * account or the programme, and later changes the same objects to imitate what happens outside the
 * app. The tests look at three things: the texts and screens the user gets, the body of the
 * request that is sent, and the record the backend keeps. Lost responses, expired sessions and a
 * lack of network are produced on purpose, since the form must neither lose an application nor
 * send it blindly again.
 */
import { identityNumber } from '@backend/seed/flights/travellers';
import type { World } from '@backend/world';
import { expectScreen, logInAs, press, pressUntil, returnToApp, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { standIns } from '@test/stand-ins';
import { rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import type { DistributionRecruitment } from '@/services/types/distribution';

/** Gives the first user a rejected application. */
const refuse = ({ accounts: [lin, chen] }: World) =>
  Object.assign(lin ?? {}, { distributor: chen?.distributor });

test('corrects a rejected application and opens the distributor’s start page', async () => {
  // `refuse` gives the first account the distributor object of the second one. That is why the
  // form below opens with the second account's name, and why `isRepeat` is true in the request.
  const { accounts } = await renderApp({ loggedIn: true, prepare: refuse });
  const [lin] = accounts;
  await open('DistributionAudit');
  await screen.findByText(/须年满16周岁/);
  await press('重新申请');
  await screen.findByDisplayValue('陈嘉树');
  // Ten digits are an unfinished number. It serves twice: it must survive the visit to the item
  // page, and it must be rejected when the form is sent.
  await type('请输入身份证号', '5301021992');
  // An item that speeds up the review.
  await press(/购买云岭小粒咖啡/);
  await expectScreen('ItemDetail', { shopItemId: 30_001 });
  await act(async () => NavigationService.pop());
  await screen.findByDisplayValue('5301021992');
  await press(/^性别/);
  // The picker has no text to press, so the test uses the accessibility action of the wheel. One
  // step leads to `FEMALE` in the request.
  fireEvent(await screen.findByRole('adjustable'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  await press('确定');
  await press('立即加入');
  await screen.findByText('请输入正确的身份证号');
  // Spaces and a lower-case `x` are tolerated: the request contains the 18 characters
  // `53010219920815003X`.
  await type('请输入身份证号', '530102 19920815 003x ');
  // With a valid number, the missing consent is the next obstacle. The link to the agreement is
  // opened after ticking the box, and the consent must still be there on return.
  await pressUntil('立即加入', () => screen.getByText('您尚未同意「分销员服务协议」'));
  await press(/我已阅读/);
  fireEvent.press(screen.getByRole('link', { name: '《分销员服务协议》' }));
  await expectScreen('Article', { articleId: 6030 });
  await act(async () => NavigationService.pop());
  const sent = watch('/apply/create');
  await pressUntil('立即加入', () => expect(sent).toHaveLength(1));
  expect(sent).toEqual([
    { realName: '陈嘉树', gender: 'FEMALE', idNumber: '53010219920815003X', isRepeat: true },
  ]);
  expect(lin?.distributor.status).toBe('AUDITING');
  await screen.findByText('审核中');

  // The review ends before the user returns.
  Object.assign(lin ?? {}, { appliedAt: Date.now() - 60_000 });
  // Another page is opened and closed so that the review screen comes to the front again, where it
  // must show the new result.
  await open('Activity', { path: '/distribution/recruit' });
  await act(async () => NavigationService.pop());
  await press('进入分销首页');
  await expectScreen('Activity', { path: '/distribution/home' });
  await open('UserCenter');
  await press('推荐赚积分');
  await expectScreen('DistributionProfile');
  await screen.findByText('蓝羽分销员');
  await screen.findByText('邀请扫码');
  expect(lin?.ownShop).toMatchObject({ distributorId: lin?.distributor.id });
});

// The columns are the changed settings, the texts that must appear and the texts that must not. A
// threshold of 5000 reads `满¥5,000元`, while a threshold of 0 is no condition and must not be shown
// as `满0单`. In the last row the amount is 0 and no items are set, which leaves one condition and
// one question.
test.each<[string, Partial<DistributionRecruitment>, string[], string[]]>([
  ['asks for nothing', { hasRecruitThreshold: false }, ['立即加入'], ['购买', '请输入姓名']],
  ['asks for purchases', { orderAmtThreshold: 5000, orderQtyThreshold: 0 }, ['满¥5,000元'], ['满0单']],
  ['is closed', { recruitStatus: 'DISABLED' }, [], ['立即加入', '请输入姓名']],
  [
    'has one condition and one question',
    {
      recruitTitle: '加入条件',
      orderAmtThreshold: 0,
      orderQtyThreshold: 3,
      shopItemsThreshold: undefined,
      userInfoTypeThreshold: ['GENDER'],
    },
    ['加入条件', '满3单', '请选择性别'],
    ['请输入姓名', '请输入身份证号'],
  ],
])('a programme that %s', async (_, recruitment, shown, missing) => {
  // Overrides just the listed settings; the others keep the values of the prepared backend.
  await renderApp({ prepare: world => Object.assign(world.recruitment, recruitment) });
  await open('DistributionApply');
  // This heading proves that the page has loaded. The closed programme expects no other text, so
  // without it the checks for missing words could pass on an empty page.
  await screen.findByText('三步开始赚奖励');
  for (const words of shown) await screen.findByText(words);
  for (const words of missing) expect(screen.queryByText(words)).toBeNull();
});

test('a closed programme without a page has no data', async () => {
  await renderApp({
    // Unlike the closed programme in the table above, this one has no `recruitUrl` either, so
    // there is nothing to present.
    prepare: ({ recruitment }) =>
      Object.assign(recruitment, { recruitStatus: 'DISABLED', recruitUrl: undefined }),
  });
  await open('DistributionApply');
  await screen.findByText('暂无数据');
});

test('an application through an invitation stores the inviter', async () => {
  const { accounts } = await renderApp({
    prepare: ({ recruitment }) => Object.assign(recruitment, { hasRecruitThreshold: false }),
    loggedIn: true,
  });
  await open('DistributionApply', { distributorId: '66003' });
  const sent = watch('/apply/create');
  await press('立即加入');
  await expectScreen('DistributionAudit');
  // The inviter travels from the route as text and is stored as a number. No personal data is
  // sent, since the programme has no threshold.
  expect(sent).toEqual([{ isRepeat: false, parentId: '66003' }]);
  expect(accounts[0]).toMatchObject({ inviterId: 66_003 });
  // Going back from the review leads to the home screen and not to the form that has already been
  // sent.
  await press('返回');
  await expectScreen('Home');
});

test('a visitor who logs in keeps what they typed and the inviter, and gets the rest of the last application', async () => {
  const world = await renderApp({ prepare: refuse });
  await open('DistributionApply', { distributorId: '66003' });
  await type('请输入姓名', '林晓航');
  // The visitor hasn't ticked the agreement yet: the login comes before that check.
  await press('立即加入');
  await expectScreen('Login');
  await logInAs(world);
  await expectScreen('DistributionApply');
  const { gender, idNumber } = world.accounts[1]?.distributor.applyRecord?.distributor ?? {};
  // Waits for the last application to fill the form after the login. Sending earlier could miss
  // the gender and the identity number, which the visitor hasn't entered.
  await screen.findByDisplayValue(String(idNumber));
  await press(/我已阅读/);
  const sent = watch('/apply/create');
  await pressUntil('立即加入', () => expect(sent).toHaveLength(1));
  // The typed name wins over the stored one, and the empty fields come from the last application.
  expect(sent).toEqual([{ realName: '林晓航', gender, idNumber, isRepeat: true, parentId: '66003' }]);
});

test('only distributors can open a closed programme, with all its pages', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    // The spread creates new objects, so turning off `enableInvite` and changing the shop id
    // leaves the third account as it was.
    prepare: ({ accounts: [lin, , zhou] }) =>
      Object.assign(lin ?? {}, {
        distributor: { ...zhou?.distributor, distributorType: { name: '分销员', enableInvite: false } },
        ownShop: { ...zhou?.ownShop, id: 66_101 },
      }),
  });
  rewrite('distribute/config/detail', { recruitStatus: 'DISABLED' });
  await open('UserCenter');
  await press('推荐赚积分');
  await expectScreen('DistributionProfile');
  await screen.findByText('以安的旅行好物');
  // Inviting is off for this type of distributor, so the entry is missing although the rest of the
  // profile works.
  expect(screen.queryByText('邀请扫码')).toBeNull();
  // Each entry holds the text to press, the screen and, for the shop, its parameters. The loop
  // returns to the profile after each one, because the next text is found there.
  for (const [name, target, params] of [
    ['推广卖货', 'DistributionSearch'],
    ['我的店铺', 'DistributionShop', { shopId: 66_101 }],
    ['推荐订单', 'DistributionOrders'],
    ['邀请记录', 'InviteRecord'],
    ['编辑', 'DistributionShopEdit'],
    ['查看我的积分 >', 'PointsRecordPage'],
  ] as const) {
    await press(name);
    await expectScreen(target, params);
    await act(async () => NavigationService.pop());
    await expectScreen('DistributionProfile');
  }
  // The account stops being a distributor while the profile is open. The user centre has to notice
  // this on return, and the profile must offer the application instead.
  Object.assign(accounts[0] ?? {}, { distributor: {} });
  await act(async () => NavigationService.pop());
  await expectScreen('UserCenter');
  // The old entry can remain until the new data has arrived, so its absence is awaited rather than
  // checked at once.
  await waitFor(() => expect(screen.queryByText('推荐赚积分')).toBeNull());
  await open('DistributionProfile');
  await screen.findByText('您还不是分销员');
  await press('立即加入');
  await expectScreen('DistributionApply');
});

test.each(['valid', 'expired'])('shows the application after a lost response, session %s', async session => {
  const world = await renderApp({
    // Without `distributeIndexUrl` the start page is the app's own profile, not a web page as in
    // the first test.
    prepare: ({ recruitment }) =>
      Object.assign(recruitment, { hasRecruitThreshold: false, distributeIndexUrl: undefined }),
    loggedIn: true,
  });
  await open('DistributionApply');
  // The backend stores the application, but the app gets no response. It can't know the outcome
  // and therefore offers to look up the progress.
  watch('/apply/create', { lost: true });
  await press('立即加入');
  await screen.findByText('查看进度');
  // Dates the application back by a minute, which ends the simulated review. This must follow the
  // press, since there is no application before it.
  Object.assign(world.accounts[0] ?? {}, { appliedAt: Date.now() - 60_000 });
  // With the session gone, the lookup leads through the login and must then continue to the review
  // by itself.
  if (session === 'expired') world.sessions.clear();
  await press('查看进度');
  if (session === 'expired') {
    await expectScreen('Login');
    await logInAs(world);
  }
  await expectScreen('DistributionAudit');
  await press('进入分销首页');
  await expectScreen('DistributionProfile');
});

test('keeps the form open if the application never arrived', async () => {
  await renderApp({
    prepare: ({ recruitment }) => Object.assign(recruitment, { hasRecruitThreshold: false }),
    loggedIn: true,
  });
  // Whatever is sent, the backend reports that no application exists.
  watch('distributor/detail', { change: () => new Response('{"success":true,"data":null}') });
  await open('DistributionApply');
  await screen.findByText('立即加入');
  // Keeps the working `fetch` before the spy replaces it, so that the network can be restored
  // below while the spy stays in place for a second failure.
  const send = global.fetch;
  const offline = jest.spyOn(global, 'fetch').mockRejectedValue(new TypeError('offline'));
  await press('立即加入');
  await press('查看进度');
  await screen.findByRole('button', { name: '返回首页' });
  // Without an answer the form can't be sent again.
  await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
  // The lookup now gets an answer, namely that nothing arrived. Only this makes it right to return
  // to the form and ask for another attempt.
  offline.mockImplementation(send);
  await press('查看进度');
  await screen.findByText('未提交成功，请重新提交');
  await expectScreen('DistributionApply');

  // Fails once more to check the other way out: the user may leave for the home screen with the
  // outcome still unknown.
  offline.mockRejectedValue(new TypeError('offline'));
  await press('立即加入');
  await press('查看进度');
  await press('返回首页');
  await expectScreen('Home');
});

test('shows an application that was sent from another phone', async () => {
  const { accounts } = await renderApp({
    prepare: ({ recruitment }) => Object.assign(recruitment, { hasRecruitThreshold: false }),
    loggedIn: true,
  });
  await open('DistributionApply');
  await screen.findByText('立即加入');
  // Changes the backend after the form has loaded, so the app learns of the other application when
  // the button is pressed.
  Object.assign(accounts[0] ?? {}, { distributor: { status: 'AUDITING' } });
  await press('立即加入');
  await screen.findByText('审核中');
});

test('shows the reason for another rejection after a lost response', async () => {
  const { accounts } = await renderApp({ loggedIn: true, prepare: refuse });
  await open('DistributionApply');
  // Months count from zero, so 7 is August. The form needs a well-formed number here, or it
  // wouldn't be sent.
  await type('请输入身份证号', identityNumber(new Date(1992, 7, 15), 3));
  await press(/我已阅读/);
  watch('/apply/create', { lost: true });
  await press('立即加入');
  await screen.findByText('查看进度');
  // The account was already rejected before, so the status alone can't show that the answer is
  // new. The different reason proves that the screen doesn't repeat the old one.
  Object.assign(accounts[0]?.distributor ?? {}, { status: 'DISAPPROVE', reason: '姓名有误' });
  await press('查看进度');
  await screen.findByText('姓名有误');
});

test('informs frozen distributors, and lets active ones invite friends', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin, , zhou] }) =>
      Object.assign(lin ?? {}, {
        distributor: { ...zhou?.distributor, status: 'DISABLED' },
        ownShop: zhou?.ownShop,
      }),
  });
  await open('DistributionApply');
  await screen.findByText('您的分销员权限已冻结');
  await open('DistributionProfile');
  await screen.findByText('您的分销员权限已冻结');
  Object.assign(accounts[0]?.distributor ?? {}, { status: 'ENABLED' });
  // Leaves the profile and returns to it, since the change of status happened behind the open
  // screen.
  await open('Activity', { path: '/distribution/recruit' });
  await act(async () => NavigationService.pop());
  await screen.findByText('银羽分销员');
  const url = 'https://app.korvana.test/invite-certification?memberId=88001001';
  const invitation = new URLSearchParams({ memberName: '林晓航', memberId: '88001001', qrUrl: url });
  // The poster request must carry these parameters, encoded and in this order. Encoding leaves no
  // special characters in the pattern but dots, which match themselves too.
  const drawn = watch(new RegExp(`share-img/generate.*${invitation}`));
  await press('邀请扫码');
  await screen.findByText('请选择邀请方式');
  // The poster must load first.
  await pressUntil('微信好友', () =>
    expect(standIns.socialSharing.shared[0]).toMatchObject({ shareType: 'image', url }),
  );
  // The button may be pressed several times while the poster loads, yet the poster is requested
  // once.
  expect(drawn).toHaveLength(1);
});

test.each(['DistributionAudit', 'DistributionProfile'] as const)(
  'a review that ended meanwhile shows on return to the app: %s',
  async name => {
    const { accounts } = await renderApp({
      prepare: ({ accounts: [lin] }) => Object.assign(lin ?? {}, { distributor: { status: 'AUDITING' } }),
      loggedIn: true,
    });
    await open(name);
    await screen.findByText('审核中');
    Object.assign(accounts[0] ?? {}, { distributor: { status: 'DISAPPROVE' } });
    // No navigation happens between the change and this step, so the return to the app itself must
    // reload the status.
    await returnToApp();
    await screen.findByText('审核失败');
  },
);
