/*
 * Puts the shared list into the page frame under a translated title, after calling the login hook.
 * The route parameters come from the list, so both accept the same ones.
 */
import { PageContainer } from '@/app/shell/page-container';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useIntl } from '@/i18n/intl';
import { ReverseList } from '../reverse-list';

export { params } from '../reverse-list';

/** Lists the user's returns, refunds and exchanges. */
export default function AfterSales() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  return (
    <PageContainer
      title={formatMessage({ id: 'trade.afterSales.refundAndAfterSales', defaultMessage: '退款/售后' })}
    >
      <ReverseList />
    </PageContainer>
  );
}
