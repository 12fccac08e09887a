import type { SecureStorage } from './secureStorage';

export type { SecureStorage } from './secureStorage';

/** A browser encrypts nothing for a page, so secrets last no longer than its tab. */
export const secureStorage: SecureStorage = {
  get: async (key) => sessionStorage.getItem(PREFIX + key),
  set: async (key, text) => sessionStorage.setItem(PREFIX + key, text),
  delete: async (key) => sessionStorage.removeItem(PREFIX + key),
};

const PREFIX = 'secure.';
