import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { onAppEvent, PERMISSION_EVENT } from '@/platform/events';

/** At the top, since the phone's permission dialog covers the middle of the screen. */
const AT_TOP = { justifyContent: 'flex-start', paddingTop: 64 } as const;

const PURPOSES: Record<string, () => string> = {
  camera: () => translate('app.permission.camera', '相机用于拍摄您要上传的照片，以及扫描二维码'),
  microphone: () => translate('app.permission.microphone', '麦克风用于您在网页中与客服通话'),
};

/** Shows why the app needs a permission while the phone's permission dialog is open. Returns an unsubscribe function. */
export function explainPermissions() {
  let hide = () => {};
  return onAppEvent(PERMISSION_EVENT, permission => {
    hide();
    const purpose = PURPOSES[String(permission)];
    hide = purpose ? Toast.info(purpose(), 0, undefined, false, AT_TOP) : () => {};
  });
}
