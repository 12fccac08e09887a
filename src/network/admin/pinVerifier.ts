import { pbkdf2Async } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { fromHex, toHex } from '@/bluetooth-mesh/values/bytes';
import { randomBytes } from '@/platform/random';

const FORM = 'pbkdf2';
const SALT_LENGTH = 16;
const HASH_LENGTH = 32;
/** Takes a slow phone about a second. */
const ITERATIONS = 10_000;

/** As earlier versions of the app kept it. */
export const isPlainPin = (stored: string): boolean => /^\d{4}$/.test(stored);

/** What is stored of a PIN: enough to recognise it. */
export async function makePinVerifier(pin: string): Promise<string> {
  const salt = randomBytes(SALT_LENGTH);
  return [FORM, ITERATIONS, toHex(salt), toHex(await derive(pin, salt, ITERATIONS))].join('$');
}

export async function isPin(pin: string, stored: string): Promise<boolean> {
  if (isPlainPin(stored)) return isSame(bytesOf(pin), bytesOf(stored));
  const [form, iterations, salt = '', hash = ''] = stored.split('$');
  if (form !== FORM) return false;
  const expected = Uint8Array.from(fromHex(hash));
  return isSame(await derive(pin, Uint8Array.from(fromHex(salt)), Number(iterations)), expected);
}

const derive = (pin: string, salt: Uint8Array, iterations: number): Promise<Uint8Array> =>
  pbkdf2Async(sha256, pin, salt, { c: iterations, dkLen: HASH_LENGTH });

const bytesOf = (text: string): Uint8Array => new TextEncoder().encode(text);

/** Takes the same time whatever differs. */
function isSame(a: Uint8Array, b: Uint8Array): boolean {
  if (a.length !== b.length) return false;
  return a.reduce((difference, byte, index) => difference | (byte ^ b[index]!), 0) === 0;
}
