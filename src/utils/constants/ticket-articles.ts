import type { MessageDescriptor } from '@/i18n/intl';

/** An article's title and the app setting that contains its id. */
export type SettingArticle = [setting: string, title: MessageDescriptor];

export const BATTERIES: SettingArticle = [
  'ldcwxpxzId',
  { id: 'flights.protocol.batteries', defaultMessage: '锂电池及危险品安全须知' },
];

/** Terms that apply to every ticket of the airline, however it was obtained. */
export const TICKET_ARTICLES: SettingArticle[] = [
  BATTERIES,
  ['wsgpxzId', { id: 'flights.protocol.online', defaultMessage: '网上购票须知' }],
  ['bxtkId', { id: 'flights.protocol.insurance', defaultMessage: '保险条款' }],
  ['jfsygzId', { id: 'flights.protocol.points', defaultMessage: '积分使用规则' }],
  ['krvgnyjId', { id: 'flights.protocol.domesticFares', defaultMessage: 'Korvana（国内）运价使用规则' }],
  ['krvgjyjId', { id: 'flights.protocol.internationalFares', defaultMessage: 'Korvana（国际）运价使用规则' }],
  ['csczgdId', { id: 'flights.protocol.overbooking', defaultMessage: '超售处置规定' }],
  ['jsywyjyaId', { id: 'flights.protocol.delays', defaultMessage: '机上延误应急预案' }],
];
