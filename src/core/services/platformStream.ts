import { Effect, Queue, Stream } from 'effect';

/** The values that the phone reports to a listener. The listener is there only while the stream runs. */
export const platformStream = <Value>(
  listen: (listener: (value: Value) => void) => () => void,
): Stream.Stream<Value> =>
  Stream.callback<Value>((queue) =>
    Effect.acquireRelease(
      Effect.sync(() => listen((value) => Queue.offerUnsafe(queue, value))),
      (remove) => Effect.sync(remove),
    ),
  );
