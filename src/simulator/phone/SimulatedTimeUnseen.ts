import type { OperatingSystem } from '@/platform/os';
import type { TimeUnseen } from '@/platform/timeUnseen';
import { Signal } from './Signal';

const IPHONE_LIMIT = 30_000;

/** Browsers and tests don't stop the app. On a phone that was put away, it does nothing while this isn't running. */
export class SimulatedTimeUnseen implements TimeUnseen {
  isRunning = false;
  private limit?: ReturnType<typeof setTimeout>;
  private readonly expired = new Signal();

  constructor(private readonly os: Readonly<OperatingSystem>) {}

  onExpiry = this.expired.add;

  after = (milliseconds: number, act: () => void): (() => void) => {
    const timer = setTimeout(act, milliseconds);
    return () => clearTimeout(timer);
  };

  begin = (): void => {
    this.end();
    this.isRunning = true;
    if (this.os.name !== 'ios') return;
    this.limit = setTimeout(() => {
      this.expired.emit();
      this.end();
    }, IPHONE_LIMIT);
  };

  end = (): void => {
    clearTimeout(this.limit);
    this.isRunning = false;
  };
}
