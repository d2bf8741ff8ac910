import type { PassengerType } from './codes';
import type { Id } from './query';

export interface Country {
  id?: Id;
  countryCode?: string;
  countryNameCn?: string;
  /** The romanised name. */
  countryNamePin?: string;
  /** "(null)" marks a record that no list shows. */
  phoneCode?: string;
}

/** A document that the member's trips are found by. */
export interface MemberCertificate {
  id: Id;
  certificateType?: string;
  certificateNo?: string;
  /** A date and time. */
  certificateValidDate?: string;
  country?: Country;
  /** Verified: it stays as it is. */
  isAuth?: boolean;
}

/** What is to be sent back as it came, and what the member has to know before. */
export interface BeneficiaryCheck {
  id?: Id;
  certificateNo?: string;
  setBeneficiarySuccessTime?: number | string;
  beneficiaryStatus?: number | string;
  beneficiaryStartTime?: number | string;
  beneficiaryResDO?: { message?: string };
}

/** A passenger whom the member has saved. */
export interface MemberPassenger {
  id?: Id;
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
  age?: number;
  mobile?: string;
  passengerType?: PassengerType;
  /** "ONESELF" marks the member's own entry, "Y" and true a beneficiary of the member. Any other value marks nobody. */
  isBeneficiary?: 'ONESELF' | 'Y' | 'N' | 'true' | boolean;
}

/** Whom the airline can reach about a booking. */
export interface MemberContact {
  id?: Id;
  contactName?: string;
  contactMobile?: string;
  email?: string;
}

/** A passenger in an order. */
export interface PassengerInfo {
  passengerId?: Id;
  fullname?: string;
  surname?: string;
  familyName?: string;
  givenName?: string;
  birthDate?: string;
  /** Of an infant: the full name of the adult who holds it. */
  adtName?: string;
  /** The member. */
  self?: boolean;
  documentInfo?: { docType?: string; docId?: string };
}
