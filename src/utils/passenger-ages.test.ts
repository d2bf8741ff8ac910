import { ageCheck, getAge } from './passenger-ages';

const DEPARTURE = '2026-06-15';
// All have their birthday on the day of departure.
const ADULT = '2008-06-15';
const YOUTH = '2014-06-15';
const CHILD = '2024-06-15';
const INFANT = '2025-06-16';

test.each([
  ['the birthday itself', '2008-06-15', 18],
  ['the day before', '2008-06-16', 17],
  ['a future birthday', '2026-07-01', -1],
])('the age on %s', (_, birthday, age) => {
  expect(getAge(birthday, DEPARTURE)).toBe(age);
});

test.each([
  ['no passengers', [], -2],
  ['a youth alone', [YOUTH], 0],
  ['a child alone', [CHILD], -2],
  ['a youth with an infant', [YOUTH, INFANT], -3],
  ['a youth with a child', [YOUTH, CHILD], -4],
  ['an adult with an infant and a child', [ADULT, INFANT, CHILD], 0],
  ['an adult with two infants', [ADULT, INFANT, INFANT], -3],
  ['an adult with an infant and two children', [ADULT, INFANT, CHILD, CHILD], -4],
  ['a baby of 14 days', [ADULT, '2026-06-01'], 0],
  ['a baby of 13 days', [CHILD, '2026-06-02'], -1],
  ['a passenger with an invalid birthday', [''], 0],
])('checks the ages of %s', (_, birthdays, fault) => {
  expect(ageCheck(DEPARTURE, birthdays)).toBe(fault);
});
