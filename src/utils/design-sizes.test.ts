import { cdnPathForDesign, pxtoNum, scaleColSize, scaleSize } from './design-sizes';

jest.mock('./constants/screen', () => ({ deviceWidth: 360 }));

test('sizes depend on the window width', () => {
  expect([0, 12, 88, 148, 200].map(scaleSize)).toEqual([0, 11, 84, 142, 192]);
  expect(scaleColSize(2, 32)).toBe(164);
  expect(['12px', '-8px', '7.5px', '12'].map(pxtoNum)).toEqual([12, -8, 7.5, Number.NaN]);
});

test.each([
  [{ src: 'https://img.test/a.png', width: 100, height: 20, w: 50 }, /w_100,h_40/],
  [{ src: 'https://img.test/a.png', height: 20 }, /resize,h_40/],
])('requests a picture in its display size: %j', (picture, resize) => {
  expect(cdnPathForDesign({ ...picture, ratio: 2 })).toEqual({ uri: expect.stringMatching(resize) });
});

test('uses the not-found picture if there is no address', () => {
  expect(cdnPathForDesign({ src: '' })).toBe(require('@/images/not-found.png'));
});
