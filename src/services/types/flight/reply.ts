/** The flight back end's answer. Nothing found is a success without `resultData`. */
export interface FlightReply<Data = unknown> {
  /** 200 on success. */
  resultCode: number;
  resultData?: Data;
  pageInfo?: { totalCount?: number };
  /** Can be shown to the user. */
  msg?: string;
  /** A notice about what was found. */
  tip?: string;
  error?: unknown;
}
