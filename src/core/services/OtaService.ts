import { Context, Data, Effect, Layer, Stream } from 'effect';
import type { FirmwareProgress, FirmwareUpload } from '@/platform/firmwareUploader';

/** The device waits in update mode. */
export type DfuOptions = Pick<FirmwareUpload, 'deviceAddress' | 'filePath'> & Partial<FirmwareUpload>;

export class DfuError extends Data.TaggedError('DfuError')<{ cause: unknown; code?: string }> {}

/** Sends firmware to a device. */
export class OtaService extends Context.Service<
  OtaService,
  {
    readonly progress: Stream.Stream<FirmwareProgress>;
    startDfu(options: DfuOptions): Effect.Effect<unknown, DfuError>;
  }
>()('OtaService') {
  static readonly Mock = Layer.sync(OtaService, () => ({
    progress: Stream.empty,
    startDfu: () => Effect.succeed('mock'),
  }));
}
