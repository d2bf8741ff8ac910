/*
 * Defines the values of the passenger form and converts them in both directions. `toValues` fills
 * the form from a saved passenger, and `toRecord` turns the finished form into a record to send.
 * The two aren't exact opposites: `toRecord` also removes spaces, changes capitals and cuts down
 * countries.
 */
import { storedDay } from '@/platform/china-time';
import type { Country, MemberPassenger } from '@/services/types/traveller';
import { DEFAULT_ISSUING_COUNTRY, type Gender } from '@/utils/constants/travellers';
import { removeSpaces } from '@/utils/remove-spaces';
import { savedCountry, toIssuer } from '../document-rows';

export interface PassengerValues {
  lastName: string;
  firstName: string;
  certificateType: string;
  certificateNo: string;
  mobile: string;
  /** Only some documents need the fields below. */
  country?: Country;
  certificateValidDate?: string;
  nationality?: Country;
  gender?: Gender;
  birthday?: string;
}

export const IDENTITY_CARD = '01';
export const PASSPORT = '03';

/**
 * An empty country record becomes undefined, so the field counts as not chosen.
 */
export const toValues = (passenger: MemberPassenger): Partial<PassengerValues> => ({
  lastName: passenger.lastName,
  firstName: passenger.firstName,
  certificateType: passenger.certificateType,
  certificateNo: passenger.certificateNo,
  mobile: passenger.mobile,
  country: savedCountry(passenger.country),
  certificateValidDate: storedDay(passenger.certificateValidDate),
  nationality: savedCountry(passenger.nationality),
  gender: passenger.gender as Gender,
  birthday: storedDay(passenger.birthday),
});

/** Converts the form's values for the back end. Names in passports are in capitals. */
export function toRecord({ country, nationality, ...values }: PassengerValues): MemberPassenger {
  const { certificateType, lastName, firstName } = values;
  // The order matters, since later spreads win: an identity card gets the default country even if
  // the form holds another. A part whose condition isn't met adds no key. In a passport "Li"
  // becomes "LI".
  return {
    ...values,
    certificateNo: removeSpaces(values.certificateNo),
    ...(country && { country: toIssuer(country) }),
    ...(nationality && { nationality: { id: nationality.id, countryCode: nationality.countryCode } }),
    ...(certificateType === IDENTITY_CARD && { country: DEFAULT_ISSUING_COUNTRY }),
    ...(certificateType === PASSPORT && {
      lastName: lastName.toUpperCase(),
      firstName: firstName.toUpperCase(),
    }),
  };
}
