import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import { chinaDay } from '@/platform/china-time';

/** Returns the age in whole years on a day, today by default. Someone born on 29 February gets older on 1 March. */
export function getAge(birthday: string, day = chinaDay()) {
  const born = parseISO(birthday);
  const reference = parseISO(day);
  const years = reference.getFullYear() - born.getFullYear();
  const months = reference.getMonth() - born.getMonth();
  const isBeforeBirthday = months < 0 || (months === 0 && reference.getDate() < born.getDate());
  return isBeforeBirthday ? years - 1 : years;
}

export const AGE_FAULT = { none: 0, newborn: -1, unaccompanied: -2, infants: -3, children: -4 } as const;
export type AgeFault = (typeof AGE_FAULT)[keyof typeof AGE_FAULT];

/** Checks whether these passengers may fly together. Children under 12 must travel with an adult. */
export function ageCheck(departure: string, birthdays: string[]): AgeFault {
  const ages = birthdays.map(birthday => getAge(birthday, departure));
  const isNewborn = (birthday: string, index: number) =>
    ages[index] === 0 && differenceInCalendarDays(parseISO(departure), parseISO(birthday)) < 14;
  if (birthdays.some(isNewborn)) return AGE_FAULT.newborn;

  const infants = ages.filter(age => age < 2).length;
  const children = ages.filter(age => age >= 2 && age < 12).length;
  const youths = ages.filter(age => age >= 12 && age < 18).length;
  // An invalid birthday counts as an adult's.
  const adults = ages.length - infants - children - youths;
  if (adults + youths < 1) return AGE_FAULT.unaccompanied;
  if (infants > adults) return AGE_FAULT.infants;
  return children + infants > 2 * adults ? AGE_FAULT.children : AGE_FAULT.none;
}
