import { aesCmac, s1 } from '../../crypto/toolbox';
import { readBigEndian } from '../bytes';

/** The 16-bit address that stands for a label UUID. */
export const virtualAddress = (label: Uint8Array): number =>
  0x8000 | (readBigEndian(aesCmac(s1('vtad'), label), 14, 2) & 0x3fff);
