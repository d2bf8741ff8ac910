import { useState } from 'react';
import { View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { markOrderLines } from '@/components/order/mark-order-lines';
import { OrderLineItem } from '@/components/order/order-line-item';
import { OrderScroll } from '@/components/order/order-scroll';
import { Fact, Section } from '@/components/page/section';
import { TimeLine } from '@/components/timeline/time-line';
import { useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { postApiTradeFulfillmentPackagesAllSearch } from '@/services/trade';
import type { Id } from '@/services/types/query';
import type { FulfillmentPackage, OfOrder } from '@/services/types/trade/orders';
import { formatDate } from '@/utils/dates';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { linesOf, packageName } from '../packages';

/** Whose parcels: an order's, or in `sid` those of a return, as a JSON text. */
export const params = { orderId: text, sid: text, tradeType: text };

type Search = OfOrder | { reverseTradeOrderId: Id };

/** Links bring anything. */
function readSearch(sid = ''): Search | undefined {
  try {
    const search = JSON.parse(sid);
    return search?.tradeOrderId || search?.reverseTradeOrderId ? search : undefined;
  } catch {
    return undefined;
  }
}

/** Where the parcels of an order are. */
export default function OrderLogistics() {
  const { formatMessage } = useIntl();
  const { orderId, sid } = useRouteParams(params);
  const search = readSearch(sid) ?? (orderId ? { tradeOrderId: orderId } : undefined);
  const packages = useRecord(postApiTradeFulfillmentPackagesAllSearch, search, { isOnShow: true });
  const [page, setPage] = useState(0);
  return (
    <PageContainer
      title={formatMessage({ id: 'order.logistics.logisticsDetail', defaultMessage: '物流详情' })}
    >
      <RecordView record={packages} empty={<NoPackages />}>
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
              <PackageWay item={all[page] ?? all[0] ?? { id: 0 }} />
            </OrderScroll>
          </>
        )}
      </RecordView>
    </PageContainer>
  );
}

function PackageWay({ item }: { item: FulfillmentPackage }) {
  const { formatMessage } = useIntl();
  const { serviceCode, serviceProvider, packageLineList = [] } = item;
  const traces = [packageLineList[0]?.logisticsList, item.logisticsList];
  const logistics = traces.find(trace => trace?.length) ?? [];
  const entries = logistics.map(({ signForStatus, context, ftime }) => ({
    ...{ title: signForStatus, text: context, time: ftime },
  }));
  return (
    <>
      <View style={styles.goods}>
        {markOrderLines(linesOf(item)).map(line => (
          <OrderLineItem key={line.id} line={line} source="logistic" />
        ))}
      </View>
      {serviceCode ? (
        <Section>
          <Fact label={formatMessage({ id: 'common.expressCompany.company', defaultMessage: '物流公司' })}>
            {serviceProvider?.name}
          </Fact>
          <Fact
            label={formatMessage({ id: 'common.expressCompany.trackingCode', defaultMessage: '物流单号' })}
            copy={serviceCode}
          />
        </Section>
      ) : null}
      <Section title={formatMessage({ id: 'trade.logistics.tracking', defaultMessage: '物流跟踪' })}>
        <TimeLine
          entries={
            entries.length
              ? entries
              : [
                  {
                    text: formatMessage({
                      id: 'orders.parcel.noTrace',
                      defaultMessage: '目前暂不支持查询物流动态信息，请您复制物流单号至物流官网查询',
                    }),
                    time: formatDate(Date.now()),
                  },
                ]
          }
        />
      </Section>
    </>
  );
}

function NoPackages() {
  const { formatMessage } = useIntl();
  return (
    <Empty
      imgOpt={{ img: require('@/images/empty/content.png'), width: 160, height: 160 }}
      emptyLabel={formatMessage({
        id: 'order.logistics.cantFindLogisticsInfo',
        defaultMessage: '抱歉，找不到物流信息~',
      })}
    />
  );
}

const styles = createStyle({
  goods: { borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden' },
});
