import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, useRouteParams } from '@/app/shell/route-params';
import { IconButton } from '@/components/icon/icon-button';
import { CommonImage } from '@/components/image/common-image';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { requestCameraPermission } from '@/platform/camera-permission';
import { isNative } from '@/platform/flags';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

async function scan() {
  if (await requestCameraPermission()) NavigationService.navigate('ScanPage');
}

export const params = { tips: needed(handedOver<{ text: string }>()) };

/**
 * Shown while the back end is being upgraded. It opens above the current screen, so that the user can return to a
 * half-filled form. The message comes from the failed request, never from a link.
 */
export default function Upgrade() {
  const { formatMessage } = useIntl();
  const { tips } = useRouteParams(params);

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
          {tips?.text ||
            formatMessage({ id: 'app.upgrade.hotline', defaultMessage: '客服电话：400-855-0137' })}
        </Text>
        <Button type="primary" capsule onPress={() => NavigationService.pop()} style={styles.back}>
          {formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' })}
        </Button>
      </View>
    </PageContainer>
  );
}

const styles = createStyle({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32, paddingBottom: 80 },
  picture: { width: 220, height: 220, marginBottom: 16 },
  text: { text: 'large', color: '$gray', textAlign: 'center' },
  back: { minWidth: 120, marginTop: 20 },
  notice: { color: '$colorTextBase', fontWeight: '600' },
});
