import { PageContainer } from '@/app/shell/page-container';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useIntl } from '@/i18n/intl';
import { ReverseList } from '../reverse-list';

export { params } from '../reverse-list';

/** What the buyer has asked back, or to exchange. */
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
