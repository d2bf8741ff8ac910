/*
 * Pairs the journeys of a ticket order with the tickets that passengers hold for them, turns each
 * pairing into a fare, and shows the sum above one block of fare lines per journey. The sum and
 * the blocks are drawn from the same fare objects, so they agree on which price parts count. The
 * header also carries a link to an article, which is looked up separately by the source order
 * number and joins the row once an article id is known.
 */
import { View } from 'react-native';
import { FormatFee } from '@/components/price/format-fee';
import { ticketFor } from '@/components/ticket-order/order-trip';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { getProductArticleFromTradeCode } from '@/services/flight/orders';
import type { FlightOrder } from '@/services/types/flight/orders';
import { useRecord } from '@/utils/hooks/use-record';
import { sumYuan } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { FareLines } from '../fare-lines';
import { type FarePart, toSegmentFare } from '../fares';
import { journeysOf } from '../journeys';

const FARE: FarePart[] = ['price', 'tax', 'yq'];
const CHANGE: FarePart[] = ['changePrice', 'changeFee'];

/** The price of the tickets by flight. For changed tickets it is the difference. */
export function FareCard({ order }: { order: FlightOrder }) {
  // An order without `itemInfo` still renders: the reason becomes empty, so the normal fare parts
  // apply, and `isCn` is undefined, which counts as domestic below.
  const { itemInfo: { createReason = '', isCn, orderSourceOrderNo } = {}, passengers = [] } = order;
  const parts = ['EXCHANGE', 'PNR_EXCHANGE'].includes(createReason) ? CHANGE : FARE;
  const fares = journeysOf(order).map(journey => {
    // Returning an empty array makes `flatMap` skip a passenger without a ticket for this journey.
    // With three passengers, two of them ticketed, the fare is built from two entries.
    const tickets = passengers.flatMap(passenger => {
      const ticket = ticketFor(passenger, journey);
      return ticket ? { type: passenger.passengerInfo.type, salePrice: ticket.salePrice } : [];
    });
    return toSegmentFare(journey, tickets, () => parts);
  });
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <FormattedMessage id="tickets.fare.total" defaultMessage="机票总价" style={styles.title} />
        <ProductNotice tradeOrderCode={orderSourceOrderNo} />
        <FormatFee
          fee={sumYuan(...fares.map(({ total }) => total))}
          bold
          padFloat={false}
          style={styles.total}
        />
      </View>
      {fares.map(fare => (
        <FareLines key={fare.journey.flightId} {...fare} isInter={isCn === '0'} namesPrice />
      ))}
    </View>
  );
}

/** Links to the terms of the product that the ticket was exchanged for. */
function ProductNotice({ tradeOrderCode }: { tradeOrderCode?: string }) {
  const { formatMessage } = useIntl();
  const notice = useRecord(getProductArticleFromTradeCode, tradeOrderCode ? { tradeOrderCode } : undefined, {
    hasToast: true,
  });
  const articleId = notice.answer?.articleId;
  // Loading, a failed lookup and a product without an article all end here, so the header simply
  // has no link.
  if (!articleId) return null;
  const title = formatMessage({ id: 'tickets.fare.notice', defaultMessage: '产品须知' });
  return (
    <PressArea hitSlop={8} onPress={() => NavigationService.navigate('Article', { title, articleId })}>
      <FormattedMessage id="tickets.fare.noticeLink" defaultMessage="《产品须知》" style={styles.link} />
    </PressArea>
  );
}

const styles = createStyle({
  card: { gap: 10, paddingHorizontal: 12, paddingBottom: 12 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  title: { text: 'title' },
  total: { marginLeft: 'auto' },
  link: { text: 'small', color: '$primaryColor', lineHeight: 20 },
});
