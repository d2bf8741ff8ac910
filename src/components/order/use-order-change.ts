import { translate } from '@/i18n/intl';
import { Modal } from '@/kit/modal/modal';
import { Toast } from '@/kit/toast/toast';
import { mayHaveSucceeded } from '@/services/request-error';
import { useSubmit } from '@/utils/hooks/use-submit';

interface Outcome {
  isDone: boolean;
  /** Error message for the user. */
  reason?: string;
}

export interface OrderChange {
  question: string;
  remark?: string;
  /** Label of the dismiss button. Set it if the question is about cancelling, because "Cancel" is ambiguous. */
  no?: string;
  yes: string;
  send: () => Promise<Outcome>;
  /** Success message. */
  success?: string;
  /** Refetches the caller's data. The loading state lasts until then. */
  reload?: () => unknown;
}

/**
 * Changes an order after a confirmation dialog. With `staysOpenOnFailure` the dialog stays open after a failure.
 *
 *     const [change, isChanging] = useOrderChange();
 */
export function useOrderChange({ staysOpenOnFailure = false } = {}) {
  const [submit, isChanging] = useSubmit(async (change: OrderChange, close: () => void) => {
    if (!staysOpenOnFailure) close();
    const { isDone, reason } = await change.send().catch(error => {
      // The change may have succeeded.
      if (mayHaveSucceeded(error)) close();
      throw error;
    });
    close();
    if (!isDone) {
      Toast.fail(reason || translate('tickets.done.failed', '操作失败，请稍后再试'));
    } else if (change.success) Toast.success(change.success);
    await change.reload?.();
  });

  const ask = (change: OrderChange) =>
    Modal.alert({
      title: change.question,
      remark: change.remark ?? null,
      maskClosable: true,
      actions: [
        {
          text: change.no ?? translate('common.helper.cancel', '取消'),
          cancel: true,
          onPress: close => close(),
        },
        {
          text: change.yes,
          confirm: true,
          onPress: close => submit(change, close),
        },
      ],
    });
  return [ask, isChanging] as const;
}
