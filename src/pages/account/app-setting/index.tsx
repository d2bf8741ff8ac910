/*
 * Shows the app's version and the cache size, and clears the cache on request. The size is read
 * once after the first render; a press on its row opens a dialog, and confirming it clears the
 * files and sets the shown size to 0.
 */
import { useEffect, useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { ScrollView } from '@/components/layout/scroll-view';
import { Row, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { files } from '@/platform/files';
import { getAppVersionName } from '@/utils/app-info';
import { showConfirmDialog } from '@/utils/dialogs';
import { createStyle } from '@/utils/theme';

/** Shows the app's version and the size of its cache, which the user can clear. */
export default function AppSetting() {
  const { formatMessage } = useIntl();
  // In bytes. At 0 the row has no `onPress`, so there is nothing to clear before the size is
  // known. A small cache of 50000 bytes reads "0.0M" but can still be pressed.
  const [cacheSize, setCacheSize] = useState(0);
  useEffect(() => {
    // If the size can't be read, the row stays at 0 and no error is shown.
    files.size().then(
      size => size > 0 && setCacheSize(size),
      () => {},
    );
  }, []);

  const clear = () =>
    files.clear().then(
      () => {
        // Sets the size directly instead of measuring again, which also disables the row. If
        // clearing fails, the old size stays and no message appears.
        setCacheSize(0);
        Toast.info(
          formatMessage({
            id: 'user.appSetting.clearLocalStorageSuccessfully',
            defaultMessage: '清除缓存成功',
          }),
        );
      },
      () => {},
    );
  const askToClear = () =>
    showConfirmDialog(
      formatMessage({ id: 'user.appSetting.hint', defaultMessage: '提示' }),
      formatMessage({ id: 'user.appSetting.sureToClearLocalStorage', defaultMessage: '确定清除本地缓存？' }),
      clear,
      { okText: formatMessage({ id: 'common.ask.clear', defaultMessage: '确定' }), activeOk: true },
    );

  return (
    <PageContainer title={formatMessage({ id: 'user.appSetting.setting', defaultMessage: '设置' })}>
      <ScrollView contentContainerStyle={styles.page}>
        <Section isList>
          <Row
            isTall
            label={formatMessage({ id: 'app.settings.version', defaultMessage: '版本号' })}
            value={`v${getAppVersionName()}`}
          />
          <Row
            isTall
            label={formatMessage({ id: 'user.setting.cacheClean', defaultMessage: '清除缓存' })}
            value={`${(cacheSize / 1024 / 1024).toFixed(1)}M`}
            onPress={cacheSize > 0 ? askToClear : undefined}
          />
        </Section>
      </ScrollView>
    </PageContainer>
  );
}

const styles = createStyle({ page: { padding: 12 } });
