/*
 * Sets up the shared passenger row for meals: it supplies the product type, the texts, a note and
 * the screen to open. `PassengerExtras` decides whether the row appears, adds up the price and
 * lists the choices.
 */
import { useIntl } from '@/i18n/intl';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { PassengerExtras } from './passenger-extras';

export function MealItem() {
  const { formatMessage } = useIntl();
  return (
    <PassengerExtras
      type={ANCL_TYPE.CS}
      title={formatMessage({ id: 'flights.price.meals', defaultMessage: '餐食' })}
      note={formatMessage({ id: 'flights.meals.note', defaultMessage: '健康飞机餐, 坐享云端美食' })}
      noPassenger={formatMessage({
        id: 'flights.meals.noPassenger',
        defaultMessage: '请先选择乘机人后再选择相关餐食',
      })}
      notForInfants={formatMessage({
        id: 'flights.meals.notForInfants',
        defaultMessage: '婴儿不支持购买餐食',
      })}
      screen="Meal"
    />
  );
}
