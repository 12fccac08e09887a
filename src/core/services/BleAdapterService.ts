import { Context, type Effect } from 'effect';

/** Whether the phone is ready for Bluetooth. */
export class BleAdapterService extends Context.Service<
  BleAdapterService,
  {
    readonly bleAdapterState: Effect.Effect<boolean>;
    readonly locationState: Effect.Effect<boolean>;
    readonly enableLocation: Effect.Effect<void>;
  }
>()('BleAdapterService') {}
