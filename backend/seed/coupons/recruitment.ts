/*
 * Provides the campaign in which members invite friends, its sign-up form and the conversion of
 * completed forms into records. `QUESTIONS` is the common source: `SIGN_UP_FORM` is derived from
 * it for filling in, and `toAnswer` looks up the same questions to put labels on what was
 * submitted. Entries keep raw option values, and labels and status are worked out each time
 * `toSignUpRecord` runs. A change to a `formId` or an option value therefore also affects entries
 * that already exist.
 */
import type {
  RecruitPageDesign,
  SignUpCampaign,
  SignUpField,
  SignUpFormAnswer,
  SignUpFormValue,
  SignUpRecord,
} from '@/services/types/sign-up';
import { DAY } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';

/** Campaign in which members invite friends. */
export const RECRUITMENT = { campaignId: 4301, playInstanceId: 5301, executeType: 'RECRUIT_SIGN_UP' };

/** Invitation code of the airline itself. */
export const AIRLINES_CODE = 'KORVANA';

/**
 * `pageConfig` is a JSON string inside the JSON of `playConfig`, so a reader has to parse twice.
 * The design is spread after `bgColor` and can override it. Both times count from the moment of
 * the call, so the campaign always started 5 days ago and has 25 days left.
 */
const toCampaign = (design: RecruitPageDesign): SignUpCampaign => ({
  playConfig: JSON.stringify({
    pageConfig: JSON.stringify({ bgColor: '#3B57C8', ...design }),
    playConfiguration: { signUpFormData: { formGroup: 'SIGN_UP' } },
  }),
  playType: 'RECRUIT_SIGN_UP',
  playStartTime: Date.now() - 5 * DAY,
  playEndTime: Date.now() + 25 * DAY,
});

const list = (...lines: string[]) => `<ol>${lines.map(line => `<li>${line}</li>`).join('')}</ol>`;

/**
 * The suffix selects the images for a language: '-en' gives `recruit-invite-en.webp`. The
 * background is shared by both.
 */
const pictures = (language: '' | '-en') => ({
  bg: '/pictures/banners/recruit-sky.webp',
  title: `/pictures/banners/recruit-invite${language}.webp`,
  shareTitle: `/pictures/banners/recruit-join${language}.webp`,
});

/**
 * Each language gets a complete campaign because the texts sit inside the `playConfig` string,
 * where single labels can't be replaced later.
 */
export const createRecruitment = () =>
  bilingual(
    toCampaign({
      images: pictures(''),
      desc: list(
        '把二维码或链接发给好友，好友填写报名表即完成报名。',
        '您在“邀请记录”里审核好友的报名，审核通过后好友成为云端体验官。',
        '每有一位好友通过审核，您将获得500积分，最多10位。',
      ),
      shareDesc: list(
        '体验官每季度可免费试乘一次新航线，并优先品尝新餐食。',
        '请如实填写报名表，邀请人会在三天内审核。',
        '仅限 Korvana 认证会员报名，年满18周岁。',
      ),
    }),
    toCampaign({
      images: pictures('-en'),
      desc: list(
        'Send your friends the code or the link. They sign up with a short form.',
        'Review their forms under “Invitations”. Everyone you approve joins the cabin critics.',
        'You get 500 points for each friend, up to 10 friends.',
      ),
      shareDesc: list(
        'Every season, cabin critics try a new route for free and are the first to taste new meals.',
        'Please fill in the form truthfully. The friend who invited you reviews it within 3 days.',
        'For verified Korvana members aged 18 or over.',
      ),
    }),
  );

/** Value of an option with its labels. */
type Choice = [value: string, chinese: string, english: string];

/**
 * `answer` and `options` are left out because `choices` takes their place and holds the labels of
 * both languages in one list.
 */
interface Question extends Omit<SignUpField, 'answer' | 'options'> {
  english: Partial<SignUpField>;
  choices?: Choice[];
}

