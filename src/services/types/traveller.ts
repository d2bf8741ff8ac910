export interface Country {
  id?: number | string;
  countryCode?: string;
  countryNameCn?: string;
}

/** A passenger whom the member has saved. */
export interface MemberPassenger {
  id?: number | string;
  /** As in the document: Chinese characters, Latin letters or "/". */
  lastName?: string;
  firstName?: string;
  lastNameEN?: string;
  firstNameEN?: string;
  name?: string;
  certificateType?: string;
  /** The flight back end's code for the same document. */
  hxCertificateType?: string;
  certificateNo?: string;
  certificateValidDate?: string;
  country?: Country | null;
  nationality?: Country | null;
  /** "MALE", "FEMALE" or "OTHER". */
  gender?: string;
  birthday?: string;
  age?: number | string;
  mobile?: string;
  passengerType?: string;
  /** "ONESELF" marks the member's own entry. */
  isBeneficiary?: string | boolean;
}

/** Whom the airline can reach about a booking. */
export interface MemberContact {
  id?: number | string;
  contactName?: string;
  contactMobile?: string;
  email?: string;
}
