/*
 * Sets up the shared passenger row for checked baggage: it supplies the product type, the texts
 * and the screen to open. `PassengerExtras` decides whether the row appears and shows what has
 * been chosen.
 */
import { useIntl } from '@/i18n/intl';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { PassengerExtras } from './passenger-extras';

export function CheckedBaggageItem() {
  const { formatMessage } = useIntl();
  return (
    <PassengerExtras
      type={ANCL_TYPE.XL}
      title={formatMessage({ id: 'flights.price.baggage', defaultMessage: '额外托运行李' })}
      noPassenger={formatMessage({
        id: 'flights.baggage.noPassenger',
        defaultMessage: '请先选择乘机人后再选择行李托运',
      })}
      notForInfants={formatMessage({
        id: 'flights.baggage.notForInfants',
        defaultMessage: '婴儿不支持购买托运行李',
      })}
      screen="CheckedBaggage"
    />
  );
}
