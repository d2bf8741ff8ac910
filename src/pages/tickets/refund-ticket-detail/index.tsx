import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { ScrollView } from '@/components/layout/scroll-view';
import { Section } from '@/components/page/section';
import { StatusBanner } from '@/components/page/status-banner';
import { Steps } from '@/components/steps/steps';
import { NoOrder } from '@/components/ticket-order/no-order';
import { useIntl } from '@/i18n/intl';
import { getRefundDetail } from '@/services/flight/flight';
import type { OrderJourney } from '@/services/types/flight/orders';
import type { RefundRecord } from '@/services/types/flight/refunds';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { RefundInfoSection } from '../refund-info-section';
import { toLocalizedReason } from '../refund-reasons';
import { RefundContactSection, RefundReasonSection, RefundRemarkSection } from '../refund-sections';
import { RefundAmountSection } from './refund-amount-section';
import { getRefundAmounts } from './refund-amounts';
import { getStage } from './refund-steps';

async function loadRefund(refundId: string) {
  const { resultData } = await getRefundDetail(refundId);
  return resultData?.refundInfos?.find(refund => String(refund.refundId) === refundId);
}

export const params = { refundId: needed(text), itemId: text };

/** Shows the progress, the reason and the amount of a refund. */
export default function RefundTicketDetail() {
  const { formatMessage } = useIntl();
  const { refundId, itemId } = useRouteParams(params);
  const refund = useRecord(loadRefund, refundId);
  return (
    <PageContainer title={formatMessage({ id: 'tickets.refund.title', defaultMessage: '退票详情' })}>
      <RecordView record={refund} notFound={reason => <NoOrder reason={reason} />}>
        {record => <Refund refund={record} itemId={itemId} />}
      </RecordView>
    </PageContainer>
  );
}

function Refund({ refund, itemId }: { refund: RefundRecord; itemId?: string }) {
  const { orderDetailRes: order = {}, status } = refund;
  const refundId = String(refund.refundId);
  const { steps, current, tone, title, text: explanation } = getStage(status);
  const ofItem = (journeys: OrderJourney[] = []) =>
    journeys.filter(journey => !itemId || String(journey.itemId) === itemId);
  const goJourneys = ofItem(order.goJourneys);
  const backJourneys = ofItem(order.backJourneys);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Section>
        <Steps steps={steps.map(step => ({ title: step() }))} current={current} />
      </Section>
      <StatusBanner tone={tone} title={title()} text={explanation()} />
      <RefundInfoSection
        passengers={order.passengers}
        goJourneys={goJourneys}
        backJourneys={backJourneys}
        refundId={refundId}
      />
      <RefundReasonSection reason={toLocalizedReason(refund.applyReason)} annexs={refund.refundAnnexs} />
      <RefundRemarkSection remark={toLocalizedReason(refund.applyRemark)} />
      <RefundContactSection name={refund.contactName} telephone={refund.contactPhone} />
      <RefundAmountSection amounts={getRefundAmounts(order, refundId, [...goJourneys, ...backJourneys])} />
    </ScrollView>
  );
}

const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
});
