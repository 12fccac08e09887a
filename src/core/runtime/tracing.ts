import { Effect, Layer, Tracer } from 'effect';
import { buildSettings } from '../environment/buildSettings';

/** Sends the trace spans of effect programs to the collector that the build names, if it names one. */
export const TracingLive: Layer.Layer<never> = buildSettings.traceCollectorUrl
  ? Layer.effect(
      Tracer.Tracer,
      Effect.sync(() => exportingTracer(buildSettings.traceCollectorUrl)),
    )
  : Layer.empty;

/** The exporter is large, so it is loaded only when it is wanted; spans before that stay in the app. */
function exportingTracer(url: string): Tracer.Tracer {
  let current: Tracer.Tracer = Tracer.make({ span: (options) => new Tracer.NativeSpan(options) });
  import('./traceExporter').then(async ({ startTraceExporter }) => {
    current = await startTraceExporter(url);
  });
  return Tracer.make({ span: (options) => current.span(options) });
}
