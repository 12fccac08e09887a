/*
 * Merges the message tables and derives from them the types, the builders and the tests of all
 * messages. Reading a property of `Messages` looks its name up in `made` and, the first time, has
 * `make` create the builder or the predicate from the table's line. Where tables share a name, the
 * later one in `messageLines` wins.
 */
import type { AccessMessage, Question } from './AccessMessage';
import type { MessageLine, MessageTable } from './MessageLine';
import { createMessageType, type MessageType, type TypedMessage } from './MessageType';
import { blobTransfer } from './tables/blob';
import { configuration } from './tables/configuration';
import { generic } from './tables/generic';
import { health } from './tables/health';
import { light } from './tables/light';
import { lightControl } from './tables/lightControl';
import { scenes } from './tables/scene';
import { sensors } from './tables/sensor';
import { time } from './tables/time';
import { vendor } from './tables/vendor';

/** Every message that is known by name. */
export const messageLines = {
  ...configuration,
  ...health,
  ...generic,
  ...light,
  ...lightControl,
  ...sensors,
  ...time,
  ...scenes,
  ...blobTransfer,
  ...vendor,
} satisfies MessageTable;

type Lines = typeof messageLines;
export type MessageName = keyof Lines;

/** A message by its name: `Message<'GenericOnOffStatus'>`. */
export type Message<Name extends MessageName> =
  Lines[Name] extends MessageLine<infer Fields, infer _, infer Answer>
    ? TypedMessage<Fields> & (Answer extends MessageName ? Question<Message<Answer>> : unknown)
    : never;

type Types = {
  readonly [Name in MessageName]: Lines[Name] extends MessageLine<infer _, infer Arguments>
    ? MessageType<Message<Name>, Arguments>
    : never;
};

type Predicates = {
  readonly [Name in MessageName as `is${Name}`]: (message: AccessMessage) => message is Message<Name>;
};

const made = new Map<string | symbol, unknown>();

/**
 * Every message of the tables, and a test for each: `Messages.GenericOnOffSet(true, id)` builds one,
 * `Messages.isGenericOnOffStatus(message)` recognises one. They are made on first use: an app needs few of them.
 */
export const Messages = new Proxy({} as Types & Predicates, {
  get(_, name) {
    // Asks `has` because a name that leads to nothing is kept too, as undefined.
    if (!made.has(name)) made.set(name, make(String(name)));
    return made.get(name);
  },
});

function make(name: string): unknown {
  const line = lineOf(name);
  // The answer's predicate is made here, past the cache, so it is another function than the one in
  // `Messages`, though it compares the same opcode. Without an answer, `isAnswer` stays undefined.
  if (line) return createMessageType(name, line, line.answer && make(`is${line.answer}`));
  const tested = name.startsWith('is') ? lineOf(name.slice(2)) : undefined;
  return tested && (({ opcode }: AccessMessage) => opcode.value === tested.opcode);
}

/**
 * Looks at own properties only, so that `toString` or `constructor` finds no line.
 */
const lineOf = (name: string): MessageLine | undefined =>
  Object.hasOwn(messageLines, name) ? messageLines[name as MessageName] : undefined;
