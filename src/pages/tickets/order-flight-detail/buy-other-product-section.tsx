/*
 * Offers links from an order to the pages that sell extras for it. A fixed table connects product
 * types with routes, and the offers and the order's state decide which entries remain. The chosen
 * page receives the order and offers already at hand, together with the order's numbers.
 */
import type { ServicedOrderOffer } from '@/components/extras/serviced-order';
import { Row, Section } from '@/components/page/section';
import type { ExtrasShop } from '@/components/trip/use-trip-buy-ancl';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import type { FlightOrder, ItemNumber } from '@/services/types/flight/orders';

interface BuyOtherProductSectionProps extends ItemNumber {
  order: FlightOrder;
  /** Extras on offer for its flights. */
  extras: AnclProduct[];
}

/**
 * The rows appear in this order. Each productType must match the one in the offers, or its row
 * never shows.
 */
const SHOPS: { route: ExtrasShop; productType: string; title: MessageDescriptor }[] = [
  {
    route: 'OrderCheckedBaggageMail',
    productType: 'XLJS',
    title: { id: 'tickets.shops.delivery', defaultMessage: '行李寄送购买' },
  },
  {
    route: 'OrderCheckedBaggage',
    productType: 'XL',
    title: { id: 'tickets.shops.baggage', defaultMessage: '行李购买' },
  },
  {
    route: 'OrderMeal',
    productType: 'CS',
    title: { id: 'tickets.shops.meal', defaultMessage: '餐食购买' },
  },
];

/** Links to the extras that can still be bought. */
export function BuyOtherProductSection({ order, extras, orderNo, itemId }: BuyOtherProductSectionProps) {
  const { formatMessage } = useIntl();
  // Baggage also needs the order's own permission: with XL and CS on offer but no buyLuggage, just
  // the meal row remains.
  const shops = SHOPS.filter(
    ({ productType }) =>
      extras.some(extra => extra.productType === productType) && (productType !== 'XL' || order.buyLuggage),
  );
  // Extras are sold for issued tickets, and an empty section would leave a bare title.
  if (order.itemInfo?.status !== 'TICKETED' || !shops.length) return null;
  const served: ServicedOrderOffer = { order, offers: extras };
  return (
    <Section isList title={formatMessage({ id: 'tickets.shops.title', defaultMessage: '订购其他附加服务' })}>
      {shops.map(({ route, title }) => (
        <Row
          key={route}
          label={formatMessage(title)}
          onPress={() => NavigationService.navigate(route, { served, orderNo, itemId })}
        />
      ))}
    </Section>
  );
}
