/*
 * Offers the firmware upload to the app as effects and streams over NordicDFU.
 */
import { Effect, Layer } from 'effect';
import { DfuError, OtaService } from '@/core/services/OtaService';
import { platformStream } from '@/core/services/platformStream';
import { firmwareUploader } from '@/platform/firmwareUploader';
import { NordicDFU } from './NordicDFU';

export const OtaServiceLive = Layer.succeed(OtaService, {
  get progress() {
    return platformStream(firmwareUploader.onProgress);
  },
  startDfu: (options) =>
    Effect.tryPromise({
      try: () => NordicDFU.startDFU(options),
      // The uploader's code is lifted out of the rejection; it stays undefined for missing
      // options, whose errors have none.
      catch: (cause) => new DfuError({ cause, code: (cause as { code?: string }).code }),
    }),
});
