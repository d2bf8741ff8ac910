test.each([
  ['a phone', 390, 844, 390],
  ['a phone that is turned while the app starts', 844, 390, 390],
  ['a tablet in landscape mode', 1280, 800, 1280],
])('the width of %s', (_, width, height, deviceWidth) => {
  jest.isolateModules(() => {
    jest.spyOn(require('react-native').Dimensions, 'get').mockReturnValue({ width, height });
    expect(require('./screen').deviceWidth).toBe(deviceWidth);
  });
});
