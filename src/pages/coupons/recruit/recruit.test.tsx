/*
 * Plays the sign-up campaign through the rendered app and a test back end. The tests act through
 * visible texts and labels, then check the screens as well as the records in world. Helpers that
 * refuse, lose, hold back, rewrite or watch requests select them by a part of the path, and must
 * be set up before the step that sends the request. Some return a function that lets the requests
 * through again.
 */
import { choosePhotos, choosePhotosFor, photoOf } from '@test/album';
import { ask, HOST, logIn } from '@test/backend';
import { expectScreen, logInAs, press, pressNth, pressTwice, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, loseRequests, REFUSAL, refuseRequests, rewrite, watch } from '@test/watch';
import { act, screen, waitFor } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { chinaDay } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';
import type { SignUpField } from '@/services/types/sign-up';

// Records the copied link.
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

/**
 * Route parameters are texts, so playInstanceId is '5301' here, while the sign-up is expected to
 * send the number 5301.
 */
const PLAY = { campaignId: '4301', playInstanceId: '5301', executeType: 'RECRUIT_SIGN_UP' };

// Follows one form from the invitation to the points. The first account invites, the second signs
// up, and the first then accepts. The steps build on each other, so their order matters.
test('a friend signs up with a member’s link, and the member reviews the form', async () => {
  const world = await renderApp({
    loggedIn: true,
    // The second account signs up later, and uncertified users would be turned away.
    prepare({ accounts: [, chen] }) {
      if (chen) chen.member.verifyStatus = 'SUCCESS';
    },
  });
  const [lin, chen] = world.accounts;
  // Must come before the page opens, because the page requests the link by itself. The failure
  // brings up the button for another attempt, which has to work once requests are allowed again.
  const allowInvitations = refuseRequests('play/shareLink');
  await open('SignUpRecruit', PLAY);
  await screen.findByText('重新获取二维码');
  allowInvitations();
  await press('重新获取二维码');
  await press('复制链接邀请好友');
  // The friend opens exactly what was copied, so this also checks that the link contains the
  // campaign and the inviter's code.
  const link = String(jest.mocked(setStringAsync).mock.lastCall?.[0]);

  await logIn(chen?.user.mobile);
  await open({ path: link });
  await expectScreen('SignUpRecruitShare', { ...PLAY, inviteCode: 'KV1001' });
  await press('立即报名');
  await type('与证件一致', '陈嘉树');
  // Only seven of the eleven digits, so that submitting brings up the message for this field.
  await type('11位手机号', '1380013');
  await press('提交');
  await screen.findByText('请填写11位手机号');
  await type('11位手机号', '13800138000');
  await press('31–50岁');
  // The second press on the seats clears the first one. Two topics remain, which the back end
  // receives as 'route' and 'lounge'.
  for (const topic of [/座椅/, '新航线', /座椅/, '贵宾室']) await press(topic);
  // Confirming the picker without a change selects today in China, as the expected day below
  // shows.
  await press(/最早可出行/);
  await press('确定');
  // Uses the left half of the fifth star: 5 - 0.5.
  await press('4.5星');
  const sent = watch<{ playInfo: string }>('play/recruitSignUp', {
    // Lists another sign-up above this one, with another inviter.
    change(answer) {
      const [own] = world.signUps;
      const other = { id: 2, inviteCode: 'KORVANA', verdict: 'AUDIT_FAIL' } as const;
      if (own) world.signUps.unshift({ ...own, ...other, answers: [] });
      return answer;
    },
  });
  await pressUntil('提交', () => expect(screen.queryByText('报名成功')).toBeTruthy());
  // playInfo is JSON inside the request. Spreading it beside the other fields lets one comparison
  // cover both, and the single entry shows that the form was sent once.
  expect(sent.map(({ playInfo, ...play }) => ({ ...play, ...JSON.parse(playInfo) }))).toEqual([
    {
      campaignId: '4301',
      playInstanceId: 5301,
      executeType: 'RECRUIT_SIGN_UP',
      formGroup: 'SIGN_UP',
      inviteCode: 'KV1001',
      formSubmitParams: expect.any(Array),
    },
  ]);
  await expectScreen('SignUpRecruitSignupList', { ...PLAY, inviteCode: 'KV1001' });
  await press(/待审核/);
  await screen.findByText('陈嘉树');
  // Skips the sign-up that the change above has put first.
  const [, signUp] = world.signUps;
  expect(signUp).toMatchObject({ userId: chen?.user.id, inviteCode: 'KV1001' });
  // Compares by formId, so the order of the fields doesn't matter. Values are lists even for
  // single answers. The day is midnight in China as a UTC time: 00:00 on the 2nd is 16:00 on the
  // 1st.
  expect(
    Object.fromEntries(signUp?.answers.map(({ formId, submitValue }) => [formId, submitValue]) ?? []),
  ).toEqual({
    name: ['陈嘉树'],
    mobile: ['13800138000'],
    age: ['B'],
    topics: ['route', 'lounge'],
    day: [new Date(`${chinaDay()}T00:00+08:00`).toISOString()],
    rating: [4.5],
    // Fields without input.
    city: [''],
    about: [''],
    pictures: [''],
    video: [''],
  });

  await logIn(lin?.user.mobile);
  // The balance before the acceptance, for comparison with the later ones.
  const { availableAmt: points = 0 } = lin?.member.pointAccount ?? {};
  // The form to accept isn't the first one.
  world.signUps.reverse();
  // Sends the telephone number as a number instead of a text, and the form must still show it.
  rewrite('record/bind/paging', (_, value) => (value === '13800138000' ? Number(value) : value));
  await open('SignUpRecruit', PLAY);
  await press('邀请记录');
  await expectScreen('SignUpRecruitInviteList', PLAY);
  await screen.findByText('3 人');
  await press(/陈嘉树/);
  await screen.findByText('13800138000');
  // The form lists the topics that weren't chosen too, so both states are checked.
  expect(screen.getByRole('checkbox', { name: '新航线' })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: '新餐食' })).not.toBeChecked();
  // A refused acceptance must show the back end's message and leave the status alone. The count of
  // accepted sign-ups therefore stays at 1 and rises to 2 only after the next press.
  const accept = refuseRequests('verify/pass');
  await press('通过');
  await screen.findByText(REFUSAL);
  accept();
  // The other one was accepted before.
  expect(screen.getAllByText('审核通过')).toHaveLength(1);
  await pressUntil('通过', () => expect(screen.getAllByText('审核通过')).toHaveLength(2));
  expect(signUp?.verdict).toBe('COMPLETED');
  expect(lin?.member.pointAccount?.availableAmt).toBe(points + 500);
  // Asks the back end directly, without the buttons: an accepted sign-up can't be rejected
  // afterwards. For a refusal, ask returns the error code.
  expect(await ask('/api/marketing/web/interactive/recruitSignUp/verify/reject', { value: signUp?.id })).toBe(
    'play.reviewed',
  );

  await press(/何雨桐/);
  // Searches world at each call, so that the wait below sees the new verdict.
  const verdictOf = (name: string) => world.signUps.find(({ memberName }) => memberName === name)?.verdict;
  await pressUntil('拒绝', () => expect(verdictOf('何雨桐')).toBe('AUDIT_FAIL'));
  // A reviewed form can't be reviewed again.
  await screen.findByText('审核失败');
  await press(/何雨桐/);
  await screen.findByText('13700002002');
  expect(screen.queryByText('通过')).toBeNull();

  // Another sign-up earns no more points.
  if (signUp) world.signUps.unshift({ ...signUp, id: 1, verdict: undefined });
  // The copy has the same user and inviter but no verdict, so the back end accepts it. The balance
  // still stays at 500 above the start.
  expect(await ask('/api/marketing/web/interactive/recruitSignUp/verify/pass', { value: 1 })).toBe(true);
  expect(lin?.member.pointAccount?.availableAmt).toBe(points + 500);
});

