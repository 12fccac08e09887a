import { onTestFinished } from 'vitest';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

type Timer = ReturnType<typeof setTimeout>;

/** In milliseconds, after the app was left. */
const GRACE = 4000;

/** Timers of the phone itself go on. */
const OF_PHONE = /\/simulator\/|\/MemoryRadio\./;

/**
 * From now on, the phone of this name holds up the timers of its app soon after that was left, as some do even if it may
 * go on. Timers belong to the module that sets them, whoever has called it.
 */
export function holdTimers(name: string, { appState }: Pick<SimulatedPhone, 'appState'>): void {
  const { setTimeout, setInterval, clearTimeout, clearInterval } = globalThis;
  const { stackTraceLimit } = Error;
  const held = new Map<Timer, () => void>();
  let holdsFrom = Number.POSITIVE_INFINITY;

  const isOfApp = () => {
    const [setter = ''] = new Error().stack?.match(/\/src\/(?!simulator\/bench\/holdTimers).*/) ?? [];
    return setter.includes(`?phone=${name}`) && !OF_PHONE.test(setter);
  };
  const holding = (start: (act: () => void, time?: number) => Timer) => (act: () => void, time?: number) => {
    if (!isOfApp()) return start(act, time);
    const hold = () => {
      if (Date.now() < holdsFrom) act();
      else held.set(timer, act);
    };
    // The clock would stand still while one of 0 milliseconds is held that repeats itself.
    const timer = start(hold, time || 1);
    return timer;
  };
  const stop = (end: (timer: Timer) => void) => (timer: Timer) => {
    held.delete(timer);
    end(timer);
  };
  const stopListening = appState.onChange((state) => {
    holdsFrom = state === 'background' ? Date.now() + GRACE : Number.POSITIVE_INFINITY;
    const due = [...held.values()];
    held.clear();
    for (const act of due) act();
  });
  Error.stackTraceLimit = 50;
  Object.assign(globalThis, {
    setTimeout: holding(setTimeout),
    setInterval: holding(setInterval),
    clearTimeout: stop(clearTimeout),
    clearInterval: stop(clearInterval),
  });
  onTestFinished(() => {
    stopListening();
    Error.stackTraceLimit = stackTraceLimit;
    Object.assign(globalThis, { setTimeout, setInterval, clearTimeout, clearInterval });
  });
}
