import { BLOBChunkFormat } from '../../values/blob';
import { bytes, kind } from './fields';

const raw = bytes('raw');

/** The numbers of the chunks that a node lacks, in the format that an earlier field names. */
export const missingChunks = kind<number[], readonly number[]>({
  read(from, before) {
    const list = raw.read(from, before);
    if (before.format === BLOBChunkFormat.SomeMissing) {
      return list.flatMap((byte, i) => BITS.filter((bit) => byte & (1 << bit)).map((bit) => i * 8 + bit));
    }
    if (before.format !== BLOBChunkFormat.EncodedMissing) return [];
    // The standard writes these numbers the way UTF-8 writes characters.
    const text = new TextDecoder().decode(Uint8Array.from(list));
    return Array.from(text, (character) => character.codePointAt(0)!);
  },
  write(to, chunks = [], before) {
    if (before.format === BLOBChunkFormat.SomeMissing) {
      const list = new Uint8Array(Math.floor(Math.max(-1, ...chunks) / 8) + 1);
      for (const chunk of chunks) list[Math.floor(chunk / 8)]! |= 1 << (chunk % 8);
      raw.write(to, list, before);
    } else if (before.format === BLOBChunkFormat.EncodedMissing) {
      raw.write(to, new TextEncoder().encode(String.fromCodePoint(...chunks)), before);
    }
  },
});

const BITS = [0, 1, 2, 3, 4, 5, 6, 7];
