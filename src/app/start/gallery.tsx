import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { Linking } from 'react-native';
import { commonDataNativePlugin } from '@/app/shell/common-data/common-data';
import { widgets } from '@/components/gallery/widgets';
import { blocks } from '@/design/gallery/blocks';
import { IntlProvider } from '@/i18n/intl';
import { getLangPackage, type LanguagePackage } from '@/i18n/language';
import { Gallery } from '@/kit/gallery';
import { launchScreen } from '@/platform/launch-screen';
import { themes } from '@/utils/theme';
import { getCommonWendle } from './plugins';

const Stack = createNativeStackNavigator();

/** Provides the app's texts in the gallery's language. */
function Localized({ locale, children }: { locale: 'zh-cn' | 'en-us'; children: ReactNode }) {
  const [languagePackage, setLanguagePackage] = useState<LanguagePackage>();
  useEffect(() => {
    getLangPackage(locale === 'zh-cn' ? 'zh-CN' : 'en-US').then(setLanguagePackage);
  }, [locale]);
  return languagePackage ? <IntlProvider {...languagePackage}>{children}</IntlProvider> : null;
}

const Page = () => (
  <Gallery
    theme={themes}
    widgets={{ ...widgets, ...blocks }}
    around={(gallery, locale) => <Localized locale={locale}>{gallery}</Localized>}
  />
);

/**
 * The development page with every component. It runs inside the app's plug-ins, so that dialogs opened from code have the
 * right language and theme.
 */
function GalleryApp() {
  const [tree, setTree] = useState<ReactNode>(null);
  useEffect(() => {
    const host = getCommonWendle().plugin(() => commonDataNativePlugin(), true);
    host.AppElement = (
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Gallery" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    );
    host.render().then(setTree).then(launchScreen.hide);
  }, []);
  return tree;
}

/** Shows the gallery instead of the app if the address ends with "/gallery". Only in development builds. */
export function withGallery(App: ComponentType): ComponentType {
  return function AppOrGallery() {
    const [address, setAddress] = useState<string | null>();
    useEffect(() => {
      Linking.getInitialURL().then(setAddress);
    }, []);
    if (address === undefined) return null;
    return address?.replace(/#.*/, '').endsWith('/gallery') ? <GalleryApp /> : <App />;
  };
}
