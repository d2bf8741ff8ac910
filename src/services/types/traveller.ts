import type { PassengerType } from './codes';
import type { Id } from './query';

export interface Country {
  id?: Id;
  countryCode?: string;
  countryNameCn?: string;
  /** Name in pinyin. */
  countryNamePin?: string;
  /** "(null)" for countries that are hidden in lists. */
  phoneCode?: string;
}

/** An ID document with which the member's trips are found. */
export interface MemberCertificate {
  id: Id;
  certificateType?: string;
  certificateNo?: string;
  /** Date and time. */
  certificateValidDate?: string;
  country?: Country;
  /** Verified documents can't be changed. */
  isAuth?: boolean;
}

/** Data to send back unchanged, and a message to show to the member first. */
export interface BeneficiaryCheck {
  id?: Id;
  certificateNo?: string;
  setBeneficiarySuccessTime?: number | string;
  beneficiaryStatus?: number | string;
  beneficiaryStartTime?: number | string;
  beneficiaryResDO?: { message?: string };
}

/** A passenger saved by the member. */
export interface MemberPassenger {
  id?: Id;
  /** As in the document: Chinese characters, Latin letters or "/". */
  lastName?: string;
  firstName?: string;
  lastNameEN?: string;
  firstNameEN?: string;
  name?: string;
  certificateType?: string;
  /** Code of the flight back end for `certificateType`. */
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
  /** "ONESELF" for the member's own entry, "Y" or true for a beneficiary. */
  isBeneficiary?: 'ONESELF' | 'Y' | 'N' | 'true' | boolean;
}

/** Contact for a booking. */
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
  /** Only for an infant: full name of the accompanying adult. */
  adtName?: string;
  /** The passenger is the member. */
  self?: boolean;
  documentInfo?: { docType?: string; docId?: string };
}
