import { createContext, type ReactNode, use, useState } from 'react';
import { useStore } from 'zustand';
import { Portal } from '@/kit/portal/portal';
import { createBooking } from './booking';
import type { Booking } from './booking-records';

function useBooking(booking?: Booking) {
  const [loading, setLoading] = useState(false);
  const [{ store, ...operations }] = useState(() => createBooking(booking, setLoading));
  return { ...operations, loading, ...useStore(store) };
}

export const FlightContext = Portal.forwardContext(
  createContext<ReturnType<typeof useBooking> | undefined>(undefined),
);

interface FlightProviderProps {
  /** From the previous screen. By default a new booking. */
  booking?: Booking;
  children: ReactNode;
}

/** Holds a screen's own copy of the booking. Every screen of the booking flow needs one. */
export function FlightProvider({ booking, children }: FlightProviderProps) {
  return <FlightContext value={useBooking(booking)}>{children}</FlightContext>;
}

export function useFlightBooking() {
  const booking = use(FlightContext);
  if (!booking) throw new Error('The booking is only known inside a FlightProvider');
  return booking;
}
