import { Option, Schema } from 'effect';
import { CloudRegistrationError, CloudRegistrationFormErrorReason as Reason } from './errors';

const Messages = Schema.Array(
  Schema.Struct({
    id: Schema.Finite,
    context: Schema.optional(Schema.Struct({ reason: Schema.optional(Schema.String) })),
  }),
);
type Message = (typeof Messages.Type)[number];

const decodeForm = Schema.decodeUnknownOption(
  Schema.Struct({
    ui: Schema.Struct({
      messages: Schema.optional(Messages),
      nodes: Schema.optional(Schema.Array(Schema.Struct({ messages: Schema.optional(Messages) }))),
    }),
  }),
);

function passwordReason({ context }: Message): Reason {
  const reason = context?.reason ?? '';
  if (reason.includes('breaches')) return Reason.PASSWORD_FOUND_IN_DATABASE;
  return reason.includes('similar') ? Reason.TOO_SIMILAR : Reason.PASSWORD_TOO_SHORT;
}

/** By the number of the service's message. */
const reasons: Readonly<Record<number, (message: Message) => Reason>> = {
  4000001: () => Reason.NOT_A_VALID_EMAIL,
  4000005: passwordReason,
  4000007: () => Reason.ALREADY_REGISTERED,
};

/** Reads out of a refused form what is wrong with it. */
export function registrationRefusal(body: unknown): CloudRegistrationError {
  const ui = Option.getOrUndefined(decodeForm(body))?.ui;
  const messages = [ui?.messages, ...(ui?.nodes ?? []).map((node) => node.messages)].flatMap(
    (list) => list ?? [],
  );
  return new CloudRegistrationError({
    reasons: messages.flatMap((message) => reasons[message.id]?.(message) ?? []),
  });
}
