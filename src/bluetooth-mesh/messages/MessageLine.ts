import type { ModelId } from '../values/ModelId';
import type { AnyField } from './codec/fields';
import type { ArgumentsOf } from './MessageType';

/** A line of a message table: everything that there is to know about a message. */
export interface MessageLine<
  Fields extends readonly AnyField[] = readonly AnyField[],
  Arguments extends readonly unknown[] = readonly never[],
  Answer extends string | undefined = string | undefined,
> {
  readonly opcode: number;
  readonly fields: Fields;
  /** The name of the status with which a node answers. */
  readonly answer?: Answer;
  /** The server model that takes the message, or that sends it if it is a status. */
  readonly model?: ModelId;
  /** Turns the arguments into the fields' values where these two differ. */
  readonly toValues?: (...args: Arguments) => readonly unknown[];
}

export type MessageTable = Readonly<Record<string, MessageLine>>;

/** A status, or a message that gets no answer. */
export const message = <const Fields extends readonly AnyField[]>(
  opcode: number,
  ...fields: Fields
): MessageLine<Fields, ArgumentsOf<Fields>, undefined> => ({ opcode, fields });

/** A message that a node answers. */
export const request = <Answer extends string, const Fields extends readonly AnyField[]>(
  opcode: number,
  answer: Answer,
  ...fields: Fields
): MessageLine<Fields, ArgumentsOf<Fields>, Answer> => ({ opcode, answer, fields });

/** Gives a message other arguments than its fields. */
export const calledWith = <
  Fields extends readonly AnyField[],
  Arguments extends readonly unknown[],
  Answer extends string,
>(
  toValues: (...args: Arguments) => readonly unknown[],
  { opcode, answer, fields }: MessageLine<Fields, readonly never[], Answer>,
): MessageLine<Fields, Arguments, Answer> => ({ opcode, answer, fields, toValues });

export const messagesOf = <const Lines extends MessageTable>(model: ModelId, lines: Lines): Lines =>
  Object.fromEntries(Object.entries(lines).map(([name, line]) => [name, { ...line, model }])) as Lines;
