/*
 * Keeps the values in a map in memory, so they are gone when the process ends; an unknown key
 * gives null.
 */
import type { SecureStorage } from './secureStorage';

export type { SecureStorage } from './secureStorage';

const values = new Map<string, string>();

export const secureStorage: SecureStorage = {
  get: async (key) => values.get(key) ?? null,
  set: async (key, text) => {
    values.set(key, text);
  },
  delete: async (key) => {
    values.delete(key);
  },
};
