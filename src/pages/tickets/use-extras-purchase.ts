import { useState } from 'react';
import { handedOver, needed, text, useRouteParams } from '@/app/shell/route-params';
import { setCount, sumExtras } from '@/components/extras/chosen-extras';
import type { ServicedOrderOffer } from '@/components/extras/serviced-order';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { justBefore } from '@/platform/china-time';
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
import { hasNewExtras } from '@/utils/new-orders';
import { inOrders, sendOnce } from '@/utils/send-once';

/** Screens that sell extras for an issued ticket. */
const PURCHASE_SCREENS: RouteName[] = [
  'OrderMeal',
  'OrderCheckedBaggage',
  'OrderCheckedBaggageMail',
  'ChanceUpgrade',
  'GateUpgrade',
];

/** Params of the screens that sell extras. A ticket that was looked up has no order. */
export const params = {
  served: needed(handedOver<ServicedOrderOffer>()),
  orderNo: text,
  itemId: text,
};

const NOTHING: ServicedOrderOffer = { order: {}, offers: [] };

/**
 * Returns the order or ticket that extras are bought for, as prepared by the previous screen, and a function
 * that books them and opens the payment.
 */
export function useServicedOrder() {
  const { served, orderNo, itemId } = useRouteParams(params);
  const { order, offers, isLookedUp } = served ?? NOTHING;

  const [book, isBooking] = useSubmit(async (extras: AnclBooking) => {
    const since = justBefore();
    const { resultData: booked, msg } = await sendOnce(
      () => anclBook({ ...extras, orderNo, itemId, ...order.extra }),
      { ...inOrders('extraService', PURCHASE_SCREENS), hasArrived: () => hasNewExtras(since) },
      { getResult: reply => reply.resultData?.anclOrderId || reply.msg },
    );
    if (!booked?.anclOrderId) return Toast.fail(msg);
    // Opens even if the user has left meanwhile. Without seeing the order, they might book again.
    NavigationService.replaceFlow(PURCHASE_SCREENS, 'ConfirmOrder', {
      // An extra for the whole order belongs to the order that it was chosen for.
      orderNo: extras.passengers ? booked.orderNo : orderNo,
      anclOrderId: booked.anclOrderId,
      flightIds: booked.flightIds ?? [],
    });
  });

  return {
    order,
    /** Whether it is a single ticket, from a search or a trip. */
    isTicket: !order.itemInfo?.orderNo && !!order.extra,
    isLookedUp,
    offers,
    book,
    isBooking,
  };
}

type ServedPassenger = ServicedPassenger & { anclProducts: ChosenExtra[] };

export const servedName = ({
  passengerInfo: { fullname, surname = '', givenName = '' } = {},
}: ServicedPassenger) => fullname || surname + givenName;

interface Options {
  /** Whether a passenger of an order can have the extra. By default all can. */
  isServed?: (passenger: ServicedPassenger) => boolean;
  /** Updates a chosen extra, for example when there is a better offer. Returns undefined if it is no longer sold. */
  renew?: (
    extra: ChosenExtra,
    passenger: ServicedPassenger,
    offers: AnclProduct[],
  ) => ChosenExtra | undefined;
}

/** Manages the choice of one type of extra for an issued ticket. It is lost when the screen closes. */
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
        anclProducts: (chosen.get(passenger.passengerInfo) ?? []).flatMap(
          extra => renew(extra, passenger, offeredOn(extra.flightNo)) ?? [],
        ),
      }),
    );
  const total = sumExtras(passengers.flatMap(({ anclProducts }) => anclProducts));
  const from = goJourneys[0]?.orgAirport?.cityName;
  const to = goJourneys.at(-1)?.dstAirport?.cityName;
  // Only meals have the same headings here as in the booking.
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
  const directions = [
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
    directions: backJourneys.length ? directions : directions.slice(0, 1),
    isSpaced,
    offeredOn,
    total,
    /** Number of passengers with an extra. */
    choosers: passengers.filter(({ anclProducts }) => anclProducts.length > 0).length,
    /** Replaces all extras of a passenger. */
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
