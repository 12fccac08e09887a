import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { newId } from '@/simulator/newId';
import type { Account } from './CloudRecords';

/** People may try the app with a password that they use elsewhere. */
export function hidePassword(password: string, salt: string = newId()): Account['password'] {
  return { salt, hash: bytesToHex(sha256(utf8ToBytes(salt + password))) };
}

export const isPasswordOf = ({ password: { salt, hash } }: Account, password: string): boolean =>
  hidePassword(password, salt).hash === hash;

const SHORTEST = 8;
const BREACHED = /^(?:password|12345678|qwertyui)/i;

/** Why the service refuses a password for an account, in its own words. */
export function passwordFault(password: string, email: string): string | undefined {
  if (password.length < SHORTEST) return 'length must be >= 8';
  if (BREACHED.test(password)) return 'it has been found in data breaches';
  const [name = ''] = email.split('@');
  const isSimilar = password.toLowerCase().includes(name.toLowerCase());
  return isSimilar ? 'it is too similar to the identifier' : undefined;
}
