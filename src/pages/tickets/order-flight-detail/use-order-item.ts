import { toExtras } from '@/components/extras/serviced-order';
import { getAncilList } from '@/services/flight/flight';
import type { AnclQuery } from '@/services/types/flight/ancillaries';
import type { ItemNumber } from '@/services/types/flight/orders';
import { useRecord } from '@/utils/hooks/use-record';
import { journeysOf } from '../journeys';
import { loadOrder } from '../load-order';

const loadOffer = async (query: AnclQuery) => (await getAncilList(query)).resultData;

/** Loads a part of a ticket order, and the extras that can still be bought for it. */
export function useOrderItem(part: ItemNumber | undefined) {
  // Other screens can pay, change and refund the order.
  const order = useRecord(loadOrder, part, { isOnShow: true });
  const { answer: detail } = order;
  const journeys = detail ? journeysOf(detail) : [];
  const isOpen = detail?.itemInfo?.status === 'TICKETED';
  const offer = useRecord(
    loadOffer,
    part && isOpen
      ? { orderNo: part.orderNo, flightIds: journeys.map(({ flightId }) => flightId) }
      : undefined,
    { hasToast: true },
  );
  const extras = [...toExtras(offer.answer, journeys), ...(offer.answer?.orderProducts ?? [])];
  return { order, extras };
}
