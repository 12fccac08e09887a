import type { Bytes } from '../values/bytes';
import type { AccessMessage } from './AccessMessage';
import { Messages } from './Messages';
import { messageNameOf } from './opcodes';
import { VendorMessage } from './VendorMessage';

export { encodePdu, parsePdu } from './pdu';

const FIRST_VENDOR_OPCODE = 0xc00000;

/**
 * The message of an opcode, with its parameters by name. A company's message that the tables don't hold has
 * its bytes only. Any other unknown opcode gives nothing, as does a payload that doesn't fit its opcode.
 */
export function parseAccessMessage(opcode: number, payload: Bytes): AccessMessage | undefined {
  const name = messageNameOf(opcode);
  if (name) return Messages[name].from(payload);
  return opcode >= FIRST_VENDOR_OPCODE ? VendorMessage(opcode, payload) : undefined;
}
