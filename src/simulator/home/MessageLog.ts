import { messageNameOf } from '@/bluetooth-mesh/messages/opcodes';
import { parsePdu } from '@/bluetooth-mesh/messages/pdu';

export interface LoggedMessage {
  source: number;
  destination: number;
  opcode: number;
  payload: readonly number[];
  /** In the library's tables; a company's own message may have none. */
  name: string | undefined;
}

const LONGEST = 2000;

/** What phones and devices said to each other, oldest first. */
export class MessageLog {
  messages: readonly LoggedMessage[] = [];

  add({ source, destination, pdu }: { source: number; destination: number; pdu: Uint8Array }): void {
    const parts = parsePdu(pdu);
    if (!parts) return;
    const message = { source, destination, ...parts, name: messageNameOf(parts.opcode) };
    this.messages = [...this.messages.slice(1 - LONGEST), message];
  }

  clear(): void {
    this.messages = [];
  }
}
