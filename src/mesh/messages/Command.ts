import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { parseAccessMessage } from '@/bluetooth-mesh/messages/parse';
import { parsePdu } from '@/bluetooth-mesh/messages/pdu';

/** A message that changes what devices do. Who sends it again takes the same number. */
export type Command = AccessMessage & { transactionId: number };

/** With the address of whom it is for: an element or a group. */
export type Order = readonly [command: Command, address: number];

export const isCommand = (message: object): message is Command => 'transactionId' in message;

export function messageIn(pdu: Uint8Array): AccessMessage | undefined {
  const parts = parsePdu(pdu);
  return parts && parseAccessMessage(parts.opcode, parts.payload);
}
