/*
 * Tests the points pages against a simulated backend: claiming points for flights, the balance
 * with its locked and expiring parts, and the paged list of transactions. Tests change the
 * backend's world directly or alter single responses, then compare what the screens show with the
 * requests and the stored accounts. The helpers openService, fillInClaim and lockPoints set up the
 * states that several steps or tests share.
 */
import { BOOKING_NOTICE_IDS } from '@backend/seed/content/booking-notices';
import { expiringPoints, holdPoints } from '@backend/seed/member/points';
import type { World } from '@backend/world';
import { expectScreen, press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { answerNext, rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { DAY, MINUTE } from '@/utils/constants/durations';

/** Opens the points, and one of the services in their menu. */
async function openService(name: string) {
  // The menu belongs to the points page, so that page has to be opened first, even if it was open
  // before.
  await open('PointsRecordPage');
  await press('积分服务');
  await press(name);
}

test('missing points of a flight can be claimed, but only once', async () => {
  const world = await renderApp({
    loggedIn: true,
    prepare: () => rewrite('current-user', { prefix: '49' }),
  });
  const [lin] = world.accounts;
  const [early, paid, unpaid] = lin?.trips.past ?? [];
  // The return flight was in business class, and not the one booked first.
  if (unpaid) lin?.trips.past.push({ ...unpaid, cabin: 'C' }, { ...unpaid, status: 'E' });
  // Requests a code, sends the claim and waits for the given answer. Without a ticket number the
  // field is filled with an empty text, and without an answer a success is expected.
  const claim = async (ticket = '', answer: string | RegExp = '积分补登成功') => {
    await press('获取验证码');
    // An earlier claim may have left a message in the list, so it isn't enough that there is one:
    // the last code must still be valid.
    await waitFor(() => expect(world.sms.at(-1)?.validUntil).toBeGreaterThan(Date.now()));
    await type('短信验证码', world.sms.at(-1)?.code ?? '');
    await type('请输入客票号', ticket);
    await press('提交补登');
    await screen.findByText(answer);
  };
  await openService('积分补登');
  const codes = watch('retro/send-sms-code');
  const sent = watch('point/retro/apply');
  // The backend refuses this ticket, but the form stays open with its code. That's why the next
  // ticket is typed and submitted without calling claim again.
  await claim(early?.ticketNo, /^该客票不在补登有效期内/);
  await type('请输入客票号', unpaid?.ticketNo ?? '');
  await pressUntil('提交补登', () => screen.getByText('积分补登成功'));
  // Just one code was requested for two submissions, and both requests below carry it. A refused
  // claim therefore must not use up the code.
  expect(codes).toMatchObject([{ userMobile: '13900001001', mobilePrefix: '49' }]);
  const request = { userMobile: '13900001001', smsCode: world.sms.at(-1)?.code };
  expect(sent).toEqual([
    { ...request, ticketNumber: early?.ticketNo },
    { ...request, ticketNumber: unpaid?.ticketNo },
  ]);
  await press('确定');
  // The ticket number now belongs to three flights, the original and the two copies pushed above,
  // yet only two claims are pending: the copy with status 'E' gets none.
  expect(await screen.findAllByText('待处理')).toHaveLength(2);
  // Going back from the list of claims skips the finished form and leads to the points page.
  await act(async () => NavigationService.goBack());
  await expectScreen('PointsRecordPage');

  // Claims a ticket whose points were credited already. By now the airline has decided on both claims.
  await open('PointRetro');
  // The form reports success here as for a valid claim. That the points were credited before only
  // shows up later, as the reason in the list of claims.
  await claim(paid?.ticketNo);
  await press('继续补登');
  // Continuing empties the ticket number but keeps the mobile number, so the same claim isn't sent
  // again by accident.
  expect(screen.getByPlaceholderText('请输入客票号')).toHaveDisplayValue('');
  screen.getByDisplayValue('13900001001');
  // Moves the claims five minutes into the past, so the test needn't wait for the decision.
  for (const each of lin?.pointClaims ?? []) each.createdAt = Date.now() - 5 * MINUTE;
  // Must be read before the points page is opened, because by the time the page shows the balance,
  // the claims have been credited.
  const before = lin?.member.pointAccount?.availableAmt ?? 0;
  await open('PointsRecordPage');
  // The original flight brings its fare once and the business class copy twice. With a fare of 800
  // that would be 800 + 1600 = 2400 points, of which the 1600 appear as an entry of their own.
  const after = before + 3 * Math.round(unpaid?.fare ?? 0);
  expect(await screen.findByText(String(after))).toBeVisible();
  await screen.findByText(`+${2 * Math.round(unpaid?.fare ?? 0)}`);
  // Claims of an unknown type are shown, too.
  rewrite('/point/retro/list', { bizType: 'PARTNER_POINT' });
  await openService('积分补登记录');
  await screen.findByText('该客票的积分已发放，不能重复补登');
  // Latest first: the repeated claim, one for each flight of the other ticket, and two older claims.
  expect(screen.getAllByText(/^(成功|失败)$/).map(({ props }) => props.children)).toEqual([
    '失败',
    '成功',
    '成功',
    '成功',
    '失败',
  ]);
  // No points are due for an unknown ticket.
  expect(screen.getAllByText('应发积分：')).toHaveLength(
    lin?.pointClaims.filter(({ trip }) => trip).length ?? 0,
  );
  // Looking at the claims again must not credit them a second time, so the balance is still the
  // one calculated above.
  expect(lin?.member.pointAccount?.availableAmt).toBe(after);
});

/** Fills in the form for a flight without points. */
async function fillInClaim() {
  const world = await renderApp({ loggedIn: true });
  await open('PointRetro');
  await press('获取验证码');
  await waitFor(() => expect(world.sms.at(-1)?.validUntil).toBeGreaterThan(Date.now()));
  await type('短信验证码', world.sms.at(-1)?.code ?? '');
  // The third past trip is the one the test above calls unpaid, so a claim for it is accepted.
  await type('请输入客票号', world.accounts[0]?.trips.past[2]?.ticketNo ?? '');
  return world;
}

test('a declined claim doesn’t look like a success, and can be sent again', async () => {
  const { accounts } = await fillInClaim();
  const claims = accounts[0]?.pointClaims.length ?? 0;
  // Replaces one answer only, so the press after it reaches the backend's normal handling. The
  // request itself succeeds here, and just the data says that the claim was declined.
  answerNext('/point/retro/apply', { success: true, data: false });
  const sent = watch('/point/retro/apply');
  await press('提交补登');
  await waitFor(() => expect(sent).toHaveLength(1));
  // Exactly one more claim than before: the declined request must not have stored one as well.
  await pressUntil('提交补登', () => expect(accounts[0]?.pointClaims).toHaveLength(claims + 1));
  // Fails if there are two dialogs, one for each press.
  await screen.findByText('积分补登成功');
});

test('a claim with an empty response isn’t sent again', async () => {
  await fillInClaim();
  // The backend handles the claim, but its answer is replaced by an empty body. The app can't read
  // a result from it and has to offer the list of claims, where the pending claim shows that it
  // was received.
  watch('/point/retro/apply', { change: () => new Response('') });
  await press('提交补登');
  await press('补登记录');
  await screen.findByText('待处理');
  // Home and not the form comes next, so the claim can't be submitted again by going back.
  await act(async () => NavigationService.goBack());
  await expectScreen('Home');
});

/** Locks 860 of 12,860 points for an unpaid order. */
const lockPoints = ({ accounts: [lin] }: World) => lin && holdPoints(lin, 860, '商城购物抵扣', 'KV1');

test('shows the points that can be used apart from those locked for an unpaid order, and how many expire', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare(world) {
      lockPoints(world);
      const records = world.accounts[0]?.pointRecords ?? [];
      // Takes the last of the credited records and lets it expire in 20 days, which is within the
      // 30 days the page warns about.
      const [reward] = records.filter(({ operateTypeDict }) => operateTypeDict === 'UP').slice(-1);
      if (reward) reward.expireDate = Date.now() + 20 * DAY;
    },
  });
  // Calculated from the account, as other seeded records may expire within the 30 days too.
  const expiring = accounts[0] ? expiringPoints(accounts[0], 30) : 0;
  await open('PointsRecordPage');
  // 12,860 points less the 860 locked ones leave 12,000. The full amount must not appear on this
  // page, only in the account details opened below.
  await screen.findByText('12000');
  expect(screen.queryByText('12860')).toBeNull();
  await screen.findByText('冻结中');
  for (const amount of ['已冻结   -860', '-5000', '+770'])
    expect(screen.queryAllByText(amount)).not.toEqual([]);
  await screen.findByText(`您有${expiring}积分，将于30天内过期，请尽快使用`);
  await press('积分账户详情');
  for (const amount of ['12860', '-860', String(expiring)]) await screen.findByText(amount);
});

