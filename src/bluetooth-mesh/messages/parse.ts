import { type Bytes, toHex } from '../values/bytes';
import type { AccessMessage } from './AccessMessage';
import { bytes, secret } from './codec/fields';
import { Messages } from './Messages';
import { createMessageType } from './MessageType';
import { messageNameOf } from './opcodes';
import { opcodeOctets } from './pdu';

export { encodePdu, parsePdu } from './pdu';

const unknownParameters = [secret(bytes('parameters'))];

/**
 * The message of an opcode, with its parameters by name. A company's message that the tables don't hold has
 * its bytes only. Any other unknown opcode gives nothing, as does a payload that doesn't fit its opcode.
 */
export function parseAccessMessage(opcode: number, payload: Bytes): AccessMessage | undefined {
  const name = messageNameOf(opcode);
  if (name) return Messages[name].from(payload);
  const octets = opcodeOctets(opcode);
  if (octets.length < 3) return undefined;
  return createMessageType(`VendorMessage ${toHex(octets)}`, { opcode, fields: unknownParameters }).from(
    payload,
  );
}
