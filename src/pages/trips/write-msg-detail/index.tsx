import { useEffect } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { ScrollView } from '@/components/layout/scroll-view';
import { Section } from '@/components/page/section';
import { translate, useIntl } from '@/i18n/intl';
import { useLeave } from '@/platform/navigation';
import { getsubmit, getTicketsByMember } from '@/services/flight/documents';
import { isUnauthorized } from '@/services/request-error';
import type { TicketHolder, TicketInfoVO } from '@/services/types/flight/documents';
import { errorModal } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { sumYuan } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { BuyerForm } from '../buyer-form';
import { Facts } from '../document-facts';
import { sendWithDialog } from '../send-with-dialog';

const loadTicket = async (holder: TicketHolder) =>
  (await getTicketsByMember(holder)).resultData?.ticketInfoVO;

export const params = {
  ticketNo: text,
  personId: text,
  personType: text,
};

/** Issues the itinerary document of a ticket. */
export default function WriteMsgDetail() {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const { ticketNo, personId, personType } = useRouteParams(params);
  const ticket = useRecord(
    loadTicket,
    ticketNo && personId && personType
      ? { ticketNo, passengerIdno: personId, idType: personType }
      : undefined,
  );
  const failure = ticket.answer || isUnauthorized(ticket.error) ? undefined : ticket.error?.message;
  useEffect(() => {
    if (!failure) return;
    return errorModal(translate('common.modal.tipTitle', '提示'), failure, () => leave());
  }, [failure, leave]);
  return (
    <PageContainer title={formatMessage({ id: 'trips.detail.itinerary', defaultMessage: '电子行程单' })}>
      <RecordView record={ticket} empty={<StartOver to="XCDoc" />}>
        {facts => <IssueForm ticket={facts} idType={personType ?? ''} />}
      </RecordView>
    </PageContainer>
  );
}

function IssueForm({ ticket, idType }: { ticket: TicketInfoVO; idType: string }) {
  const { formatMessage } = useIntl();
  const { ticketNo, passengerName, passengerIdNo, fare, tax, flights = [] } = ticket;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Facts
        rows={[
          [formatMessage({ id: 'trips.receipt.ticket', defaultMessage: '票号' }), ticketNo],
          [formatMessage({ id: 'trips.receipt.holder', defaultMessage: '姓名' }), passengerName],
          [formatMessage({ id: 'trips.receipt.document', defaultMessage: '证件号' }), passengerIdNo],
        ]}
      />
      {flights.map((flight, index) => (
        <Facts
          key={index}
          title={formatMessage(
            { id: 'trips.receipt.segment', defaultMessage: '航段{place}' },
            { place: index + 1 },
          )}
          rows={[
            [
              formatMessage({ id: 'trips.receipt.way', defaultMessage: '出发到达' }),
              formatMessage(
                { id: 'trips.receipt.route', defaultMessage: '{from}--{to}' },
                { from: flight.orgAirportName, to: flight.dstAirportName },
              ),
            ],
            [formatMessage({ id: 'trips.receipt.flight', defaultMessage: '航班号' }), flight.flightNo],
            [
              formatMessage({ id: 'trips.receipt.cabin', defaultMessage: '舱位' }),
              formatMessage(
                { id: 'trips.receipt.cabinClass', defaultMessage: '{cabin}舱' },
                { cabin: flight.cabinClass },
              ),
            ],
            [formatMessage({ id: 'trips.receipt.date', defaultMessage: '航班日期' }), flight.departureDate],
            [
              formatMessage({ id: 'trips.receipt.time', defaultMessage: '计划起飞时间' }),
              flight.departureTime,
            ],
          ]}
        />
      ))}
      {/* Hidden without a fare, because the tax alone is no total. */}
      {fare === undefined ? null : (
        <Facts
          rows={[
            [formatMessage({ id: 'trips.receipt.total', defaultMessage: '合计金额' }), sumYuan(fare, tax)],
          ]}
        />
      )}
      <Section isFull>
        <BuyerForm
          onSubmit={(buyerInfo, email) =>
            sendWithDialog(
              () =>
                getsubmit({
                  ticketNo,
                  // Without the tax, which isn't the airline's.
                  totalPrice: fare,
                  passengerName,
                  passengerIdno: passengerIdNo,
                  idType,
                  buyerInfo,
                  distribute: { email },
                }),
              { success: formatMessage({ id: 'trips.receipt.done', defaultMessage: '开具成功' }) },
            )
          }
        />
      </Section>
    </ScrollView>
  );
}

const styles = createStyle({
  content: { gap: 12, padding: 12, paddingBottom: 32 },
});
