import { answerOrNothing } from '@/services/answer-or-nothing';
import type { RequestOptions } from '@/services/request';
import type { CurrentUser, DistributorInfo, MemberLevel, MemberProfile } from '@/services/types/account';
import type { AppVersionInfo, HotWord } from '@/services/types/app';
import type { InvoiceTitle } from '@/services/types/basic';
import type { Airport, FlightCity } from '@/services/types/flight';
import type { LocationRecord } from '@/utils/location';
import { reportMember } from './member-report';

type Fields = Record<string, unknown>;

/** Everything that screens share, by name. A name without a value reads as nothing. */
export interface CommonData {
  user: CurrentUser;
  memberInfo: MemberProfile & { currentLevel?: MemberLevel };
  distributorInfo: DistributorInfo;
  cartCount: number;
  orderStats: { displayOrderStatus: string; quantity: number }[];
  searchCommonWords: { defaultWord: string; hotWords: string[] };
  appUpdate: AppVersionInfo;

  /** What the mall's order confirmation is to confirm, and what the user chose for it on other screens. */
  preOrderCommonData: PreOrderChoices | null;
  cardCommonData: Fields | null;
  giftCommonData: Fields | null;
  autoPosition: LocationRecord | null;
  changedPosition: LocationRecord | null;
  routeController: { showAuth: boolean };
  doorToDoorSelectedAd: Fields | null;
  contentAreaArticleInfo: Fields | null;
  ugcStagedComment: Fields;
  cityData: { org: FlightCity; dst: FlightCity };
  airportData: { org: Airport; dst: Airport };
  flightStore: Fields;
  priceCalendarGo: unknown[];
  priceCalendarBack: unknown[];
  brands: { goBrand: unknown[]; backBrand: unknown[] };
  onePriceSeats: { goSeatList: unknown[]; backSeatList: unknown[] };
  fillinOrderCommonData: Fields;
  ancilInfo: { flightProducts: unknown[]; orderProducts: unknown[] };
  flightDetail: Fields;
  /** Reload flags: an action sets one, the screen that must reload sets it back. */
  needRefresh: boolean;
  needListRefresh: boolean;
  needSelectedPassengersRefresh: boolean;
  popModalClose: boolean;
  footStatistics: { commentCount?: number; replyCommentCount?: number };
}

export interface PreOrderChoices extends Fields {
  /** By shop. Null for a shop whose order needs no invoice. */
  selectedInvoices?: Record<string, InvoiceTitle | null>;
}

export interface CommonDataItem<Name extends keyof CommonData = keyof CommonData> {
  name: Name;
  /** Back-end address. An item without one is only ever set by screens. */
  url?: string;
  options?: RequestOptions;
  /** Requested at start, and on every screen but these. */
  excludeRoute?: string[];
  /** Requested when one of these screens is reached. Ignored beside `excludeRoute`. */
  includeRoute?: string[];
  handleData?(answer: unknown): CommonData[Name] | Promise<CommonData[Name]>;
  /** What the item holds after a failure. Without it the item stays as it was. */
  onError?(error: unknown): CommonData[Name] | undefined;
  initialData?: CommonData[Name] | (() => CommonData[Name] | Promise<CommonData[Name]>);
  cache?: boolean;
}

type AnyItem = { [Name in keyof CommonData]: CommonDataItem<Name> }[keyof CommonData];

const BEFORE_THE_APP = ['Auth', 'Activity', 'Guide', 'Privacy', 'Advertisement'];
/** The first screen waits for these, so they give up early. */
const AT_START: RequestOptions = { timeout: 5_000 };
const asRecord = <Value extends object>(answer: unknown) => (answerOrNothing(answer) ?? {}) as Value;

