/*
 * Turns the body of a refused registration into the reasons that a form can show. The body is
 * decoded in layers, first the form, then each field, then each message, and a layer that can't be
 * read is dropped without spoiling the others. A body that fits nowhere gives an error with no
 * reasons.
 */
import { Option, Schema } from 'effect';
import { CloudRegistrationError, CloudRegistrationFormErrorReason as Reason } from './errors';
import { maybe } from './records';

/**
 * The entries stay unknown here, or one odd message would make the whole form unreadable.
 */
const list = maybe(Schema.Array(Schema.Unknown));
const decodeForm = Schema.decodeUnknownOption(
  Schema.Struct({ ui: Schema.Struct({ messages: list, nodes: list }) }),
);
const decodeField = Schema.decodeUnknownOption(Schema.Struct({ messages: list }));
const Message = Schema.Struct({
  id: Schema.Finite,
  context: maybe(Schema.Struct({ reason: maybe(Schema.String) })),
});
type Message = typeof Message.Type;
const decodeMessage = Schema.decodeUnknownOption(Message);

function passwordReason({ context }: Message): Reason {
  // The order counts: a text with both words is taken for a breach. A missing context or reason
  // ends as PASSWORD_TOO_SHORT.
  const reason = context?.reason ?? '';
  if (reason.includes('breaches')) return Reason.PASSWORD_FOUND_IN_DATABASE;
  return reason.includes('similar') ? Reason.TOO_SIMILAR : Reason.PASSWORD_TOO_SHORT;
}

/** By the number of the service's message. Its newer versions have more of them. */
const reasons: Readonly<Record<number, (message: Message) => Reason>> = {
  4000001: () => Reason.NOT_A_VALID_EMAIL,
  4000005: passwordReason,
  4000007: () => Reason.ALREADY_REGISTERED,
  4000028: () => Reason.ALREADY_REGISTERED,
  4000031: () => Reason.TOO_SIMILAR,
  4000032: () => Reason.PASSWORD_TOO_SHORT,
  4000034: () => Reason.PASSWORD_FOUND_IN_DATABASE,
  4000040: () => Reason.NOT_A_VALID_EMAIL,
};

/** Reads out of a refused form what is wrong with it. What it says otherwise doesn't matter. */
export function registrationRefusal(body: unknown): CloudRegistrationError {
  const { messages, nodes } = Option.getOrUndefined(decodeForm(body))?.ui ?? {};
  const ofFields = (nodes ?? []).flatMap((node) => Option.getOrUndefined(decodeField(node))?.messages ?? []);
  // The form's own messages come before those of its fields, and repeated reasons stay. With
  // 4000007 on the form, and 4000032 and an unlisted 1 on a field, the result is
  // already_registered, password_too_short.
  return new CloudRegistrationError({
    reasons: [...(messages ?? []), ...ofFields].flatMap((message) =>
      Option.toArray(decodeMessage(message)).flatMap((known) => reasons[known.id]?.(known) ?? []),
    ),
  });
}
