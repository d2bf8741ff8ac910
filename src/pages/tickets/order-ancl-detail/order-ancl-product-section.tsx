/*
 * Lists the extras of a purchase in groups, one per passenger and flight, and closes with the
 * total. Each group shows its products first, then the passenger with the ticket number and the
 * document numbers of the extras. Extras that belong to the order as a whole form a group without
 * flight or passenger, so those parts are optional throughout. The total comes from outside and is
 * not added up from the lines.
 */
import { Text, View } from 'react-native';
import { specificationOf } from '@/components/extras/baggage-offer';
import { CommonImage } from '@/components/image/common-image';
import { DashedLine } from '@/components/layout/dashed-line';
import { Section } from '@/components/page/section';
import { StateText } from '@/components/page/state';
import { FormatFee } from '@/components/price/format-fee';
import { isUpgrade, nameOfExtra } from '@/components/ticket-order/extras-order';
import { EXTRA_STATES } from '@/components/ticket-order/ticket-states';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { AnclProductStatus, OrderAnclProduct } from '@/services/types/flight/orders';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { getPrecision } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { PassengerIdentity } from '../passenger-identity';
import type { BoughtExtras } from './bought-extras';

interface OrderAnclProductSectionProps {
  /**
   * Each entry becomes a section, in the given order; the last one is joined to the total.
   */
  bought: BoughtExtras[];
  /** The total price. */
  price: number;
}

/** The extras by flight and passenger, with the total. */
export function OrderAnclProductSection({ bought, price }: OrderAnclProductSectionProps) {
  const { formatMessage } = useIntl();
  // A passenger has one group per flight, so ids are counted once: two passengers on two flights
  // make four groups but two buyers. Groups without a passenger add nothing, and with no buyers at
  // all the total is shown without a head count.
  const buyers = new Set(bought.flatMap(({ passenger }) => passenger?.passengerInfo.passengerId ?? []));
  return (
    <View style={styles.groups}>
      {bought.map((group, index) => (
        <Group key={index} {...group} isLast={index === bought.length - 1} />
      ))}
      <View style={styles.sum}>
        <DashedLine />
        <Text style={styles.sumText}>
          {buyers.size
            ? formatMessage(
                { id: 'tickets.purchase.total', defaultMessage: '共{count}人，合计：' },
                { count: buyers.size },
              )
            : formatMessage({ id: 'app.page.sum', defaultMessage: '合计：' })}
          <FormatFee fee={price} size={18} bold />
        </Text>
      </View>
    </View>
  );
}

/**
 * The heading needs the flight, and the passenger block needs both passenger and ticket; a group
 * of order-wide extras has neither and shows its lines alone.
 */
function Group({ journey, passenger, ticket, extras, isLast }: BoughtExtras & { isLast: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <Section
      title={
        journey &&
        formatMessage(
          { id: 'tickets.purchase.flight', defaultMessage: '航段：{flightNo} {from} - {to}' },
          { flightNo: journey.flightNo, from: journey.orgAirport.cityName, to: journey.dstAirport.cityName },
        )
      }
      style={isLast && styles.joined}
    >
      {extras.map((extra, index) => (
        <Line key={extra.subOrderId ?? index} extra={extra} />
      ))}
      {passenger && ticket ? (
        <Passenger passenger={passenger} ticketNo={ticket.ticketNo} extras={extras} />
      ) : null}
    </Section>
  );
}

/**
 * One product with its picture, quantity, seat and price; the parts without data are left out.
 */
