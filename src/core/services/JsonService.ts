import { Context, Data, Effect, Layer } from 'effect';

export class JsonParseError extends Data.TaggedError('JsonParseError')<{ cause: unknown }> {}
export class JsonStringifyError extends Data.TaggedError('JsonStringifyError')<{ cause: unknown }> {}

export class JsonService extends Context.Service<
  JsonService,
  {
    parse(text: string): Effect.Effect<unknown, JsonParseError>;
    stringify(value: unknown): Effect.Effect<string, JsonStringifyError>;
  }
>()('JsonService') {
  static readonly Live = Layer.succeed(JsonService, {
    parse: (text) =>
      Effect.try({ try: () => JSON.parse(text), catch: (cause) => new JsonParseError({ cause }) }),
    stringify: (value) =>
      Effect.try({ try: () => JSON.stringify(value), catch: (cause) => new JsonStringifyError({ cause }) }),
  });
}
