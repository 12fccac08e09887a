import { type Bytes, toHex } from '../values/bytes';
import type { AccessMessage } from './AccessMessage';
import { DecodedMessage } from './DecodedMessage';
import { opcodeOctets } from './pdu';

/** A company's message that no table describes. Its text doesn't show the payload, whatever that is. */
export function VendorMessage(opcode: number, payload: Bytes): AccessMessage {
  const raw = opcodeOctets(opcode);
  const debugDescription = `VendorMessage ${toHex(raw)}`;
  return new DecodedMessage({ value: opcode, raw, debugDescription }, Array.from(payload));
}
