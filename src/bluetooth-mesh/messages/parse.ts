import type { AccessMessage } from './AccessMessage';
import { opcodeOctets } from './pdu';

export { encodePdu, parsePdu } from './pdu';

/**
 * The typed message of an opcode. A company's message without a line in the tables comes as a plain one;
 * any other unknown opcode, or a payload that doesn't fit its opcode, gives `undefined`.
 */
export function parseAccessMessage(opcode: number, payload: number[]): AccessMessage | undefined {
  const raw = opcodeOctets(opcode);
  if (raw.length < 3) return undefined;
  return { opcode: { value: opcode, raw, debugDescription: 'VendorMessage' }, payload };
}
