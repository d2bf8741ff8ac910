/*
 * Creates the saved passengers, contacts and certificates of an account and derives the details
 * that follow from a birthday or an identity number. Sample passengers and newly certified members
 * both go through completePassenger, which reads the number first, then works out the age, then
 * looks up the countries. The country list is built once and shared. Sample birthdays of the
 * children and most expiry dates are relative to the current day, so the data doesn't age.
 */
import { differenceInYears } from 'date-fns/differenceInYears';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { subDays } from 'date-fns/subDays';
import { subYears } from 'date-fns/subYears';
import type { MemberVerifyPayload } from '@/services/types/certification';
import type { Country, MemberCertificate, MemberContact, MemberPassenger } from '@/services/types/traveller';
import { AGE_FAULT, ageCheck } from '@/utils/passenger-ages';
import { bilingual } from '../../bilingual';
import { createDiallingCodes } from '../account/dialling-codes';

export interface TravellersAccount {
  passengers: MemberPassenger[];
  contacts: MemberContact[];
  certificates: MemberCertificate[];
}

/**
 * Used by the country list and by CHINA, so that saved documents refer to an entry of the list.
 */
const CHINA_ID = 10209;

let countries: Country[] | undefined;

/**
 * Built on the first call. Later calls get the same array, so a caller that changes it changes it
 * for the others.
 */
export function listCountries(): Country[] {
  countries ??= createCountries();
  return countries;
}

function createCountries() {
  const englishNames = new Map(
    createDiallingCodes('en').map(({ countryCode, countryName }) => [countryCode, countryName]),
  );
  // The two languages are joined by country code, not by position. Apart from China, ids follow
  // the position in the Chinese list and shift when that list changes.
  return createDiallingCodes('zh').map(({ countryCode, countryName, countryPinyin, phoneCode }, index) => {
    const english = englishNames.get(countryCode);
    return bilingual(
      {
        id: countryCode === 'CN' ? CHINA_ID : 10300 + index,
        countryCode,
        countryNameCn: countryName,
        countryNamePin: countryPinyin,
        phoneCode,
      },
      { countryNameCn: english, countryNamePin: english?.toLowerCase() },
    );
  });
}

/** Document types of the ticketing back end. */
const TICKETING_CODES: Record<string, string> = { '01': 'NI', '03': 'P', '27': 'IP' };

/**
 * Returns age and passenger type on the day of the flight. Children who turn two or twelve by then pay the next fare.
 */
export function ageOn(
  day: string,
  { birthday }: Pick<MemberPassenger, 'birthday'>,
): Pick<MemberPassenger, 'age' | 'passengerType'> {
  // Counts full years, so the birthday itself already counts: born on 2023-05-10, a child is an
  // infant on 2025-05-09 and a CHD one day later. Without a birthday the passenger is taken for an
  // adult of 30.
  const age = birthday ? differenceInYears(parseISO(day), parseISO(birthday)) : 30;
  return { age, passengerType: age < 2 ? 'INF' : age < 12 ? 'CHD' : 'ADT' };
}

/**
 * Returns age and passenger type for a round trip, which has the same type in both directions. The outbound flight decides,
 * but infants who turn two before the return flight need a seat there.
 */
export function ageOnTrip(departure: string, back: string, passenger: Pick<MemberPassenger, 'birthday'>) {
  const { age, passengerType } = ageOn(departure, passenger);
  // Only the step from infant to child is looked at. A child who turns twelve between the flights
  // stays a CHD, and the age returned is that of the outbound day, so a CHD can have age 1.
  const needsSeat = passengerType === 'INF' && ageOn(back, passenger).passengerType !== 'INF';
  return { age, passengerType: needsSeat ? 'CHD' : passengerType };
}

