import AsyncStorage from '@react-native-async-storage/async-storage';

/** Where app versions before the key-value store kept their records. Nothing new is written there. */
export interface LegacyStorage {
  getItem(key: string): Promise<string | null>;
  removeItem(key: string): Promise<void>;
}

export const legacyStorage: LegacyStorage = AsyncStorage;
