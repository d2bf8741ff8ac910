import { translate } from '@/i18n/intl';
import { showConfirmDialog } from '@/utils/dialogs';
import type { SeatFault } from './check-booking';

/** Whether people go on with seats that are left over. Where seats are missing they can change who flies instead. */
export const askAboutSeats = ({ kind, text }: SeatFault, changePassengers: () => void) =>
  new Promise<boolean>(resolve => {
    const hint = translate('common.modal.tipTitle', '提示');
    const stay = () => resolve(false);
    if (kind === 'free') {
      showConfirmDialog(hint, text, () => resolve(true), {
        onCancel: stay,
        onClose: stay,
        cancelText: translate('flights.book.assign', '继续分配'),
        okText: translate('flights.book.next', '下一步'),
        activeOk: true,
      });
      return;
    }
    showConfirmDialog(hint, text, stay, {
      onCancel: () => {
        stay();
        changePassengers();
      },
      onClose: stay,
      cancelText: translate('flights.book.changeSeats', '调整座位'),
      okText: translate('flights.book.changePassengers', '调整乘机人'),
      activeOk: true,
    });
  });
