import { useState } from 'react';
import { handedOver, needed, text, useRouteParams } from '@/app/shell/route-params';
import { setCount, sumExtras } from '@/components/extras/chosen-extras';
import type { ServicedOrderOffer } from '@/components/extras/serviced-order';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, type RouteName } from '@/platform/navigation';
import { anclBook } from '@/services/flight/flight';
import type { ExtraType } from '@/services/types/codes';
import type {
  AnclBooking,
  AnclProduct,
  ChosenExtra,
  ServicedPassenger,
} from '@/services/types/flight/ancillaries';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { useSubmit } from '@/utils/hooks/use-submit';
import { inOrders, sendOnce } from '@/utils/send-once';

/** Where extras are chosen for an issued ticket. */
const PURCHASE_SCREENS: RouteName[] = [
  'OrderMeal',
  'OrderCheckedBaggage',
  'OrderCheckedBaggageMail',
  'ChanceUpgrade',
  'GateUpgrade',
];

/** What screens that sell extras are opened with. A ticket that was looked up has no order. */
export const params = {
  served: needed(handedOver<ServicedOrderOffer>()),
  orderNo: text,
  itemId: text,
};

const NOTHING: ServicedOrderOffer = { order: {}, offers: [] };

/** The order or ticket that extras are bought for, as the screen before has prepared it, and the way to its payment. */
export function useServicedOrder() {
  const { served, orderNo, itemId } = useRouteParams(params);
  const { order, offers } = served ?? NOTHING;

  const [book, isBooking] = useSubmit(async (extras: AnclBooking) => {
    const { resultData: booked, msg } = await sendOnce(
      () => anclBook({ ...extras, orderNo, itemId, ...order.extra }),
      inOrders('extraService', PURCHASE_SCREENS),
      { getResult: reply => reply.resultData?.anclOrderId || reply.msg },
    );
    if (!booked?.anclOrderId) return Toast.fail(msg);
    // Even if people have gone on meanwhile: without a sight of the order they would book again.
    NavigationService.replaceFlow(PURCHASE_SCREENS, 'ConfirmOrder', {
      // An extra for the whole order stays with the order that it was chosen for.
      orderNo: extras.passengers ? booked.orderNo : orderNo,
      anclOrderId: booked.anclOrderId,
      flightIds: booked.flightIds ?? [],
    });
  });

  return {
    order,
    /** It is a ticket that was found by its number. */
    isTicket: !order.itemInfo?.orderNo && !!order.extra,
    offers,
    book,
    isBooking,
  };
}

export type ServedPassenger = ServicedPassenger & { anclProducts: ChosenExtra[] };

export const servedName = ({
  passengerInfo: { fullname, surname = '', givenName = '' } = {},
}: ServicedPassenger) => fullname || surname + givenName;

interface Options {
  /** Whether a passenger of an order can have the extra. By default all can. */
  isServed?: (passenger: ServicedPassenger) => boolean;
  /** Replaces what was chosen, once something better is on offer. */
  renew?: (extra: ChosenExtra, passenger: ServicedPassenger, offers: AnclProduct[]) => ChosenExtra;
}

/** What passengers of an issued ticket buy of one kind of extra. It is gone once the screen closes. */
export function useExtrasPurchase(
  type: ExtraType,
  { isServed = () => true, renew = extra => extra }: Options = {},
) {
  const { formatMessage } = useIntl();
  const { order, offers, book, ...served } = useServicedOrder();
  const { goJourneys = [], backJourneys = [] } = order;
  const [chosen, setChosen] = useState(new Map<ServicedPassenger['passengerInfo'], ChosenExtra[]>());
  const offeredOn = (flightNo?: string) =>
    offers.filter(offer => offer.productType === type && offer.flightNo === flightNo);
  const passengers = (order.passengers ?? [])
    .filter(passenger => served.isTicket || isServed(passenger))
    .map(
      (passenger): ServedPassenger => ({
        ...passenger,
        anclProducts: (chosen.get(passenger.passengerInfo) ?? []).map(extra =>
          renew(extra, passenger, offeredOn(extra.flightNo)),
        ),
      }),
    );
  const total = sumExtras(passengers.flatMap(({ anclProducts }) => anclProducts));
  const from = goJourneys[0]?.orgAirport?.cityName;
  const to = goJourneys.at(-1)?.dstAirport?.cityName;
  // Only meals are sold later under the same headings as at the booking.
  const isSpaced = type !== ANCL_TYPE.CS;
  const [outbound, inbound] = isSpaced
    ? ([
        { id: 'flights.extras.spacedOutbound', defaultMessage: '去程（{from} - {to}）' },
        { id: 'flights.extras.spacedReturn', defaultMessage: '返程（{from} - {to}）' },
      ] as const)
    : ([
        { id: 'flights.extras.outbound', defaultMessage: '去程（{from}-{to}）' },
        { id: 'flights.extras.return', defaultMessage: '返程（{from}-{to}）' },
      ] as const);
  const ways = [
    { title: formatMessage(outbound, { from, to }), flights: goJourneys },
    { title: formatMessage(inbound, { from: to, to: from }), flights: backJourneys },
  ];

  const choose = ({ passengerInfo }: ServedPassenger, extras: ChosenExtra[]) =>
    setChosen(new Map(chosen).set(passengerInfo, extras));
  return {
    ...served,
    type,
    order,
    passengers,
    ways: backJourneys.length ? ways : ways.slice(0, 1),
    isSpaced,
    offeredOn,
    total,
    /** How many passengers have something. */
    choosers: passengers.filter(({ anclProducts }) => anclProducts.length > 0).length,
    /** Replaces all that a passenger has. */
    choose,
    change: (passenger: ServedPassenger, product: AnclProduct, line: Parameters<typeof setCount>[2]) =>
      choose(passenger, setCount(passenger.anclProducts, product, line)),
    confirm: () =>
      book({
        passengers: passengers.map(({ passengerInfo, anclProducts }) => ({
          ...passengerInfo,
          anclProducts: anclProducts.length ? anclProducts : undefined,
        })),
        totalPrice: total,
      }),
  };
}
