import { getRandomBytes } from 'expo-crypto';

/** Cryptographically secure random bytes. */
export const randomBytes = (count: number): Uint8Array => getRandomBytes(count);
