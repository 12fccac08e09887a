import { type Bytes, toHex } from '../values/bytes';
import type { AccessMessage, Question } from './AccessMessage';
import { DecodedMessage } from './DecodedMessage';
import { opcodeOctets } from './pdu';

/**
 * A company's message that no table describes. Its text doesn't show the payload, whatever that is. `answer` is the opcode
 * with which nodes answer it.
 */
export function VendorMessage(opcode: number, payload: Bytes, answer?: number): Question {
  const raw = opcodeOctets(opcode);
  const debugDescription = `VendorMessage ${toHex(raw)}`;
  const isAnswer = (message: AccessMessage): message is AccessMessage => message.opcode.value === answer;
  return new DecodedMessage({ value: opcode, raw, debugDescription, isAnswer }, Array.from(payload));
}
