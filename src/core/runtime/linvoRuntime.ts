import { type Effect, type Exit, Layer, ManagedRuntime } from 'effect';
import { AsyncStorageService } from '../services/AsyncStorageService';
import type { MeshService } from '../services/MeshService';
import { MMKVService } from '../services/MMKVService';
import { LogService } from './effectLogger';
import { TracingLive } from './tracing';

let meshLayer: Layer.Layer<MeshService> | undefined;
let isBuilt = false;

/**
 * What reaches devices stands above this folder: the composition root hands it in before it runs the first program.
 * Without it, as in most unit tests, a program that asks for it dies with its name.
 */
export function provideMeshService(layer: Layer.Layer<MeshService>): void {
  if (isBuilt) throw new Error('The mesh service has to be there before the first program runs');
  meshLayer = layer;
}

const meshService = Layer.suspend(() => {
  isBuilt = true;
  return meshLayer ?? (Layer.empty as Layer.Layer<never> as Layer.Layer<MeshService>);
});

export const appLayer = Layer.mergeAll(
  LogService.Live,
  AsyncStorageService.Live,
  MMKVService.Live,
  TracingLive,
  meshService,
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
