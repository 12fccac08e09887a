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

export interface PasswordFault {
  /** Of the service's message. */
  id: number;
  text: string;
}

/** Why the service refuses a password for an account, if it does. */
export function passwordFault(password: string, email: string): PasswordFault | undefined {
  if (password.length < SHORTEST) return { id: 4000032, text: 'it must have at least 8 characters' };
  if (BREACHED.test(password)) return { id: 4000034, text: 'it has been found in data breaches' };
  const [name = ''] = email.split('@');
  const isSimilar = password.toLowerCase().includes(name.toLowerCase());
  return isSimilar ? { id: 4000031, text: 'it is too similar to the email address' } : undefined;
}
