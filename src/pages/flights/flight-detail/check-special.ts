import { translate } from '@/i18n/intl';
import type { FlightBrand } from '@/services/types/flight/search';
import { showConfirmDialog } from '@/utils/dialogs';

/** Asks for confirmation before buying fares that members may use only for themselves. */
export function checkSpecial(fares: FlightBrand[], proceed: () => void) {
  const levels = new Set(fares.map(({ privilege }) => privilege?.memberName).filter(Boolean));
  if (levels.size === 0) return proceed();
  showConfirmDialog(
    translate('flights.detail.kindReminder', '温馨提示'),
    translate(
      'flights.detail.memberPriceOf',
      '{levels}专享价仅限本人购买，若需替他人购票，请选择普通价格。感谢您的理解与支持！',
      { levels: [...levels].join('/') },
    ),
    proceed,
    {
      cancelText: translate('flights.detail.chooseAgain', '重新选择'),
      okText: translate('flights.detail.buyAnyway', '继续购买'),
      activeOk: true,
    },
  );
}
