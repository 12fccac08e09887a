import { setImmediate } from 'node:timers';

interface Timer {
  due: number;
  run: () => void;
  /** Of a timer that repeats. */
  interval?: number;
}

type Callback = (...details: unknown[]) => void;

/**
 * The phone's time. It passes only while somebody waits, and then without a pause: the same happens on a fast computer
 * and on a busy one.
 */
export class Clock {
  /** Some afternoon, the same each time. */
  now = Date.UTC(2030, 0, 15, 14);
  private readonly timers = new Map<number, Timer>();
  private latest = 0;

  /** Takes the place of the computer's time in all code that runs from now on. */
  install(): void {
    const stop = (id: number) => void this.timers.delete(id);
    Object.assign(globalThis, {
      setTimeout: (run: Callback, delay?: number, ...details: unknown[]) =>
        this.start(() => run(...details), delay),
      setInterval: (run: Callback, interval?: number, ...details: unknown[]) =>
        this.start(() => run(...details), interval, true),
      clearTimeout: stop,
      clearInterval: stop,
      requestAnimationFrame: (draw: Callback) => this.start(() => draw(this.now), 16),
      cancelAnimationFrame: stop,
      Date: new Proxy(Date, {
        construct: (date, parts, subclass) =>
          Reflect.construct(date, parts.length > 0 ? parts : [this.now], subclass),
        get: (date, name) => (name === 'now' ? () => this.now : Reflect.get(date, name)),
      }),
    });
  }

  async pass(time: number): Promise<void> {
    const end = this.now + time;
    for (;;) {
      // Promises come first.
      await new Promise((resolve) => setImmediate(resolve));
      const [id, timer] = this.next();
      if (!timer || timer.due > end) break;
      this.now = timer.due;
      if (timer.interval) timer.due += timer.interval;
      else this.timers.delete(id);
      // On its own, so that an error in it is reported and ends nothing here.
      setImmediate(timer.run);
    }
    this.now = end;
  }

  private start(run: () => void, delay = 0, repeats = false): number {
    const time = Math.max(1, Number(delay) || 0);
    this.timers.set(++this.latest, { due: this.now + time, run, interval: repeats ? time : undefined });
    return this.latest;
  }

  private next(): [id: number, timer?: Timer] {
    let next: [number, Timer?] = [0];
    for (const entry of this.timers) if (!next[1] || entry[1].due < next[1].due) next = entry;
    return next;
  }
}
