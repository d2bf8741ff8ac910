import { stripPhotoMetadata } from './strip-photo-metadata';

let mockPhoto = new Uint8Array();
jest.mock('expo-file-system', () => ({
  File: class {
    size = mockPhoto.length;
    open = () => ({ readBytes: () => mockPhoto, close() {} });
  },
}));

const bytes = (...parts: (string | number[])[]) =>
  Uint8Array.from(
    parts.flatMap(part => (typeof part === 'string' ? [...Buffer.from(part, 'latin1')] : part)),
  );
const segment = (kind: number, ...parts: (string | number[])[]) => {
  const content = bytes(...parts);
  return [0xff, kind, (content.length + 2) >> 8, (content.length + 2) & 0xff, ...content];
};

const START = [0xff, 0xd8];
const END = [0xff, 0xd9];
const jfif = segment(0xe0, 'JFIF\0');
const profile = segment(0xe2, 'ICC_PROFILE\0');
const picture = [...segment(0xdb, [1, 2]), ...segment(0xda, [3]), 9, 0xff, 0, 9, 0xff, 0xd0, 9];
/** Rotated by 90 degrees, little-endian, followed by a GPS position. */
const exif = segment(
  0xe1,
  'Exif\0\0II*\0',
  [8, 0, 0, 0, 2, 0],
  [0x12, 1, 3, 0, 1, 0, 0, 0, 6, 0, 0, 0],
  [0x25, 0x88, 4, 0, 1, 0, 0, 0, 38, 0, 0, 0],
  'GPS 25.04 102.71',
);

test('removes the position from a photo and keeps its colours and rotation', () => {
  const notes = segment(0xe1, 'http://ns.adobe.com/xap/1.0/\0 exif:GPSLatitude="25,2N"');
  const taken = bytes(START, jfif, exif, notes, segment(0xfe, 'GPS'), profile, picture, END, START, exif);
  const turned = segment(
    0xe1,
    'Exif\0\0MM\0*',
    [0, 0, 0, 8, 0, 1],
    [1, 18, 0, 3, 0, 0, 0, 1, 0, 6, 0, 0],
    [0, 0, 0, 0],
  );
  expect(stripPhotoMetadata(taken)).toEqual(bytes(START, jfif, turned, profile, picture, END));
});

test.each([
  ['a drawing', bytes('\x89PNG GPS')],
  ['a broken file', bytes(START, [1, 2, 3])],
])('%s is left unchanged', (_, file) => {
  expect(stripPhotoMetadata(file)).toBe(file);
});

test('an uploaded photo doesn’t tell where it was taken', async () => {
  mockPhoto = bytes(START, exif, picture, END);
  const { toFormFile } = jest.requireActual<typeof import('./form-file')>('./form-file');
  const file = await toFormFile({ uri: 'file:///cache/1.jpg', type: 'image/jpeg', name: '1.jpg' });
  expect(file).toMatchObject({ type: 'image/jpeg', name: '1.jpg', size: mockPhoto.length });
  const sent = Buffer.from(await file.bytes());
  expect([sent.includes('GPS'), sent.includes(Buffer.from(picture))]).toEqual([false, true]);
});

test('removes unreadable metadata too', () => {
  const broken = segment(0xe1, 'Exif\0\0II*\0', [255, 255, 0, 0], 'GPS');
  expect(Buffer.from(stripPhotoMetadata(bytes(START, broken, picture, END))).includes('GPS')).toBe(false);
});
