import { getRandomValues } from 'expo-crypto';

export const randomBytes = (length: number) => getRandomValues(new Uint8Array(length));

/** Returns a random UUID (version 4). `crypto.randomUUID` isn't available over plain http. */
export function uuidV4(): string {
  const bytes = randomBytes(16);
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | 0x40;
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80;
  const hex = [...bytes].map(byte => byte.toString(16).padStart(2, '0')).join('');
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}
