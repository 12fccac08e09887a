import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The phone's encrypted store, for session tokens and the like. */
export interface SecureStorage {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  delete(key: string): Promise<void>;
}

export const secureStorage: SecureStorage = {
  get: (key) => getItemAsync(key),
  set: (key, text) => setItemAsync(key, text),
  delete: (key) => deleteItemAsync(key),
};
