import { Data, Effect } from 'effect';
import type { AppServices } from '@/core/runtime/linvoRuntime';
import type { Device } from '../model/Device';
import type { ConfigurationState } from './ConfigurationState';
import type { DeviceBoxConfiguration } from './DeviceBoxConfiguration';

/** The models that take the configuration couldn't be bound. */
export class BindingError extends Data.TaggedError('BindingError')<{ error: unknown }> {}
/** The device didn't take its new configuration. */
export class ReconfigurationError extends Data.TaggedError('ReconfigurationError')<{ error: unknown }> {}

/** Gives a device that is connected a configuration with which it has to join the network anew. */
export type ConfigurationEffect = Effect.Effect<unknown, BindingError | ReconfigurationError, AppServices>;

/** Writes what is to sit on the ports of a box. It becomes that box by its reset. */
export function kvoConfiguration(
  target: DeviceBoxConfiguration,
  device: Device,
  setState: (state: ConfigurationState) => void,
): ConfigurationEffect {
  const enter = (type: 'binding' | 'bindingComplete' | 'reconfiguring' | 'reconfiguringReset') =>
    Effect.sync(() => setState({ type }));
  const bind = Effect.tryPromise({
    try: () => device.upkeep.bindReconfigurationDeviceNordic(),
    catch: (error) => new BindingError({ error }),
  });
  // A box that is reset without it comes back as it was.
  const write = attempt(() => device.box.writeConfiguration(target));
  const reset = attempt(async () => {
    await device.setup.nodeReset();
    device.setBoxConfiguration(target.asKvoJson);
  });
  return Effect.all(
    [
      enter('binding'),
      bind,
      enter('bindingComplete'),
      enter('reconfiguring'),
      write,
      // Between the two the app has no note of what is on the ports.
      Effect.uninterruptible(Effect.andThen(enter('reconfiguringReset'), reset)),
    ],
    { discard: true },
  );
}

const attempt = (step: () => Promise<unknown>) =>
  Effect.tryPromise({ try: step, catch: (error) => new ReconfigurationError({ error }) });
