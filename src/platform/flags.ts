import { Platform } from 'react-native';

/** Whether this page is shown in the web view of the Android or iOS app, which sets its own user agent. */
const isInWebView = Platform.OS === 'web' && navigator.userAgent.includes('ULVO');

/**
 * The target platform. In a browser the app behaves like the Android app, unless it runs in that app's web view. Screens
 * must use these flags instead of `Platform.OS`.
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

/** The platform's name in requests. */
export const platformName = isIOS ? 'IOS' : 'ANDROID';
