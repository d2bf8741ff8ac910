import { PixelRatio } from 'react-native';
import { cdnPath, formatImgOssPath } from './image-address';

const SRC = 'https://img.example.com/a.png';

beforeEach(() => jest.spyOn(PixelRatio, 'get').mockReturnValue(2));

it.each([
  [{ src: SRC, width: 351 }, `${SRC}?x-oss-process=image/resize,w_702`],
  [{ src: `${SRC}?v=1`, width: 351 }, `${SRC}?v=1&x-oss-process=image/resize,w_702`],
  [{ src: `${SRC}?`, type: 'webp' }, `${SRC}?x-oss-process=image/format,webp`],
  [
    { color: 'FFFFFF', mode: 'pad', ratio: 3, type: 'webp', width: 350, src: SRC },
    `${SRC}?x-oss-process=image/resize,w_1050,m_pad,color_FFFFFF/format,webp`,
  ],
  [{ src: SRC, width: 3000, height: 0 }, `${SRC}?x-oss-process=image/resize,w_4096`],
  [{ src: SRC }, SRC],
  [{ src: `${SRC}?x-oss-process=image/resize,w_1`, width: 9 }, `${SRC}?x-oss-process=image/resize,w_1`],
  [{ src: 'data:image/png;base64,AA', width: 9 }, 'data:image/png;base64,AA'],
  [{ src: SRC, width: 9, provider: 'other' }, SRC],
  [{ width: 9 }, ''],
  [
    {
      src: '//img.example.com/a.png',
      provider: 'cloudflare',
      width: 100,
      ratio: 1,
      cdn: 'https://cdn.example.com',
    },
    `https://cdn.example.com/cdn-cgi/image/dpr=1,w=100/${SRC}`,
  ],
])('builds the address for %j', (options, address) => {
  expect(cdnPath(options)).toBe(address);
});

it('completes addresses without a scheme', () => {
  expect([formatImgOssPath('//img.example.com/a.png'), formatImgOssPath(SRC)]).toEqual([SRC, SRC]);
});

it('default options apply unless a call overrides them', () => {
  cdnPath.initCdnOptions({ type: 'webp', ratio: 1 });
  expect(cdnPath({ src: SRC, width: 9, ratio: 2 })).toBe(
    `${SRC}?x-oss-process=image/resize,w_18/format,webp`,
  );
});
