import { translate } from '@/i18n/intl';
import { Modal } from '@/kit/modal/modal';
import { themes } from '@/utils/theme';

/** Shows a message, and leaves the page when it is confirmed. A press outside the dialog only closes it. */
export const alertAndLeave = (remark: string, leave: () => void) =>
  Modal.alert({
    title: translate('common.modal.tipTitle', '提示'),
    remark,
    maskClosable: true,
    actions: [
      {
        text: translate('common.helper.confirm', '确定'),
        style: { color: themes.$primaryColor, fontWeight: 'bold' },
        onPress(close: () => void) {
          close();
          leave();
        },
      },
    ],
  });
