/** Compensation for a disrupted flight. */
export interface CompensationOffer {
  uniqueNo: string;
  compTypeCode: string;
  flightNo?: string;
  takeOffDate?: string;
  couponName?: string;
  compReasonTypeName?: string;
}

export interface CompensationQuery {
  /** Code from the airline's staff. */
  receiveCode: string;
  passengerCardNo: string;
}

export interface CompensationClaim {
  uniqueNo: string;
  receiveCompType: string;
  targetName?: string;
  targetPhone?: string;
  targetCardNo?: string;
}
