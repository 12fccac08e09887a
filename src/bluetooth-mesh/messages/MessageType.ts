/*
 * Turns a line of a message table into a function that builds the message and that carries, as
 * `from`, a reader of payloads. Building runs through `encode` and then through that same reader,
 * so built and received messages come out alike. The order of the fields rules both ways: it is
 * the order of the values and of their bits, and a field may depend on those read before it.
 */
import type { Bytes } from '../values/bytes';
import type { AccessMessage, Opcode } from './AccessMessage';
import { BitReader, BitWriter } from './codec/bits';
import type { AnyField, InputOf, Optional, ValueOf } from './codec/fields';
import { DecodedMessage } from './DecodedMessage';
import type { MessageLine } from './MessageLine';
import { opcodeOctets } from './pdu';

/** A message whose parameters can be read by name. */
export type TypedMessage<Fields extends readonly AnyField[]> = AccessMessage & {
  readonly [F in Fields[number] as F extends Optional ? never : F['name']]: ValueOf<F>;
} & { readonly [F in Fields[number] as F extends Optional ? F['name'] : never]?: ValueOf<F> };

/** The arguments of a message: one for each field, in their order. */
export type ArgumentsOf<Fields extends readonly AnyField[]> = Fields extends readonly [
  infer First extends AnyField,
  ...infer Rest extends readonly AnyField[],
]
  ? First extends Optional
    ? [value?: InputOf<First>, ...rest: ArgumentsOf<Rest>]
    : [value: InputOf<First>, ...rest: ArgumentsOf<Rest>]
  : [];

/** Builds a message when it is called, and reads one from a payload. */
export interface MessageType<Message extends AccessMessage, Arguments extends readonly unknown[]> {
  (...args: Arguments): Message;
  readonly opcode: Opcode;
  /** Nothing for a payload that is too short, too long or not allowed. */
  from(payload: Bytes): Message | undefined;
}

export function createMessageType(
  name: string,
  { opcode: value, fields, toValues = (...args) => args }: MessageLine,
  isAnswer: unknown,
) {
  const opcode = { value, raw: opcodeOctets(value), debugDescription: name, isAnswer };
  const secrets = fields.filter(({ secret }) => secret).map((field) => field.name);
  const from = (payload: Bytes) => {
    const values = decode(fields, payload);
    return values && new DecodedMessage(opcode, Array.from(payload), values, secrets);
  };
  const create = (...args: readonly unknown[]) => {
    // Reads its own payload back, so the message holds what is sent rather than what was passed:
    // the transaction number 300 becomes 44.
    const message = from(encode(fields, toValues(...(args as readonly never[]))));
    if (!message) throw new RangeError(`${name} can't hold these values`);
    return message;
  };
  return Object.assign(create, { opcode, from });
}

function encode(fields: readonly AnyField[], values: readonly unknown[]): number[] {
  const to = new BitWriter();
  const byName = Object.fromEntries(fields.map(({ name }, i) => [name, values[i]]));
  for (const field of fields) {
    const value = byName[field.name];
    // Nothing after this field is written, even if it was given. Only the first optional field has
    // `mayEnd`, so a transition without a delay gets the delay 0.
    if (field.mayEnd && value === undefined) break;
    field.write(to, value as never, byName);
  }
  return to.bytes;
}

function decode(fields: readonly AnyField[], payload: Bytes): Record<string, unknown> | undefined {
  const from = new BitReader(payload);
  const values: Record<string, unknown> = {};
  for (const field of fields) {
    if (field.mayEnd && from.left < 8) break;
    values[field.name] = field.read(from, values);
  }
  // A whole unread byte means that the payload is too long; up to seven spare bits pass.
  return from.failed || from.left >= 8 ? undefined : values;
}
