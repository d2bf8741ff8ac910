/*
 * Puts the shared after-sales list on a page titled as search results. The route parameters are
 * re-exported from the list's own module, so page and list keep to one definition.
 */
import { PageContainer } from '@/app/shell/page-container';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useIntl } from '@/i18n/intl';
import { ReverseList } from '../reverse-list';

export { params } from '../reverse-list';

/** Search results for after-sales orders. */
export default function SearchAfterSales() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  return (
    <PageContainer
      title={formatMessage({
        id: 'trade.afterSales.afterSaleApplySearchResult',
        defaultMessage: '售后申请搜索结果',
      })}
    >
      <ReverseList />
    </PageContainer>
  );
}
