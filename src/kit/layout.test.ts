import { getAppointNum } from './layout';

test.each([
  ['3.14159', 2, '3.14'],
  ['3.1', 2, '3.1'],
  ['3.999', 2, '3.99'],
  ['3.9', 0, '3'],
  ['1250', 2, '1250'],
])('%s cut after %i places is %s', (text, places, cut) => {
  expect(getAppointNum(text, places)).toBe(cut);
});
