import { checkFileSize, checkFileTypes, FILE_TYPES } from './file-checks';

test.each([
  [5 * 1024 * 1024, true],
  [5 * 1024 * 1024 + 1, false],
  [undefined, false],
])('accepts %s bytes with a limit of 5 MB: %s', (bytes, fits) => {
  expect(checkFileSize(bytes, 5)).toBe(fits);
});

test.each([
  ['IMG_0001.JPG', 'photo', true],
  ['clip.mp4', 'photo', false],
  ['clip.mp4', 'video', true],
  ['clip.mp4', 'any', true],
  ['my.photo.png', 'photo', true],
  ['1000042.unknown', 'photo', true],
  ['jpg.exe', 'any', false],
] as const)('accepts %s as %s: %s', (name, kind, fits) => {
  expect(checkFileTypes(name, FILE_TYPES[kind])).toBe(fits);
});
