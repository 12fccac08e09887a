import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { toHex } from '@/bluetooth-mesh/values/bytes';

/** A message for the log of a device's state. Not for messages that carry passwords or keys. */
export const formatMeshMessage = (message: AccessMessage) => ({
  message,
  opcode: toHex(message.opcode.raw),
  payload: toHex(message.payload),
});
