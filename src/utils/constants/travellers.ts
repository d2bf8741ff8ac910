import { translate } from '@/i18n/intl';
import type { Country } from '@/services/types/traveller';
import type { CodeTable } from './code-table';

/** Passenger types. */
export const passenger: CodeTable<() => string> = {
  ADT: () => translate('flights.passenger.adult', '成人'),
  CHD: () => translate('flights.passenger.child', '儿童'),
  INF: () => translate('flights.passenger.infant', '婴儿'),
  GMJC: () => translate('flights.passenger.disabledService', '军警残'),
  CBBG: () => translate('flights.passenger.cabinBaggage', '占座行李'),
};

export const genders = {
  MALE: () => translate('flights.gender.male', '男'),
  FEMALE: () => translate('flights.gender.female', '女'),
} satisfies CodeTable<() => string>;

export type Gender = keyof typeof genders;

interface DocumentType {
  type: string;
  text: () => string;
  /** Length of the number. 1 to 100 means no limit. */
  min: number;
  max: number;
}

/** Travel documents, in display order. */
export const certificateTypes: readonly DocumentType[] = [
  { type: '01', text: () => translate('flights.document.01', '公民身份证'), min: 1, max: 100 },
  { type: '05', text: () => translate('flights.document.05', '港澳台居民居住证'), min: 18, max: 18 },
  { type: '03', text: () => translate('flights.document.03', '护照'), min: 1, max: 11 },
  { type: '27', text: () => translate('flights.document.27', '电子护照'), min: 1, max: 100 },
  { type: '02', text: () => translate('flights.document.02', '军官证'), min: 6, max: 8 },
  { type: '12', text: () => translate('flights.document.12', '文职干部证'), min: 6, max: 8 },
  { type: '13', text: () => translate('flights.document.13', '义务兵证'), min: 6, max: 8 },
  { type: '07', text: () => translate('flights.document.07', '士官证'), min: 6, max: 8 },
  { type: '14', text: () => translate('flights.document.14', '文职人员证'), min: 6, max: 8 },
  { type: '15', text: () => translate('flights.document.15', '职工证'), min: 6, max: 8 },
  { type: '16', text: () => translate('flights.document.16', '武警警官证'), min: 6, max: 8 },
  { type: '17', text: () => translate('flights.document.17', '武警士兵证'), min: 6, max: 8 },
  { type: '18', text: () => translate('flights.document.18', '海员证'), min: 9, max: 9 },
  { type: '19', text: () => translate('flights.document.19', '港澳居民来往内地通行证'), min: 1, max: 11 },
  { type: '20', text: () => translate('flights.document.20', '台湾居民来往大陆通行证'), min: 1, max: 11 },
  {
    type: '21',
    text: () => translate('flights.document.21', '外交部签发的驻华外交人员证'),
    min: 9,
    max: 9,
  },
  { type: '09', text: () => translate('flights.document.09', '外国人永久居留证'), min: 15, max: 18 },
  { type: '28', text: () => translate('flights.document.28', '外国人出入境证'), min: 9, max: 9 },
  {
    type: '22',
    text: () => translate('flights.document.22', '出生医学证明（十六周岁以下）'),
    min: 1,
    max: 100,
  },
  { type: '23', text: () => translate('flights.document.23', '户口簿（十六周岁以下）'), min: 9, max: 18 },
  { type: '24', text: () => translate('flights.document.24', '学生证（十六周岁以下）'), min: 9, max: 18 },
  {
    type: '25',
    text: () => translate('flights.document.25', '户口所在地公安机关出具的身份证明（十六周岁以下）'),
    min: 9,
    max: 18,
  },
  {
    type: '26',
    text: () => translate('flights.document.26', '民航局规定的其他有效乘机身份证件'),
    min: 1,
    max: 100,
  },
];

/** Documents that are valid for international flights. */
export const INTERNATIONAL_DOCUMENTS: readonly string[] = ['03', '27', '18', '21', '28', '26'];

export const documentName = (type?: string) =>
  certificateTypes.find(document => document.type === type)?.text() ?? '';

/** Documents that only passengers of an order can have. */
const OTHER_DOCUMENTS: CodeTable<() => string> = {
  '29': () => translate('flights.document.29', '港澳台身份证'),
  '99': () => translate('flights.document.99', '特殊身份证、无法识别证件'),
};

export const orderDocumentName = (type = '') => documentName(type) || (OTHER_DOCUMENTS[type]?.() ?? '');

/** Default issuing country of a document. */
export const DEFAULT_ISSUING_COUNTRY = { id: 10209, countryCode: 'CN', countryNameCn: '中国' };

export const countryName = ({ countryCode, countryNameCn = '' }: Country) =>
  countryCode === DEFAULT_ISSUING_COUNTRY.countryCode
    ? translate('flights.country.china', '中国')
    : countryNameCn;
