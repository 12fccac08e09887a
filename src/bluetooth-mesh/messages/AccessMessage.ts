import type { MeshAddress } from '../values/MeshAddress';

export interface Opcode {
  /** The opcode's octets read as one number, the first octet highest. */
  value: number;
  raw: number[];
  /** The message's name in log records. */
  debugDescription: string;
}

/** What applications and nodes say to each other, above encryption and segmentation. */
export interface AccessMessage {
  opcode: Opcode;
  payload: number[];
  /** The element that sent a received message. */
  source?: MeshAddress;
  /** Of a received message: the phone itself, or those that it is for. */
  destination?: number;
}

/** A message that a node answers. */
export interface Question<Answer extends AccessMessage = AccessMessage> extends AccessMessage {
  opcode: Opcode & { isAnswer(message: AccessMessage): message is Answer };
}
