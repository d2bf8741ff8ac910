import { Platform } from 'react-native';

/** Whether the phone's app shows this as one of its web pages: its web view names itself. */
const isInWebView = Platform.OS === 'web' && navigator.userAgent.includes('ULVO');

/**
 * What the app runs as, fixed for each build. A browser's run behaves as the Android app, unless it is a page
 * within that. Screens ask these flags and never the UI library what they run on.
 */
const target: 'android' | 'ios' | 'web' = isInWebView ? 'web' : Platform.OS === 'ios' ? 'ios' : 'android';

const runsAs = (...targets: string[]) => targets.includes(target);

export const isAndroid = runsAs('android');
export const isIOS = runsAs('ios');
export const isNative = isAndroid || isIOS;
export const isWeb = runsAs('web');
export const isHarmony = runsAs('harmony');
export const isWechat = runsAs('wechat');
export const isWxWebview = runsAs('wechat-webview');

/** The platform's name as the back end writes it. */
export const platformName = isIOS ? 'IOS' : 'ANDROID';
