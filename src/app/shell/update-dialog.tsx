import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { DialogBox } from '@/kit/overlay/dialog-box';
import { Overlay } from '@/kit/overlay/overlay';
import { gotAppUpdatePagerDefault } from '@/platform/app-update';
import { isIOS } from '@/platform/flags';
import { appStorage } from '@/platform/storage';
import { createStyle, themes } from '@/utils/theme';
import { useCommonData } from './common-data/common-data';
import { DialogActions } from './dialog-actions';

/** Stores the last version that the user declined. */
const CANCELLED_KEY = 'appUpdateCancelVersion';

/** Shows a dialog when a newer version of the app is available. */
export function AppUpdate({ children }: { children?: ReactNode }) {
  const { formatMessage } = useIntl();
  const { appUpdate, refresh } = useCommonData();
  const { id, num = '', desc, isForced, officialUrl, unofficialUrl } = appUpdate ?? {};
  const [visible, setVisible] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only once, if it wasn't fetched yet
  useEffect(() => {
    if (!appUpdate) refresh('appUpdate');
  }, []);

  useEffect(() => {
    let current = true;
    async function decide() {
      const cancelled = await appStorage.get(CANCELLED_KEY).catch(() => null);
      if (current && (isForced || (id && cancelled !== num))) setVisible(true);
    }
    decide();
    return () => {
      current = false;
    };
  }, [id, num, isForced]);

  function cancel() {
    appStorage.set(CANCELLED_KEY, num).catch(() => {});
    setVisible(false);
  }

  return (
    <>
      <UpdateDialog
        title={formatMessage({ id: 'common.appUpdate.entrance', defaultMessage: '版本更新' })}
        content={desc}
        visible={visible}
        onSureBtnClick={() =>
          gotAppUpdatePagerDefault({
            downloadUrl: isIOS ? officialUrl : unofficialUrl || officialUrl,
            isJumpToBrowser: !unofficialUrl,
            useInternalStorage: true,
          })
        }
        onCancelBtnClick={isForced ? undefined : cancel}
      />
      {children}
    </>
  );
}

interface UpdateDialogProps {
  title: string;
  content?: string;
  visible: boolean;
  onSureBtnClick: () => void;
  /** Also called by Back and a press outside. Without it the dialog can't be closed. */
  onCancelBtnClick?: () => void;
}

export function UpdateDialog({
  title,
  content,
  visible,
  onSureBtnClick,
  onCancelBtnClick,
}: UpdateDialogProps) {
  const { formatMessage } = useIntl();

  return (
    <Overlay
      visible={visible}
      allowGoBack={!!onCancelBtnClick}
      onPress={onCancelBtnClick}
      style={styles.layer}
    >
      <DialogBox aria-label={title} style={styles.dialog}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
          <Text style={styles.text}>{content}</Text>
        </ScrollView>
        <DialogActions
          minHeight={50}
          color={themes.$red}
          cancel={
            onCancelBtnClick && {
              label: formatMessage({ id: 'app.update.later', defaultMessage: '暂不更新' }),
              onPress: onCancelBtnClick,
            }
          }
          confirm={{
            label: formatMessage({ id: 'app.update.now', defaultMessage: '立即更新' }),
            onPress: onSureBtnClick,
          }}
        />
      </DialogBox>
    </Overlay>
  );
}

const styles = createStyle({
  layer: { justifyContent: 'center', paddingHorizontal: 30, backgroundColor: '$shade' },
  dialog: { height: 300, overflow: 'hidden', borderRadius: '$radius_common', backgroundColor: '$white' },
  title: { text: 'figure', marginTop: 20, marginHorizontal: 20, textAlign: 'center' },
  scroll: { flex: 1, marginVertical: 12 },
  body: { paddingHorizontal: 20 },
  text: { text: 'quiet', lineHeight: 22 },
});
