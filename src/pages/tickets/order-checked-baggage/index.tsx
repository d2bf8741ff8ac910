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
import { params, type ServedPassenger, servedName, useExtrasPurchase } from '../use-extras-purchase';
import { useTitledRoute } from '../use-titled-route';

export type { params };

/** Sells baggage beyond the free allowance for an issued ticket. */
export default function OrderCheckedBaggage() {
  const intl = useIntl();
  const { formatMessage } = intl;
  const { orderNo } = useRouteParams(params);
  const { rightsOf, areRightsLoading } = useRights();
  const purchase = useExtrasPurchase(ANCL_TYPE.XL, {
    renew: (bag, passenger, offers) => withBestPrice(bag, offers, rightsOf(passenger)),
  });
  const { order, isTicket, passengers, offeredOn, change } = purchase;
  const title = formatMessage({ id: 'flights.service.checkedBaggage', defaultMessage: '托运行李' });
  const titledRoute = useTitledRoute(title, order);
  // Tickets know what can be bought for them, their order doesn't.
  const trips = useRecord(getTripListByOrderNo, orderNo ? { orderNo } : undefined);
  const none = formatMessage({
    id: 'tickets.purchase.noBaggage',
    defaultMessage: '当前航段暂时不能购买行李托运',
  });

  return (
    <PurchasePage
      title={titledRoute}
      purchase={purchase}
      instead={
        trips.loading || areRightsLoading ? (
          <Loading styles={styles.loading} />
        ) : trips.error ? (
          <LoadFailed error={trips.error} onRetry={trips.refresh} />
        ) : undefined
      }
    >
      {({ flightNo, buyLuggage, luggageMessage }) => {
        const products = offeredOn(flightNo);
        if (isTicket && !buyLuggage) return <NoOffer>{luggageMessage || none}</NoOffer>;
        if (!products.length) return <NoOffer>{none}</NoOffer>;
        return passengers.map((passenger, index) => {
          const { passengerInfo, anclProducts } = passenger;
          const bought = anclProducts.find(line => line.flightNo === flightNo);
          const product =
            products.find(({ productCode }) => productCode === bought?.productCode) ??
            bought ??
            findBaggage(products, rightsOf(passenger));
          if (!product) return null;
          const ticket = findTicket(passenger, flightNo, trips.answer);
          const isInfant = passengerInfo?.type === 'INF';
          const reason = isInfant
            ? formatMessage({ id: 'flights.baggage.noInfants', defaultMessage: '婴儿不支持购买行李托运' })
            : ticket?.buyLuggage
              ? undefined
              : ticket?.luggageMessage || none;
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

/** What makes baggage cheaper for a passenger: the member's rights, for the member alone. */
function useRights() {
  const member = useCommonRecord('memberInfo');
  const { answer: codes = [], loading } = useBenefitCodes();
  const { userName, idNumber = '' } = member.answer?.memberVerifyDO ?? {};
  /** Others may have the same name. */
  const isOther = (docId = '') => [docId, idNumber].every(validateIDCard) && docId !== idNumber;
  return {
    areRightsLoading: loading || member.loading,
    rightsOf: ({ passengerInfo: { self, fullname, documentInfo } = {} }: ServicedPassenger) =>
      self || (userName && userName === fullname && !isOther(documentInfo?.docId)) ? codes : [],
  };
}

/** The passenger's ticket for a flight, with what is known of it. After a change there may be two. */
function findTicket({ tickets = [] }: ServedPassenger, flightNo?: string, trips: TripTicket[] = []) {
  const found = tickets
    .filter(ticket => ticket.flightNo === flightNo)
    .map(ticket => ({
      ...ticket,
      ...trips
        .find(({ ticketNo }) => ticketNo === ticket.ticketNo)
        ?.flights?.find(flight => flight.flightNo === flightNo),
    }));
  return found.find(({ buyLuggage }) => buyLuggage) ?? found[0];
}

/** What the ticket holds already. */
function allowanceText(
  { formatMessage }: IntlShape,
  { baggagePiece: pieces = 0, baggageWeight: kilos = 0 }: ReturnType<typeof findTicket> = {},
) {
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
