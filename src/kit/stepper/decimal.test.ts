import { add, divide, getAppointNum, multiply, subtract } from './decimal';

test.each([
  [add(0.1, 0.2), 0.3],
  [add(-0.5, 0.5), 0],
  [add('1.25', 1), 2.25],
  [add(1e-7, 2e-7), 3e-7],
  [subtract(0.3, 0.1), 0.2],
  [subtract(1, 0.9), 0.1],
  [multiply(1.1, 1.1), 1.21],
  [multiply(3, 0.1), 0.3],
  [divide(0.69, 0.23), 3],
  [divide(0.3, 0.1), 3],
  [divide(1, 8), 0.125],
])('%d is exactly %d', (result, expected) => {
  expect(result).toBe(expected);
});

test.each([
  ['3.14159', 2, '3.14'],
  ['3.1', 2, '3.1'],
  ['3.999', 2, '3.99'],
  ['3.9', 0, '3'],
  ['1250', 2, '1250'],
])('%s cut after %i places is %s', (text, places, cut) => {
  expect(getAppointNum(text, places)).toBe(cut);
});
