/** Response of the flight back end. If nothing was found, `resultData` is missing. */
export interface FlightReply<Data = unknown> {
  /** 200 on success. */
  resultCode: number;
  resultData?: Data;
  pageInfo?: { totalCount?: number };
  /** Message for the user. */
  msg?: string;
  /** Notice about the result. */
  tip?: string;
  error?: unknown;
}
