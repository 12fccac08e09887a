import type { Effect } from 'effect';
import { Observable } from 'rxjs';
import { type DfuError, type DfuOptions, OtaService } from '@/core/services/OtaService';
import { DFUEmitter } from '@/link/firmware/NordicDFU';

/** Sends firmware to a device that waits for it, and tells how far it has come. */
export const otaService = {
  /** From 0 to 100, of whichever upload is running. */
  rxProgress: new Observable<number>((subscriber) => {
    const subscription = DFUEmitter.addListener('DFUProgress', ({ percent }) => subscriber.next(percent));
    return () => subscription.remove();
  }),

  update: (options: DfuOptions): Effect.Effect<unknown, DfuError, OtaService> =>
    OtaService.use((service) => service.startDfu(options)),
};
