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
  /** Opens the choices once more, on the screen that they came from: somebody else was faster. */
  again: Choice<true>;
}
