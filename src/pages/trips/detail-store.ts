import type { FlightStatusRecord } from '@/services/types/flight/status';
import { createStore } from '@/utils/create-store';

/** The flight of the list that was opened last. */
export const useDetailStore = createStore({ detail: {} as FlightStatusRecord });
