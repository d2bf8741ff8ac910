/*
 * Shows the passenger form under a notice from an article, either empty or filled with the
 * passenger whose id is in the route. It loads that passenger first and leaves editing and saving
 * to PassengerForm.
 */
import { useAppConfig } from '@/app/shell/contexts';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { flag, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Notice } from '@/components/notice/notice';
import { useIntl } from '@/i18n/intl';
import { detailPassenger } from '@/services/travellers';
import { useRecord } from '@/utils/hooks/use-record';
import { useArticleNotice } from '../use-article-notice';
import { PassengerForm } from './passenger-form';

/**
 * Both are optional: without an id the page creates a passenger.
 */
export const params = { id: text, isInter: flag };

/**
 * Form for a new passenger, or for an existing one. International bookings offer only documents valid abroad.
 */
export default function CreatePassenger() {
  const { formatMessage } = useIntl();
  const { id, isInter } = useRouteParams(params);
  useLoginOnly();
  const notice = useArticleNotice(useAppConfig().passengerArticle);
  const record = useRecord(detailPassenger, id ? { id } : undefined);
  // The record's own id wins over the route's. The key starts the form afresh for another
  // passenger, and isInter reaches the form in both cases.
  return (
    <PageContainer
      title={
        id
          ? formatMessage({ id: 'flights.passenger.edit', defaultMessage: '编辑乘机人' })
          : formatMessage({ id: 'flights.passenger.create', defaultMessage: '新增乘机人' })
      }
    >
      <Notice content={notice} />
      {id ? (
        <RecordView record={record}>
          {passenger => (
            <PassengerForm key={passenger.id} passenger={{ id, ...passenger }} isInter={isInter} />
          )}
        </RecordView>
      ) : (
        <PassengerForm isInter={isInter} />
      )}
    </PageContainer>
  );
}
