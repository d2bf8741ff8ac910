/*
 * Sells extra baggage per passenger and flight. Three sources meet here: the purchase hook with
 * the order, offers and chosen bags, the trip list that tells whether a ticket may have baggage,
 * and the member's benefits that affect which bag is offered. The page holds back its content
 * until trips and benefits have loaded. For each flight it then either gives a reason why nothing
 * is sold or shows one card per passenger, whose changes go back to the purchase hook.
 */
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { LoadFailed } from '@/app/shell/load-failed';
import { useRouteParams } from '@/app/shell/route-params';
import { BagCard } from '@/components/extras/bag-card';
import { findBaggage, isSoldByWeight, withBestPrice } from '@/components/extras/baggage-offer';
import { NoOffer } from '@/components/extras/no-offer';
import { useBenefitCodes } from '@/components/extras/use-benefit-codes';
import { type IntlShape, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { getTripListByOrderNo } from '@/services/flight/orders';
import type { ServicedPassenger } from '@/services/types/flight/ancillaries';
import type { TripTicket } from '@/services/types/flight/trips';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { useRecord } from '@/utils/hooks/use-record';
import { validateIDCard } from '@/utils/identity';
import { createStyle } from '@/utils/theme';
import { PurchasePage } from '../purchase-page';
import { params, servedName, useExtrasPurchase } from '../use-extras-purchase';
import { useTitledRoute } from '../use-titled-route';

export type { params };

/** Sells extra baggage for an issued ticket. */
export default function OrderCheckedBaggage() {
  const intl = useIntl();
  const { formatMessage } = intl;
  const { orderNo } = useRouteParams(params);
  const { rightsOf, areRightsLoading } = useRights();
  // Only the tickets contain what can be bought for them, the order doesn't.
  const trips = useRecord(getTripListByOrderNo, orderNo ? { orderNo } : undefined);
  const purchase = useExtrasPurchase(ANCL_TYPE.XL, {
    // A chosen bag is kept just if the passenger's ticket still allows baggage, and it is then
    // matched again with the offers and this passenger's benefits. Undefined stands for a bag that
    // can't be kept.
    renew: (bag, passenger, offers) =>
      findTicket(passenger, bag.flightNo, trips.answer)?.buyLuggage
        ? withBestPrice(bag, offers, rightsOf(passenger))
        : undefined,
  });
  const { order, isLookedUp, passengers, offeredOn, change } = purchase;
  const title = formatMessage({ id: 'flights.service.checkedBaggage', defaultMessage: '托运行李' });
  const titledRoute = useTitledRoute(title, order);
  const none = formatMessage({
    id: 'tickets.purchase.noBaggage',
    defaultMessage: '当前航段暂时不能购买行李托运',
  });

  // Loading goes first, then a failure. An error is ignored while an earlier answer exists, as the
  // cards can still be drawn from it.
  return (
    <PurchasePage
      title={titledRoute}
      purchase={purchase}
      instead={
        trips.loading || areRightsLoading ? (
          <Loading styles={styles.loading} />
        ) : trips.error && !trips.answer ? (
          <LoadFailed error={trips.error} onRetry={trips.refresh} />
        ) : undefined
      }
    >
      {({ flightNo, buyLuggage, luggageMessage }, _index, direction) => {
        const products = offeredOn(flightNo);
        // Once the order is looked up, the flight's own flag can rule out baggage for everybody in
        // direction 0, with its message if there is one. Otherwise the decision is left to the
        // tickets below.
        if (isLookedUp && direction === 0 && !buyLuggage) return <NoOffer>{luggageMessage || none}</NoOffer>;
        if (!products.length) return <NoOffer>{none}</NoOffer>;
        return passengers.map((passenger, index) => {
          const { passengerInfo, anclProducts } = passenger;
          const bought = anclProducts.find(line => line.flightNo === flightNo);
          // The current offer for the chosen product is preferred, so that the card shows its
          // latest data. If it is no longer offered, the chosen line itself stays visible; with
          // nothing chosen, a bag is suggested according to the passenger's benefits.
          const product =
            products.find(({ productCode }) => productCode === bought?.productCode) ??
            bought ??
            findBaggage(products, rightsOf(passenger));
          if (!product) return null;
          const ticket = findTicket(passenger, flightNo, trips.answer);
          const isInfant = passengerInfo?.type === 'INF';
          // Infants are refused first, whatever their ticket says. A missing ticket counts as not
          // allowing baggage.
          const reason = isInfant
            ? formatMessage({ id: 'flights.baggage.noInfants', defaultMessage: '婴儿不支持购买行李托运' })
            : ticket?.buyLuggage
              ? undefined
              : ticket?.luggageMessage || none;
          // A reason withholds the product from the card and appears on its own line below the
          // included allowance.
          return (
            <BagCard
              key={passengerInfo?.passengerId ?? index}
              name={servedName(passenger)}
              note={[allowanceText(intl, ticket), reason].filter(Boolean).join('\n')}
              product={reason ? undefined : product}
              isIssued
              count={bought?.count ?? 0}
              onChange={(bag, count) =>
                change(passenger, bag, { flightNo, count, isWeight: isSoldByWeight(bag) })
              }
            />
          );
        });
      }}
    </PurchasePage>
  );
}

/** Returns the member's benefits, which make baggage cheaper for the member alone. */
function useRights() {
  const member = useCommonRecord('memberInfo');
  const { answer: codes = [], loading } = useBenefitCodes();
  // The numbers prove a different person just if both are valid ID card numbers and they differ. A
  // missing number proves nothing, so the name then decides.
  const { userName, idNumber = '' } = member.answer?.memberVerifyDO ?? {};
  /** Another passenger may have the member's name. */
  const isOther = (docId = '') => [docId, idNumber].every(validateIDCard) && docId !== idNumber;
  return {
    areRightsLoading: loading || member.loading,
    // The passenger marked as self gets the codes at once; others need the member's name and no
    // contradicting number. The check for an empty userName keeps two missing names from counting
    // as equal.
    rightsOf: ({ passengerInfo: { self, fullname, documentInfo } = {} }: ServicedPassenger) =>
      self || (userName && userName === fullname && !isOther(documentInfo?.docId)) ? codes : [],
  };
}

/** Returns a passenger's ticket for a flight, with its trip data. After a change there may be two tickets. */
function findTicket({ tickets = [] }: ServicedPassenger, flightNo?: string, trips: TripTicket[] = []) {
  // Flight data from the trip is spread over the ticket and wins where both have a field. A ticket
  // without a matching trip stays as it is.
  const found = tickets
    .filter(ticket => ticket.flightNo === flightNo)
    .map(ticket => ({
      ...ticket,
      ...trips
        .find(({ ticketNo }) => ticketNo === ticket.ticketNo)
        ?.flights?.find(flight => flight.flightNo === flightNo),
    }));
  // Of two tickets for the same flight, the one that allows baggage wins, even if it comes second.
  // If neither does, the first is returned so that its message can be shown; without tickets the
  // result is undefined.
  return found.find(({ buyLuggage }) => buyLuggage) ?? found[0];
}

/** The baggage allowance included in the ticket. */
function allowanceText(
  { formatMessage }: IntlShape,
  { baggagePiece: pieces = 0, baggageWeight: kilos = 0 }: ReturnType<typeof findTicket> = {},
) {
  // Pieces take precedence, so a ticket with 1 piece and 20 kilos mentions the piece alone. With
  // neither, nothing is returned and the card's note leaves the line out.
  if (pieces > 0) {
    return formatMessage(
      { id: 'tickets.purchase.baggageFree', defaultMessage: '当前客票已包含{pieces}件托运行李' },
      { pieces },
    );
  }
  if (kilos > 0) {
    return formatMessage(
      { id: 'tickets.purchase.baggageFreeKilos', defaultMessage: '当前客票已包含{kilos}KG托运行李' },
      { kilos },
    );
  }
}

const styles = createStyle({ loading: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