test('users can’t invite themselves, and a lost response doesn’t cause a second sign-up', async () => {
  const world = await renderApp({ loggedIn: true });
  const [lin] = world.accounts;
  // An empty form is enough, because the inviter's own code is refused before the answers matter.
  const playInfo = JSON.stringify({ inviteCode: 'KV1001', formSubmitParams: [] });
  // Both requests must refuse: the check before the form, and the sign-up itself for those who get
  // past the check.
  expect(await ask('/api/marketing/web/play/validate', { ...PLAY, playInfo })).toBe('play.own');
  expect(await ask('/api/marketing/web/play/recruitSignUp', { ...PLAY, playInfo })).toBe('play.own');

  await open('SignUpRecruitShare', { ...PLAY, inviteCode: 'KV1001' });
  await press('立即报名');
  await screen.findByText('这是您自己的邀请，请发给好友');
  await expectScreen('SignUpRecruitShare');

  // Uses another inviter's code, because the user's own would be refused.
  await open('SignUpRecruitForm', { ...PLAY, inviteCode: 'KORVANA' });
  await type('与证件一致', '林晓');
  await type('11位手机号', '13900001001');
  await press('18–30岁');
  await press(/最早可出行/);
  await press('确定');
  // The first attempt doesn't reach the back end, so looking for the record must end with the
  // request to submit again.
  const reconnect = loseRequests('/play/recruitSignUp');
  await press('提交');
  await press('查看报名记录');
  await screen.findByText('未提交成功，请重新提交');
  reconnect();
  // Waits until the first offer to view the records has gone. Otherwise the later press could find
  // the old button.
  await waitFor(() => expect(screen.queryByText('查看报名记录')).toBeNull());
  // Now the back end stores the sign-up and only its response is lost. Two quick presses must
  // still send one request, and the user must find the stored record in the list.
  const sent = watch('/play/recruitSignUp', { lost: true });
  await pressTwice('提交');
  await press('查看报名记录');
  await expectScreen('SignUpRecruitSignupList');
  expect(sent).toHaveLength(1);
  expect(world.signUps.filter(({ userId }) => userId === lin?.user.id)).toHaveLength(1);
  await screen.findByText('待审核');
  // Covers the list with another page while the verdict changes. Going back must fetch the list
  // again, or it would still show the old status.
  await open('PointsRecordPage');
  Object.assign(world.signUps[0] ?? {}, { verdict: 'COMPLETED' });
  await act(async () => NavigationService.goBack());
  await screen.findByText('审核通过');
});