/** Returns why passengers with these birthdays can't fly together on a day, if so. */
export const findAgeFault = (day: string, birthdays: string[]) =>
  ageCheck(day, birthdays) === AGE_FAULT.none
    ? undefined
    : ([
        '儿童须由成人陪同，每位成人限带两名，其中婴儿限一名',
        'Children must travel with an adult. Each adult can take two, only one of them an infant.',
      ] as const);

/** Adds birthday and gender from a resident identity number. */
export function completePassenger(passenger: MemberPassenger): MemberPassenger {
  const { certificateType = '01', certificateNo = '', lastName = '', firstName = '' } = passenger;
  const isLatin = /^[a-z/]+$/i.test(lastName);
  // Skips the first six digits, then reads the birthday and the 17th digit, which is odd for men:
  // a number with 19920518 and then 024 gives 1992-05-18 and FEMALE. If the number doesn't match,
  // the parts are undefined and the passenger's own details stay.
  const [, year, month, day, order] = /^\d{6}(\d{4})(\d\d)(\d\d)\d\d(\d)/.exec(certificateNo) ?? [];
  const fromNumber =
    (certificateType === '01' || certificateType === '05') && year
      ? { birthday: `${year}-${month}-${day}`, gender: Number(order) % 2 ? 'MALE' : 'FEMALE' }
      : {};
  // Details from the number replace those that were entered. This has to happen before ageOn,
  // which needs the birthday.
  const complete = { ...passenger, ...fromNumber };
  // Fills a country given only by its code, such as FR, with id and names from the list. Fields
  // that the passenger already has take precedence.
  const withName = (country?: Country | null) =>
    country && {
      ...listCountries().find(({ countryCode }) => countryCode === country.countryCode),
      ...country,
    };
  return {
    ...complete,
    ...ageOn(format(new Date(), 'yyyy-MM-dd'), complete),
    name: isLatin ? `${lastName}/${firstName}` : lastName + firstName,
    hxCertificateType: TICKETING_CODES[certificateType] ?? 'ID',
    country: withName(passenger.country),
    nationality: withName(passenger.nationality),
  };
}

/**
 * One weight for each of the 17 digits before the check character.
 */
const WEIGHTS = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];

/** Creates a fictional identity number with a valid check character. */
export function identityNumber(birthday: Date, order: number) {
  // The order must fit in three digits, or the number gets too long. Its last digit also decides
  // the gender: 24 becomes 024, a woman.
  const digits = `530102${format(birthday, 'yyyyMMdd')}${String(order).padStart(3, '0')}`;
  const sum = WEIGHTS.reduce((total, weight, index) => total + weight * Number(digits[index]), 0);
  // The remainder picks the character by position. For the first sample passenger the sum is 257,
  // 257 % 11 is 4, and the character is 8.
  return digits + '10X98765432'[sum % 11];
}

const CHINA = { id: CHINA_ID, countryCode: 'CN', countryNameCn: '中国' };

/**
 * Leaves out birthday and gender, which completePassenger reads from the number.
 */
const withIdentityCard = (
  id: number,
  lastName: string,
  firstName: string,
  birthday: Date,
  order: number,
) => ({
  id,
  lastName,
  firstName,
  certificateType: '01',
  certificateNo: identityNumber(birthday, order),
  country: CHINA,
  mobile: '13900001001',
});

/**
 * The dot requires a given name after the surname. A name of just two characters is therefore
 * split after the first.
 */
const TWO_CHARACTER_SURNAMES = /^(欧阳|司马|上官|诸葛|夏侯|皇甫|尉迟|公孙|慕容|令狐|端木|东方|南宫|司徒)./;

