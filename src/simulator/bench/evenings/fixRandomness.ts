import { vi } from 'vitest';
import { Chance } from './Chance';

/** Whatever the app and its devices leave to chance comes out the same for the same seed. Answers how to end that. */
export function fixRandomness(seed = 1): () => void {
  const { next } = new Chance(seed);
  const spies = [
    vi.spyOn(Math, 'random').mockImplementation(next),
    vi.spyOn(crypto, 'getRandomValues').mockImplementation((array) => {
      const { buffer, byteOffset, byteLength } = array as Uint8Array;
      const bytes = new Uint8Array(buffer, byteOffset, byteLength);
      for (const index of bytes.keys()) bytes[index] = next() * 256;
      return array;
    }),
  ];
  return () => {
    for (const spy of spies) spy.mockRestore();
  };
}
