import type { VerifiedTicket } from '@/services/types/flight/verification';
import { createStore } from '@/utils/create-store';

/** The ticket that was verified last. */
export const useTicketVerifyStore = createStore({ result: {} as VerifiedTicket });
