import { translate } from '@/i18n/intl';
import { Modal } from '@/kit/modal/modal';
import { Toast } from '@/kit/toast/toast';
import { isInDoubt } from '@/services/request-error';
import { useSubmit } from '@/utils/hooks/use-submit';

interface Outcome {
  isDone: boolean;
  /** Why it wasn't done, in words. */
  reason?: string;
}

export interface OrderChange {
  question: string;
  remark?: string;
  /** What the buttons answer. A question about cancelling needs a `no` of its own: "Cancel" might mean either. */
  no?: string;
  yes: string;
  send: () => Promise<Outcome>;
  /** What people are told then. */
  success?: string;
  /** Loads what the caller shows. People wait for it. */
  reload?: () => unknown;
}

/**
 * Changes an order, once people have said that they want it. A ticket order `asksAgain`: after a failure its question
 * is still open.
 *
 *     const [change, isChanging] = useOrderChange();
 */
export function useOrderChange({ asksAgain = false } = {}) {
  const [submit, isChanging] = useSubmit(async (change: OrderChange, close: () => void) => {
    if (!asksAgain) close();
    const { isDone, reason } = await change.send().catch(error => {
      // It may have been done.
      if (isInDoubt(error)) close();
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