test.each([
  ['UP', '+500'],
  ['DOWN', '已冻结   -860'],
])('lists the points of type %s, also those of the second page', async (type, amount) => {
  await renderApp({ loggedIn: true, prepare: lockPoints });
  // With ten entries a page, a total of 20 makes the list expect a second page, however many
  // records the account has.
  rewrite('trans/detail/paging', { total: 20 });
  const asked = watch<{ operateTypeDict: object; queryParams: object }>('trans/detail/paging');
  await open('PointsRunningAccountPage', { type });
  const [first] = await screen.findAllByText(amount);
  // The event is fired on a text within the list and handled by the scrolling parent around it.
  fireEvent.scroll(first as never, { nativeEvent: { contentOffset: { x: 0, y: 800 } } });
  const query = (no: number) => ({
    operateTypeDict: { value: type },
    queryParams: { page: { no, size: 10 }, order: expect.any(Object) },
  });
  // Matching the whole array also proves the order and that no page was requested twice.
  await waitFor(() => expect(asked).toMatchObject([query(1), query(2)]));
});

test('the balance is up to date after points were spent on another screen', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('PointsRecordPage');
  await screen.findByText('12860');
  await press('积分手册');
  await expectScreen('Article', { articleId: BOOKING_NOTICE_IDS.jfsygzId });
  // Changes the account while the article covers the points page. The app isn't told, so the
  // balance only drops from 12,860 to 12,000 if the page asks again on return.
  lockPoints(world);
  await act(async () => NavigationService.goBack());
  await screen.findByText('12000');
});

test('a member who never had points sees that there are none', async () => {
  await renderApp({ loggedIn: true });
  // The backend answers without an account, which the page has to treat as zero points instead of
  // failing.
  rewrite('/point/account/query', { data: null });
  await open('PointsRecordPage');
  await press('积分账户详情');
  // The locked amount keeps its minus sign, as in '-860' above, even when it's zero.
  await screen.findByText('-0');
});

test('a claim uses the new mobile number after a change on another phone', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  await open('PointRetro');
  await screen.findByDisplayValue('13900001001');
  // Only the backend's copy of the user changes, so the form still shows the old number until it's
  // submitted.
  Object.assign(accounts[0]?.user ?? {}, { mobile: '13812345678' });
  // The code and the ticket number are made up. The claim needn't succeed, since submitting it
  // must be enough to bring the new number into the form.
  await type('短信验证码', '000000');
  await type('请输入客票号', '1');
  await press('提交补登');
  await screen.findByDisplayValue('13812345678');
});
