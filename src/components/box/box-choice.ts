import type { Choice } from '@/app/shell/choice';
import type { ExchangeCity } from '@/services/types/exchange';

/** What somebody chose from an opened box, for the screens that turn it into a flight. */
export interface BoxChoice {
  /** By what the box was drawn. */
  randomType?: string;
  /** Of the round in which it was drawn. */
  pushNoticeId?: number;
  /** A place or a day. Boxes with fixed flights have their destination. */
  city?: ExchangeCity;
  /** "yyyy-MM-dd" */
  date?: string;
  /** How its flights are searched. */
  share?: boolean;
  airline?: string;
  /** Told when the flights are gone. The screen that the choice came from then opens the choices again. */
  again: Choice<true>;
}
