/*
 * Shows the tracking events of a parcel on a time line, or a single notice if there are none.
 */
import { Section } from '@/components/page/section';
import { TimeLine } from '@/components/timeline/time-line';
import { useIntl } from '@/i18n/intl';
import { now } from '@/platform/china-time';
import type { FulfillmentPackage } from '@/services/types/trade/orders';
import { formatDate } from '@/utils/dates';

/** Shows the tracking history of a parcel. */
export function PackageTrace({ item }: { item: FulfillmentPackage }) {
  const { formatMessage } = useIntl();
  const { packageLineList = [], logisticsList } = item;
  // The history of the first line wins over the parcel's own. An empty list counts as missing:
  // with `[]` on the line and two events on the parcel, the two events are shown.
  const trace = [packageLineList[0]?.logisticsList, logisticsList].find(each => each?.length) ?? [];
  // Takes the place of an event, so it needs a time too and gets the current one.
  const unknown = {
    text: formatMessage({
      id: 'orders.parcel.noTrace',
      defaultMessage: '目前暂不支持查询物流动态信息，请您复制物流单号至物流官网查询',
    }),
    time: formatDate(now()),
  };
  return (
    <Section title={formatMessage({ id: 'trade.logistics.tracking', defaultMessage: '物流跟踪' })}>
      <TimeLine
        entries={
          trace.length
            ? trace.map(({ signForStatus, context, ftime }) => ({
                title: signForStatus,
                text: context,
                time: ftime,
              }))
            : [unknown]
        }
      />
    </Section>
  );
}
