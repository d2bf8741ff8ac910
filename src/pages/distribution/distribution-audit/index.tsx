import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { useRefreshOnFocus } from '@/app/shell/common-data/use-refresh-on-focus';
import { Header } from '@/app/shell/header';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useIntl } from '@/i18n/intl';
import { Application } from '../application';

/** Shows the status of the user's application to become a distributor. */
export default function DistributionAudit() {
  const { formatMessage } = useIntl();
  const user = useLoginOnly();
  const distributor = useCommonRecord('distributorInfo');
  // The review may end while the app is open.
  useRefreshOnFocus(['distributorInfo']);
  return (
    // Without a title of its own, the frame doesn't track the page.
    <PageContainer>
      <Header
        title={formatMessage({ id: 'distribution.apply.applicationDetails', defaultMessage: '申请详情' })}
      />
      <RecordView record={user}>
        {() => <RecordView record={distributor}>{found => <Application {...found} />}</RecordView>}
      </RecordView>
    </PageContainer>
  );
}
