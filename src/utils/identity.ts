import { translate } from '@/i18n/intl';
import { chinaDay } from '@/platform/china-time';
import type { BookingPassenger } from '@/services/types/flight/booking';
import type { MemberContact, MemberPassenger } from '@/services/types/traveller';
import type { CodeTable } from './constants/code-table';
import { removeSpaces } from './remove-spaces';

type Text = string | null | undefined;

const RESIDENT_ID = /^[1-9]\d{5}(19|20)\d{2}(0[1-9]|1[0-2])(0[1-9]|[1-2]\d|3[0-1])\d{3}(\d|X)$/;
const WEIGHTS = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];
const CHECK_CHARACTERS = '10X98765432';

/** Checks the format and the check digit of a Chinese ID card number (GB 11643). */
export function validateIDCard(number: string): boolean {
  if (!RESIDENT_ID.test(number)) return false;
  const sum = WEIGHTS.reduce((total, weight, index) => total + weight * Number(number[index]), 0);
  return number[17] === CHECK_CHARACTERS[sum % 11];
}

/** Normalizes a typed document or ticket number: no spaces, upper case. */
export const normalizeDocumentNumber = (typed: string) => removeSpaces(typed).toUpperCase();

/** Returns the age in whole years of the holder of a Chinese ID card. */
export function getAgeFromIdCard(number: string): number {
  const today = Number(chinaDay().replaceAll('-', ''));
  return Math.floor((today - Number(number.slice(6, 14))) / 10000);
}

const CERTIFICATE_NAMES: CodeTable<() => string> = {
  NI: () => translate('app.document.identityCard', '身份证'),
  P: () => translate('app.document.passport', '护照'),
  IP: () => translate('app.document.ePassport', '电子护照'),
};

export const formatCertificateType = (type?: Text) =>
  CERTIFICATE_NAMES[type ?? '']?.() ?? translate('app.document.other', '其他证件');

/** Masks a document number. The types "NI" and "01" are Chinese ID cards. */
export function hideCertificate(number: Text, type?: Text): Text {
  if (!number) return number;
  if (type === 'NI' || type === '01') return `${number.slice(0, 6)}**********${number.slice(-2)}`;
  const shown = number.length > 4 ? 2 : 1;
  const end = number.length > 2 ? number.slice(-shown) : '';
  const start = number.length > 1 ? number.slice(0, shown) : '';
  return start + '*'.repeat(number.length - start.length - end.length) + end;
}

export function hideNameKeyword(name: Text): Text {
  if (!name) return name;
  // Spread into characters, because rare ones take two places in a string.
  const [first, , third, ...rest] = name;
  const length = [...name].length;
  if (length < 2) return '';
  if (length === 2) return `${first}*`;
  return length === 3 ? `${first}*${third}` : `${first}**${rest.join('')}`;
}

export const hidePhone = (phone: Text): Text => phone?.replace(/^(.{1,3}).{0,4}/, '$1****');

/** Masks the first phone number within a text. */
export const mobileWithSecret = (phone: Text): Text => phone?.replace(/(\d{3})\d*(\d{4})/, '$1****$2');

/** Shows only the last four digits and hides the length. */
export const encodePhone = (phone: unknown) =>
  typeof phone === 'string' ? phone.replace(/^\d*(\d{4})/, '*******$1') : '';

/** Shortens "北京首都国际机场" to "北京首都". */
export const formatAirportName = (name: Text): Text => name?.replace(/(国际)?机场$/, '');

/** Returns the names to show and to book: the Chinese ones, or else the Latin ones. */
export function bookedNames({ lastName, firstName, lastNameEN, firstNameEN }: MemberPassenger) {
  const isLatinOnly = !(lastName && firstName) && lastNameEN && firstNameEN;
  return isLatinOnly
    ? { surname: lastNameEN, givenName: firstNameEN }
    : { surname: lastName, givenName: firstName };
}

const GENDERS: CodeTable = { MALE: 'M', FEMALE: 'F', OTHER: 'O' };

type BookingChoices = Pick<BookingPassenger, 'goPriceInfo' | 'backPriceInfo' | 'anclProducts'>;

/** Converts a saved passenger for the booking request. */
export const passengerInfoTransform = (passenger: MemberPassenger & BookingChoices): BookingPassenger => ({
  passengerId: passenger.id,
  type: passenger.passengerType,
  phoneNumber: passenger.mobile,
  ...bookedNames(passenger),
  documentInfo: {
    docID: passenger.certificateNo,
    docType: passenger.hxCertificateType,
    issueCountry: passenger.country?.countryCode,
    issueLocation: passenger.country?.countryNameCn,
    expireDate: passenger.certificateValidDate,
    nationality: passenger.nationality?.countryCode,
  },
  gender: GENDERS[passenger.gender ?? ''],
  birthDate: passenger.birthday,
  self: passenger.isBeneficiary === 'ONESELF',
  goPriceInfo: passenger.goPriceInfo,
  backPriceInfo: passenger.backPriceInfo,
  anclProducts: passenger.anclProducts,
});

export const contactInfoTransform = ({ contactName, contactMobile, email }: MemberContact) => ({
  name: contactName,
  mobile: contactMobile,
  email,
});

/** Converts a passenger for the insurance request. */
export const passengerToInsuredInfo = (passenger: MemberPassenger) => ({
  name: passenger.name,
  certificateType: passenger.hxCertificateType,
  certificateNo: passenger.certificateNo,
  birthday: passenger.birthday,
  mobile: passenger.mobile,
});

interface Airport {
  airportCode?: string;
  airportName?: string;
}

interface Journey {
  flightNo?: string;
  orgAirport?: Airport | null;
  dstAirport?: Airport | null;
  departDate?: string;
  departTime?: string;
  arrivalDate?: string;
  arrivalTime?: string;
}

/** Converts a flight for the insurance request. */
export const flightInfoTransform = (journey: Journey) => ({
  flightNo: journey.flightNo,
  depCode: journey.orgAirport?.airportCode,
  depName: journey.orgAirport?.airportName,
  depDate: journey.departDate,
  depTime: journey.departTime,
  dstCode: journey.dstAirport?.airportCode,
  dstName: journey.dstAirport?.airportName,
  dstDate: journey.arrivalDate,
  dstTime: journey.arrivalTime,
});

/** Masks all but the first character. */
export const maskName = (name = '') =>
  [...name].map((character, index) => (index ? '*' : character)).join('');

/** Masks all but the first character and hides the length. */
export const nickNameWithSecret = (name?: string | number | null) =>
  name ? `${[...String(name)][0]}***` : '';
