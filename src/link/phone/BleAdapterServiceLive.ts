/*
 * Answers whether Bluetooth and location are on by asking the phone anew whenever an effect is
 * run. A refusal to switch location on is ignored, so that effect never fails.
 */
import { Effect, Layer } from 'effect';
import { BleAdapterService } from '@/core/services/BleAdapterService';
import { BleAdapterState } from '@/link/phone/BleAdapterState';
import { bleManagerService } from './BleManagerService';

export const BleAdapterServiceLive = Layer.succeed(BleAdapterService, {
  bleAdapterState: Effect.promise(
    async () => (await bleManagerService.getBleAdapterState()) === BleAdapterState.poweredOn,
  ),
  locationState: Effect.promise(bleManagerService.getLocationState),
  enableLocation: Effect.ignore(Effect.tryPromise(bleManagerService.enableLocation)),
});
