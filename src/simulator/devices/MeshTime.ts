import { Subject } from 'rxjs';
import { TaiSeconds, TaiUtcDelta } from '@/bluetooth-mesh/values/meshTime';
import type { Appliance } from './Appliance';

const QUARTER_HOUR = 900_000;

/** The device's own idea of the time, which it has from others. Until somebody tells it, it has none. */
export class MeshTime {
  /** Somebody has told the time. */
  readonly changes = new Subject<void>();
  readonly known: {
    /** Atomic time in seconds; 0 when unknown. */
    tai: number;
    /** When the device heard it. */
    heardAt: number;
    /** Quarter hours east of Greenwich, now and from the change on. */
    zone: number;
    nextZone: number;
    zoneChange: number;
    delta: number;
    nextDelta: number;
    deltaChange: number;
  };

  constructor(private readonly device: Appliance) {
    const delta = TaiUtcDelta.fromCurrent();
    this.known = device.remember('time', {
      tai: 0,
      heardAt: 0,
      zone: 0,
      nextZone: 0,
      zoneChange: 0,
      delta,
      nextDelta: delta,
      deltaChange: 0,
    });
  }

  /** Atomic time in seconds, or nothing. */
  get tai(): number | undefined {
    const { tai, heardAt } = this.known;
    return tai === 0 ? undefined : tai + (this.device.clock.now - heardAt) / 1000;
  }

  get zone(): number {
    const { zone, nextZone, zoneChange } = this.known;
    return zoneChange > 0 && (this.tai ?? 0) >= zoneChange ? nextZone : zone;
  }

  get delta(): number {
    const { delta, nextDelta, deltaChange } = this.known;
    return deltaChange > 0 && (this.tai ?? 0) >= deltaChange ? nextDelta : delta;
  }

  /** What a clock on the wall shows, in milliseconds as of a time in Greenwich. */
  get local(): number | undefined {
    const { tai } = this;
    if (tai === undefined) return undefined;
    const leapSeconds = this.delta - TaiUtcDelta.fromCurrent();
    const fraction = (tai % 1) * 1000;
    const utc = TaiSeconds.toDate(Math.floor(tai)).getTime() + fraction - leapSeconds * 1000;
    return Math.round(utc + this.zone * QUARTER_HOUR);
  }

  /** Milliseconds until the clock on the wall is moved, if that is known. */
  get untilZoneChange(): number | undefined {
    const { tai } = this;
    const { zoneChange } = this.known;
    return tai !== undefined && zoneChange > tai ? (zoneChange - tai) * 1000 : undefined;
  }

  set(change: Partial<MeshTime['known']>): void {
    Object.assign(this.known, change);
    this.changes.next();
  }
}
