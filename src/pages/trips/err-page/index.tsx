import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { FormattedMessage, useIntl } from '@/i18n/intl';

/** Shows that an itinerary document couldn't be issued. */
export default function ErrPage() {
  const { formatMessage } = useIntl();
  return (
    <PageContainer title={formatMessage({ id: 'trips.receipt.failed', defaultMessage: '开具失败' })}>
      <Empty
        imgOpt={{ img: require('@/images/empty/network.png'), width: 160, height: 160 }}
        emptyLabel={
          <FormattedMessage id="trips.receipt.failed.text" defaultMessage="电子行程单开具失败，请稍后重试" />
        }
      />
    </PageContainer>
  );
}