test('shows default answers, rejects blank ones, and waits for pictures to upload', async () => {
  const world = await renderApp({ loggedIn: true });
  const pictures = ['snow-mountain', 'window-sunset'].map(name => `${HOST}/pictures/posts/${name}.webp`);
  // Changes to the form's fields by formId. The topics use the ASCII semicolon and the pictures
  // the full-width one, so both separators are covered.
  const changes: Record<string, Partial<SignUpField>> = {
    topics: { defaultValue: 'route;lounge' },
    pictures: { defaultValue: pictures.join('；') },
    video: { defaultValue: `${HOST}/pictures/videos/wing-morning.mp4` },
    about: { ifMust: true },
  };
  // Passes all values of the response through the function. Values without a formId, or with one
  // that has no changes, stay as they are.
  rewrite('play/form/detail', (_, value) => {
    const { formId = '' } = (value ?? {}) as Partial<SignUpField>;
    return formId in changes ? { ...(value as SignUpField), ...changes[formId] } : value;
  });
  await open('SignUpRecruitForm', { ...PLAY, inviteCode: 'KORVANA' });
  for (const name of ['新航线', '贵宾室']) await screen.findByRole('checkbox', { name, checked: true });
  // Each picture and the video.
  expect(screen.getAllByRole('button', { name: '删除' })).toHaveLength(3);
  await type('与证件一致', '林晓');
  await type('11位手机号', '13900001001');
  await press('18–30岁');
  await press(/最早可出行/);
  await press('确定');
  // Only a space and a line break: a required field must count this as empty.
  await type('说说您印象最深的一次飞行', ' \n');
  await press('提交');
  await screen.findByText('自我介绍不能为空');
  await type('说说您印象最深的一次飞行', '日照金山');
  // Removes the first of the two default pictures. With the upload, there are two again, and the
  // video makes three delete buttons.
  await pressNth('删除', 0);
  const finishUpload = holdBack('image/upload');
  await choosePhotos(photoOf('cabin.jpg'));
  await waitFor(() => expect(screen.getByRole('button', { name: '提交' })).toBeDisabled());
  await finishUpload();
  await waitFor(() => expect(screen.getAllByRole('button', { name: '删除' })).toHaveLength(3));
  await pressUntil('提交', () => expect(world.signUps[0]?.memberName).toBe('林晓'));
  const answerTo = (id: string) => world.signUps[0]?.answers.find(({ formId }) => formId === id)?.submitValue;
  // The default addresses are sent without the host. Pictures are plain texts, but the video is an
  // object with a url.
  expect(['topics', 'pictures', 'video', 'about'].map(answerTo)).toEqual([
    ['route', 'lounge'],
    ['/pictures/posts/window-sunset.webp', expect.stringMatching(/^\/pictures\/uploads\/.+\.jpg$/)],
    [{ url: '/pictures/videos/wing-morning.mp4' }],
    ['日照金山'],
  ]);
});

