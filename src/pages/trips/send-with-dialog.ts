import { translate } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { FlightReply } from '@/services/types/flight/reply';
import { errorModal, successModal } from '@/utils/dialogs';
import { sendOnce } from '@/utils/send-once';

interface Outcome {
  success: string;
  /** Called after the dialog was closed. */
  onSuccess?: () => void;
  onFailure?: () => void;
}

/** Sends a request about an itinerary document, and shows the result in a dialog. */
export async function sendWithDialog(
  send: () => Promise<FlightReply<boolean>>,
  { success, onSuccess, onFailure }: Outcome,
): Promise<void> {
  const tip = translate('common.modal.tipTitle', '提示');
  const inDocuments = {
    text: translate('trips.receipt.look', '查看行程单'),
    show: () => NavigationService.returnTo('XCDoc'),
  };
  await sendOnce(send, inDocuments, {
    getResult: ({ resultCode }) => resultCode,
    showError: reason => errorModal(tip, reason, onFailure),
  });
  successModal(tip, success, onSuccess);
}
