import type { NavigateParams, Shape } from '@/app/shell/route-params';
import type { RouteName, RouteParams } from '@/platform/navigation';
import { themes } from '@/utils/theme';
import type { RouteConfig, RouteRecord } from './route';
import { accountRoutes, authRoutes } from './routes/account';
import { contentRoutes } from './routes/content';
import { couponsRoutes } from './routes/coupons';
import { distributionRoutes } from './routes/distribution';
import { flightsRoutes } from './routes/flights';
import { mallRoutes } from './routes/mall';
import { memberRoutes } from './routes/member';
import { ordersRoutes } from './routes/orders';
import { paymentRoutes } from './routes/payment';
import { startRoutes } from './routes/start';
import { aliasMainTabs, mainTabs, tabsRoutes } from './routes/tabs';
import { ticketsRoutes } from './routes/tickets';
import { tripsRoutes } from './routes/trips';
import { webRoutes } from './routes/web';

/** The screens of the root stack. */
export const businessRouter = {
  ...startRoutes,
  ...accountRoutes,
  ...tabsRoutes,
  ...flightsRoutes,
  ...paymentRoutes,
  ...ticketsRoutes,
  ...tripsRoutes,
  ...memberRoutes,
  ...mallRoutes,
  ...ordersRoutes,
  ...couponsRoutes,
  ...distributionRoutes,
  ...contentRoutes,
  ...webRoutes,
};

export const basicRouterConfig = {
  Main: mainTabs,
  AliasMain: aliasMainTabs,
  Auth: authRoutes,
  mainTabsConfig: {
    tabBarOptions: {
      headerShown: false,
      tabBarActiveTintColor: themes.$primaryColorBlue,
      tabBarInactiveTintColor: themes.$colorTextNote,
    },
  },
};

type AllRoutes = typeof businessRouter & typeof mainTabs & typeof aliasMainTabs & typeof authRoutes;
/** Derives a screen's parameters from its exported `params`. Without them it takes none. */
type ParamsOf<Route> = Route extends { screen: () => Promise<{ params: infer Readers extends Shape }> }
  ? NavigateParams<Readers>
  : Record<string, never>;
type Navigators = Record<'Main' | 'AliasMain' | 'Auth', RouteParams>;
declare module '@/platform/navigation' {
  interface Routes extends Navigators, ScreenParams {}
}
type ScreenParams = { [Name in keyof AllRoutes]: ParamsOf<AllRoutes[Name]> };

export function convertRouteToArray<Config extends RouteConfig>(group: Record<string, Config>) {
  return Object.entries(group).map(([routeName, config]) => ({
    ...config,
    routeName: routeName as RouteName,
  }));
}
export function convertToLinkConfig(records: RouteRecord[]): Record<string, Pick<RouteConfig, 'path'>> {
  return Object.fromEntries(records.map(({ routeName, path }) => [routeName, { path }]));
}

export const mainRouterArray = convertRouteToArray(mainTabs);
export const aliasMainRouterArray = convertRouteToArray(aliasMainTabs);
export const authRouterArray = convertRouteToArray(authRoutes);
export const businessRouterArray = convertRouteToArray(businessRouter);

export const routeRecords: RouteRecord[] = [
  ...mainRouterArray,
  ...aliasMainRouterArray,
  ...authRouterArray,
  ...businessRouterArray,
];

export const mainLinkConfig = convertToLinkConfig(mainRouterArray);
export const aliasMainLinkConfig = convertToLinkConfig(aliasMainRouterArray);
export const authLinkConfig = convertToLinkConfig(authRouterArray);

type Screens = Record<string, { path?: string; screens?: Record<string, { path: string }> }>;

/** The URL paths of all screens. */
export const linkConfig: { screens: Screens } = {
  screens: {
    Main: { screens: mainLinkConfig },
    Auth: { screens: authLinkConfig },
    AliasMain: { screens: aliasMainLinkConfig },
    ...convertToLinkConfig(businessRouterArray),
  },
};
