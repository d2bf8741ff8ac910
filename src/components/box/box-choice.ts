import type { Choice } from '@/app/shell/choice';
import type { ExchangeCity } from '@/services/types/exchange';

/** Selection from an opened blind box, passed to the screens that exchange it for a flight. */
export interface BoxChoice {
  /** Type of the draw, such as "ORIGINATING_PLACES". */
  randomType?: string;
  /** Id of the draw. */
  pushNoticeId?: number;
  /** Selected destination. For new boxes with fixed flights it is their destination. */
  city?: ExchangeCity;
  /** "yyyy-MM-dd" */
  date?: string;
  /** Passed on to the search for flights, like `airline`. */
  share?: boolean;
  airline?: string;
  /** Answered if the flights are sold out. The previous screen then opens the selection again. */
  again: Choice<true>;
}
