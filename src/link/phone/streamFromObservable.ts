import { Effect, Queue, Stream } from 'effect';
import type { Observable } from 'rxjs';

/**
 * Listens only while it runs, which is until its user ends it: errors and the end of the observable aren't passed on.
 */
export const streamFromObservable = <Value>(observable: Observable<Value>): Stream.Stream<Value> =>
  Stream.callback<Value>((queue) =>
    Effect.acquireRelease(
      Effect.sync(() =>
        observable.subscribe({ next: (value) => Queue.offerUnsafe(queue, value), error: () => {} }),
      ),
      (subscription) => Effect.sync(() => subscription.unsubscribe()),
    ),
  );
