/*
 * Shows the shared order list under a title for search results. The route parameters are defined
 * by the order filters, and the page hands them to the list as props.
 */
import { PageContainer } from '@/app/shell/page-container';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useIntl } from '@/i18n/intl';
import { useOrderParams } from '../order-filters';
import { OrderList } from '../order-list';

export { params } from '../order-filters';

/** Search results for orders. */
export default function SearchOrders() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  // Drops backToFrom, so that the list gets just the remaining parameters.
  const { backToFrom: _, ...search } = useOrderParams();
  return (
    <PageContainer
      title={formatMessage({ id: 'order.manage.orderSearchResults', defaultMessage: '订单搜索结果' })}
    >
      <OrderList {...search} />
    </PageContainer>
  );
}
