import { useEffect } from 'react';
import { getAncilList } from '@/services/flight/flight';
import { getFlightOrderItemDetail } from '@/services/flight/orders';
import type { AnclOffer, AnclProduct, AnclQuery } from '@/services/types/flight/ancillaries';
import type { ItemNumber, OrderJourney } from '@/services/types/flight/orders';
import { useFlightDetail } from '@/utils/flight-stores';
import { useRecord } from '@/utils/hooks/use-record';
import { journeysOf } from '../journeys';

async function loadOrder(part: ItemNumber) {
  const order = await getFlightOrderItemDetail(part);
  // A part that doesn't exist comes as an empty record.
  return order?.itemInfo && order;
}
const loadOffer = async (query: AnclQuery) => (await getAncilList(query)).resultData;

/** What is on offer, each with its flight. */
const toExtras = ({ flightProducts = [], orderProducts = [] }: AnclOffer, journeys: OrderJourney[]) => [
  ...flightProducts.flatMap(({ flightNo, anclProducts = [] }) =>
    anclProducts.map((product): AnclProduct => {
      const journey = journeys.find(each => each.flightNo === flightNo);
      return { ...product, flightNo, flyDate: journey?.departTime.slice(0, 10) };
    }),
  ),
  ...orderProducts,
];

/**
 * A part of a ticket order, and the extras that can still be bought for it. The screens that sell them find both
 * in the store.
 */
export function useOrderItem(part: ItemNumber | undefined) {
  // Other screens pay it, change it or give it back.
  const order = useRecord(loadOrder, part, { isOnShow: true });
  const { answer: detail } = order;
  const journeys = detail ? journeysOf(detail) : [];
  const isOpen = detail?.itemInfo?.status === 'TICKETED';
  const offer = useRecord(
    loadOffer,
    part && isOpen
      ? { orderNo: part.orderNo, flightIds: journeys.map(({ flightId }) => flightId) }
      : undefined,
    { isOnShow: true },
  );
  const extras = offer.answer ? toExtras(offer.answer, journeys) : [];

  const { setDetail, setAncilList, init } = useFlightDetail.getState();
  useEffect(() => setDetail(detail ?? {}), [detail, setDetail]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is made anew each time, from these two
  useEffect(() => setAncilList(extras), [offer.answer, detail]);
  useEffect(() => init, [init]);
  return { order, extras };
}
