import type { Stream } from 'effect';
import type { Observable } from 'rxjs';
import { platformStream } from '@/core/services/platformStream';

/** Runs until its user ends it: errors and the end of the observable aren't passed on. */
export const streamFromObservable = <Value>(observable: Observable<Value>): Stream.Stream<Value> =>
  platformStream((next) => {
    const subscription = observable.subscribe({ next, error: () => {} });
    return () => subscription.unsubscribe();
  });
