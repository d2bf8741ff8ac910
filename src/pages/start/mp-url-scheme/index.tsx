import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { text, useRouteParams } from '@/app/shell/route-params';
import { CommonImage } from '@/components/image/common-image';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { openAddress } from '@/platform/system';
import { usePersistFn } from '@/platform/use-persist-fn';
import { createStyle } from '@/utils/theme';

const APP_ID = process.env.EXPO_PUBLIC_MINI_PROGRAM_ID ?? '';

export const params = { path: text, query: text, isDebug: text };

/** Opens a page of the airline's mini program in WeChat. */
export default function UrlScheme() {
  const { formatMessage } = useIntl();
  const { path = '', query = '', isDebug } = useRouteParams(params);

  const showFailure = usePersistFn(() => {
    Toast.info(formatMessage({ id: 'app.wechat.missing', defaultMessage: '无法打开微信，请确认已安装微信' }));
  });
  useEffect(() => {
    if (!path && !query && !isDebug) return;
    const version = isDebug ? 'trial' : 'release';
    // Escapes separators, so that a link can't add the `appid` of another mini program.
    const page = path.replace(/[?&#]/g, character => encodeURIComponent(character));
    openAddress(
      `weixin://dl/business/?appid=${APP_ID}&path=${page}&query=${encodeURIComponent(query)}&env_version=${version}`,
    ).catch(() => showFailure());
  }, [path, query, isDebug]);

  return (
    <View style={styles.page}>
      <CommonImage source={require('@/images/article-avatar.png')} style={styles.picture} />
      <Text style={styles.name}>Korvana</Text>
    </View>
  );
}

const styles = createStyle({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, backgroundColor: '$white' },
  picture: { width: 60, height: 60 },
  name: { text: 'large' },
});
