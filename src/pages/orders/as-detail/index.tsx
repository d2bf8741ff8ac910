/*
 * Shows one after-sales order, found by the `asid` of the route. `getDetail` loads it through
 * `useRecord`, and `RecordView` renders the parts once there is a record. The answer is split into
 * the order and the rest, called `detail`, which describes the process; each part takes what it
 * needs and decides itself whether to appear. The buttons get `record.refresh`, so that an action
 * on the order updates all parts together.
 */
import { Text } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { markOrderLines } from '@/components/order/mark-order-lines';
import { OrderLineItem } from '@/components/order/order-line-item';
import { OrderScroll } from '@/components/order/order-scroll';
import { Row, Section } from '@/components/page/section';
import { StatusBanner } from '@/components/page/status-banner';
import { Steps } from '@/components/steps/steps';
import { TimeLine } from '@/components/timeline/time-line';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { postApiTradeReverseBuyDetailById } from '@/services/trade';
import type { ReverseOrder, ReverseOrderDetail } from '@/services/types/trade/after-sales';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { ReverseActions } from '../reverse-actions';
import { isGift, toOrderLine } from '../reverse-line';
import { stateOf } from '../reverse-states';
import { SeeAfterSales } from '../see-after-sales';
import { DealResult, DetailBasic } from './detail-basic';
import { eventsOf } from './events';
import { ReturnAddress } from './return-address';

export const params = { asid: needed(text) };

const getDetail = async (query: { id: string }) => {
  // An answer may come without an order. One that has no code counts as not found, so that the
  // page offers the way to the list and not a set of empty sections.
  const detail = await postApiTradeReverseBuyDetailById(query);
  return detail?.reverseTradeOrder?.reverseTradeOrderCode ? detail : undefined;
};

/** Shows the status and the details of an after-sales order. */
export default function ASDetail() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const { asid } = useRouteParams(params);
  // Refetches on return, because the seller may have processed the application.
  const record = useRecord(getDetail, asid ? { id: asid } : undefined, { isOnShow: true });
  // The buttons are placed outside the scrolling part, so they don't move with the content. The
  // order defaults to an empty object for the sake of the types, since `getDetail` lets no answer
  // without an order through.
  return (
    <PageContainer
      title={formatMessage({ id: 'trade.afterSales.afterSaleDetails', defaultMessage: '售后详情' })}
    >
      <RecordView record={record} notFound={reason => <SeeAfterSales reason={reason} />}>
        {({ reverseTradeOrder: order = {}, ...detail }) => (
          <>
            <OrderScroll record={record}>
              <Progress order={order} detail={detail} />
              <Replacement order={order} />
              <ReturnAddress order={order} />
              <DetailBasic order={order} />
              <DealResult order={order} currentKey={detail.currentKey} />
              <Goods order={order} />
              <Tracking order={order} detail={detail} />
            </OrderScroll>
            <ReverseActions order={order} source="detail" refreshData={record.refresh} />
          </>
        )}
      </RecordView>
    </PageContainer>
  );
}

/**
 * `detail` excludes the order, so that the parts have a single source for it.
 */
interface PartProps {
  order: ReverseOrder;
  detail: Omit<ReverseOrderDetail, 'reverseTradeOrder'>;
}

/**
 * Statuses with a fixed text in the banner and without steps, because the process won't go on.
 */
const CANCELLED = ['REVERSE_CANCELED', 'REVERSE_CLOSE'];

/** Shows the status and the steps of the process. */
function Progress({ order, detail }: PartProps) {
  const { formatMessage } = useIntl();
  const { currentKey, currentStatus, stepProcessList = [] } = detail;
  // Undefined for a status without a known state. The banner then has no title and looks like that
  // of a waiting order.
  const state = stateOf(order);
  const isCancelled = CANCELLED.includes(order.reverseTradeOrderStatus ?? '');
  // The banner repeats the latest event, or has no text if there are no events yet. `current` is
  // -1 if no step has the current key. Of the statuses, only `finish` is passed on to the steps.
  return (
    <>
      <StatusBanner
        tone={state?.tone ?? 'waiting'}
        title={state?.name()}
        text={
          isCancelled
            ? formatMessage({
                id: 'trade.afterSales.yourAfterSaleIsCancel',
                defaultMessage: '您的售后已取消',
              })
            : eventsOf(order, detail)[0]?.text
        }
      />
      {isCancelled || !stepProcessList.length ? null : (
        <Section>
          <Steps
            steps={stepProcessList.map(({ desc }) => ({ title: desc }))}
            current={stepProcessList.findIndex(({ key }) => key === currentKey)}
            currentStatus={currentStatus === 'finish' ? 'finish' : undefined}
          />
        </Section>
      )}
    </>
  );
}

/** Row that opens the tracking of the replacement. */
function Replacement({ order }: { order: ReverseOrder }) {
  const { formatMessage } = useIntl();
  const { derivativeTradeOrderId: tradeOrderId, reverseTradeOrderStatus } = order;
  // The order for the replacement can exist before the seller has sent anything. Until then there
  // is no parcel to follow, so the row stays hidden.
  if (!tradeOrderId || reverseTradeOrderStatus === 'WAITING_FOR_SELLER_SHIP') return null;
  // The note that the parcel is on its way is shown only while the order is waiting. The tracking
  // screen expects its `sid` as JSON, so an id of 5 is passed as `{"tradeOrderId":5}`.
  return (
    <Section isList>
      <Row
        label={formatMessage({ id: 'trade.afterSales.merchantLogistics', defaultMessage: '商家物流信息' })}
        note={
          stateOf(order)?.tone === 'waiting' &&
          formatMessage({ id: 'orders.tip.sent', defaultMessage: '包裹正在飞奔而来' })
        }
        onPress={() =>
          NavigationService.navigate('OrderLogistics', { sid: JSON.stringify({ tradeOrderId }) })
        }
      />
    </Section>
  );
}

/** Lists the items, gifts last. */
function Goods({ order }: { order: ReverseOrder }) {
  const { formatMessage } = useIntl();
  const { reverseTradeOrderLineList: lines = [] } = order;
  // Filtering twice keeps the order within each group and leaves the record unchanged: gift A,
  // item B, gift C become B, A, C. Sorting comes before `markOrderLines`, which thus gets the
  // lines in the order on the screen.
  const sorted = [...lines.filter(line => !isGift(line)), ...lines.filter(isGift)];
  return (
    <Section isFull>
      <Text role="heading" style={styles.title}>
        {formatMessage({ id: 'trade.afterSales.merchandiseNews', defaultMessage: '商品信息' })}
      </Text>
      {markOrderLines(sorted.map(line => toOrderLine(line, order))).map(line => (
        <OrderLineItem key={line.id} line={line} source="confirmation" timesWeight />
      ))}
    </Section>
  );
}

/**
 * Depends only on whether there are steps, so a cancelled order keeps its history here although
 * `Progress` hides its steps. Past entries aren't dimmed.
 */
function Tracking({ order, detail }: PartProps) {
  const { formatMessage } = useIntl();
  if (!detail.stepProcessList?.length) return null;
  return (
    <Section title={formatMessage({ id: 'trade.afterSales.trackingAftersales', defaultMessage: '售后跟踪' })}>
      <TimeLine dimsPast={false} entries={eventsOf(order, detail)} />
    </Section>
  );
}

const styles = createStyle({
  title: { text: 'title', paddingHorizontal: 12, paddingTop: 12 },
});
