/*
 * Lets a logged-in user approve or refuse the desktop login behind a scanned QR code. The code's
 * `uid` arrives in the route parameters; when it is present, an effect reports the scan and two
 * buttons appear. Both buttons go through `decide`, which sends the chosen request and then leaves
 * the screen. Without a `uid` the screen offers the scan page instead.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { CommonImage } from '@/components/image/common-image';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { useSubmit } from '@/utils/hooks/use-submit';
import { sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';
import { cancelLogin, login, resolveCode } from './requests';

/**
 * `uid` is optional even when `scanned` is given, so the screen must cope with a scan that holds
 * no code.
 */
export const params = { scanned: needed(handedOver<{ uid?: string }>()) };

/**
 * Confirms a login on a desktop whose QR code the user has scanned. The code must come from the scan page: if a link
 * could contain it, one press would log in the sender's desktop.
 */
export default function AuthorizedQrcode() {
  const { formatMessage } = useIntl();
  const { scanned } = useRouteParams(params);
  const uid = scanned?.uid;
  useLoginOnly();
  // Runs again when another `uid` reaches the mounted screen, so a second scan is reported too.
  // Nothing waits for this call, and its failure goes to `ignoreRequestError`, so the buttons work
  // regardless of how it ends.
  useEffect(() => {
    if (uid) resolveCode(uid).catch(ignoreRequestError);
  }, [uid]);

  const leave = useLeave();
  // Takes the request as an argument, so that confirming and cancelling share one busy flag and
  // one way out. `isDeciding` shows the loading toast for both.
  const [decide, isDeciding] = useSubmit(async (decision: (code: { uid: string }) => Promise<unknown>) => {
    // The buttons are drawn only with a `uid`, so this mainly narrows the type to the string that
    // `decision` needs.
    if (!uid) return;
    // `decision` is wrapped in a function because `sendOnce` has to start the request itself. The
    // `show` option hands it the same `leave` that a normal success uses.
    await sendOnce(() => decision({ uid }), {
      // The code works only once, so there is no retry. The desktop shows whether it is logged in.
      text: formatMessage({ id: 'common.helper.confirm', defaultMessage: '确定' }),
      show: leave,
    });
    // Reached only when `sendOnce` resolves. A rejection skips it, which keeps the user on the
    // screen with the error, for example after an expired code.
    leave();
  });

  return (
    <PageContainer title={formatMessage({ id: 'app.desktopLogin.title', defaultMessage: '扫码登录' })}>
      <View style={styles.page}>
        <CommonImage source={require('@/images/pc-login.png')} style={styles.picture} />
        {uid ? (
          <>
            <FormattedMessage
              id="app.desktopLogin.question"
              defaultMessage="账号电脑端登录确认"
              style={styles.text}
            />
            <Button type="primary" onPress={() => decide(login)} size="large" capsule style={styles.button}>
              {formatMessage({ id: 'app.desktopLogin.confirm', defaultMessage: '确认登录电脑端' })}
            </Button>
            <Button
              onPress={() => decide(cancelLogin)}
              size="large"
              capsule
              style={styles.button}
              textStyle={styles.cancel}
            >
              {formatMessage({ id: 'app.desktopLogin.cancel', defaultMessage: '取消登录' })}
            </Button>
          </>
        ) : (
          <>
            <FormattedMessage
              id="app.desktopLogin.scanFirst"
              defaultMessage="请扫描电脑上的二维码"
              style={styles.text}
            />
            <Button
              type="primary"
              onPress={() => NavigationService.replace('ScanPage')}
              size="large"
              capsule
              style={styles.button}
            >
              {formatMessage({ id: 'app.scan', defaultMessage: '扫一扫' })}
            </Button>
          </>
        )}
      </View>
      <Loading toast visible={isDeciding} />
    </PageContainer>
  );
}

const styles = createStyle({
  page: { flex: 1, paddingHorizontal: 12 },
  picture: { alignSelf: 'center', width: 80, height: 70, marginTop: 64 },
  text: { text: 'heading', marginTop: 16, marginBottom: 72, textAlign: 'center' },
  button: { marginTop: 16 },
  cancel: { color: '$colorTextNote' },
});
