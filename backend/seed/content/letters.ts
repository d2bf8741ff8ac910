/*
 * Creates the messages of an inbox: a welcome for a new account, a prepared history for another,
 * and single messages about likes, comments and replies. They all pass through `letter`, which
 * packs text, target screen and placeholder values into a JSON string per language. `numbered`
 * then gives a finished list its ids, whereas a message from `letterOf` has none yet, so its
 * caller has to supply one. Times are counted back from the moment of creation, so a history looks
 * equally recent whenever it is created.
 */
import type { StationLetter } from '@/services/types/basic';
import { HOUR } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import { dayIn } from '../china-time';
import { groundServices } from '../flights/operations';
import type { Post } from './posts';

export interface Letter extends StationLetter {
  /**
   * Unique only within one list, as `numbered` starts at 1 on each call.
   */
  id: number;
  updatedAt: number;
  /** Id of the group. */
  typeId: number;
  /** "COMMENT", "LIKE" and "OFFICIAL" are about the user's posts. */
  businessType: string;
}

/**
 * The ids are what `typeId` in a letter refers to; `letterOf` relies on 4 being the community
 * group.
 */
export const LETTER_GROUPS = [
  { id: 1, name: '航班动态', icon: '/pictures/icons/flight.svg', english: { name: 'Flights' } },
  { id: 2, name: '会员服务', icon: '/pictures/icons/member.svg', english: { name: 'Membership' } },
  { id: 3, name: '优惠活动', icon: '/pictures/icons/offer.svg', english: { name: 'Offers' } },
  { id: 4, name: '社区互动', icon: '/pictures/icons/community.svg', english: { name: 'Community' } },
];

/**
 * Has to be readonly: the titles in EVENTS are readonly tuples because of `as const`, and a
 * mutable tuple type wouldn't accept them.
 */
type Words = readonly [chinese: string, english: string];

interface Notice {
  typeId: number;
  businessType?: string;
  hoursAgo?: number;
  title: Words;
  text: Words;
  /** Screen that it opens. */
  relatedUrl?: string;
  image?: string;
  /** Values of the placeholders in the text. */
  values?: Record<string, string>;
  isRead?: boolean;
}

/**
 * Without `hoursAgo` the letter dates from now, as in `letterOf`. Fractions work: 4.9 means 4
 * hours and 54 minutes ago, just after the comment of 5 hours ago that it announces.
 */
function letter({
  typeId,
  businessType = 'NOTICE',
  hoursAgo = 0,
  title,
  text,
  relatedUrl,
  image,
  values = {},
  isRead = false,
}: Notice): Omit<Letter, 'id'> {
  // Turns { NICK_NAME: '山风' } into [{ occupyName: 'NICK_NAME', value: '山风' }]. Without values the
  // list is empty, not absent.
  const noticeTemplateMapping = Object.entries(values).map(([occupyName, value]) => ({ occupyName, value }));
  // Runs once per language; only the text differs, so both versions share the link and the
  // placeholder values. JSON.stringify leaves out an undefined `relatedUrl`, so a letter without a
  // target has no such key.
  const contentIn = (content: string) =>
    JSON.stringify({ businessType, noticeTemplate: { content, relatedUrl, noticeTemplateMapping } });
  return bilingual(
    {
      typeId,
      businessType,
      title: title[0],
      image,
      isRead,
      updatedAt: Date.now() - hoursAgo * HOUR,
      content: contentIn(text[0]),
    },
    { title: title[1], content: contentIn(text[1]) },
  );
}

/**
 * Either field may be missing; `letterOf` then fills in an empty string, because `values` takes
 * only strings.
 */
interface Person {
  nickname?: string;
  avatar?: string;
}

/** Events of a post that its author or a commenter is notified of. */
const EVENTS = {
  like: { businessType: 'LIKE', title: ['有人喜欢您的笔记', 'Somebody likes your post'] },
  comment: { businessType: 'COMMENT', title: ['收到一条评论', 'A comment on your post'] },
  reply: { businessType: 'COMMENT', title: ['收到一条回复', 'An answer to your comment'] },
} as const;

/** Creates the message about a like or comment. */
export const letterOf = (
  event: keyof typeof EVENTS,
  { id, title = '', headImageUrl = '', english }: Post,
  { nickname = '', avatar = '' }: Person,
  text: Words = [`喜欢了您的笔记《${title}》`, `Liked your post “${english?.title ?? title}”`],
) =>
  letter({
    ...EVENTS[event],
    typeId: 4,
    text,
    values: { POST_ID: String(id), POST_IMAGE: headImageUrl, NICK_NAME: nickname, AVATAR: avatar },
  });

/**
 * Numbers by position and doesn't sort, so the caller's order counts: in a list with the newest
 * first, the newest gets id 1. In `createLetters` the age of the gate change varies with the time
 * of day. If dayIn(-2) is the day before yesterday in China, it lies between about 30 and 54
 * hours, so the letter still fits between those of 28 and 96 hours.
 */
const numbered = (...letters: Omit<Letter, 'id'>[]): Letter[] =>
  letters.map((each, index) => ({ id: index + 1, ...each }));

