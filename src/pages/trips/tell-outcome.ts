import { translate } from '@/i18n/intl';
import { quietly } from '@/services/quietly';
import { isUnauthorized, RequestError } from '@/services/request-error';
import { errorModal, successModal } from '@/utils/dialogs';

interface Outcome {
  success: string;
  /** After the dialog was closed. */
  onSuccess?: () => void;
  onFailure?: () => void;
}

/** Shows in a dialog why a request failed. The login tells by itself that it is needed. */
export function tellFailure(error: unknown, onClose?: () => void) {
  if (!(error instanceof RequestError)) throw error;
  if (!isUnauthorized(error)) {
    errorModal(translate('common.modal.tipTitle', '提示'), error.message, onClose);
  }
}

/** Sends something that matters, and tells in a dialog what came of it. */
export async function tellOutcome(
  send: () => Promise<unknown>,
  { success, onSuccess, onFailure }: Outcome,
): Promise<void> {
  try {
    await quietly(send);
  } catch (error) {
    return tellFailure(error, onFailure);
  }
  successModal(translate('common.modal.tipTitle', '提示'), success, onSuccess);
}
