import { Context, Data, Effect, Layer, Option, Stream } from 'effect';
import { links } from '@/platform/links';
import { platformStream } from './platformStream';

export class IllegalArgumentException extends Data.TaggedError('IllegalArgumentException')<{
  cause: unknown;
}> {}

type LinkEffect<Result> = Effect.Effect<Result, IllegalArgumentException>;

const attempt = <Result>(call: () => Promise<Result>): LinkEffect<Result> =>
  Effect.tryPromise({ try: call, catch: (cause) => new IllegalArgumentException({ cause }) });

/** Links that the app opens, and links that open the app. */
export class LinkingService extends Context.Service<
  LinkingService,
  {
    /** Whether some app on the phone opens the link. */
    canOpenURL(url: string): LinkEffect<boolean>;
    openUrl(url: string): LinkEffect<unknown>;
    /** The link that started the app, if one did. */
    getInitialURL(): LinkEffect<Option.Option<string>>;
    readonly urls: Stream.Stream<string>;
  }
>()('LinkingService') {
  static readonly Live = Layer.succeed(LinkingService, {
    canOpenURL: (url) => attempt(() => links.canOpen(url)),
    openUrl: (url) => attempt(() => links.open(url)),
    getInitialURL: () => Effect.map(attempt(links.launchLink), Option.fromNullishOr),
    get urls() {
      return platformStream(links.onLink);
    },
  });
  static readonly Mock = Layer.sync(LinkingService, () => ({
    canOpenURL: () => Effect.succeed(true),
    openUrl: () => Effect.succeed(true),
    getInitialURL: () => Effect.succeed(Option.none()),
    urls: Stream.empty,
  }));
}

export const linkingService = {
  canOpenURL: links.canOpen,
  openURL: links.open,
  getInitialURL: links.launchLink,
  /** Hears each link that reaches the running app. */
  addEventListener: (listener: (event: { url: string }) => void): { remove(): void } => ({
    remove: links.onLink((url) => listener({ url })),
  }),
};
