import type { OperatingSystem } from '@/platform/os';
import type { TimeUnseen } from '@/platform/timeUnseen';
import { Signal } from './Signal';

const IPHONE_LIMIT = 30_000;

/** A browser doesn't stop its pages. What the app does after `isOver` would not happen on a phone. */
export class SimulatedTimeUnseen implements TimeUnseen {
  isOver = true;
  private limit?: ReturnType<typeof setTimeout>;
  private readonly expired = new Signal();

  constructor(private readonly os: Readonly<OperatingSystem>) {}

  onExpiry = this.expired.add;

  begin = (): void => {
    this.end();
    this.isOver = false;
    if (this.os.name !== 'ios') return;
    this.limit = setTimeout(() => {
      this.expired.emit();
      this.end();
    }, IPHONE_LIMIT);
  };

  end = (): void => {
    clearTimeout(this.limit);
    this.isOver = true;
  };
}
