import type { ImageRequireSource } from 'react-native';
import type { MessageDescriptor } from '@/i18n/intl';
import type { ScreenLoader } from '@/platform/lazy-screen';
import { themes } from '@/utils/theme';
import { screensInPreparation } from './screens-in-preparation';

/** One screen: its code, loaded when it is first shown, and its URL path. */
export interface RouteConfig {
  screen: ScreenLoader;
  /** ":name" stands for any one segment, which reaches the screen as the parameter of that name. */
  path: string;
}
export interface RouteRecord extends RouteConfig {
  routeName: string;
}
export interface TabConfig extends RouteConfig {
  tabBarImage: ImageRequireSource;
  tabBarImageFill: ImageRequireSource;
  title?: string | MessageDescriptor;
}
export interface TabRecord extends TabConfig {
  routeName: string;
}

const inPreparation: ScreenLoader = () => import('@/pages/in-preparation');
// Tabs of both tab bars.
const homePage: ScreenLoader = async () => require('@/pages/home'); // comes with the app: nearly every start shows it
const userCenterPage: ScreenLoader = () => import('@/pages/user-center');

const home = { id: 'member.basic.homePage', defaultMessage: '首页' };
const my = { id: 'member.basic.my', defaultMessage: '我的' };

const pictures = {
  home: {
    tabBarImage: require('@/images/tab/home.png'),
    tabBarImageFill: require('@/images/tab/home-fill.png'),
  },
  trip: {
    tabBarImage: require('@/images/tab/trip.png'),
    tabBarImageFill: require('@/images/tab/trip-fill.png'),
  },
  market: {
    tabBarImage: require('@/images/tab/market.png'),
    tabBarImageFill: require('@/images/tab/market-fill.png'),
  },
  member: {
    tabBarImage: require('@/images/tab/member.png'),
    tabBarImageFill: require('@/images/tab/member-fill.png'),
  },
  account: {
    tabBarImage: require('@/images/tab/account.png'),
    tabBarImageFill: require('@/images/tab/account-fill.png'),
  },
  category: {
    tabBarImage: require('@/images/tab/category.png'),
    tabBarImageFill: require('@/images/tab/category-fill.png'),
  },
  content: {
    tabBarImage: require('@/images/tab/content.png'),
    tabBarImageFill: require('@/images/tab/content-fill.png'),
  },
  cart: {
    tabBarImage: require('@/images/tab/cart.png'),
    tabBarImageFill: require('@/images/tab/cart-fill.png'),
  },
};

export const basicRouterConfig = {
  Main: {
    Home: { path: 'index', screen: homePage, ...pictures.home, title: home },
    Trip: {
      path: 'trip',
      screen: inPreparation,
      ...pictures.trip,
      title: { id: 'app.tab.trip', defaultMessage: '行程' },
    },
    Market: {
      path: 'market',
      screen: inPreparation,
      ...pictures.market,
      title: { id: 'app.tab.market', defaultMessage: '好物' },
    },
    MemberCenter: {
      path: 'member-center/home',
      screen: inPreparation,
      ...pictures.member,
      title: { id: 'app.tab.member', defaultMessage: '会员' },
    },
    UserCenter: {
      path: 'buyer/index',
      screen: userCenterPage,
      ...pictures.account,
      title: my,
    },
  } satisfies Record<string, TabConfig>,

  AliasMain: {
    AliasHome: {
      path: ':businessType/index',
      screen: homePage,
      ...pictures.home,
      title: home,
    },
    AliasCategory: {
      path: ':businessType/category',
      screen: inPreparation,
      ...pictures.category,
      title: { id: 'member.basic.classification', defaultMessage: '分类' },
    },
    AliasContent: { path: ':businessType/content', screen: inPreparation, ...pictures.content },
    AliasTabCart: { path: ':businessType/buyer/tab-cart', screen: inPreparation, ...pictures.cart },
    AliasUserCenter: {
      path: ':businessType/buyer/index',
      screen: userCenterPage,
      ...pictures.account,
      title: my,
    },
  } satisfies Record<string, TabConfig>,

  Auth: {
    Login: { path: 'login', screen: () => import('@/pages/login') },
    BindAccount: { path: 'account/bind', screen: () => import('@/pages/bind-account') },
    ForgetPassword: { path: 'forget-password', screen: () => import('@/pages/forget-password') },
    WechatLogin: { path: 'wechat_mp_higo', screen: () => import('@/pages/wechat-login') },
  } satisfies Record<string, RouteConfig>,

  mainTabsConfig: {
    tabBarOptions: {
      headerShown: false,
      tabBarActiveTintColor: themes.$primaryColorBlue,
      tabBarInactiveTintColor: themes.$colorTextNote,
    },
  },
};

