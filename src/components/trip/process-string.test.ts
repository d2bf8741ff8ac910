import { processString } from './process-string';

test.each([
  ['63829841825001', '638-2984182500'],
  ['6382984182500A', '638-2984182500'],
  ['638-2984182500', '638-2984182500'],
  [undefined, ''],
])('formats the ticket number %s as %s', (sent, shown) => {
  expect(processString(sent)).toBe(shown);
});
