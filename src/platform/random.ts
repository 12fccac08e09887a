import { getRandomValues } from 'expo-crypto';

/** Cryptographically secure random bytes. (The library's `getRandomBytes` isn't in development builds.) */
export const randomBytes = (count: number): Uint8Array => getRandomValues(new Uint8Array(count));
