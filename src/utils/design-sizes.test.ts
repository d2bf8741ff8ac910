import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { cdnPathForDesign, pxtoNum, useColumnWidth, useScaledSize } from './design-sizes';

test('sizes follow the window’s width, for example when the user folds the phone', () => {
  const { result } = renderHook(() => [useScaledSize(12), useScaledSize(148), useColumnWidth(2, 32)]);
  const resize = (width: number) =>
    act(() => Dimensions.set({ window: { ...Dimensions.get('window'), width } }));
  resize(750);
  expect(result.current).toEqual([24, 296, 359]);
  resize(360);
  expect(result.current).toEqual([11, 142, 164]);
});

test('parses sizes with a unit', () => {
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
