import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { keyStore } from './key-store';
import { randomBytes } from './random';

const KEY_NAME = 'korvana.storage-key';
const NONCE_BYTES = 12;
const PREFIX = 'enc1:';

let key: Promise<Uint8Array> | undefined;

async function readKey(): Promise<Uint8Array> {
  const stored = await keyStore.get(KEY_NAME);
  if (stored) return hexToBytes(stored);
  const created = randomBytes(32);
  await keyStore.set(KEY_NAME, bytesToHex(created));
  return created;
}

function getKey() {
  key ??= readKey().catch(error => {
    key = undefined;
    throw error;
  });
  return key;
}

/** Encrypts a text for the app's storage, with a key from the phone's key store. */
export async function encryptText(text: string): Promise<string> {
  const nonce = randomBytes(NONCE_BYTES);
  const encrypted = gcm(await getKey(), nonce).encrypt(utf8ToBytes(text));
  return PREFIX + bytesToHex(nonce) + bytesToHex(encrypted);
}

/** Decrypts a text. Texts that were stored without encryption are returned unchanged. */
export async function decryptText(stored: string): Promise<string> {
  if (!stored.startsWith(PREFIX)) return stored;
  const bytes = hexToBytes(stored.slice(PREFIX.length));
  return bytesToUtf8(
    gcm(await getKey(), bytes.subarray(0, NONCE_BYTES)).decrypt(bytes.subarray(NONCE_BYTES)),
  );
}
