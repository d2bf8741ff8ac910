import { translate } from '@/i18n/intl';
import { wasEndedByCamera } from '@/platform/camera-app';
import { errorModal } from '@/utils/dialogs';

/** Says how to add a photo if Android ended the app while the user took one. Otherwise it could happen again and again. */
export async function explainLostPhoto() {
  if (!(await wasEndedByCamera())) return;
  errorModal(
    translate('common.modal.tipTitle', '提示'),
    translate(
      'app.upload.lostPhoto',
      '拍照时手机内存不足，应用被关闭，照片和未提交的内容没有保留。请先用手机相机拍照，再从相册中选择。',
    ),
  );
}
