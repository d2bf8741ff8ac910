import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ADVERTISEMENT_KEY, type Advertisement } from '@/app/shell/advertisement';
import { useEnv } from '@/app/shell/contexts';
import { FileManager } from '@/app/shell/file-manager';
import { PureImage } from '@/components/image/pure-image';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { emitAppEvent } from '@/platform/events';
import { NavigationService, useFocus } from '@/platform/navigation';
import { appStorage, readRecord } from '@/platform/storage';
import { useInterval } from '@/utils/hooks/use-interval';
import { ADVERTISEMENT_EVENT_KEY } from '@/utils/push-routing';
import { createStyle } from '@/utils/theme';
import { formatUrl } from '@/utils/url';

const openHome = () => NavigationService.replace('Main', { screen: 'Home' });

/** Opens the advertised page above the home tab. */
function openAdvertised(address: string) {
  openHome();
  // Waits until the browser has replaced its history entry. Otherwise Back would lead to the advertisement.
  setTimeout(() => NavigationService.push({ path: formatUrl(address).url }));
}

/** Returns the stored advertisement with the local path of its picture. Deletes it if it was withdrawn. */
async function loadAdvertisement() {
  const stored = (await readRecord<Advertisement>(ADVERTISEMENT_KEY)) ?? {};
  if (stored.delete) appStorage.remove(ADVERTISEMENT_KEY).catch(() => {});
  return {
    address: stored.startUpURL ?? '',
    picture: await FileManager.queryCache(stored.startUpImage ?? ''),
  };
}

/** Shows the launch advertisement for three seconds, unless the user skips or opens it. */
export default function AdvertisementPage() {
  const { formatMessage, locale } = useIntl();
  const { host } = useEnv();
  const { top } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const [seconds, setSeconds] = useState(3);
  const [{ address, picture }, setAdvertisement] = useState<Awaited<ReturnType<typeof loadAdvertisement>>>({
    address: '',
    picture: null,
  });

  useEffect(() => {
    loadAdvertisement()
      .then(setAdvertisement)
      .catch(() => {});
  }, []);

  // A pressed notification waits for this event before it opens.
  useFocus(() => () => emitAppEvent(ADVERTISEMENT_EVENT_KEY));

  // The countdown pauses while a link has opened another screen above.
  useInterval(
    () => {
      if (seconds === 1) openHome();
      setSeconds(seconds - 1);
    },
    isFocused ? 1000 : null,
  );

  return (
    <View style={styles.page}>
      <PressArea
        role="link"
        aria-label={formatMessage({ id: 'trade.afterSales.viewDetail', defaultMessage: '查看详情' })}
        disabled={formatUrl(address).hostname !== host}
        dims={false}
        onPress={() => openAdvertised(address)}
        style={styles.picture}
      >
        {picture ? <PureImage source={{ uri: picture }} resizeMode="cover" style={styles.picture} /> : null}
      </PressArea>
      <PressArea
        onPress={openHome}
        hitSlop={10}
        style={({ pressed }) => [styles.skip, { top: 10 + top }, pressed && styles.pressed]}
      >
        <Text style={styles.label}>
          {formatMessage({ id: 'common.advertisement.skip', defaultMessage: '跳过' })}
          {locale === 'en-US' ? ' ' : ''}
          {seconds}s
        </Text>
      </PressArea>
    </View>
  );
}

const styles = createStyle({
  page: { flex: 1, backgroundColor: '$white' },
  picture: { position: 'absolute', inset: 0 },
  skip: {
    position: 'absolute',
    right: 20,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 70,
    minHeight: 30,
    paddingHorizontal: 8,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  pressed: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  label: { text: 'large', color: '$white' },
});
