import { Context, Data, type Effect, type Stream } from 'effect';

export interface DfuOptions {
  /** The device in update mode. */
  deviceAddress: string;
  deviceName?: string | null;
  /** Address of the firmware package. */
  filePath: string;
  alternativeAdvertisingNameEnabled?: boolean;
  packetReceiptNotificationParameter?: number;
  retries?: number | null;
  maxMtu?: number | null;
  packetsReceiptNotificationsEnabled?: boolean | null;
}

export class DfuError extends Data.TaggedError('DfuError')<{ cause: unknown; code?: string }> {}

/** Sends firmware to a device. */
export class OtaService extends Context.Service<
  OtaService,
  {
    /** `percent` goes from 0 to 100. */
    readonly progress: Stream.Stream<{ percent: number }>;
    startDfu(options: DfuOptions): Effect.Effect<unknown, DfuError>;
  }
>()('OtaService') {}
