import { createHash } from 'node:crypto';
import type { CurrentUser } from '@/services/types/account';
import type { DistrictEntry, InvoiceTitle, SavedAddress } from '@/services/types/basic';
import type { DesktopLoginProgress } from '@/services/types/user';

interface SmsMessage {
  /** In the format of `numberOf`. */
  mobile: string;
  code: string;
  /** In milliseconds. Each code can be used once. */
  validUntil: number;
}

/** Solution of a captcha: the letters to type or the position of the piece. */
export type CaptchaSolution = { text: string } | { locationX: number };

/** A desktop login that waits for confirmation on a phone. */
interface DesktopLogin extends DesktopLoginProgress {
  /** Secret of the browser that shows the code. */
  key: string;
  validUntil: number;
  /** The user who confirmed it. */
  userId?: number;
}

export interface AccountWorld {
  /** User ids by login token. */
  sessions: Map<string, number>;
  /** Newest last. */
  sms: SmsMessage[];
  /** Times of wrong codes, by mobile number. */
  wrongCodes: Map<string, number[]>;
  /** By token, newest last. */
  captchas: Map<string, CaptchaSolution>;
  /** What a token proves: a solved puzzle or a verified mobile number. */
  proofs: Map<string, string>;
  /** By the id in the QR code. */
  desktopLogins: Map<string, DesktopLogin>;
}

export interface UserAccount {
  user: CurrentUser & { id: number };
  /** MD5 hash. Accounts created by an SMS login have none. */
  password?: string;
  /** Times of wrong passwords. */
  wrongPasswords: number[];
  /** Types of linked social accounts. */
  socialAccounts: string[];
  addresses: SavedAddress[];
  invoices: InvoiceTitle[];
}

export const digest = (text: string) => createHash('md5').update(text).digest('hex');

const region = (...levels: [id: number, name: string][]): DistrictEntry[] =>
  levels.map(([id, name], index) => ({ id, code: String(id).slice(0, 9), level: index + 1, name }));

export const account = {
  world: (): AccountWorld => ({
    sessions: new Map(),
    sms: [],
    wrongCodes: new Map(),
    captchas: new Map(),
    proofs: new Map(),
    desktopLogins: new Map(),
  }),

  newUser: (id: number, mobile: string, prefix: string): UserAccount => ({
    user: { id, username: `korvana_${id}`, nickname: `旅客${mobile.slice(-4)}`, mobile, prefix },
    wrongPasswords: [],
    socialAccounts: [],
    addresses: [],
    invoices: [],
  }),

  lin: ({ user }: UserAccount): Partial<UserAccount> => ({
    user: { ...user, nickname: '晓航', userDetail: { birthday: '1992-05-18', gender: 2 } },
    password: digest('Korvana2026'),
    socialAccounts: ['wechat'],
    addresses: [
      {
        id: 40001,
        type: 'bbc',
        isDefault: false,
        receiverName: '林晓航',
        receiverPhone: user.mobile,
        districtList: region(
          [110000, '北京市'],
          [110100, '北京市'],
          [110105, '朝阳区'],
          [11010500100, '建外街道'],
        ),
        detail: '光华路 9 号世贸天阶 A 座 12 层 1206 室，工作日请送到公司前台，周末请放在一层大堂的快递柜',
      },
      {
        id: 40002,
        type: 'bbc',
        isDefault: true,
        receiverName: '林建国',
        receiverPhone: '13708710268',
        districtList: region(
          [530000, '云南省'],
          [530100, '昆明市'],
          [530102, '五华区'],
          [53010200100, '华山街道'],
        ),
        detail: '翠湖东路 18 号 3 单元 402 室',
      },
      {
        id: 40003,
        type: 'o2o',
        isDefault: false,
        receiverName: '林晓航',
        receiverPhone: user.mobile,
        districtList: region([530000, '云南省'], [530100, '昆明市'], [530111, '官渡区']),
        poi: '昆明长水国际机场',
        detail: '到达层 3 号门',
        addressLatitude: 25.1019,
        addressLongitude: 102.9291,
      },
    ],
    invoices: [
      { id: 41001, isDefault: true, invoiceType: 'GENERAL', titleType: 'PERSONAL', title: '林晓航' },
      {
        id: 41002,
        isDefault: false,
        invoiceType: 'GENERAL',
        titleType: 'COMPANY',
        company: '昆明云栖国际文化旅游传播股份有限公司五华分公司',
        taxpayerCode: '91530102MA6K3X5T8Q',
        regAddress: '昆明市五华区人民中路 36 号',
        regPhone: '0871-63120086',
        regBankName: '滇池银行股份有限公司昆明翠湖支行',
        regBankAccount: '5301021000886620',
      },
    ],
  }),
};
