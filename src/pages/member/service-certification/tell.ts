import { translate } from '@/i18n/intl';
import { Modal } from '@/kit/modal/modal';
import { themes } from '@/utils/theme';

/** Says something after which there is nothing left to do here. A press beside it lets people stay. */
export const tell = (remark: string, leave: () => void) =>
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
