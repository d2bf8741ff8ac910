import { processString } from './process-string';

test.each([
  ['63829841825001', '638-2984182500'],
  ['6382984182500A', '638-2984182500'],
  ['638-2984182500', '638-2984182500'],
  [undefined, ''],
])('the ticket %s is %s to people', (sent, shown) => {
  expect(processString(sent)).toBe(shown);
});
