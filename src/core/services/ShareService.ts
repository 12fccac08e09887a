import { Context, Data, Effect, Layer } from 'effect';
import { shareSheet } from '@/platform/shareSheet';

export class ShareOpenError extends Data.TaggedError('ShareError')<{ cause: unknown }> {}

type Shared = Awaited<ReturnType<typeof shareSheet.open>>;

export class ShareService extends Context.Service<
  ShareService,
  { open(title: string, url: string, type: string): Effect.Effect<Shared, ShareOpenError> }
>()('ShareService') {
  static readonly Live = Layer.succeed(ShareService, {
    open: (title, url, type) =>
      Effect.tryPromise({
        try: () => shareSheet.open({ title, url, type }),
        catch: (cause) => new ShareOpenError({ cause }),
      }).pipe(Effect.withSpan('service.share.open', { attributes: { title, url, type } })),
  });
  static readonly Mock = Layer.succeed(ShareService, {
    open: () => Effect.succeed({ success: true, message: 'mocked share' }),
  });
}

export const shareService = {
  share: (title: string, url: string, type: string): Promise<Shared> => shareSheet.open({ title, url, type }),
};

export type ShareFileService = typeof shareService;