test('the sign-up waits for the pictures when a video has failed to upload meanwhile', async () => {
  await renderApp({ loggedIn: true });
  await open('SignUpRecruitForm', { ...PLAY, inviteCode: 'KORVANA' });
  const submit = await screen.findByRole('button', { name: '提交' });
  // The picture is still uploading when the video fails. The failure must not enable the button
  // early, as the form would then be sent without the picture.
  const finishPicture = holdBack('image/upload');
  await choosePhotos(photoOf('cabin.jpg'));
  await waitFor(() => expect(submit).toBeDisabled());
  // Waits for the menu of the first upload to close before the second one starts.
  await waitFor(() => expect(screen.queryByText('相册')).toBeNull());
  loseRequests('image/upload');
  await choosePhotosFor('上传视频', { ...photoOf('wing.mp4'), mimeType: 'video/mp4' });
  await screen.findByText(/^网络连接/);
  expect(submit).toBeDisabled();
  await finishPicture();
  // The failed video doesn't block the form once the picture is there.
  await waitFor(() => expect(submit).toBeEnabled());
});

test('offers the certification to uncertified users, and then lets them invite friends', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      if (lin) lin.member.verifyStatus = 'UNVERIFIED';
    },
  });
  await open('SignUpRecruit', PLAY);
  await screen.findByText(/当前活动只能认证会员才能参与/);
  // The certification closes at once if the user was certified on another phone meanwhile.
  Object.assign(accounts[0]?.member ?? {}, { verifyStatus: 'SUCCESS' });
  await press('去认证');
  // The invitation appears without another press, so the page must request it again after the
  // certification.
  await screen.findByText('复制链接邀请好友');
  await expectScreen('SignUpRecruit', PLAY);
});

test('visitors can read about the campaign, and must log in to sign up, also after the session has expired', async () => {
  const world = await renderApp();
  const invitation = { ...PLAY, inviteCode: 'KV1003' };
  await open('SignUpRecruitShare', invitation);
  await screen.findByText('活动说明');
  await press('立即报名');
  await expectScreen('Login');
  await logInAs(world);
  // The login must lead back to the same invitation. Without the inviter's code, the sign-up would
  // lose its inviter.
  await expectScreen('SignUpRecruitShare', invitation);
  await press('报名记录');
  await expectScreen('SignUpRecruitSignupList', invitation);
  await act(async () => NavigationService.goBack());
  await press('立即报名');
  await expectScreen('SignUpRecruitForm', invitation);
  await act(async () => NavigationService.goBack());
  // Ends the sessions in the back end only. The app learns of it from the next request, which must
  // open the login.
  world.sessions.clear();
  await pressUntil('立即报名', () => expect(NavigationService.getCurrentNav()?.name).toBe('Login'));
});
