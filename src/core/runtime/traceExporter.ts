import { Effect, Layer, Scope, type Tracer } from 'effect';
import { layer as fetchHttpClient } from 'effect/http/FetchHttpClient';
import { layerFlusher } from 'effect/observability/OtlpExporter';
import { layerJson } from 'effect/observability/OtlpSerialization';
import { make } from 'effect/observability/OtlpTracer';

/** Runs for as long as the app. */
export const startTraceExporter = (url: string): Promise<Tracer.Tracer> =>
  Effect.runPromise(
    make({ url, resource: { serviceName: 'linvo' } }).pipe(
      Effect.provide(Layer.mergeAll(layerJson, layerFlusher, fetchHttpClient)),
      Effect.provideService(Scope.Scope, Scope.makeUnsafe()),
    ),
  );
