import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, Image, ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { useEnv } from '@/app/shell/contexts';
import { type DialogAction, DialogActions } from '@/app/shell/dialog-actions';
import { versionEntryKey } from '@/app/shell/version-entry';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { DialogBox } from '@/kit/overlay/dialog-box';
import { Overlay } from '@/kit/overlay/overlay';
import { Toast } from '@/kit/toast/toast';
import { launchScreen } from '@/platform/launch-screen';
import { appStorage } from '@/platform/storage';
import { exitApp } from '@/platform/system';
import { initPushNotifications } from '@/utils/push-routing';
import { createStyle, themes } from '@/utils/theme';
import { Policy } from './policy';

/** The first screen of a new installation. Until the policies are accepted, the app only requests their texts. */
export function PrivacyConsent({ agreeCallback }: { agreeCallback: (agreed: boolean) => void }) {
  const { formatMessage } = useIntl();
  const { privacyId = 0, cookiesId = 0 } = useEnv();
  const [step, setStep] = useState<'waiting' | 'notice' | 'refusal' | 'agreed'>('waiting');
  const [policy, setPolicy] = useState<{ articleId: number; title: string }>();
  const closePolicy = useCallback(() => setPolicy(undefined), []);

  useEffect(launchScreen.hide, []);
  useEffect(() => {
    const timer = setTimeout(() => setStep('notice'), 200);
    return () => clearTimeout(timer);
  }, []);

  async function agree() {
    try {
      await appStorage.set(versionEntryKey(), '1');
      await appStorage.set('agreePrivacy', '1');
    } catch {
      Toast.info(formatMessage({ id: 'app.startFailed', defaultMessage: '暂时无法打开，请稍后重试' }));
      return;
    }
    initPushNotifications();
    agreeCallback(true);
    setStep('agreed');
  }

  const linkTo = (articleId: number, title: string) => (
    <Text role="link" style={styles.link} onPress={() => setPolicy({ articleId, title })}>
      {formatMessage({ id: 'app.login.articleTitle', defaultMessage: '《{title}》' }, { title }).trim()}
    </Text>
  );

  if (policy) return <Policy {...policy} onClose={closePolicy} />;
  return (
    <View style={styles.backdrop}>
      <Image source={require('@/images/splash.png')} style={styles.logo} />
      {step === 'agreed' ? <ActivityIndicator color={themes.$primaryColor} style={styles.spinner} /> : null}
      <Overlay visible={step === 'notice' || step === 'refusal'} style={styles.layer}>
        {step === 'refusal' ? (
          <Dialog
            title={formatMessage({
              id: 'app.consent.refused',
              defaultMessage: '您需要同意本隐私政策和Cookie政策才能继续使用商城',
            })}
            cancel={{
              label: formatMessage({ id: 'common.privacy.quit', defaultMessage: '残忍退出' }),
              onPress: exitApp,
            }}
            confirm={{
              label: formatMessage({ id: 'common.privacy.lookAgreement', defaultMessage: '查看协议' }),
              onPress: () => setStep('notice'),
            }}
          >
            <FormattedMessage
              id="common.privacy.youNotAgreeWeCantHelp"
              defaultMessage="您不同意本隐私政策和用户协议，我们将无法为您提供服务"
              style={[styles.text, styles.refusal]}
            />
          </Dialog>
        ) : (
          <Dialog
            title={formatMessage({ id: 'app.consent.title', defaultMessage: '隐私政策和Cookie政策提示' })}
            cancel={{
              label: formatMessage({ id: 'common.privacy.notInUse', defaultMessage: '暂不使用' }),
              onPress: () => setStep('refusal'),
            }}
            confirm={{
              label: formatMessage({ id: 'app.consent.accept', defaultMessage: '同意并继续' }),
              onPress: agree,
            }}
          >
            <FormattedMessage
              id="app.consent.text"
              defaultMessage="请仔细阅读并了解我们的{privacy}和{cookies}。如果您接受我们的隐私政策或Cookie政策，请点击“同意并继续”。以便您使用我们的客户端。我们将严格按照经你接受的隐私政策和Cookie政策使用您的相关个人信息。"
              values={{
                privacy: linkTo(
                  privacyId,
                  formatMessage({ id: 'common.privacy.privacy', defaultMessage: '隐私政策' }),
                ),
                cookies: linkTo(
                  cookiesId,
                  formatMessage({ id: 'app.settings.cookiePolicy', defaultMessage: 'Cookie政策' }),
                ),
              }}
              style={styles.text}
            />
          </Dialog>
        )}
      </Overlay>
    </View>
  );
}

/** Height of the dialog. Only larger text gets more. */
const HEIGHT = 455;

interface DialogProps {
  title: string;
  cancel: DialogAction;
  confirm: DialogAction;
  children: ReactNode;
}

function Dialog({ title, cancel, confirm, children }: DialogProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <DialogBox aria-label={title} style={[styles.dialog, { height: HEIGHT * Math.max(1, fontScale) }]}>
      <Image source={require('@/images/privacy.png')} style={styles.picture} />
      <Text
        role="heading"
        maxFontSizeMultiplier={1.3}
        style={[styles.title, title.length > 20 && styles.longTitle]}
      >
        {title}
      </Text>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
        {children}
      </ScrollView>
      <DialogActions cancel={cancel} confirm={confirm} minHeight={45} color={themes.$primaryColor} />
    </DialogBox>
  );
}

const styles = createStyle({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '$colorBackground' },
  logo: { width: 96, height: 96 },
  spinner: { position: 'absolute', bottom: '20%' },
  // The backdrop already covers the screen.
  layer: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'transparent' },
  dialog: {
    width: 289,
    maxHeight: '92%',
    overflow: 'hidden',
    borderRadius: '$radius_large',
    backgroundColor: '$white',
    boxShadow: '0 12px 40px rgba(15, 32, 99, 0.16)',
  },
  picture: { width: 289, height: 176 },
  title: { text: 'figure', marginTop: 16, marginHorizontal: 16, textAlign: 'center' },
  // Narrower, so that no single character is left on the last line.
  longTitle: { marginHorizontal: 38 },
  scroll: { flex: 1, marginTop: 12 },
  body: { paddingHorizontal: 20, paddingBottom: 12 },
  text: { text: 'quiet', lineHeight: 22 },
  refusal: { textAlign: 'center' },
  link: { color: '$primaryColor', fontWeight: '600' },
});
