import type { StationLetter } from '@/services/types/basic';

export interface Letter extends StationLetter {
  id: number;
  updatedAt: number;
  /** Of the group. */
  typeId: number;
  /** "COMMENT", "LIKE" and "OFFICIAL" are about the user's posts. */
  businessType: string;
}

export const LETTER_GROUPS = [
  { id: 1, name: '航班动态', icon: '/pictures/icons/flight.svg' },
  { id: 2, name: '会员服务', icon: '/pictures/icons/member.svg' },
  { id: 3, name: '优惠活动', icon: '/pictures/icons/offer.svg' },
  { id: 4, name: '社区互动', icon: '/pictures/icons/community.svg' },
];

const HOUR = 3600_000;

interface Notice {
  typeId: number;
  businessType?: string;
  hoursAgo: number;
  title: string;
  text: string;
  /** The screen that it leads to. */
  relatedUrl?: string;
  /** Values for the placeholders that screens look up. */
  values?: Record<string, string>;
  isRead?: boolean;
}

const letter = ({
  typeId,
  businessType = 'NOTICE',
  hoursAgo,
  title,
  text,
  relatedUrl,
  values = {},
  isRead = false,
}: Notice) => ({
  typeId,
  businessType,
  title,
  isRead,
  updatedAt: Date.now() - hoursAgo * HOUR,
  content: JSON.stringify({
    businessType,
    noticeTemplate: {
      content: text,
      relatedUrl,
      noticeTemplateMapping: Object.entries(values).map(([occupyName, value]) => ({ occupyName, value })),
    },
  }),
});

const numbered = (...letters: Omit<Letter, 'id'>[]): Letter[] =>
  letters.map((each, index) => ({ id: index + 1, ...each }));

export const createWelcome = (): Letter[] =>
  numbered(
    letter({
      typeId: 2,
      hoursAgo: 0,
      title: '欢迎加入 Korvana',
      text: '您已成为普卡会员。完成实名认证后即可累积积分、享受会员价。',
      relatedUrl: '/user/certification',
    }),
  );

const post = { POST_ID: '70012', POST_IMAGE: '/pictures/posts/coffee-croissant.webp' };

/** The newest is the first. */
export const createLetters = (): Letter[] =>
  numbered(
    letter({
      typeId: 1,
      hoursAgo: 2,
      title: '值机提醒',
      text: '您预订的 QZ5802 昆明长水—北京大兴 已开放网上值机，起飞前 45 分钟截止办理。',
      relatedUrl: '/trip',
    }),
    letter({
      typeId: 4,
      businessType: 'COMMENT',
      hoursAgo: 5,
      title: '收到一条评论',
      text: '请问这家庄园需要提前预约吗？下个月正好要去普洱。',
      values: { ...post, NICK_NAME: '嘉树' },
    }),
    letter({
      typeId: 3,
      hoursAgo: 20,
      title: '三亚往返立减 200 元',
      text: '<p>暑期出行季，三亚、海口往返机票限时立减，<b>每位会员限领一张</b>。</p>',
      relatedUrl: '/coupons/center',
    }),
    letter({
      typeId: 4,
      businessType: 'LIKE',
      hoursAgo: 26,
      title: '有人喜欢您的笔记',
      text: '喜欢了您的笔记《在普洱，喝一杯刚烘好的咖啡》',
      values: { ...post, NICK_NAME: '山风' },
    }),
    letter({
      typeId: 2,
      hoursAgo: 50,
      title: '积分到账',
      text: 'QZ5917 丽江三义—昆明长水 的 860 积分已到账，可在商城抵扣使用。',
      relatedUrl: '/member-center/points-record',
      isRead: true,
    }),
    letter({
      typeId: 1,
      hoursAgo: 75,
      title: '登机口变更',
      text: '您乘坐的 QZ5917 登机口由 21 变更为 24，请留意机场广播。',
      relatedUrl: '/trip',
      isRead: true,
    }),
    letter({
      typeId: 4,
      businessType: 'OFFICIAL',
      hoursAgo: 100,
      title: '笔记入选精选',
      text: '您的笔记《在普洱，喝一杯刚烘好的咖啡》已入选本周精选，奖励 200 积分。',
      values: { ...post, NICK_NAME: 'Korvana 社区' },
      isRead: true,
    }),
    letter({
      typeId: 2,
      hoursAgo: 400,
      title: '恭喜升级为银卡会员',
      text: '您的成长值已达到 6,000，即日起享受额外行李与优选座位等礼遇。',
      relatedUrl: '/member-center/mine-rights',
      isRead: true,
    }),
  );
