const build = globalThis as { __DEV__?: boolean };

afterEach(() => {
  build.__DEV__ = true;
});

it('reports sharing and locating as failed in a release build without the modules', async () => {
  build.__DEV__ = false;
  const { ShareHandler } = require('./social-sharing');
  expect(await ShareHandler.share({ channel: 'wechat', shareType: 'webpage' })).toBe('FAILED');
  await expect(require('./location').fetchLocation()).rejects.toThrow('RNLocationManager');
});
