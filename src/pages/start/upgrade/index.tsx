import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { text, useRouteParams } from '@/app/shell/route-params';
import { IconButton } from '@/components/icon/icon-button';
import { CommonImage } from '@/components/image/common-image';
import { useIntl } from '@/i18n/intl';
import { requestCameraPermission } from '@/platform/camera-permission';
import { isNative } from '@/platform/flags';
import { NavigationService, useFocus } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

async function scan() {
  if (await requestCameraPermission()) NavigationService.navigate('ScanPage');
}

/** Shown while the back end is being upgraded. There is no way back to what needs it. */
export default function Upgrade() {
  const { formatMessage } = useIntl();
  const { tips } = useRouteParams({ tips: text });

  useEffect(() => NavigationService.keepOnly('Upgrade'), []);
  // Nor is there one back to the notice once the tabs are open.
  useFocus(() => () => NavigationService.keepOnly('Main'));

  return (
    <PageContainer
      title={formatMessage({ id: 'app.upgrade.title', defaultMessage: '升级公告' })}
      leftContent={
        isNative ? (
          <IconButton
            icon="scan"
            size={25}
            label={formatMessage({ id: 'app.scan', defaultMessage: '扫一扫' })}
            onPress={scan}
          />
        ) : null
      }
    >
      <View style={styles.page}>
        <CommonImage source={require('@/images/maintain.png')} style={styles.picture} />
        <Text style={[styles.text, styles.notice]}>
          {formatMessage({ id: 'app.upgrade.notice', defaultMessage: '升级期间暂时无法访问' })}
        </Text>
        <Text style={styles.text}>
          {tips || formatMessage({ id: 'app.upgrade.hotline', defaultMessage: '客服电话：400-855-0137' })}
        </Text>
      </View>
    </PageContainer>
  );
}

const styles = createStyle({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32, paddingBottom: 80 },
  picture: { width: 220, height: 220, marginBottom: 16 },
  text: { color: '$gray', fontSize: 16, lineHeight: 24, textAlign: 'center' },
  notice: { color: '$colorTextBase', fontWeight: 'bold' },
});
