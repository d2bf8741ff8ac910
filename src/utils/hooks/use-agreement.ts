import { useRef } from 'react';
import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { usePersistFn } from '@/platform/use-persist-fn';

/**
 * Ensures that an order is only sent as it was shown when its button was pressed. `shown` is what the user chose and
 * what it costs, or undefined while that is unknown. It can change behind a notice or a sheet.
 *
 *     const agreement = useAgreement([choices, price]);
 *
 *     agreement.start();
 *     if ((await showNotice()) && agreement.holds()) await book();
 */
export function useAgreement(shown: unknown) {
  const agreed = useRef('');
  return {
    /** Call it when the button is pressed. */
    start: usePersistFn(() => {
      agreed.current = JSON.stringify(shown);
    }),
    /** Call it before sending. Returns whether nothing has changed. Otherwise tells the user that nothing was sent. */
    holds: usePersistFn(() => {
      if (shown && JSON.stringify(shown) === agreed.current) return true;
      Toast.info(translate('app.request.notArrived', '未提交成功，请重新提交'));
      return false;
    }),
  };
}
