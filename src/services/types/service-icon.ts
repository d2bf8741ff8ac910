import type { Id } from './query';

/** A service of the airline, as the service centre lists it. */
export interface ServiceIcon {
  id: Id;
  /** "BOOK", "BEFORE_DEPARTURE", "STROKE_VARIATION", "ARRIVE" or "MEMBER_SERVICE". */
  type: string;
  name: string;
  /** Of its picture. */
  url?: string;
  /** A web address, "login:" and a page, "certificate:" and a route, or the path of a screen. */
  redirectUrl?: string;
}