/** Else the page in preparation would show in place of the screen. */
type NotInPreparation = { [Name in keyof typeof screensInPreparation]?: never };

const builtScreens = {
  // Start-up
  Guide: { path: 'guide', screen: () => import('@/pages/guide') },
  Upgrade: { path: 'upgrade', screen: () => import('@/pages/upgrade') },
  Advertisement: { path: 'advertisement', screen: () => import('@/pages/advertisement') },
  MpUrlScheme: { path: 'mp-url-scheme', screen: () => import('@/pages/mp-url-scheme') },
  // Addresses
  AddressManage: { path: 'address/manage', screen: () => import('@/pages/address-manage') },
  SelectAddress: { path: 'address/select', screen: () => import('@/pages/address-manage') },
  CreateAddress: { path: 'address/create', screen: () => import('@/pages/address-create') },
  PoiMapPicker: { path: 'poi/map-picker', screen: () => import('@/pages/poi-map-picker') },
  // The user's own records
  InvoiceList: { path: 'invoice/manage', screen: () => import('@/pages/invoice-list') },
  InvoiceCreate: { path: 'invoice/create', screen: () => import('@/pages/invoice-create') },
  UserInfo: { path: 'buyer/profile', screen: () => import('@/pages/user-info') },
  BrowseRecord: { path: 'buyer/history', screen: () => import('@/pages/browse-record') },
  MyCollection: { path: 'buyer/collection', screen: () => import('@/pages/my-collection') },
  // Settings
  UserSetting: { path: 'account/setting', screen: () => import('@/pages/user-setting') },
  UpdateName: { path: 'account/update-name', screen: () => import('@/pages/update-name') },
  UpdatePhone: { path: 'account/update-phone', screen: () => import('@/pages/update-phone') },
  UpdatePassword: { path: 'account/update-password', screen: () => import('@/pages/update-password') },
  DestroyAccount: { path: 'account/destroy', screen: () => import('@/pages/destroy-account') },
  AppSetting: { path: 'app/setting', screen: () => import('@/pages/app-setting') },
  About: { path: 'about', screen: () => import('@/pages/about') },
  Cancellation: { path: 'cancellation', screen: () => import('@/pages/cancellation') },
  RiskConsent: { path: 'risk-consent', screen: () => import('@/pages/risk-consent') },
  Signature: { path: 'signature', screen: () => import('@/pages/signature') },
  // Web pages
  WebPage: { path: 'web-page', screen: () => import('@/pages/web-page') },
  WebPageLandscape: { path: 'web-page-landscape', screen: () => import('@/pages/web-page-landscape') },
  Activity: { path: 'activity', screen: () => import('@/pages/activity') },
  Article: { path: 'article', screen: () => import('@/pages/article') },
  TestWebViewSDK: { path: 'test-webview-sdk', screen: () => import('@/pages/test-inner-page') },
  Test: { path: 'test', screen: () => import('@/pages/test') },
  TestPage: { path: 'test-page', screen: () => import('@/pages/test-page') },
} satisfies Record<string, RouteConfig> & NotInPreparation;

export const businessRouter: Record<string, RouteConfig> = {
  ...builtScreens,
  ...Object.fromEntries(
    Object.entries(screensInPreparation).map(([name, path]) => [name, { path, screen: inPreparation }]),
  ),
};

export function convertRouteToArray<Config extends RouteConfig>(group: Record<string, Config>) {
  return Object.entries(group).map(([routeName, config]) => ({ ...config, routeName }));
}
export function convertToLinkConfig(records: RouteRecord[]): Record<string, { path: string }> {
  return Object.fromEntries(records.map(({ routeName, path }) => [routeName, { path }]));
}

export const mainRouterArray: TabRecord[] = convertRouteToArray<TabConfig>(basicRouterConfig.Main);
export const aliasMainRouterArray: TabRecord[] = convertRouteToArray<TabConfig>(basicRouterConfig.AliasMain);
export const authRouterArray: RouteRecord[] = convertRouteToArray<RouteConfig>(basicRouterConfig.Auth);
export const businessRouterArray: RouteRecord[] = convertRouteToArray(businessRouter);

export const mainLinkConfig = convertToLinkConfig(mainRouterArray);
export const aliasMainLinkConfig = convertToLinkConfig(aliasMainRouterArray);
export const authLinkConfig = convertToLinkConfig(authRouterArray);

type Screens = Record<string, { path?: string; screens?: Record<string, { path: string }> }>;

/** The URL paths of the whole app. The tabs and the login screens stand at the top of the URL space too. */
export const linkConfig: { screens: Screens } = {
  screens: {
    Main: { screens: mainLinkConfig },
    Auth: { screens: authLinkConfig },
    AliasMain: { screens: aliasMainLinkConfig },
    ...convertToLinkConfig(businessRouterArray),
  },
};
