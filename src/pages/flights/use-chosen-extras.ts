import { useState } from 'react';
import { choiceOf, useAnswer } from '@/app/shell/choice';
import { handedOver, useRouteParams } from '@/app/shell/route-params';
import { setCount, sumExtras } from '@/components/extras/chosen-extras';
import type { Booking, ChosenPassenger } from '@/components/flight/booking-records';
import { useFlightBooking } from '@/components/flight/flight-context';
import { tripTypeParams, useBookedDirections } from '@/components/flight/use-booked-directions';
import { useIntl } from '@/i18n/intl';
import type { AnclProduct, ChosenExtra } from '@/services/types/flight/ancillaries';

/**
 * Params of a screen that chooses extras for a booking. `choice` returns the passengers with their extras.
 */
export const extrasParams = {
  ...tripTypeParams,
  booking: handedOver<Booking>(),
  choice: choiceOf<ChosenPassenger[]>(),
};

/**
 * Manages the choice of one type of extra, per passenger and flight. Only `confirm` saves it; going back
 * discards it. `renew` updates extras that were chosen before, for example when there is a better offer.
 */
export function useChosenExtras(
  type: string,
  renew = (extra: ChosenExtra, _passenger: ChosenPassenger, _offers: AnclProduct[]) => extra,
) {
  const { formatMessage } = useIntl();
  const { choice } = useRouteParams(extrasParams);
  const answer = useAnswer(choice);
  const { order, flightStore, ancilInfo } = useFlightBooking();
  const directions = useBookedDirections();
  const [changed, setChanged] = useState(new Map<ChosenPassenger['id'], ChosenExtra[]>());
  const offeredOn = (flightNo?: string) =>
    ancilInfo.flightProducts
      .find(flight => flight.flightNo === flightNo)
      ?.anclProducts?.filter(({ productType }) => productType === type) ?? [];
  const passengers = (order.passengers ?? []).map(passenger => ({
    ...passenger,
    anclProducts: (changed.get(passenger.id) ?? passenger.anclProducts ?? []).map(extra =>
      extra.productType === type ? renew(extra, passenger, offeredOn(extra.flightNo)) : extra,
    ),
  }));
  const { orgCity = '', dstCity = '' } = flightStore.queryParams ?? {};

  return {
    passengers,
    directions: directions.map(({ direction, legs, fares }) => ({
      flights: legs,
      fares,
      title:
        direction === 'go'
          ? formatMessage(
              { id: 'flights.extras.outbound', defaultMessage: '去程（{from}-{to}）' },
              { from: orgCity, to: dstCity },
            )
          : formatMessage(
              { id: 'flights.extras.return', defaultMessage: '返程（{from}-{to}）' },
              { from: dstCity, to: orgCity },
            ),
    })),
    offeredOn,
    total: sumExtras(
      passengers
        .flatMap(({ anclProducts }) => anclProducts)
        .filter(({ productType }) => productType === type),
    ),
    change(
      { id, anclProducts }: (typeof passengers)[number],
      product: AnclProduct,
      line: Parameters<typeof setCount>[2],
    ) {
      setChanged(new Map(changed).set(id, setCount(anclProducts, product, line)));
    },
    confirm: () => answer(passengers),
  };
}
