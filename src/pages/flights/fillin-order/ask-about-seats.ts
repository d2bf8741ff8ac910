/*
 * Turns a dialog about seats into a promise that gives true only if the user confirms a fault of
 * kind `free`, and false for the other ways out.
 */
import { translate } from '@/i18n/intl';
import { showConfirmDialog } from '@/utils/dialogs';
import type { SeatFault } from './check-booking';

/**
 * Asks whether to continue with unassigned seats. If seats are missing, the user can go back and change them.
 */
export const askAboutSeats = ({ kind, text }: SeatFault, changeSeats: () => void) =>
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
        // Settles the promise first, so the answer is fixed whatever `changeSeats` does, and a
        // later `onClose` can't alter it.
        stay();
        changeSeats();
      },
      onClose: stay,
      cancelText: translate('flights.book.changeSeats', '调整座位'),
      okText: translate('flights.book.changePassengers', '调整乘机人'),
      activeOk: true,
    });
  });
