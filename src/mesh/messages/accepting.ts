import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';

/** Tells whether a message is the answer that somebody waits for. */
export type Accepts<Answer extends AccessMessage> = (message: AccessMessage) => message is Answer;

/** Accepts messages of one kind, and only those that also fit: a late answer to an earlier request doesn't. */
export const accepting =
  <Answer extends AccessMessage>(isKind: Accepts<Answer>, fits: (answer: Answer) => boolean) =>
  (message: AccessMessage): message is Answer =>
    isKind(message) && fits(message);
