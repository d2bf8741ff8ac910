/**
 * Checks that encrypted text outlives a restart, with a map in place of the phone's key store.
 */
const mockKeys = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (name: string) => mockKeys.get(name) ?? null,
  setItemAsync: async (name: string, key: string) => void mockKeys.set(name, key),
}));

const load = () => require('./encrypted-text') as typeof import('./encrypted-text');

test('a stored text can be read after the next start of the app', async () => {
  const stored = await load().encryptText('会员');
  expect(stored).not.toContain('会员');
  // Drops the module's cached key, so decryption must read it from `mockKeys`.
  jest.resetModules();
  expect(await load().decryptText(stored)).toBe('会员');
});
