import type { Id } from './query';

/** A service in the service centre. */
export interface ServiceIcon {
  id: Id;
  /** "BOOK", "BEFORE_DEPARTURE", "STROKE_VARIATION", "ARRIVE" or "MEMBER_SERVICE". */
  type: string;
  name: string;
  /** URL of the icon. */
  url?: string;
  /** URL, "login:" with a page, "certificate:" with a route, or path of a screen. */
  redirectUrl?: string;
}
