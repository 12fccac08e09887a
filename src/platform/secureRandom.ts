import { getRandomValues } from 'expo-crypto';

/** Gives libraries the random source that they look for in the runtime; phones have none by themselves. */
export function installSecureRandom(): void {
  const { crypto } = globalThis as { crypto?: Partial<Crypto> };
  if (crypto?.getRandomValues) return;
  Object.defineProperty(globalThis, 'crypto', { configurable: true, value: { ...crypto, getRandomValues } });
}
