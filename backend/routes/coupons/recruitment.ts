import type { Context } from 'hono';
import type { SignUpPlayInfo } from '@/services/types/sign-up';
import { type Backend, pageOf } from '../../answers';
import { checkPicture } from '../../check-picture';
import { Refusal } from '../../refusal';
import {
  AIRLINES_CODE,
  createRecruitment,
  inviteCodeOf,
  RECRUITMENT,
  SIGN_UP_FORM,
  type SignUpEntry,
  toSignUpRecord,
} from '../../seed/coupons/recruitment';
import { movePoints } from '../../seed/member/points';
import { type Account, nextId } from '../../world';

/** Maximum number of friends that earn points. */
const MOST_REWARDS = 10;

/** Counts friends who signed up twice only once. */
const countFriends = (signUps: SignUpEntry[]) =>
  new Set(signUps.map(({ userId, id }) => userId ?? `guest ${id}`)).size;

const UPLOADS: unknown[] = ['IMAGE_UPLOADER', 'VIDEO_UPLOADER'];
const isUpload = (id: string) =>
  SIGN_UP_FORM.some(({ formId, textType }) => formId === id && UPLOADS.includes(textType));

/** A picture is an address, a video an object with an address. */
function checkUpload(upload: unknown, c: Context) {
  if (!upload) return upload;
  if (typeof upload === 'string') return checkPicture(upload, c);
  return { ...upload, url: checkPicture(String((upload as { url?: string }).url), c) };
}

/** Members invite friends, who fill in a form. The inviter reviews it. */
export function recruitmentRoutes({ answer, answerUser, world }: Backend) {
  function checkPlay(playInstanceId: unknown) {
    if (Number(playInstanceId) !== RECRUITMENT.playInstanceId)
      throw new Refusal('play.missing', '活动不存在或已结束', 'This campaign has ended');
  }
  function checkMember({ member }: Account) {
    if (member.verifyStatus === 'SUCCESS') return;
    throw new Refusal(
      'JoinMarketingPlay.Lottery.OwnerNotVerifyMember',
      '当前活动只能认证会员才能参与',
      'This campaign is for verified members',
    );
  }
  /** The inviter must exist and can't be the user. */
  function checkInviter({ user }: Account, inviteCode?: string) {
    const isKnown =
      !inviteCode ||
      inviteCode === AIRLINES_CODE ||
      world.accounts.some(each => inviteCodeOf(each.user.id) === inviteCode);
    if (!isKnown)
      throw new Refusal(
        'play.inviter',
        '邀请码无效，请向邀请您的好友确认',
        'Nobody has this invitation code. Please ask your friend for it.',
      );
    if (inviteCode !== inviteCodeOf(user.id)) return;
    throw new Refusal(
      'play.own',
      '这是您自己的邀请，请发给好友',
      'This is your own invitation. Please send it to a friend.',
    );
  }
  const signUpsOf = ({ user }: Account) => world.signUps.filter(({ userId }) => userId === user.id);
  const invitedBy = ({ user }: Account) =>
    world.signUps.filter(({ inviteCode }) => inviteCode === inviteCodeOf(user.id));

  answer('POST /api/marketing/web/play/detail', ({ payload }) => {
    checkPlay(payload.id);
    return createRecruitment();
  });
  answer('POST /api/marketing/web/play/form/detail', ({ payload }) => {
    checkPlay(payload.playInstanceId);
    return { signUpFormInfo: SIGN_UP_FORM };
  });

  answerUser('POST /api/marketing/web/play/shareLink', ({ account, payload }) => {
    checkPlay(payload.playInstanceId);
    checkMember(account);
    return { result: JSON.stringify({ inviteCode: inviteCodeOf(account.user.id) }) };
  });
  answerUser('POST /api/marketing/web/play/validate', ({ account, payload }) => {
    checkPlay(payload.playInstanceId);
    checkMember(account);
    checkInviter(account, JSON.parse(payload.playInfo).inviteCode);
    return true;
  });
  answerUser('POST /api/marketing/web/play/recruitSignUp', ({ account, payload, c }) => {
    checkPlay(payload.playInstanceId);
    checkMember(account);
    const { formSubmitParams, inviteCode }: SignUpPlayInfo = JSON.parse(payload.playInfo);
    checkInviter(account, inviteCode);
    const answerTo = (id: string) => formSubmitParams.find(({ formId }) => formId === id)?.submitValue[0];
    if (SIGN_UP_FORM.some(({ formId, ifMust }) => ifMust && !answerTo(formId)))
      throw new Refusal('play.form', '请填写所有必填项', 'Please answer all questions marked with a star');
    world.signUps.unshift({
      id: nextId(world),
      userId: account.user.id,
      inviteCode,
      memberName: String(answerTo('name')),
      createdAt: Date.now(),
      answers: formSubmitParams.map(({ formId, submitValue }) => ({
        formId,
        submitValue: isUpload(formId) ? submitValue.map(upload => checkUpload(upload, c)) : submitValue,
      })),
    });
    return true;
  });

  answerUser('POST /api/marketing/web/interactive/recruitSignUp/record/paging', ({ account, payload }) =>
    pageOf(signUpsOf(account).map(toSignUpRecord), payload),
  );
  answerUser('POST /api/marketing/web/interactive/recruitSignUp/record/bind/paging', ({ account, payload }) =>
    pageOf(invitedBy(account).map(toSignUpRecord), payload),
  );
  answerUser('POST /api/marketing/web/interactive/recruitSignUp/record/bind/count', ({ account }) => ({
    value: countFriends(invitedBy(account)),
  }));

  function review(account: Account, id: number, verdict: 'COMPLETED' | 'AUDIT_FAIL') {
    const entry = invitedBy(account).find(each => each.id === id);
    if (!entry || toSignUpRecord(entry).status !== 'WAIT_AUDIT')
      throw new Refusal('play.reviewed', '该报名已审核', 'This form has already been reviewed');
    const countPassed = () => countFriends(invitedBy(account).filter(each => each.verdict === 'COMPLETED'));
    const before = countPassed();
    entry.verdict = verdict;
    if (countPassed() > before && before < MOST_REWARDS) movePoints(account, 500, '招募活动奖励');
    return true;
  }
  answerUser('POST /api/marketing/web/interactive/recruitSignUp/verify/pass', ({ account, payload }) =>
    review(account, payload.value, 'COMPLETED'),
  );
  answerUser('POST /api/marketing/web/interactive/recruitSignUp/verify/reject', ({ account, payload }) =>
    review(account, payload.value, 'AUDIT_FAIL'),
  );

  answer('POST /api/member/campaign/access', () => {
    const { visits } = world;
    visits.todayPeople++;
    visits.totalPeople++;
    return visits;
  });
}
