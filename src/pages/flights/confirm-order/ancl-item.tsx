/*
 * Shows an expandable row with the total price of all passengers' extras of one type, and the full
 * card with the same props inside it.
 */
import { amountText } from '@/components/extras/chosen-extras';
import { Row } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { ORDER_ANCL_PRODUCT_MAP } from '@/utils/constants/ancillaries';
import { MealSelectCard, type MealSelectCardProps } from './meal-select-card';

/** The passengers' extras of one type. */
export function AnclItem(props: MealSelectCardProps) {
  const { formatMessage } = useIntl();
  // Tickets without a list of extras count as having none.
  const lines = props.passengers
    .flatMap(({ tickets }) => tickets.flatMap(({ orderAnclProducts = [] }) => orderAnclProducts))
    .filter(({ productType }) => productType === props.anclType);
  // A type that nobody has chosen gets no row. The hook above must stay ahead of this return, as
  // hooks have to run at every render.
  if (lines.length === 0) return null;
  return (
    <Row
      label={ORDER_ANCL_PRODUCT_MAP[props.anclType]?.() ?? ''}
      value={formatMessage(
        { id: 'flights.confirm.sum', defaultMessage: '已选合计：{amount}' },
        { amount: amountText(lines) },
      )}
      isExpandable
    >
      <MealSelectCard {...props} />
    </Row>
  );
}