function Line({ extra }: { extra: OrderAnclProduct }) {
  const { formatMessage } = useIntl();
  const { productType, productImg, salePrice, count = 0, seatNo, isWeight, status } = extra;
  // The weight of one unit defaults to 1, so that a missing weight leaves the count unchanged in
  // the product below.
  const { bagUnit, totalWeight = 1 } = specificationOf(extra);
  // For goods measured in KG the quantity is the total weight: 2 units of 5 KG appear as x10 KG.
  // Otherwise it is the plain count.
  const quantity = bagUnit === 'KG' ? getPrecision(count * totalWeight) : count;
  // Just baggage gets the KG suffix. If it is marked as sold by weight but has another unit, the
  // count itself is shown as the kilos.
  const isKilos = productType === ANCL_TYPE.XL && (isWeight || bagUnit === 'KG');
  // The price multiplies by the count and not by the displayed weight, as salePrice applies to one
  // unit: 2 units of 5 KG at 50 cost 100. Upgrades show no quantity. The status appears here for
  // CS products; it also stands next to a document number in the passenger block.
  return (
    <View style={styles.line}>
      {productImg ? <CommonImage source={{ uri: productImg }} style={styles.picture} /> : null}
      <View style={styles.words}>
        <View style={styles.name}>
          <Text style={styles.product}>{nameOfExtra(extra)}</Text>
          {productType === ANCL_TYPE.CS ? <Status status={status} /> : null}
        </View>
        {isUpgrade(productType) ? null : (
          <Text style={styles.count}>
            x{quantity}
            {isKilos ? ' KG' : ''}
          </Text>
        )}
        {seatNo ? (
          <Text style={styles.count}>
            {formatMessage({ id: 'tickets.purchase.seatNo', defaultMessage: '座位号：{seatNo}' }, { seatNo })}
          </Text>
        ) : null}
        <FormatFee fee={(salePrice ?? 0) * count} bold style={styles.price} />
      </View>
    </View>
  );
}

const Status = ({ status }: { status?: AnclProductStatus }) => (
  <StateText isSmall state={EXTRA_STATES[status ?? '']} style={styles.status} />
);

/**
 * The passenger is optional in a group but required here, so the caller checks for it first.
 */
interface PassengerProps extends Pick<Required<BoughtExtras>, 'passenger'> {
  ticketNo?: string;
  extras: OrderAnclProduct[];
}

/**
 * Extras without a document number are skipped, and with them their status in this block. The
 * ticket number is likewise left out when there is none.
 */
function Passenger({ passenger: { passengerInfo }, ticketNo, extras }: PassengerProps) {
  const { formatMessage } = useIntl();
  return (
    <>
      <FormattedMessage id="flights.passengers.title" defaultMessage="乘机人" style={styles.title} />
      <View style={styles.passenger}>
        <PassengerIdentity passengerInfo={passengerInfo} />
        {ticketNo ? (
          <Text style={styles.text}>
            {formatMessage(
              { id: 'tickets.detail.ticketNo', defaultMessage: '客票号：{ticketNo}' },
              { ticketNo },
            )}
          </Text>
        ) : null}
        {extras.map(({ subOrderId, anclTicketNo, status }) =>
          anclTicketNo ? (
            <View key={subOrderId} style={styles.name}>
              <Text style={styles.text}>
                {formatMessage(
                  { id: 'tickets.purchase.emd', defaultMessage: 'emd号：{number}' },
                  { number: anclTicketNo },
                )}
              </Text>
              <Status status={status} />
            </View>
          ) : null,
        )}
      </View>
    </>
  );
}

/**
 * The negative margin of joined cancels the gap of groups, which pulls the total up against the
 * last section. The two values must change together, and the square corners on that side make both
 * look like one card.
 */
const styles = createStyle({
  groups: { gap: 8 },
  joined: { marginBottom: -8, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  line: { flexDirection: 'row', gap: 12 },
  picture: { width: 88, height: 88, borderRadius: 4 },
  words: { flex: 1, gap: 4 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  product: { text: 'body', flexShrink: 1 },
  status: { flexShrink: 0, marginLeft: 'auto' },
  count: { text: 'hint' },
  price: { marginTop: 'auto' },
  title: { text: 'title' },
  passenger: { gap: 4, padding: 12, borderRadius: '$radius_common', backgroundColor: '$panelBackground' },
  text: { text: 'note', flexShrink: 1 },
  sum: {
    borderBottomLeftRadius: '$radius_common',
    borderBottomRightRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  sumText: { text: 'note', paddingHorizontal: 12, paddingBottom: 12, textAlign: 'right' },
});
