/*
 * Reads a QR code from the camera or from a picture and replaces this screen with its target. Both
 * sources go through the same function. A desktop login for the app's own host leads to the
 * confirmation screen, and other codes go to jumpTo, which calls warn if it fails. While that
 * warning is open, further codes are dropped.
 */
import { useRef, useState } from 'react';
import { useEnv } from '@/app/shell/contexts';
import { Header } from '@/app/shell/header';
import { SafeAreaView } from '@/app/shell/safe-area-view';
import { CodeScanner } from '@/components/code-scanner/code-scanner';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useFocus, useLeave } from '@/platform/navigation';
import { errorModal } from '@/utils/dialogs';
import { jumpTo } from '@/utils/link-navigation';
import { formatUrl } from '@/utils/url';

/** Opens the link in a QR code: a desktop login, a screen of the app or a web page. */
export default function ScanPage() {
  const { formatMessage } = useIntl();
  const { host = '' } = useEnv();
  const leave = useLeave();
  // Releases the camera while another screen is in front.
  const [isInFront, setIsInFront] = useState(true);
  useFocus(() => {
    setIsInFront(true);
    return () => setIsInFront(false);
  });

  // The camera keeps scanning behind the dialog.
  const isWarning = useRef(false);
  // The flag is set before the dialog opens and cleared when it closes. A ref takes effect at
  // once, without waiting for a render, so the next scan already sees it.
  function warn() {
    isWarning.current = true;
    errorModal(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      formatMessage({ id: 'app.scan.wrongFormat', defaultMessage: '格式错误' }),
      () => {
        isWarning.current = false;
      },
    );
  }

  function open(code: string) {
    if (isWarning.current) return;
    const { protocol, hostname, search } = formatUrl(code);
    const query = new URLSearchParams(search);
    const isLogin = query.get('scenes') === 'login';
    if (isLogin && hostname === host) {
      // The uid travels as a parameter of the navigation and not in an address, so the next screen
      // can tell a scan from an opened link.
      NavigationService.replace('AuthorizedQrcode', { scanned: { uid: query.get('uid') ?? undefined } });
      return;
    }
    const path = isLogin ? `${protocol}://${hostname}/authorized-qrcode${search}` : code;
    jumpTo({ path, host, action: 'replace', failCallback: warn });
  }
  const read = ({ data }: { data: string }) => leave(() => open(data));

  return (
    <SafeAreaView>
      <Header title={formatMessage({ id: 'app.scan', defaultMessage: '扫一扫' })} />
      {isInFront ? (
        <CodeScanner
          onComplete={read}
          onPickChange={code => {
            if (code) read(code);
            else Toast.info(formatMessage({ id: 'app.scan.noCode', defaultMessage: '图片中没有二维码' }));
          }}
          style={{ flex: 1 }}
        />
      ) : null}
    </SafeAreaView>
  );
}