const QUESTIONS: Question[] = [
  {
    formId: 'name',
    name: '姓名',
    ifMust: true,
    textType: 'INPUT',
    placeholder: '与证件一致',
    tips: '请填写您的姓名',
    english: { name: 'Name', placeholder: 'As shown on your document', tips: 'Please enter your name' },
  },
  {
    formId: 'mobile',
    name: '手机号',
    ifMust: true,
    placeholder: '11位手机号',
    tips: '请填写11位手机号',
    regular: '^1\\d{10}$',
    english: { name: 'Mobile', placeholder: '11 digits', tips: 'Please enter an 11-digit mobile number' },
  },
  {
    formId: 'age',
    name: '年龄段',
    ifMust: true,
    textType: 'SINGLE_SELECT',
    choices: [
      ['A', '18–30岁', '18–30'],
      ['B', '31–50岁', '31–50'],
      ['C', '50岁以上', 'Over 50'],
    ],
    english: { name: 'Age' },
  },
  {
    formId: 'topics',
    questionDes: '想体验什么？',
    textType: 'MULTI_SELECT',
    choices: [
      ['route', '新航线', 'New routes'],
      ['meal', '新餐食', 'New meals'],
      ['seat', '座椅、小桌板与充电插座等客舱设施', 'Seats, tables, power sockets and screens'],
      ['lounge', '贵宾室', 'Lounges'],
    ],
    english: { questionDes: 'What would you like to try?' },
  },
  {
    formId: 'day',
    name: '最早可出行',
    ifMust: true,
    textType: 'DATEPICKER',
    tips: '请选择可以出行的日期',
    english: { name: 'Free from', tips: 'Please choose a day' },
  },
  {
    formId: 'city',
    name: '常住城市',
    textType: 'ADDRESS',
    placeholder: '例如：昆明',
    english: { name: 'Home town', placeholder: 'Such as Kunming' },
  },
  {
    formId: 'rating',
    name: '给我们打分',
    textType: 'RATE',
    english: { name: 'Rate us' },
  },
  {
    formId: 'about',
    name: '自我介绍',
    textType: 'TEXTAREA',
    placeholder: '说说您印象最深的一次飞行',
    english: { name: 'About you', placeholder: 'Tell us about a flight you’ll never forget' },
  },
  {
    formId: 'pictures',
    name: '旅行照片',
    textType: 'IMAGE_UPLOADER',
    english: { name: 'Travel pictures' },
  },
  {
    formId: 'video',
    name: '自我介绍视频',
    textType: 'VIDEO_UPLOADER',
    english: { name: 'A video of you' },
  },
];

/**
 * `choices` and `english` are taken off here so that they don't end up among the fields of the
 * form.
 */
export const SIGN_UP_FORM: SignUpField[] = QUESTIONS.map(({ choices, english, ...field }) => {
  if (!choices) return bilingual<SignUpField>(field, english);
  // `place` is the position in the `Choice` tuple. For age 'A', place 2 gives `answerDesc` '18–30'
  // and `answerOption` 'A'. The option value is the same in both languages, so a stored answer
  // doesn't depend on the language it was given in.
  const answers = (place: 1 | 2) =>
    choices.map(choice => ({ answerDesc: choice[place], answerOption: choice[0] }));
  return bilingual<SignUpField>({ ...field, answer: answers(1) }, { ...english, answer: answers(2) });
});

/** A completed sign-up form. */
export interface SignUpEntry {
  id: number;
  /** Undefined for users without an account here. */
  userId?: number;
  /** Code of the inviter. */
  inviteCode?: string;
  memberName: string;
  createdAt: number;
  answers: SignUpFormValue[];
  /**
   * The inviter's decision. While it is undefined, `statusOf` derives the status.
   */
  verdict?: 'COMPLETED' | 'AUDIT_FAIL';
}

/**
 * User 1001 gets 'KV1001'. The seeded sign-ups below use it to point to their inviter.
 */
export const inviteCodeOf = (userId: number) => `KV${userId}`;

/**
 * Makes every value a list, as `submitValue` requires. 'A' becomes ['A'], and ['route', 'meal']
 * stays as it is because `flat` removes the extra level.
 */
