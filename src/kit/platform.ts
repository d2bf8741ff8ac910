/*
 * Compares the operating system that React Native reports with known names, once when the module
 * loads, and exports the results as constants.
 */
import { Platform } from 'react-native';

/** The actual platform. `@/platform/flags` has the platform that the app behaves as. */
const os: string = Platform.OS;

export const isWeb = os === 'web';
export const isAndroid = os === 'android';
export const isIOS = os === 'ios';
/**
 * False on Windows as well as on the web and in mini programs.
 */
export const isNative = isAndroid || isIOS;
export const isWindows = os === 'windows';
export const isWechatMP = os === 'wx';
export const isAlipayMP = os === 'alipay';
export const isDingdingMP = os === 'dingding';
export const isJDMP = os === 'jd';
export const isBytedanceMP = os === 'bytedance';
export const isFeishuMP = os === 'feishu';
export const isMini = isWechatMP || isAlipayMP || isDingdingMP || isJDMP || isBytedanceMP || isFeishuMP;
/**
 * True for web, Android, iOS and Windows, and also for an unknown name.
 */
export const isNotMini = !isMini;
