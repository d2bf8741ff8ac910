import { createContext, type ReactNode, use, useState } from 'react';
import { useStore } from 'zustand';
import { Portal } from '@/kit/portal/portal';
import { createBooking } from './booking';
import type { Booking } from './booking-records';

/** This screen's copy of the booking, and what can be done with it. `loading` is this screen's own, too. */
function useBooking(booking?: Booking) {
  const [loading, setLoading] = useState(false);
  const [{ store, ...operations }] = useState(() => createBooking(booking, setLoading));
  return { ...operations, loading, ...useStore(store) };
}

export const FlightContext = Portal.carry(
  createContext<ReturnType<typeof useBooking> | undefined>(undefined),
);

interface FlightProviderProps {
  /** From the screen before. Without one a new booking begins. */
  booking?: Booking;
  children: ReactNode;
}

/** Every screen of a booking wraps its content in one. */
export function FlightProvider({ booking, children }: FlightProviderProps) {
  return <FlightContext value={useBooking(booking)}>{children}</FlightContext>;
}

export function useFlightBooking() {
  const booking = use(FlightContext);
  if (!booking) throw new Error('The booking is only known inside a FlightProvider');
  return booking;
}
