import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Icon } from '../icon/icon';
import { isWeb } from '../platform';
import { Portal } from '../portal/portal';
import { PressArea } from '../press-area';
import { Provider } from '../provider/provider';
import type { Variables } from '../style-sheet';
import { defaultThemeVariables } from '../theme/default-variables';

/** Each story is loaded when it is first opened. */
export type Stories = Record<string, () => Promise<Story>>;
interface Story {
  title: string;
  default: ComponentType;
}

const kitStories: Stories = {
  Avatar: () => import('./avatar'),
  Badge: () => import('./badge'),
  Button: () => import('./button'),
  Carousel: () => import('./carousel'),
  Checkbox: () => import('./checkbox'),
  Chips: () => import('./chips'),
  Drawer: () => import('./drawer'),
  Flex: () => import('./flex'),
  Form: () => import('./form-builder'),
  Icon: () => import('./icon'),
  ImageViewer: () => import('./image-viewer'),
  InputItem: () => import('./input-item'),
  List: () => import('./list'),
  Loading: () => import('./loading'),
  Modal: () => import('./modal'),
  Overlay: () => import('./overlay'),
  Picker: () => import('./picker'),
  Popover: () => import('./popover'),
  Radio: () => import('./radio'),
  Stepper: () => import('./stepper'),
  SwipeAction: () => import('./swipe-action'),
  Tabs: () => import('./tabs'),
  Tag: () => import('./tag'),
  Toast: () => import('./toast'),
  Video: () => import('./video'),
  VideoViewer: () => import('./video-viewer'),
};

/** In browsers, a reload keeps the story. */
const address = {
  get: () => (isWeb ? decodeURIComponent(location.hash.slice(1)) : ''),
  set(name: string) {
    if (isWeb) location.hash = name;
  },
};

interface GalleryProps {
  /** The app's theme. The gallery can also show the kit's default theme. */
  theme: Variables;
  /** Components of the app. */
  widgets?: Stories;
  /** Wraps everything in the providers that the widgets need, in the gallery's language. */
  around?: (gallery: ReactNode, locale: 'zh-cn' | 'en-us') => ReactNode;
}

/** A development page that shows all components in all states. */
export function Gallery({ theme, widgets = {}, around = gallery => gallery }: GalleryProps) {
  const [locale, setLocale] = useState<'zh-cn' | 'en-us'>('zh-cn');
  const [appTheme, setAppTheme] = useState(true);
  const [name, setName] = useState(address.get);
  const open = (next: string) => {
    address.set(next);
    setName(next);
  };
  const load = kitStories[name] ?? widgets[name];
  const story = useStory(load);
  // A theme's variables stay set, so the default theme has to be set explicitly.
  const variables = appTheme ? { ...defaultThemeVariables, ...theme } : defaultThemeVariables;

  const page = (
    <Portal.Host>
      <View style={styles.page}>
        <View style={styles.bar}>
          <PressArea aria-label="All components" onPress={() => open('')} style={styles.button}>
            <Icon name={load ? 'left' : 'store'} />
          </PressArea>
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {load ? (story?.title ?? name) : 'Components'}
          </Text>
          <PressArea onPress={() => setAppTheme(!appTheme)} style={styles.button}>
            <Text style={styles.switch}>{appTheme ? 'App theme' : 'Kit theme'}</Text>
          </PressArea>
          <PressArea onPress={() => setLocale(locale === 'zh-cn' ? 'en-us' : 'zh-cn')} style={styles.button}>
            <Text style={styles.switch}>{locale === 'zh-cn' ? '中文' : 'English'}</Text>
          </PressArea>
        </View>
        {load ? (
          <ScrollView key={name} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.story}>
            {story ? <story.default /> : null}
          </ScrollView>
        ) : (
          <ScrollView>
            {Object.keys({ ...kitStories, ...widgets }).map(story => (
              <PressArea
                key={story}
                onPress={() => open(story)}
                style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
              >
                <Text style={styles.entryName}>{story}</Text>
                <Icon name="right" size={16} />
              </PressArea>
            ))}
          </ScrollView>
        )}
      </View>
    </Portal.Host>
  );
  return (
    <Provider locale={locale} theme={variables}>
      {around(page, locale)}
    </Provider>
  );
}

function useStory(load?: Stories[string]) {
  const [loaded, setLoaded] = useState<{ load: Stories[string]; story: Story }>();
  useEffect(() => void load?.().then(story => setLoaded({ load, story })), [load]);
  return loaded?.load === load ? loaded?.story : undefined;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f5f5f5' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#ddd',
    backgroundColor: '#fff',
  },
  title: { flex: 1, color: '#222', fontSize: 17, fontWeight: '600' },
  button: { padding: 12 },
  switch: { color: '#3267F0', fontSize: 13 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#eee',
    backgroundColor: '#fff',
  },
  pressed: { backgroundColor: '#f0f0f0' },
  entryName: { color: '#222', fontSize: 15 },
  story: { paddingBottom: 48 },
});
