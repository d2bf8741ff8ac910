import { emptyToUndefined } from '@/services/empty-to-undefined';
import type { RequestOptions } from '@/services/request';
import type { CurrentUser, DistributorInfo, MemberLevel, MemberProfile } from '@/services/types/account';
import type { AppVersionInfo, HotWord } from '@/services/types/app';
import type { Airport, FlightCity } from '@/services/types/flight/areas';
import type { LocationRecord } from '@/utils/location';
import { reportMember } from './member-report';

/**
 * The user's data from the back end, and lasting choices of the user. Missing items are undefined. To pass data from one
 * screen to another, use route parameters instead.
 */
export interface CommonData {
  user: CurrentUser;
  memberInfo: MemberProfile & { currentLevel?: MemberLevel };
  distributorInfo: DistributorInfo;
  cartCount: number;
  orderStats: { displayOrderStatus: string; quantity: number }[];
  searchCommonWords: { defaultWord: string; hotWords: string[] };
  appUpdate: AppVersionInfo;

  autoPosition: LocationRecord | null;
  changedPosition: LocationRecord | null;
  routeController: { showAuth: boolean };
  cityData: { org: FlightCity; dst: FlightCity };
  airportData: { org: Airport; dst: Airport };
}

export interface CommonDataItem<Name extends keyof CommonData = keyof CommonData> {
  name: Name;
  /** Path of the request. Items without one are only set by screens. */
  url?: string;
  options?: RequestOptions;
  /** Requested at start and on every screen except these. */
  excludeRoute?: string[];
  /** Requested when one of these screens opens. Ignored if `excludeRoute` is set. */
  includeRoute?: string[];
  handleData?(answer: unknown): CommonData[Name] | Promise<CommonData[Name]>;
  /** Returns the item's value after a failure. Without it the item keeps its value. */
  onError?(error: unknown): CommonData[Name] | undefined;
  initialData?: CommonData[Name] | (() => CommonData[Name] | Promise<CommonData[Name]>);
  cache?: boolean;
}

type AnyItem = { [Name in keyof CommonData]: CommonDataItem<Name> }[keyof CommonData];

const BEFORE_THE_APP = ['Auth', 'Activity', 'Guide', 'Privacy', 'Advertisement'];
const asRecord = <Value extends object>(answer: unknown) => (emptyToUndefined(answer) ?? {}) as Value;

const remoteItems: AnyItem[] = [
  {
    name: 'user',
    url: '/api/user/web/current-user',
    excludeRoute: BEFORE_THE_APP,
    handleData: asRecord,
  },
  {
    name: 'memberInfo',
    url: '/api/member/web/profile/get',
    options: { method: 'POST', kind: 'readOnly', data: {} },
    excludeRoute: BEFORE_THE_APP,
    handleData(answer) {
      const profile = asRecord<MemberProfile>(answer);
      reportMember(profile);
      const currentLevel = profile.levelList?.find(level => level.levelStatusDict === 'ENABLED') ?? {};
      return { ...profile, currentLevel };
    },
  },
  {
    name: 'distributorInfo',
    url: '/api/distribute/distributor/detail',
    excludeRoute: ['ItemDetail'],
    handleData: asRecord,
  },
  {
    name: 'cartCount',
    url: '/api/trade/cart/count',
    options: { method: 'POST', kind: 'readOnly', data: {} },
    handleData: answer => (answer as number | undefined) ?? 0,
    onError: () => undefined,
  },
  {
    name: 'orderStats',
    url: '/api/trade/order/status/count',
    options: { method: 'POST', kind: 'readOnly', data: {} },
    onError: () => undefined,
  },
  {
    name: 'searchCommonWords',
    url: '/api/item/search/hot-word',
    options: {
      method: 'POST',
      kind: 'readOnly',
      data: { pageNo: 1, pageSize: 10, key: '', status: 'ENABLE' },
    },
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

/** Initial values of the items that only screens set. */
const choices = {
  autoPosition: null,
  changedPosition: null,
  routeController: { showAuth: true },
  cityData: {
    org: { cityCode: 'BJS', cityCName: '北京', countryCode: 'CN' },
    dst: { cityCode: 'SHA', cityCName: '上海', countryCode: 'CN' },
  },
  airportData: {
    org: { airportCode: 'PKX', cityCode: 'BJS', cityName: '北京', airportName: '北京大兴' },
    dst: { airportCode: 'SHA', cityCode: 'SHA', cityName: '上海', airportName: '上海虹桥' },
  },
} satisfies Partial<CommonData>;

const localItems = Object.entries(choices).map(([name, initialData]) => ({ name, initialData }));

export const commonDataItems = [...remoteItems, ...localItems];
