import type { CurrentUser, DistributorInfo, MemberProfile } from '@/services/types/account';
import type { AppConfig, AppVersionInfo, HotWord, StartUpAdvertisement } from '@/services/types/app';
import type { InvoiceTitle, SavedAddress } from '@/services/types/basic';
import type { UserOperation } from '@/services/types/item';
import type { PointRecord } from '@/services/types/member';
import { createPeople } from './seed/account/people';
import type { Letter } from './seed/content/letters';
import { createItems, type MallItem } from './seed/mall/items';

export interface Account {
  user: CurrentUser & { id: number };
  member: MemberProfile & { id: number };
  distributor: DistributorInfo;
  /** MD5 digest. An account that was made by a login with an SMS code has none. */
  password?: string;
  /** When a wrong password was tried. */
  wrongPasswords: number[];
  /** Kinds of the social accounts that log in as this one. */
  socialAccounts: string[];
  /** What the member's level depends on. */
  experience: number;
  pointRecords: PointMovement[];
  addresses: SavedAddress[];
  invoices: InvoiceTitle[];
  letters: Letter[];
  /** Items viewed and saved, posts liked. The newest is the first. */
  operations: Operation[];
  cartCount: number;
  orderStats: { displayOrderStatus: string; quantity: number }[];
}

/** Points earned or spent. */
export interface PointMovement extends PointRecord {
  operateTypeDict: 'UP' | 'DOWN';
}

export interface Operation extends UserOperation {
  id: number;
  targetId: number;
  updatedAt: number;
}

export interface SmsMessage {
  mobile: string;
  code: string;
  /** In milliseconds. A code is good for one answer. */
  validUntil: number;
}

/** What solves a captcha: the letters to type, or how far to slide the piece. */
export type CaptchaSolution = { text: string } | { locationX: number };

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
  /** The newest is the last. */
  sms: SmsMessage[];
  /** By the token of the captcha. The newest is the last. */
  captchas: Map<string, CaptchaSolution>;
  /** Token to what it proves: a solved puzzle, or the mobile number that was verified. */
  proofs: Map<string, string>;
  items: MallItem[];
  /** Pictures by their name in the image store. */
  uploads: Map<string, File>;
  /** What only its owner may look at, by the owner's id and the file's name: "1001/upload-7.png". */
  privateUploads: Map<string, File>;
  /** The last id that was given away. */
  lastId: number;
}

export const nextId = (world: World) => ++world.lastId;

/** A fresh world: the same for every start and every test. */
export function createWorld(): World {
  return {
    mood: { delay: 0, failing: '' },
    appConfig: {
      theme: 'default',
      openGrayMode: false,
      showFloatingBalloon: false,
      floatingBalloonUrl: 'ONLINECHAT',
      openEnglish: 'on',
      oldSystemFeedbackUrl: '/pages/feedback',
      privacyId: 4009,
      cookiesId: 6010,
      registrationId: 6011,
      destroyAccountId: 6012,
    },
    appVersion: {},
    advertisement: { image: '/pictures/advertisement/launch.png', url: '/flight-search' },
    hotWords: [
      { type: 'PREPOSITION', key: '特价机票' },
      ...['三亚', '丽江', '行李额', '盲盒飞行家', '机上餐食', '贵宾室'].map(key => ({
        type: 'HOT_WORD',
        key,
      })),
    ],
    accounts: createPeople(),
    sessions: new Map(),
    sms: [],
    captchas: new Map(),
    proofs: new Map(),
    items: createItems(),
    uploads: new Map(),
    privateUploads: new Map(),
    lastId: 100_000,
  };
}
