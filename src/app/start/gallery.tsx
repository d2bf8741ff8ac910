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

/** The texts of the app in the gallery's language, which is not the phone's. */
function Spoken({ locale, children }: { locale: 'zh-cn' | 'en-us'; children: ReactNode }) {
  const [spoken, setSpoken] = useState<LanguagePackage>();
  useEffect(() => {
    getLangPackage(locale === 'zh-cn' ? 'zh-CN' : 'en-US').then(setSpoken);
  }, [locale]);
  return spoken ? <IntlProvider {...spoken}>{children}</IntlProvider> : null;
}

const Page = () => (
  <Gallery
    theme={themes}
    widgets={{ ...widgets, ...blocks }}
    around={(gallery, locale) => <Spoken locale={locale}>{gallery}</Spoken>}
  />
);

/**
 * The development page with every component, inside the app's plug-ins. The gallery's own host takes the place
 * of the app's, so that dialogs which are opened by a call have its language and theme too.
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

/** While the app is developed, its address with "/gallery" at the end shows the gallery in place of the app. */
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