const answered = (answers: Record<string, unknown>): SignUpFormValue[] =>
  Object.entries(answers).map(([formId, value]) => ({ formId, submitValue: [value].flat() }));

/** Two friends of Lin. She still has to review one of them. */
export const createSignUps = (): SignUpEntry[] => [
  {
    id: 93_002,
    inviteCode: inviteCodeOf(1001),
    memberName: '何雨桐',
    createdAt: Date.now() - 3 * 3600_000,
    answers: answered({
      name: '何雨桐',
      mobile: '13700002002',
      age: 'A',
      topics: ['route', 'meal'],
      day: new Date(Date.now() + 9 * DAY).toISOString(),
      city: '昆明',
      rating: 4.5,
      about: '去年冬天从昆明飞丽江，落地前看见了日照金山，整个客舱都安静了。',
      pictures: ['/pictures/posts/snow-mountain.webp', '/pictures/posts/window-sunset.webp'],
      video: [{ name: 'hello.mp4', type: 'video/mp4', url: '/pictures/videos/wing-morning.mp4' }],
    }),
  },
  {
    id: 93_001,
    inviteCode: inviteCodeOf(1001),
    memberName: '阿依古丽·买买提江',
    createdAt: Date.now() - 2 * DAY,
    answers: answered({
      name: '阿依古丽·买买提江',
      mobile: '13700002001',
      age: 'B',
      topics: ['seat'],
      day: new Date(Date.now() + 20 * DAY).toISOString(),
      city: '大理',
      rating: 4,
    }),
    verdict: 'COMPLETED',
  },
];

/** Time until the airline reviews users without an inviter. */
const REVIEW = 60_000;

/**
 * The status of an entry without a verdict depends on the clock, so it can change between two
 * calls although nothing was stored.
 */
function statusOf({ verdict, inviteCode, createdAt }: SignUpEntry) {
  if (verdict) return verdict;
  // Without an invitation code, or with the airline's own, no member is there to review the entry.
  const isOurs = !inviteCode || inviteCode === AIRLINES_CODE;
  // An entry without a code waits for its first 60 seconds and then counts as completed. One with
  // 'KV1001' waits until it has a verdict, however old it is.
  return isOurs && Date.now() - createdAt > REVIEW ? 'COMPLETED' : 'WAIT_AUDIT';
}

/** Converts an answer to labels. For options it also lists all of them. */
function toAnswer({ formId, submitValue }: SignUpFormValue): SignUpFormAnswer[] {
  const question = QUESTIONS.find(each => each.formId === formId);
  // Answers to questions that no longer exist are dropped: `flatMap` in `toSignUpRecord` removes
  // the empty list.
  if (!question) return [];
  // The mobile question has no `textType`, so the default covers it. The topics question has
  // `questionDes` in place of `name`, hence the fallback in the next lines.
  const { name, questionDes, textType = 'INPUT', choices, english } = question;
  const answer = { name: name ?? questionDes, formTextType: textType, submitValue };
  const label = { name: english.name ?? english.questionDes };
  if (!choices) return [bilingual<SignUpFormAnswer>(answer, label)];
  // Filtering the choices, not the submitted values, puts labels in the order of the question and
  // ignores unknown values. ['meal', 'route'] becomes 'New routes', 'New meals'. The labels in
  // `options` are joined with '；' because one Chinese label itself contains '、'.
  const inWords = (place: 1 | 2) => ({
    submitValue: choices.filter(([value]) => submitValue.includes(value)).map(choice => choice[place]),
    attributes: JSON.stringify({ options: choices.map(choice => choice[place]).join('；') }),
  });
  // `inWords` has to come last so that its labels replace the raw `submitValue` in `answer`.
  return [bilingual<SignUpFormAnswer>({ ...answer, ...inWords(1) }, { ...label, ...inWords(2) })];
}

export const toSignUpRecord = (entry: SignUpEntry): SignUpRecord => ({
  id: entry.id,
  memberName: entry.memberName,
  createdAt: entry.createdAt,
  status: statusOf(entry),
  formResult: entry.answers.flatMap(toAnswer),
});
