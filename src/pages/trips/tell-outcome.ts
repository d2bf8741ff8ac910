import { translate } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { FlightReply } from '@/services/types/flight/reply';
import { errorModal, successModal } from '@/utils/dialogs';
import { sendOnce } from '@/utils/send-once';

interface Outcome {
  success: string;
  /** After the dialog was closed. */
  onSuccess?: () => void;
  onFailure?: () => void;
}

/** Sends what is asked for about an itinerary document, and tells in a dialog what came of it. */
export async function tellOutcome(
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
