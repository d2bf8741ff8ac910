import { returnPath } from './return-path';

test.each([
  ['/risk-consent?reasonType=OTHER', true],
  ['//evil.com/?a=b', false],
  ['/\\evil.com', false],
  ['https://evil.com', false],
  [undefined, false],
])('accepts %s as a return path: %s', (path, isOurs) => {
  expect(returnPath(path)).toBe(isOurs ? path : undefined);
});
