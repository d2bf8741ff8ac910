import { Platform } from 'react-native';

/**
 * What the app runs as, fixed for each build. The browser run behaves as the Android app, so screens ask
 * these flags and never the UI library what they run on.
 */
const target: 'android' | 'ios' | 'web' = Platform.OS === 'ios' ? 'ios' : 'android';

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
