import { useEffect } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { createStyle } from '@/utils/theme';
import { useCertifiedOnly } from '../use-certified-only';
import { IssueTab, type TicketQuery } from './issue-tab';
import { IssuedTab } from './issued-tab';
import { WaitingTab } from './waiting-tab';

export const params = { ticketNo: text };

/** Issues and lists the itinerary documents that members need for reimbursement. */
export default function XCDoc() {
  const { formatMessage } = useIntl();
  const { ticketNo } = useRouteParams(params);
  const member = useCertifiedOnly();
  const form = useForm<TicketQuery>({ ticketNo, personType: 'NI' });
  useEffect(() => {
    if (ticketNo) form.setFieldsValue({ ticketNo });
  }, [ticketNo, form]);
  return (
    <PageContainer title={formatMessage({ id: 'trips.detail.itinerary', defaultMessage: '电子行程单' })}>
      <RecordView record={member}>
        {() => (
          <Tabs
            tabs={[
              { title: formatMessage({ id: 'trips.receipt.issue', defaultMessage: '开具行程单' }) },
              { title: formatMessage({ id: 'trips.receipt.issued', defaultMessage: '已开具' }) },
              { title: formatMessage({ id: 'trips.receipt.waiting', defaultMessage: '待开具' }) },
            ]}
            style={styles.tabs}
          >
            <IssueTab form={form} />
            <IssuedTab />
            <WaitingTab onPick={ticket => form.setFieldsValue(ticket)} />
          </Tabs>
        )}
      </RecordView>
    </PageContainer>
  );
}

const styles = createStyle({ tabs: { flex: 1 } });
