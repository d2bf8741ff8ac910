/*
 * Builds the settings of each environment from the `EXPO_PUBLIC_` variables, which are read once
 * when the module loads. `environment` expands a web address, a chat host and three chat ids into
 * a record, and the values in `rest` are spread into it unchanged. The records in `envConfigsMap`
 * have no `host`; `getEnvAsync` adds it for the chosen environment.
 */
import { type EnvironmentChoice, servingOrigin } from '@/platform/environment-registry';

export interface EnvRecord {
  /** Base URL of the web site and the back end. */
  url: string;
  host: string;
  /** Links with these prefixes open in the app. */
  prefixes: string[];
  o2oDesignHost: string;
  bbcDesignHost: string;
  pointHost: string;
  olchatUrlH5: string;
  olchatUrlApp: string;
  olchatUrlWx: string;
  /** Cookie that identifies the user on the chat pages. */
  loginCookieKey: string;
  enableTrack: boolean;
  privacyId: number;
  cookiesId: number;
  presellArticleId: number;
  straightDownArticleId: number;
  secKillArticleId: number;
  groupPurchasingArticleId: number;
}

export type EnvironmentId = 'dev' | 'test' | 'staging' | 'prod';

export const environments: (EnvironmentChoice & { id: EnvironmentId })[] = [
  { id: 'dev', name: '开发环境' },
  { id: 'test', name: '测试环境' },
  { id: 'staging', name: '预发环境' },
  { id: 'prod', name: '生产环境', default: true },
];

/** Returns a host without trailing slashes, since each path starts with one. Defaults to the origin that serves the app. */
export const hostOf = (setting = '') => setting.replace(/\/+$/, '') || servingOrigin();

/**
 * A variable that is unset gives the origin that serves the app, so `chat` takes the production
 * address only where that origin is empty too.
 */
const hosts = {
  test: hostOf(process.env.EXPO_PUBLIC_TEST_URL),
  staging: hostOf(process.env.EXPO_PUBLIC_STAGING_URL),
  prod: hostOf(process.env.EXPO_PUBLIC_PROD_URL),
  chat: hostOf(process.env.EXPO_PUBLIC_CHAT_URL) || hostOf(process.env.EXPO_PUBLIC_PROD_URL),
};

/**
 * 'h5' and 'applet' share one path and differ in `businessType`. Channel 'h5' with id 5 gives the
 * host plus "/olchat/applet/?configId=5&businessType=h5&expireTime=640000".
 */
function chatAddress(host: string, channel: 'h5' | 'app' | 'applet', configId: number) {
  const path = channel === 'app' ? '/olchat/app/' : '/olchat/applet/';
  return `${host}${path}?configId=${configId}&businessType=${channel}&expireTime=640000`;
}

interface EnvironmentOptions {
  url: string;
  chat: string;
  chatIds: { h5: number; app: number; wx: number };
  privacyId: number;
  cookiesId: number;
  loginCookieKey: string;
}

function environment({ url, chat, chatIds, ...rest }: EnvironmentOptions): Omit<EnvRecord, 'host'> {
  const designHost = url.replace(/^https?:\/\//, '');
  return {
    url,
    prefixes: [url, 'korvana://'],
    o2oDesignHost: designHost,
    bbcDesignHost: designHost,
    pointHost: url,
    olchatUrlH5: chatAddress(chat, 'h5', chatIds.h5),
    olchatUrlApp: chatAddress(chat, 'app', chatIds.app),
    olchatUrlWx: chatAddress(chat, 'applet', chatIds.wx),
    enableTrack: true,
    presellArticleId: 30003,
    straightDownArticleId: 30003,
    secKillArticleId: 30003,
    groupPurchasingArticleId: 30003,
    ...rest,
  };
}

const testChatIds = { h5: 1684676340736, app: 1682591574842, wx: 1682591600930 };

/**
 * `dev` uses the servers of `test` and differs from it in the id of the h5 chat. `staging` has its
 * own site but the chat of `test`, so its chat ids must be those of the test chat.
 */
export const envConfigsMap: Record<EnvironmentId, Omit<EnvRecord, 'host'>> = {
  dev: environment({
    url: hosts.test,
    chat: hosts.test,
    chatIds: testChatIds,
    privacyId: 4003,
    cookiesId: 4001,
    loginCookieKey: 'korvana_identify_test',
  }),
  test: environment({
    url: hosts.test,
    chat: hosts.test,
    chatIds: { ...testChatIds, h5: 1682597671834 },
    privacyId: 4003,
    cookiesId: 4001,
    loginCookieKey: 'korvana_identify_test',
  }),
  staging: environment({
    url: hosts.staging,
    chat: hosts.test,
    chatIds: testChatIds,
    privacyId: 4009,
    cookiesId: 6010,
    loginCookieKey: 'korvana_identify_uat',
  }),
  prod: environment({
    url: hosts.prod,
    chat: hosts.chat,
    chatIds: { h5: 1687749241225, app: 1687673277990, wx: 1687749199074 },
    privacyId: 4009,
    cookiesId: 6010,
    loginCookieKey: 'korvana_identify_default',
  }),
};
