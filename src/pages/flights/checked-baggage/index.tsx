/*
 * Shows one bag card per passenger on each flight of the booking and passes every change of a bag
 * or its count to the shared extras state. That state, from `useChosenExtras`, also supplies the
 * offers, the total and the confirmation that `ExtrasPage` displays. Benefit codes are loaded
 * separately and influence both the bag suggested and the price taken, but only for the user's own
 * ticket. Without a booking in the route, a "no flight" view replaces everything.
 */
import { useRouteParams } from '@/app/shell/route-params';
import { BagCard } from '@/components/extras/bag-card';
import { findBaggage, isSoldByWeight, withBestPrice } from '@/components/extras/baggage-offer';
import { ofFlight } from '@/components/extras/chosen-extras';
import { ExtrasPage } from '@/components/extras/extras-page';
import { NoOffer } from '@/components/extras/no-offer';
import { useBenefitCodes } from '@/components/extras/use-benefit-codes';
import type { ChosenPassenger } from '@/components/flight/booking-records';
import { FlightProvider } from '@/components/flight/flight-context';
import { savedPassengerName } from '@/components/flight/passenger-name';
import { isOneself } from '@/components/travellers/passenger-rules';
import { FormattedMessage, type IntlShape, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import type { FlightBrand } from '@/services/types/flight/search';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { NoFlight } from '../no-flight';
import { extrasParams, useChosenExtras } from '../use-chosen-extras';

export const params = extrasParams;

/** Chooses extra baggage for a trip that is being booked. */
export default function CheckedBaggage() {
  const { booking } = useRouteParams(params);
  // The provider has to wrap `Baggage` from outside, as a component can't read a context that it
  // provides itself.
  return booking ? (
    <FlightProvider booking={booking}>
      <Baggage />
    </FlightProvider>
  ) : (
    <NoFlight trackTitle="托运行李" />
  );
}

function Baggage() {
  const intl = useIntl();
  const { formatMessage } = intl;
  const rights = useBenefitCodes();
  // Benefit codes belong to the logged-in user, so fellow passengers get an empty list. The user
  // gets one, too, until the codes have arrived.
  const rightsOf = (passenger: ChosenPassenger) => (isOneself(passenger) ? (rights.answer ?? []) : []);
  // The callback prices a bag for one passenger, so the same bag can cost the user less than a
  // companion.
  const { passengers, directions, offeredOn, total, change, confirm } = useChosenExtras(
    ANCL_TYPE.XL,
    (bag, passenger, offers) => withBestPrice(bag, offers, rightsOf(passenger)),
  );
  return (
    <>
      <ExtrasPage
        title={formatMessage({ id: 'flights.service.checkedBaggage', defaultMessage: '托运行李' })}
        directions={directions}
        total={total}
        onConfirm={confirm}
      >
        {({ flightNo }, index, direction) => {
          // Offers are looked up per flight number, so one leg of a trip can say that it has no
          // baggage while another shows cards.
          const products = offeredOn(flightNo);
          if (!products.length)
            return (
              <NoOffer>
                <FormattedMessage id="flights.baggage.empty" defaultMessage="当前航段暂不提供行李托运" />
              </NoOffer>
            );
          return passengers.map(passenger => {
            // Only the first baggage entry for this flight counts, so a passenger has at most one
            // kind of bag per flight here.
            const [bought] = ofFlight(passenger.anclProducts, ANCL_TYPE.XL, flightNo);
            // The current offer of the chosen bag comes first, then the saved bag itself if it is
            // no longer offered, and only then a suggestion. Otherwise a saved choice could vanish
            // from the card.
            const product =
              products.find(({ productCode }) => productCode === bought?.productCode) ??
              bought ??
              findBaggage(products, rightsOf(passenger));
            if (!product) return null;
            // An infant keeps a card, so that the note can explain why there is nothing to buy,
            // but gets no product.
            const isInfant = passenger.passengerType === 'INF';
            return (
              <BagCard
                key={passenger.id}
                name={savedPassengerName(passenger)}
                note={
                  isInfant
                    ? formatMessage({
                        id: 'flights.baggage.noInfants',
                        defaultMessage: '婴儿不支持购买行李托运',
                      })
                    : allowanceText(intl, directions[direction]?.fares[index])
                }
                product={isInfant ? undefined : product}
                count={bought?.count ?? 0}
                onChange={(chosen, count) =>
                  change(passenger, chosen, { flightNo, count, isWeight: isSoldByWeight(chosen) })
                }
              />
            );
          });
        }}
      </ExtrasPage>
      <Loading toast visible={rights.loading} />
    </>
  );
}

/** The baggage allowance included in the ticket. */
function allowanceText({ formatMessage }: IntlShape, fare?: FlightBrand) {
  // Missing quantities, or a missing fare, count as zero.
  const { quantity: checked = 0, bagUnit, unit } = fare?.checkedBaggage ?? {};
  const { quantity: cabin = 0 } = fare?.handBaggage ?? {};
  // Without any included baggage there is no note, rather than one that speaks of 0 pieces.
  if (checked <= 0 && cabin <= 0) return undefined;
  // By weight, the number comes from `unit` and not from the quantity: a `unit` of 20 with one
  // cabin bag reads 手提行李1件、托运行李20KG. Otherwise the checked pieces are counted.
  return bagUnit === 'KG'
    ? formatMessage(
        {
          id: 'flights.baggage.allowanceInKilos',
          defaultMessage: '当前客票已含：手提行李{cabin}件、托运行李{kilos}KG',
        },
        { cabin, kilos: unit },
      )
    : formatMessage(
        {
          id: 'flights.baggage.allowance',
          defaultMessage: '当前客票已含：手提行李{cabin}件、托运行李{checked}件',
        },
        { cabin, checked },
      );
}
