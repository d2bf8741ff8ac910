/*
 * Loads the parcels that the sign search returns for the order in the route and draws a card for
 * each, with a way to confirm it. A confirmation runs through `useOrderChange`, which is given the
 * question, the request and the follow-up. The follow-up searches again: while parcels are left
 * the list is refreshed, otherwise the page is left for OrderConfirmed. The list and the follow-up
 * share one query, so both look at the same set of parcels.
 */
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { OrderScroll } from '@/components/order/order-scroll';
import { SeeOrders } from '@/components/order/see-orders';
import { useOrderChange } from '@/components/order/use-order-change';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { pause } from '@/platform/pause';
import {
  postApiTradeFulfillmentPackagesSignSearch,
  postApiTradeFulfillmentPackagesToSign,
} from '@/services/trade';
import type { FulfillmentPackage } from '@/services/types/trade/orders';
import { useRecord } from '@/utils/hooks/use-record';
import { inOrders, sendOnce } from '@/utils/send-once';
import { PackageCard } from './package-card';

export const params = { orderId: needed(text) };

/** Lists the sent parcels of an order. The user confirms the receipt of each. */
export default function OrderConfirm() {
  const { formatMessage } = useIntl();
  const { orderId = '' } = useRouteParams(params);
  // An empty id gives no query at all, rather than a search for an order whose id is empty.
  const query = orderId ? { tradeOrderId: orderId } : undefined;
  const packages = useRecord(postApiTradeFulfillmentPackagesSignSearch, query, { isOnShow: true });
  const [change, isChanging] = useOrderChange();
  const leave = useLeave();

  // Asks the service directly instead of reading `packages`, because the answer is needed right
  // here to choose between staying and leaving. With two parcels, the search after the first
  // confirmation returns one and the list is refreshed; after the second it returns none and the
  // page moves on.
  async function reloadOrFinish() {
    // The back end takes a moment to complete an order.
    await pause(2000);
    const left = query && (await postApiTradeFulfillmentPackagesSignSearch(query));
    if (left?.length) packages.refresh();
    else leave(() => NavigationService.navigate('OrderConfirmed', { orderId }));
  }
  const confirm = ({ id }: FulfillmentPackage) =>
    change({
      question: formatMessage({ id: 'trade.afterSales.confirmReceipt', defaultMessage: '确认收货' }),
      remark: formatMessage({ id: 'trade.order.confirmReceipt', defaultMessage: '您确定要确认收货么？' }),
      yes: formatMessage({ id: 'orders.ask.received', defaultMessage: '确定' }),
      async send() {
        // The await matters: if `sendOnce` rejects, the function ends here and never reports
        // `isDone`.
        await sendOnce(() => postApiTradeFulfillmentPackagesToSign({ packageId: id }), inOrders('shop'));
        return { isDone: true };
      },
      reload: reloadOrFinish,
    });

  return (
    <PageContainer title={formatMessage({ id: 'trade.order.confirmed', defaultMessage: '确认收货' })}>
      <RecordView record={packages} empty={<NoPackages />} notFound={reason => <SeeOrders reason={reason} />}>
        {all => (
          <OrderScroll record={packages}>
            {all.map((each, index) => (
              <PackageCard
                key={each.id}
                item={each}
                number={index + 1}
                orderId={orderId}
                isRefetching={packages.refetching}
                refreshData={packages.refresh}
                onConfirm={() => confirm(each)}
              />
            ))}
          </OrderScroll>
        )}
      </RecordView>
      <Loading toast visible={isChanging} />
    </PageContainer>
  );
}

/**
 * Separate from the exported component of the same name in `no-packages.tsx`, which has another
 * picture and message. Changes here affect this page alone.
 */
function NoPackages() {
  const { formatMessage } = useIntl();
  return (
    <Empty
      imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
      emptyLabel={formatMessage({ id: 'trade.order.noPackageInformation', defaultMessage: '暂无包裹信息~' })}
    />
  );
}
