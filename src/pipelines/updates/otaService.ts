import { Data, Effect } from 'effect';
import { Observable } from 'rxjs';
import { DFUEmitter, type DfuOptions, NordicDFU } from '@/link/firmware/NordicDFU';

export class DfuError extends Data.TaggedError('DfuError')<{ cause: unknown; code?: string }> {}

/** Sends firmware to a device that waits for it, and tells how far it has come. */
export const otaService = {
  /** From 0 to 100, of whichever upload is running. */
  rxProgress: new Observable<number>((subscriber) => {
    const subscription = DFUEmitter.addListener('DFUProgress', ({ percent }) => subscriber.next(percent));
    return () => subscription.remove();
  }),

  update: (options: DfuOptions): Effect.Effect<void, DfuError> =>
    Effect.tryPromise({
      try: () => NordicDFU.startDFU(options),
      catch: (cause) => new DfuError({ cause, code: (cause as { code?: string }).code }),
    }),
};
