/*
 * Configures the ticket lookup component for ticketed orders and decides which buttons a ticket
 * gets: none, refund alone, or change followed by refund. The buttons only open the request
 * screens with the ticket's identifiers, so nothing is refunded or changed here.
 */
import { Empty } from '@/app/shell/empty';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { FlightOrderItem } from '@/services/types/flight/orders';
import { AirTicketOrderComponent } from '../ticket-lookup/air-ticket-order-component';

/**
 * Missing journey lists count as empty. One outbound journey gives 1 and passes; an outbound plus
 * a return gives 2 and fails, as does a ticket created by an exchange.
 */
const isChangeable = ({ createReason, goJourneys = [], backJourneys = [] }: FlightOrderItem) =>
  createReason !== 'EXCHANGE' && goJourneys.length + backJourneys.length <= 1;

/** The user's tickets that can be refunded or changed. */
export default function TicketRefundsHome() {
  const { formatMessage } = useIntl();
  return (
    <AirTicketOrderComponent
      title={formatMessage({ id: 'tickets.lookup.refunds', defaultMessage: '机票退改' })}
      tab={false}
      orderStatus="TICKETED"
      noticeTitle={formatMessage({
        id: 'tickets.lookup.irregular',
        defaultMessage: '按证件号办理仅支持不正常航班的查询退改',
      })}
      action={({ isPassport, e }) => {
        if (isPassport) return [];
        const ticket = { isPassport, orderNo: e.orderNo, itemId: e.itemId };
        // Shared by both results below. `as const` stops `type` from widening to `string`, since
        // this object is built outside the typed return value.
        const refund = {
          label: formatMessage({ id: 'tickets.action.refund', defaultMessage: '退票' }),
          type: 'secondary' as const,
          onPress: () => NavigationService.navigate('RequestRefund', ticket),
        };
        if (!isChangeable(e)) return [refund];
        return [
          {
            label: formatMessage({ id: 'tickets.action.change', defaultMessage: '改期' }),
            type: 'secondary',
            onPress: () => NavigationService.navigate('RequestReschedule', ticket),
          },
          refund,
        ];
      }}
      renderEmpty={() => (
        <Empty
          imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
          emptyLabel={formatMessage({ id: 'tickets.lookup.noTrips', defaultMessage: '暂无待出行信息' })}
        />
      )}
    />
  );
}