/** Saves the certified member as a passenger. */
export function keepIdentityCard(
  account: TravellersAccount,
  { userName, idNumber, userMobile }: Pick<MemberVerifyPayload, 'userName' | 'idNumber' | 'userMobile'>,
  nextId: () => number,
) {
  const surnameLength = TWO_CHARACTER_SURNAMES.test(userName) ? 2 : 1;
  const existing = account.passengers.find(({ certificateNo }) => certificateNo === idNumber);
  // A passenger with the same number is replaced but keeps the id, so references to it stay valid.
  // Only a new passenger uses up an id here.
  const own = completePassenger({
    id: existing?.id ?? nextId(),
    lastName: userName.slice(0, surnameLength),
    firstName: userName.slice(surnameLength),
    certificateType: '01',
    certificateNo: idNumber,
    country: CHINA,
    mobile: userMobile,
    isBeneficiary: 'ONESELF',
  });
  account.passengers = [own, ...account.passengers.filter(passenger => passenger !== existing)];
  // The certificate always gets a new id, and an older entry with the same number is dropped.
  account.certificates = [
    { id: nextId(), certificateType: '01', certificateNo: idNumber, country: CHINA, isAuth: true },
    ...account.certificates.filter(({ certificateNo }) => certificateNo !== idNumber),
  ];
  return own;
}

/**
 * A function, so that accounts don't share their arrays.
 */
export const noTravellers = (): TravellersAccount => ({ passengers: [], contacts: [], certificates: [] });

/** Lin's saved passengers: her family with a child and an infant with a birth certificate, and a colleague. */
export function createTravellers(): TravellersAccount {
  const today = new Date();
  const own = withIdentityCard(52001, '林', '晓航', new Date(1992, 4, 18), 24);
  // Subtracting negative years adds them: the passport expires in six years less 20 days. It is
  // used for a passenger and a certificate, so both show the same number.
  const passport = {
    certificateType: '03',
    certificateNo: 'E81204476',
    certificateValidDate: format(subDays(subYears(today, -6), 20), 'yyyy-MM-dd'),
  };
  const passengers: MemberPassenger[] = [
    { ...own, isBeneficiary: 'ONESELF' },
    { ...withIdentityCard(52002, '周', '屿', new Date(1990, 10, 2), 35), mobile: '13708710268' },
    withIdentityCard(52003, '周', '亦安', subDays(subYears(today, 6), 40), 17),
    {
      id: 52004,
      lastName: '周',
      firstName: '亦宁',
      certificateType: '22',
      certificateNo: 'X530187264',
      certificateValidDate: format(subYears(today, -15), 'yyyy-MM-dd'),
      country: CHINA,
      nationality: CHINA,
      gender: 'FEMALE',
      birthday: format(subDays(subYears(today, 1), 30), 'yyyy-MM-dd'),
      mobile: '13900001001',
    },
    {
      ...passport,
      id: 52005,
      lastName: 'LIN',
      firstName: 'XIAOHANG',
      country: CHINA,
      nationality: CHINA,
      gender: 'FEMALE',
      birthday: '1992-05-18',
      mobile: '13900001001',
    },
    {
      id: 52006,
      lastName: 'MARTIN',
      firstName: 'CLAIRE',
      certificateType: '03',
      certificateNo: '19FK22874',
      certificateValidDate: format(subYears(today, -3), 'yyyy-MM-dd'),
      country: { countryCode: 'FR' },
      nationality: { countryCode: 'FR' },
      gender: 'FEMALE',
      birthday: '1988-02-11',
      mobile: '13987640312',
    },
  ];
  return {
    passengers: passengers.map(completePassenger),
    contacts: [
      { id: 53001, contactName: '林晓航', contactMobile: '13900001001', email: 'lin@example.com' },
      { id: 53002, contactName: '周屿', contactMobile: '13708710268' },
    ],
    certificates: [
      {
        id: 54001,
        certificateType: own.certificateType,
        certificateNo: own.certificateNo,
        certificateValidDate: '2038-06-30 00:00:00',
        country: CHINA,
        isAuth: true,
      },
      {
        ...passport,
        id: 54002,
        certificateValidDate: `${passport.certificateValidDate} 00:00:00`,
        country: CHINA,
      },
    ],
  };
}
