import { createContext, type ReactNode, use, useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Portal } from '@/kit/portal/portal';
import { createBooking, NO_SEATS } from './booking';
import type { ChosenFares } from './booking-records';

const NO_FARES: ChosenFares = { goBrand: [], backBrand: [] };

/** What the screens of a booking share, and what they do with it. `loading` is this screen's own. */
function useBooking() {
  const shared = useCommonData();
  const [loading, setLoading] = useState(false);
  const [operations] = useState(() => createBooking(shared, setLoading));
  return {
    ...operations,
    loading,
    flightStore: shared.flightStore ?? {},
    brands: shared.brands ?? NO_FARES,
    onePriceSeats: shared.onePriceSeats ?? NO_SEATS,
    fillinOrderCommonData: shared.fillinOrderCommonData ?? {},
    ancilInfo: shared.ancilInfo ?? { flightProducts: [], orderProducts: [] },
    priceCalendarGo: shared.priceCalendarGo ?? [],
    priceCalendarBack: shared.priceCalendarBack ?? [],
  };
}

export const FlightContext = Portal.carry(
  createContext<ReturnType<typeof useBooking> | undefined>(undefined),
);

/** Every screen of a booking wraps its content in one. */
export function FlightProvider({ children }: { children: ReactNode }) {
  return <FlightContext value={useBooking()}>{children}</FlightContext>;
}

export function useFlightBooking() {
  const booking = use(FlightContext);
  if (!booking) throw new Error('The booking is only known inside a FlightProvider');
  return booking;
}