const remoteItems: AnyItem[] = [
  {
    name: 'user',
    url: '/api/user/web/current-user',
    options: AT_START,
    excludeRoute: BEFORE_THE_APP,
    handleData: asRecord,
    onError: () => ({}),
  },
  {
    name: 'memberInfo',
    url: '/api/member/web/profile/get',
    options: { ...AT_START, method: 'POST', data: {} },
    excludeRoute: BEFORE_THE_APP,
    handleData(answer) {
      const profile = asRecord<MemberProfile>(answer);
      reportMember(profile);
      const currentLevel = profile.levelList?.find(level => level.levelStatusDict === 'ENABLED') ?? {};
      return { ...profile, currentLevel };
    },
    onError: () => ({}),
  },
  {
    name: 'distributorInfo',
    url: '/api/distribute/distributor/detail',
    options: AT_START,
    excludeRoute: ['ItemDetail'],
    handleData: asRecord,
    onError: () => ({}),
  },
  {
    name: 'cartCount',
    url: '/api/trade/cart/count',
    options: { method: 'POST', data: {} },
    handleData: answer => answerOrNothing(answer as number) ?? 0,
    onError: () => undefined,
  },
  {
    name: 'orderStats',
    url: '/api/trade/order/status/count',
    options: { method: 'POST', data: {} },
    handleData: answer => answerOrNothing(answer as CommonData['orderStats']) ?? [],
    onError: () => undefined,
  },
  {
    name: 'searchCommonWords',
    url: '/api/item/search/hot-word',
    options: { method: 'POST', data: { pageNo: 1, pageSize: 10, key: '', status: 'ENABLE' } },
    includeRoute: [],
    initialData: { hotWords: [], defaultWord: '' },
    handleData(answer) {
      const words = (answer as { data?: HotWord[] } | undefined)?.data ?? [];
      return {
        defaultWord: words.findLast(word => word.type === 'PREPOSITION')?.key ?? '',
        hotWords: words
          .filter(word => word.type === 'HOT_WORD')
          .map(word => word.key)
          .slice(0, 10),
      };
    },
  },
];

const localItems: AnyItem[] = [
  { name: 'preOrderCommonData', initialData: null },
  { name: 'cardCommonData', initialData: null },
  { name: 'giftCommonData', initialData: null },
  { name: 'autoPosition', initialData: null },
  { name: 'changedPosition', initialData: null },
  { name: 'routeController', initialData: { showAuth: true } },
  { name: 'doorToDoorSelectedAd', initialData: null },
  { name: 'contentAreaArticleInfo', initialData: null },
  { name: 'ugcStagedComment', initialData: {} },
  {
    name: 'cityData',
    initialData: {
      org: { cityCode: 'BJS', cityCName: '北京', countryCode: 'CN' },
      dst: { cityCode: 'SHA', cityCName: '上海', countryCode: 'CN' },
    },
  },
  {
    name: 'airportData',
    initialData: {
      org: { airportCode: 'PKX', cityCode: 'BJS', cityName: '北京', airportName: '北京大兴' },
      dst: { airportCode: 'SHA', cityCode: 'SHA', cityName: '上海', airportName: '上海虹桥' },
    },
  },
  {
    name: 'flightStore',
    initialData: { queryParams: {}, flightList: { goJourney: [], backJourney: [] }, loading: false },
  },
  { name: 'priceCalendarGo', initialData: [] },
  { name: 'priceCalendarBack', initialData: [] },
  { name: 'brands', initialData: { goBrand: [], backBrand: [] } },
  { name: 'onePriceSeats', initialData: { goSeatList: [], backSeatList: [] } },
  { name: 'fillinOrderCommonData', initialData: {} },
  { name: 'ancilInfo', initialData: { flightProducts: [], orderProducts: [] } },
  { name: 'flightDetail', initialData: {} },
  { name: 'needRefresh', initialData: false },
  { name: 'needListRefresh', initialData: false },
  { name: 'needSelectedPassengersRefresh', initialData: false },
  { name: 'popModalClose', initialData: false },
];

export const commonDataItems: AnyItem[] = [...remoteItems, ...localItems];
