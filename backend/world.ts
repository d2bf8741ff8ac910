import type { CurrentUser, DistributorInfo, MemberProfile } from '@/services/types/account';
import type { AppConfig, AppVersionInfo, HotWord, StartUpAdvertisement } from '@/services/types/app';

export interface Account {
  user: CurrentUser & { id: number };
  member: MemberProfile;
  distributor: DistributorInfo;
  cartCount: number;
  orderStats: { displayOrderStatus: string; quantity: number }[];
}

/** How the back end behaves, for looking at slow, failing and empty answers. */
export interface Mood {
  /** Milliseconds before each answer. */
  delay: number;
  /** Paths that fail, as a regular expression; the empty text lets all succeed. */
  failing: string;
}

/** Everything the stand-in back end knows. What one address changes, the others see. */
export interface World {
  mood: Mood;
  appConfig: AppConfig;
  /** The version that is offered to older apps. */
  appVersion: AppVersionInfo;
  advertisement: StartUpAdvertisement;
  hotWords: HotWord[];
  accounts: Account[];
  /** Login token to the user's id. */
  sessions: Map<string, number>;
}

const lin: Account = {
  user: {
    id: 1001,
    username: 'korvana_1001',
    nickname: '林晓航',
    mobile: '13900001001',
    prefix: '86',
    userDetail: { birthday: '1992-05-18', gender: 'FEMALE' },
  },
  member: {
    id: 88001001,
    userId: 1001,
    memberName: '林晓航',
    memberMobile: '13900001001',
    memberCode: 'KV88001001',
    memberGenderDict: 'FEMALE',
    memberBirthdayDate: '1992-05-18',
    verifyStatus: 'SUCCESS',
    levelList: [{ id: 3, levelName: '银卡会员', levelStatusDict: 'ENABLED', levelTemplate: { id: 3 } }],
    pointAccount: { pointTypeId: 1 },
    plusMemberRecordList: [],
    isPaid: false,
    retailFormatId: 1,
  },
  distributor: {},
  cartCount: 3,
  orderStats: [{ displayOrderStatus: 'PENDING_PAY', quantity: 1 }],
};

/** A fresh world: the same for every start and every test. */
export const createWorld = (): World => ({
  mood: { delay: 0, failing: '' },
  appConfig: {
    theme: 'default',
    openGrayMode: false,
    showFloatingBalloon: false,
    floatingBalloonUrl: 'ONLINECHAT',
    openEnglish: 'on',
    oldSystemFeedbackUrl: '/pages/feedback',
  },
  appVersion: {},
  advertisement: { image: '/pictures/advertisement/launch.png', url: '/flight-search' },
  hotWords: [
    { type: 'PREPOSITION', key: '特价机票' },
    ...['三亚', '丽江', '行李额', '盲盒飞行家', '机上餐食', '贵宾室'].map(key => ({ type: 'HOT_WORD', key })),
  ],
  accounts: [structuredClone(lin)],
  sessions: new Map(),
});
