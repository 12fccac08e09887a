import { type Effect, type Exit, Layer, ManagedRuntime } from 'effect';
import { AsyncStorageService } from '../services/AsyncStorageService';
import type { BleAdapterService } from '../services/BleAdapterService';
import type { MeshService } from '../services/MeshService';
import { MMKVService } from '../services/MMKVService';
import type { OtaService } from '../services/OtaService';
import { TimeService } from '../services/TimeService';
import { LogService } from './effectLogger';
import { TracingLive } from './tracing';

/** The services that reach devices. Their live forms stand above this folder. */
export type LinkServices = MeshService | BleAdapterService | OtaService;

let linkLayer: Layer.Layer<LinkServices> | undefined;
let isBuilt = false;

/**
 * The composition root hands in the live link services before it runs the first program. Without them, as in
 * most unit tests, a program that asks for one dies with that service's name.
 */
export function provideLinkServices(layer: Layer.Layer<LinkServices>): void {
  if (isBuilt) throw new Error('The link services have to be there before the first program runs');
  linkLayer = layer;
}

const linkServices = Layer.suspend(() => {
  isBuilt = true;
  return linkLayer ?? (Layer.empty as Layer.Layer<never> as Layer.Layer<LinkServices>);
});

export const appLayer = Layer.mergeAll(
  LogService.Live,
  AsyncStorageService.Live,
  MMKVService.Live,
  TracingLive,
  TimeService.Live,
  linkServices,
);

export type AppServices = Layer.Success<typeof appLayer>;

/** Runs every effect program of the app. It builds the services at the first one and keeps them. */
export const linvoRuntime = ManagedRuntime.make(appLayer);

/** Rejects with the program's failure. The signal interrupts the program. */
export const runPromiseSafe = <Value, Failure>(
  program: Effect.Effect<Value, Failure, AppServices>,
  options?: { signal?: AbortSignal },
): Promise<Value> => linvoRuntime.runPromise(program, options);

export const runPromise_UNSAFE = <Value, Failure>(
  program: Effect.Effect<Value, Failure, AppServices>,
): Promise<Value> => linvoRuntime.runPromise(program);

/** Never rejects: a failure is one side of the exit. */
export const runPromiseExit = <Value, Failure>(
  program: Effect.Effect<Value, Failure, AppServices>,
  options?: { signal?: AbortSignal },
): Promise<Exit.Exit<Value, Failure>> => linvoRuntime.runPromiseExit(program, options);

/** Throws the program's failure. The program may not wait for anything. */
export const runSyncSafe = <Value, Failure>(program: Effect.Effect<Value, Failure, AppServices>): Value =>
  linvoRuntime.runSync(program);
