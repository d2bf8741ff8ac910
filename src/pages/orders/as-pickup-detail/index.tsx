/*
 * Page with the expected time and both addresses of a courier pickup. The route's id and order
 * number form the query, getBooking reduces the answer to the three values the page needs, and
 * RecordView renders them or the link to after-sales.
 */
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { OrderScroll } from '@/components/order/order-scroll';
import { Fact, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { getSingleReverseOrder } from '@/services/fulfillment';
import type { PickupQuery } from '@/services/types/trade/after-sales';
import { useRecord } from '@/utils/hooks/use-record';
import { PickupAddresses } from '../pickup-addresses';
import { SeeAfterSales } from '../see-after-sales';

/**
 * Only the id is marked as needed. The order number may be absent and is then passed on as
 * undefined.
 */
export const params = { reverseOrderId: needed(text), reverseTradeOrderCode: text };

/** Loads the booking of a courier. If it has no sender's address, that of the order is used. */
async function getBooking(query: PickupQuery) {
  // The fallback object lets an empty answer pass through as a booking without fields. The
  // sender's address stays in the rest object, where the next step reads it.
  const { tradeContract, returnAddress, bookTime, ...booking } = (await getSingleReverseOrder(query)) ?? {};
  // Only null or undefined leads to the order's address; an address object with blank fields would
  // still be used.
  const sendAddress = booking.sendAddress ?? tradeContract?.selectedAddress;
  // One address is enough for a result. With neither, the result is undefined, even if there is a
  // time.
  return sendAddress || returnAddress ? { sendAddress, returnAddress, bookTime } : undefined;
}

/** Shows the time and the addresses of a courier pickup. */
export default function ASPickupDetail() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const { reverseOrderId: id, reverseTradeOrderCode } = useRouteParams(params);
  // Route parameters are text, but this request takes a numeric id: "71403" becomes 71403.
  const query = id ? { reverseTradeOrder: { id: Number(id) }, reverseTradeOrderCode } : undefined;
  const pickup = useRecord(getBooking, query, { isOnShow: true });
  return (
    <PageContainer title={formatMessage({ id: 'trade.afterSales.pickupDetail', defaultMessage: '取件详情' })}>
      <RecordView record={pickup} notFound={reason => <SeeAfterSales reason={reason} />}>
        {({ sendAddress, returnAddress, bookTime }) => (
          <OrderScroll record={pickup}>
            <PickupAddresses sender={sendAddress} receiver={returnAddress} />
            <Section>
              <Fact
                label={formatMessage({
                  id: 'trade.afterSales.expectedDoorTime',
                  defaultMessage: '预计上门时间',
                })}
              >
                {bookTime}
              </Fact>
            </Section>
          </OrderScroll>
        )}
      </RecordView>
    </PageContainer>
  );
}
