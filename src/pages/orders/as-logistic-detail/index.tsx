/*
 * Page with the carrier, the waybill number and the trace of a parcel that goes back to the
 * seller. The id from the route becomes a package search, whose record drives both RecordView,
 * which picks between content, empty and not-found views, and OrderScroll around the content.
 */
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { OrderScroll } from '@/components/order/order-scroll';
import { Fact, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { postApiTradeFulfillmentPackagesAllSearch } from '@/services/trade';
import { useRecord } from '@/utils/hooks/use-record';
import { NoPackages } from '../no-packages';
import { PackageTrace } from '../package-trace';
import { SeeAfterSales } from '../see-after-sales';

/** Id and number of the after-sales order. */
export const params = { reverseTradeOrder: needed(text), reverseTradeOrderCode: text };

/** Shows the carrier and the tracking of a returned parcel. */
export default function ASLogisticDetail() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const { reverseTradeOrder: id } = useRouteParams(params);
  // Without an id the search is undefined as a whole, so that no query with a blank id is built.
  const search = id ? { reverseTradeOrderId: id } : undefined;
  // The answer is a list, of which the page shows the first package only. The default { id: 0 } in
  // the render function keeps the reads of item from failing if the list has no first element.
  const packages = useRecord(postApiTradeFulfillmentPackagesAllSearch, search, { isOnShow: true });
  return (
    <PageContainer
      title={formatMessage({ id: 'trade.afterSales.logisticDetail', defaultMessage: '物流详情' })}
    >
      <RecordView
        record={packages}
        empty={<NoPackages />}
        notFound={reason => <SeeAfterSales reason={reason} />}
      >
        {([item = { id: 0 }]) => (
          <OrderScroll record={packages}>
            <Section>
              <Fact
                label={formatMessage({
                  id: 'trade.afterSales.carrierBusinessType',
                  defaultMessage: '承运商:',
                })}
              >
                {item.serviceProvider?.name}
              </Fact>
              <Fact
                label={formatMessage({ id: 'trade.afterSales.waybillCode', defaultMessage: '运单号:' })}
                copy={item.serviceCode}
              />
            </Section>
            <PackageTrace item={item} />
          </OrderScroll>
        )}
      </RecordView>
    </PageContainer>
  );
}
