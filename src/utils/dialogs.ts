import type { ReactNode } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { translate } from '@/i18n/intl';
import { Modal } from '@/kit/modal/modal';
import { Toast } from '@/kit/toast/toast';
import { attachToScreen } from '@/platform/navigation';
import { UPLOAD_LIMIT_SIZE } from './constants/uploads';
import { themes } from './theme';

interface DialogOptions {
  okText?: string;
  /** Fills the confirm button with the primary colour. */
  activeOk?: boolean;
}

interface ConfirmOptions extends DialogOptions {
  cancelText?: string;
  onCancel?: () => void;
  /** Called when the dialog closes without an answer: by the back button, or because its screen closed. */
  onClose?: () => void;
  /** A tap outside closes the dialog without an answer. */
  maskClosable?: boolean;
  /** False requires an answer: the back button does nothing. */
  allowGoBack?: boolean;
  remarkAlign?: TextStyle['textAlign'];
}

const filled: TextStyle = { color: '#fff', backgroundColor: themes.$primaryColor };
const plain: TextStyle = { color: themes.$primaryColor, backgroundColor: 'transparent' };

const ok = () => translate('common.helper.confirm', '确定');
const cancel = () => translate('common.helper.cancel', '取消');

const button = (text: string, style: TextStyle | undefined, onPress?: () => void) => ({
  text,
  style,
  onPress(close: () => void) {
    close();
    onPress?.();
  },
});

/** Shows a confirmation dialog. Returns a function that closes it. */
export function showConfirmDialog(
  title: ReactNode = '',
  remark = '',
  onOk?: () => void,
  {
    okText = ok(),
    cancelText = cancel(),
    onCancel,
    onClose,
    activeOk,
    maskClosable,
    allowGoBack,
    remarkAlign,
  }: ConfirmOptions = {},
): () => void {
  return Modal.alert({
    title,
    remark,
    remarkAlign,
    maskClosable,
    allowGoBack,
    onClose,
    actions: [
      {
        ...button(cancelText, activeOk ? undefined : { color: themes.$colorTextNote }, onCancel),
        cancel: true,
      },
      button(okText, activeOk ? filled : plain, onOk),
    ],
  });
}

/** Shows an error dialog. Returns a function that closes it. */
export function errorModal(
  title: ReactNode = '',
  remark = '',
  onOk?: () => void,
  { okText = ok(), activeOk }: DialogOptions = {},
): () => void {
  const actions = [button(okText, activeOk ? filled : plain, onOk)];
  return Modal.alert({ title, remark, actions });
}

/** Shows why an exchange isn't possible. A tap outside closes the dialog without calling `onOk`. */
export function showRefusal(reason = '', onOk?: () => void) {
  const actions = [{ ...button(ok(), undefined, onOk), confirm: true }];
  Modal.alert({ title: '', remark: reason, maskClosable: true, actions });
}

/** Like `errorModal`, with a quieter button. */
export function successModal(
  title: ReactNode = '',
  remark = '',
  onOk?: () => void,
  { okText = ok(), activeOk }: DialogOptions = {},
): () => void {
  const style = activeOk ? { color: themes.$primaryColor, backgroundColor: '#fff' } : { color: '#333' };
  return Modal.alert({ title, remark, actions: [button(okText, style, onOk)] });
}

/** Shows a loading overlay that blocks the page. It closes with the page, or when the returned function is called. */
export function blockPage(maskStyle?: ViewStyle) {
  const close = Toast.loading(translate('common.list.loading', '正在加载...'), 0, undefined, true, maskStyle);
  const { leave } = attachToScreen(close);
  return () => {
    leave();
    close();
  };
}

/** Shows a success toast that blocks the page, then calls `goOn`. */
export const showSavedToast = (words: string, seconds: number, goOn: () => void) =>
  Toast.success(words, seconds, goOn, true, { backgroundColor: 'transparent' });

/** Explains a failed upload. `limit` is in megabytes. */
export function onUploadError(error: { message?: string } | undefined, limit = 0, isVideo = false) {
  const texts: Record<string, string> = {
    'file type does not match': isVideo
      ? translate('app.upload.noVideo', '请上传MP4格式的视频')
      : translate('app.upload.wrongType', '上传图片类型错误'),
    'file size exceeds limit': isVideo
      ? translate('app.upload.longVideo', '视频应小于{limit}M,请重新上传', { limit })
      : translate('app.upload.tooLarge', '图片应小于{limit}M,请重新上传', {
          limit: limit || UPLOAD_LIMIT_SIZE,
        }),
    'upload failed': translate('common.helper.uploadFail', '上传失败'),
  };
  const message = error?.message;
  if (!message) return;
  // Waits for the image picker to close.
  const title = translate('common.modal.tipTitle', '提示');
  setTimeout(() => errorModal(title, texts[message] ?? message, undefined, { activeOk: true }), 100);
}
