import {
  type CalendarDateTime,
  now,
  Time,
  toCalendarDateTime,
  toTimeZone,
  toZoned,
} from '@internationalized/date';
import { Result } from 'effect';
import once from 'lodash/once';
import { action, makeObservable, observable } from 'mobx';
import type { timeService } from '@/core/services/TimeService';
import { DeviceDate } from '@/core/time/deviceTime';
import {
  getTaiUTCDeltaMs,
  TaiSeconds,
  TaiSubseconds,
  TaiUTCDelta,
  TimezoneOffset,
  UnixMilliseconds,
} from '@/core/time/taiTime';
import { NetworkDateTime, type NetworkTime, NetworkTimezone } from '@/mesh/schedules/networkTime';
import type { TimeOnBothClocks } from '@/mesh/schedules/registerTime';

export interface TimeOfDay {
  hour: number;
  minute: number;
}

/** The time that the devices keep: that of the phone's time zone when they were last told. */
export class NetworkClock {
  private toldTimezone: NetworkTimezone | null = null;

  constructor(private readonly service: typeof timeService) {
    makeObservable<NetworkClock, 'toldTimezone'>(this, { toldTimezone: observable, follow: action });
  }

  get networkTimezone(): NetworkTimezone {
    return this.toldTimezone ?? this.firstTimezone();
  }

  get phoneTimezone(): NetworkTimezone {
    return NetworkTimezone(this.service.getCurrentTimezone());
  }

  /** The phone has lost its date: devices count from the year 2000. */
  get isDateWrong(): boolean {
    return new Date().getFullYear() < 2000;
  }

  /** Somebody has taken the phone to another time zone, and the devices don't know it yet. */
  get isBehind(): boolean {
    return this.networkTimezone !== this.phoneTimezone;
  }

  /** All devices have been told the time in that zone. */
  follow(timezone: NetworkTimezone): void {
    this.toldTimezone = timezone;
  }

  get currentTime(): CalendarDateTime {
    return toCalendarDateTime(now(this.networkTimezone));
  }

  /** Later than now: a time that has just begun comes again tomorrow. */
  getNextOccuranceForNetworkTime({ hour, minute }: TimeOfDay): NetworkDateTime {
    const current = this.currentTime;
    const today = current.set({ hour, minute, second: 0, millisecond: 0 });
    return NetworkDateTime(current.compare(today) < 0 ? today : today.add({ days: 1 }));
  }

  /** A time that doesn't exist, since the clocks are put forward over it, as they show it afterwards. */
  withoutSkipped(dateTime: CalendarDateTime): CalendarDateTime {
    return toCalendarDateTime(toZoned(dateTime, this.networkTimezone));
  }

  toDeviceDate(dateTime: CalendarDateTime): DeviceDate {
    return DeviceDate(dateTime.toDate(this.networkTimezone));
  }

  getWithCurrentTimezone(meshTime: NetworkTime): TimeOnBothClocks {
    if (!this.isBehind) return Result.fail(meshTime);
    const today = toCalendarDateTime(now(this.networkTimezone), meshTime);
    const { hour, minute } = toTimeZone(toZoned(today, this.networkTimezone), this.phoneTimezone);
    return Result.succeed({ localTime: new Time(hour, minute), meshTime });
  }

  /** As the devices' clocks are set. */
  getNetworkTime(date = new Date()) {
    const tai = this.service.getTaiTimeSinceEpoch(UnixMilliseconds(BigInt(date.getTime())));
    return {
      taiSeconds: TaiSeconds(Number(tai / 1000n)),
      taiSubseconds: TaiSubseconds(Number(((tai % 1000n) * 256n) / 1000n)),
      taiUTCDelta: TaiUTCDelta(getTaiUTCDeltaMs() / 1000),
      timezoneOffset: TimezoneOffset(this.service.getTimezoneOffset(date) / 15),
    };
  }

  /** Not read when the network is opened: a browser takes long to open its calendar, and the first page waits. */
  private readonly firstTimezone = once(() => this.phoneTimezone);
}