export const createWelcome = (): Letter[] =>
  numbered(
    letter({
      typeId: 2,
      title: ['欢迎加入 Korvana', 'Welcome to Korvana'],
      text: [
        '您已成为普卡会员。完成实名认证后即可累积积分、享受会员价。',
        'You’re now a Classic member. Verify your identity to earn points and get member prices.',
      ],
      relatedUrl: '/user/certification',
    }),
  );

/**
 * Shared by the letters about this one post. The id also occurs in the link to its comments, and
 * the title is written out below instead of being read from the post as in `letterOf`, so a change
 * has to be made in each place.
 */
const post = { POST_ID: '70012', POST_IMAGE: '/pictures/posts/coffee-croissant.webp' };
const COFFEE = ['在普洱，喝一杯刚烘好的咖啡', 'Coffee in Pu’er'];

/** Returns the gate of Lin's last flight. */
const lastGate = () => groundServices(`QZ5917.${dayIn(-2)}`).boardingGate;

/** Newest first. */
export const createLetters = (): Letter[] =>
  numbered(
    letter({
      typeId: 1,
      hoursAgo: 2,
      title: ['值机提醒', 'Check-in is open'],
      text: [
        '您预订的 QZ5802 昆明长水—北京大兴 已开放网上值机，起飞前 45 分钟截止办理。',
        'You can check in for QZ5802 from Kunming to Beijing Daxing until 45 minutes before departure.',
      ],
      relatedUrl: '/trip',
    }),
    letter({
      typeId: 4,
      hoursAgo: 4.9,
      title: ['您的笔记正在热议', 'People are talking about your post'],
      text: [`《${COFFEE[0]}》有新的评论，去和大家聊聊`, `“${COFFEE[1]}” has new comments. Join in`],
      relatedUrl: '/article-comment/70012?ownerId=1001',
    }),
    letter({
      typeId: 4,
      businessType: 'COMMENT',
      hoursAgo: 5,
      title: EVENTS.comment.title,
      text: [
        '请问这家庄园需要提前预约吗？下个月正好要去普洱。',
        'Do I have to book at this estate? I am off to Pu’er next month.',
      ],
      values: { ...post, NICK_NAME: '嘉树' },
    }),
    letter({
      typeId: 3,
      hoursAgo: 20,
      title: ['商城满500减60', '¥60 off in the mall'],
      text: [
        '<p>满500元可用的优惠券限时领取，<b>每位会员限领一张</b>，领券后请在&ldquo;我的优惠券&rdquo;中查看。</p>',
        '<p>Get a coupon for orders of ¥500 or more while the offer lasts. <b>One coupon per member.</b>&nbsp;Find it under &ldquo;My coupons&rdquo;.</p>',
      ],
      image: '/pictures/items/suitcase.svg',
      relatedUrl: '/coupons/center',
    }),
    letter({
      typeId: 4,
      businessType: 'LIKE',
      hoursAgo: 26,
      title: EVENTS.like.title,
      text: [`喜欢了您的笔记《${COFFEE[0]}》`, `Liked your post “${COFFEE[1]}”`],
      values: { ...post, NICK_NAME: '山风', AVATAR: '/pictures/posts/snow-mountain.webp' },
    }),
    letter({
      typeId: 2,
      hoursAgo: 28,
      title: ['积分到账', 'Points for your flight'],
      text: [
        'QZ5917 丽江三义—昆明长水 的积分已到账，可在商城抵扣使用。',
        'Your points for QZ5917 from Lijiang to Kunming are here. You can use them in the mall.',
      ],
      relatedUrl: '/member-center/points-record',
      isRead: true,
    }),
    letter({
      typeId: 1,
      // Two hours before departure.
      hoursAgo: (Date.now() - Date.parse(`${dayIn(-2)}T17:40+08:00`)) / HOUR,
      title: ['登机口变更', 'Gate change'],
      text: [
        `您乘坐的 QZ5917 登机口变更为 ${lastGate()}，请留意机场广播。`,
        `QZ5917 now leaves from gate ${lastGate()}. Please listen for announcements.`,
      ],
      relatedUrl: '/trip',
      isRead: true,
    }),
    letter({
      typeId: 4,
      businessType: 'OFFICIAL',
      hoursAgo: 4 * 24,
      title: ['笔记入选精选', 'Your post was featured'],
      text: [
        `您的笔记《${COFFEE[0]}》已入选本周精选，奖励 200 积分。`,
        `“${COFFEE[1]}” is one of this week’s best posts. Here are 200 points for you.`,
      ],
      values: { ...post, NICK_NAME: 'Korvana' },
      isRead: true,
    }),
    letter({
      typeId: 2,
      hoursAgo: 75 * 24,
      title: ['恭喜升级为银卡会员', 'You’re now a Silver member'],
      text: [
        '您的成长值已达到 6,000，即日起享受额外行李与优选座位等礼遇。',
        'Your growth value has reached 6,000. Enjoy extra baggage and preferred seats.',
      ],
      relatedUrl: '/member-center/mine-rights',
      isRead: true,
    }),
  );
