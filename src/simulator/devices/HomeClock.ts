interface Timer {
  time: number;
  action(): void;
}

/** Timers sleep with the computer: the time is looked at again after this long. */
const LONGEST_WAIT = 60_000;

/** The time in a simulated home. It follows that of the page or test, and can be moved ahead. */
export class HomeClock {
  /** The next one first. */
  private readonly timers: Timer[] = [];
  private alarm: ReturnType<typeof setTimeout> | undefined;
  /** The time of the timer that is running. */
  private moment: number | undefined;

  constructor(
    private ahead = 0,
    private readonly outside = () => Date.now(),
  ) {}

  /** Milliseconds since 1970. */
  get now(): number {
    return this.moment ?? this.outside() + this.ahead;
  }

  /** How far the home is ahead of the time outside. */
  get lead(): number {
    return this.ahead;
  }

  /** Answers a function that calls it off. */
  after(milliseconds: number, action: () => void): () => void {
    const timer = { time: this.now + milliseconds, action };
    const next = this.timers.findIndex(({ time }) => time > timer.time);
    this.timers.splice(next < 0 ? this.timers.length : next, 0, timer);
    if (this.timers[0] === timer) this.setAlarm();
    return () => {
      const index = this.timers.indexOf(timer);
      if (index >= 0) this.timers.splice(index, 1);
    };
  }

  /** Lets time pass at once. Everything that is due happens in its order and at its time. */
  advance(milliseconds: number): void {
    this.runUntil(this.now + milliseconds);
    this.ahead += milliseconds;
    this.setAlarm();
  }

  /** Puts back what was under way some time ago. What has been due since happens in its order and at its time. */
  relive(milliseconds: number, putBack: () => void): void {
    const { now } = this;
    try {
      this.moment = now - milliseconds;
      putBack();
    } finally {
      this.moment = undefined;
    }
    this.runUntil(now);
    this.setAlarm();
  }

  private runUntil(end: number): void {
    try {
      for (let next = this.timers[0]; next && next.time <= end; next = this.timers[0]) {
        this.timers.shift();
        this.moment = next.time;
        next.action();
      }
    } finally {
      this.moment = undefined;
    }
  }

  private setAlarm(): void {
    clearTimeout(this.alarm);
    const [next] = this.timers;
    if (!next) return;
    const wait = Math.min(Math.max(0, next.time - this.now), LONGEST_WAIT);
    this.alarm = setTimeout(() => {
      this.runUntil(this.now);
      this.setAlarm();
    }, wait);
  }
}
