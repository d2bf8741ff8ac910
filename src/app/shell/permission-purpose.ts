import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { onAppEvent, PERMISSION_EVENT } from '@/platform/events';

/** The phone's question lies in the middle of the window. */
const ABOVE = { justifyContent: 'flex-start', paddingTop: 64 } as const;

const PURPOSES: Record<string, () => string> = {
  camera: () => translate('app.permission.camera', '相机用于拍摄您要上传的照片，以及扫描二维码'),
  microphone: () => translate('app.permission.microphone', '麦克风用于您在网页中与客服通话'),
};

/** Tells people what for, while the phone asks them for a permission. */
export function explainPermissions() {
  let hide = () => {};
  return onAppEvent(PERMISSION_EVENT, permission => {
    hide();
    const purpose = PURPOSES[String(permission)];
    hide = purpose ? Toast.info(purpose(), 0, undefined, false, ABOVE) : () => {};
  });
}
