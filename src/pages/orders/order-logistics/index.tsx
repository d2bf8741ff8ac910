/*
 * Shows the parcels of an order or a return, one at a time. The route gives the search, either as
 * JSON in `sid` or as a plain orderId, and useRecord fetches the parcels for it. RecordView deals
 * with empty and failed answers; otherwise the `page` state selects the parcel that
 * PackageTracking draws. The tabs that set it appear only when there are at least two parcels.
 */
import { useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { markOrderLines } from '@/components/order/mark-order-lines';
import { OrderLineItem } from '@/components/order/order-line-item';
import { OrderScroll } from '@/components/order/order-scroll';
import { SeeOrders } from '@/components/order/see-orders';
import { Fact, Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { postApiTradeFulfillmentPackagesAllSearch } from '@/services/trade';
import type { Id } from '@/services/types/query';
import type { ByOrderId, FulfillmentPackage } from '@/services/types/trade/orders';
import { useRecord } from '@/utils/hooks/use-record';
import { NoPackages } from '../no-packages';
import { PackageTrace } from '../package-trace';
import { linesOf, packageName } from '../packages';
import { SeeAfterSales } from '../see-after-sales';

/** `sid` is a JSON string with the id of an order or a return. */
export const params = { orderId: text, sid: text, tradeType: text };

/**
 * The key that is present says whose parcels are wanted. It also decides where the user is led
 * when nothing is found: to the after-sales list for a return, otherwise to the orders.
 */
type Search = ByOrderId | { reverseTradeOrderId: Id };

/** Parses `sid`. It comes from a link, so it may be invalid. */
function readSearch(sid = ''): Search | undefined {
  // A missing `sid` becomes '', which JSON.parse rejects, so it ends in the catch like any broken
  // text. Valid JSON must also hold an id: '{"tradeOrderId":5}' is accepted, while 'null', '12'
  // and '{}' give undefined.
  try {
    const search = JSON.parse(sid);
    return search?.tradeOrderId || search?.reverseTradeOrderId ? search : undefined;
  } catch {
    return undefined;
  }
}

/** Shows the tracking of an order's parcels. */
export default function OrderLogistics() {
  const { formatMessage } = useIntl();
  const { orderId, sid } = useRouteParams(params);
  // A usable `sid` wins over orderId. With neither, the search stays undefined.
  const search = readSearch(sid) ?? (orderId ? { tradeOrderId: orderId } : undefined);
  const packages = useRecord(postApiTradeFulfillmentPackagesAllSearch, search, { isOnShow: true });
  // Held outside RecordView, so the chosen tab outlives a reload. If there is no parcel at this
  // index, the first one is drawn, and after that a bare { id: 0 }, so PackageTracking always has
  // an item.
  const [page, setPage] = useState(0);
  return (
    <PageContainer
      title={formatMessage({ id: 'order.logistics.logisticsDetail', defaultMessage: '物流详情' })}
    >
      <RecordView
        record={packages}
        empty={<NoPackages />}
        notFound={reason =>
          search && 'reverseTradeOrderId' in search ? (
            <SeeAfterSales reason={reason} />
          ) : (
            <SeeOrders reason={reason} />
          )
        }
      >
        {all => (
          <>
            {all.length > 1 ? (
              <Tabs
                tabs={all.map((_, index) => ({ title: packageName(index + 1) }))}
                page={page}
                onChange={setPage}
              />
            ) : null}
            <OrderScroll record={packages}>
              <PackageTracking item={all[page] ?? all[0] ?? { id: 0 }} />
            </OrderScroll>
          </>
        )}
      </RecordView>
    </PageContainer>
  );
}

/**
 * The tracking number decides about the courier's section: without one the section is hidden, even
 * if the company is known. With a number but no company name, only the row for the name is
 * missing.
 */
function PackageTracking({ item }: { item: FulfillmentPackage }) {
  const { serviceCode, serviceProvider } = item;
  return (
    <>
      <Section isFull>
        {markOrderLines(linesOf(item)).map(line => (
          <OrderLineItem key={line.id} line={line} source="logistic" />
        ))}
      </Section>
      {serviceCode ? (
        <Section>
          {serviceProvider?.name ? (
            <Fact
              label={
                <FormattedMessage id="common.expressCompany.company" defaultMessage="物流公司" hasColon />
              }
            >
              {serviceProvider.name}
            </Fact>
          ) : null}
          <Fact
            label={
              <FormattedMessage id="common.expressCompany.trackingCode" defaultMessage="物流单号" hasColon />
            }
            copy={serviceCode}
          />
        </Section>
      ) : null}
      <PackageTrace item={item} />
    </>
  );
}
