import { createHash } from 'node:crypto';
import type { DistrictEntry } from '@/services/types/basic';
import type { Account, PointMovement } from '../../world';
import { createLetters, createWelcome } from '../content/letters';

const HOUR = 3600_000;
const DAY = 24 * HOUR;

export const digest = (text: string) => createHash('md5').update(text).digest('hex');

/** What the first login with a mobile number creates. */
export function createAccount(id: number, mobile: string, prefix = '86'): Account {
  return {
    user: { id, username: `korvana_${id}`, nickname: `旅客${mobile.slice(-4)}`, mobile, prefix },
    member: {
      id: 88_000_000 + id,
      userId: id,
      memberMobile: mobile,
      memberCode: `KV${88_000_000 + id}`,
      verifyStatus: 'UNVERIFIED',
      pointAccount: { pointTypeId: 1, availableAmt: 0 },
      plusMemberRecordList: [],
      isPaid: false,
      retailFormatId: 1,
    },
    distributor: {},
    wrongPasswords: [],
    socialAccounts: [],
    experience: 0,
    pointRecords: [],
    addresses: [],
    invoices: [],
    letters: createWelcome(),
    operations: [],
    cartCount: 0,
    orderStats: [],
  };
}

const region = (...levels: [id: number, name: string][]): DistrictEntry[] =>
  levels.map(([id, name], index) => ({ id, code: String(id).slice(0, 9), level: index + 1, name }));

const points = (transDetailReason: string, amount: number, daysAgo: number): PointMovement => ({
  id: 90_000 + daysAgo,
  operateTypeDict: amount > 0 ? 'UP' : 'DOWN',
  transDetailReason,
  totalAmt: Math.abs(amount),
  tradeDate: Date.now() - daysAgo * DAY,
  expireDate: Date.now() + (730 - daysAgo) * DAY,
  transDetailStatusDict: 'EFFECTIVE',
});

const operation = (id: number, targetId: number, opType: string, hoursAgo: number) => ({
  id,
  targetId,
  targetType: 'ITEM',
  opType,
  updatedAt: Date.now() - hoursAgo * HOUR,
});

function createLin(): Account {
  const mobile = '13900001001';
  const account = createAccount(1001, mobile);
  const viewed = [30001, 30005, 30007, 30011, 30003, 30012, 30010, 30009, 30004, 30006, 30002, 30008];
  return {
    ...account,
    user: { ...account.user, nickname: '晓航', userDetail: { birthday: '1992-05-18', gender: 2 } },
    member: {
      ...account.member,
      memberName: '林晓航',
      memberGenderDict: 'FEMALE',
      memberBirthdayDate: new Date(1992, 4, 18).getTime(),
      verifyStatus: 'SUCCESS',
      memberVerifyDO: { userName: '林晓航', verifyStatus: 'SUCCESS' },
      pointAccount: { pointTypeId: 1, availableAmt: 12_860 },
    },
    password: digest('Korvana2026'),
    socialAccounts: ['wechat'],
    experience: 8_420,
    pointRecords: [
      points('KV5917 丽江—昆明 飞行累积', 860, 2),
      points('商城购物抵扣', -2_000, 9),
      points('KV5918 昆明—丽江 飞行累积', 860, 12),
      points('精选笔记奖励', 200, 30),
      points('KV5802 昆明—北京 飞行累积', 2_140, 46),
      points('兑换贵宾休息室', -3_500, 60),
      points('银卡会员升级礼', 5_000, 75),
      points('KV6021 昆明—三亚 飞行累积', 1_480, 710),
    ],
    addresses: [
      {
        id: 40001,
        type: 'bbc',
        isDefault: false,
        receiverName: '林晓航',
        receiverPhone: mobile,
        districtList: region(
          [110000, '北京市'],
          [110100, '北京市'],
          [110105, '朝阳区'],
          [11010500100, '建外街道'],
        ),
        detail: '光华路 9 号世贸天阶 A 座 1206',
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
        receiverPhone: mobile,
        districtList: [],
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
        company: '昆明云栖文化传播有限公司',
        taxpayerCode: '91530102MA6K3X5T8Q',
        regAddress: '昆明市五华区人民中路 36 号',
        regPhone: '0871-63120086',
      },
    ],
    letters: createLetters(),
    operations: [
      ...viewed.map((item, index) => operation(50_001 + index, item, 'LOOK', 1 + index * 7)),
      ...[30004, 30001, 30012, 30006].map((item, index) =>
        operation(50_101 + index, item, 'FAVORITES', 12 + index * 40),
      ),
    ],
    cartCount: 3,
    orderStats: [{ displayOrderStatus: 'PENDING_PAY', quantity: 1 }],
  };
}

/** The first is who is logged in when a journey asks for nobody else. */
export function createPeople(): Account[] {
  const chen = createAccount(1002, '13900001002');
  return [createLin(), { ...chen, user: { ...chen.user, nickname: '嘉树' } }];
}
