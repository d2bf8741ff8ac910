import { getLocaleCode } from './component-locale';

test.each([
  [{ locale: { locale: 'en-us', exist: true } }, 'en-us'],
  [{ locale: { exist: true } }, 'zh-cn'],
  [{ locale: {} }, undefined],
  [{}, undefined],
])('%j names the language %s', (props, code) => {
  expect(getLocaleCode(props)).toBe(code);
});
