import type { LegacyStorage } from './legacyStorage';

export type { LegacyStorage } from './legacyStorage';

/** Unit tests fill it themselves. */
export const legacyValues = new Map<string, string>();

export const legacyStorage: LegacyStorage = {
  getItem: async (key) => legacyValues.get(key) ?? null,
  removeItem: async (key) => {
    legacyValues.delete(key);
  },
};
