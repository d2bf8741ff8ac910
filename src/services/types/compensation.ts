/** What the airline offers a passenger for a flight that went wrong. */
export interface CompensationOffer {
  uniqueNo: string;
  compTypeCode: string;
  flightNo?: string;
  takeOffDate?: string;
  couponName?: string;
  compReasonTypeName?: string;
}

export interface CompensationQuery {
  /** Handed out by the staff. */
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
