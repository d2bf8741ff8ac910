import type { AnclProduct, ServicedOrder } from '@/services/types/flight/ancillaries';
import type { CheckInTicket } from '@/services/types/flight/check-in';
import { createStore } from './create-store';

/** The booked flights that the traveller buys extras for, and what is on offer. */
export const useFlightDetail = createStore({
  detail: {} as ServicedOrder,
  ancilList: [] as AnclProduct[],
  /** The traveller left a screen of extras by its header's back button. */
  handleRefresh: false,
});

export const useSeatInfoStore = createStore({
  /** The ticket that is checked in, with the name that the traveller gave. */
  seatInfo: {} as CheckInTicket & { guestName?: string },
  /** Fills the check-in form again. */
  checkSeatInfo: {} as { name?: string; idNo?: string; flightNo?: string },
});
