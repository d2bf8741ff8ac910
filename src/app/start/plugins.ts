import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { appDesignPlugin } from '@/design/plugin';
import { DEFAULT_LANGUAGE } from '@/i18n/language';
import { platformName } from '@/platform/flags';
import type { AppVersionInfo } from '@/services/types/app';
import { getAppVersionName } from '@/utils/app-info';
import { themes } from '@/utils/theme';
import { getEnvAsync } from '../env/get-env';
import { getAdvertisement } from '../shell/advertisement';
import { commonDataNativePlugin } from '../shell/common-data/common-data';
import { commonDataItems } from '../shell/common-data/items';
import { initCommonDataConfig } from '../shell/common-data/requests';
import { appConfigPlugin, envPlugin, PortalPlugin } from '../shell/contexts';
import { i18nPlugin } from '../shell/languages';
import { AppUpdate } from '../shell/update-dialog';
import { plugin, wendle } from '../shell/wendle';

initCommonDataConfig({
  items: [
    ...commonDataItems,
    {
      name: 'appUpdate',
      url: '/api/basic/mobile-app/version',
      includeRoute: ['Home'],
      options: { data: { type: platformName, num: getAppVersionName(), name: 'sarnic' } },
      handleData: (answer: AppVersionInfo | undefined) => answer ?? {},
      onError: () => ({}),
    },
  ],
});

/** The plug-ins that every screen needs, the consent screen among them. */
export function getCommonWendle() {
  return wendle
    .reset()
    .plugin(i18nPlugin({ defaultLocale: DEFAULT_LANGUAGE, theme: themes }))
    .plugin(appDesignPlugin(getEnvAsync))
    .plugin(envPlugin(getEnvAsync))
    .plugin(plugin(SafeAreaProvider, { initialMetrics: initialWindowMetrics }))
    .plugin(() => appConfigPlugin(getAdvertisement), true);
}

/**
 * The app's plug-ins, outermost first. The intercepting ones talk to the back end and are left out until the
 * user has agreed to the privacy policy.
 */
export function getWendle() {
  return getCommonWendle()
    .plugin(() => commonDataNativePlugin({}, true), true)
    .plugin(() => plugin(AppUpdate), true)
    .plugin(plugin(PortalPlugin));
}
