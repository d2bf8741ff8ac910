import { translate } from '@/i18n/intl';
import { Modal } from '@/kit/modal/modal';

/** Asks the user to confirm a return flight soon after arrival. Call it if `checkBackFlight` is true. */
export const confirmShortStay = () =>
  new Promise<boolean>(resolve => {
    const answer = (accepts: boolean) => (close: () => void) => {
      close();
      resolve(accepts);
    };
    Modal.alert({
      title: translate('flights.detail.kindReminder', '温馨提示'),
      remark: translate(
        'flights.list.shortStay',
        '当前航班起飞时间与上一段的到达时间间隔较短，请确认是否继续预定。若预定后未能乘机，您可依据客票适用条件办理自愿退改。请结合行程安排谨慎选择~',
      ),
      onClose: () => resolve(false),
      actions: [
        { text: translate('common.helper.cancel', '取消'), confirm: true, onPress: answer(false) },
        { text: translate('flights.list.goOn', '确认'), cancel: true, onPress: answer(true) },
      ],
    });
  });
