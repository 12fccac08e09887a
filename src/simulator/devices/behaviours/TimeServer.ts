import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import type { Answers, Behaviour } from '../Behaviour';

const SUBSECONDS = 256;

/** Takes the time from phones, and tells it. */
export class TimeServer implements Behaviour {
  readonly models = [ModelId.mesh.TIME_SERVER, ModelId.mesh.TIME_SETUP_SERVER, ModelId.mesh.TIME_CLIENT];
  private readonly memory;

  constructor(private readonly device: Appliance) {
    this.memory = device.remember('time source', { role: 0, uncertainty: 0, isAuthority: false });
  }

  readonly answers: Answers = {
    TimeGet: () => this.status(),
    TimeSet: ({ taiSeconds, subseconds, uncertainty, timeAuthority, taiUtcDelta, timezoneOffset }) => {
      Object.assign(this.memory, { uncertainty, isAuthority: timeAuthority });
      this.device.time.set({
        tai: taiSeconds + subseconds / SUBSECONDS,
        heardAt: this.device.clock.now,
        delta: taiUtcDelta,
        zone: timezoneOffset,
      });
      return this.status();
    },
    TimeZoneGet: () => this.zoneStatus(),
    TimeZoneSet: ({ timezoneOffsetNew: nextZone, taiOfTimezoneChange: zoneChange }) => {
      this.device.time.set({ nextZone, zoneChange });
      return this.zoneStatus();
    },
    TaiUtcDeltaGet: () => this.deltaStatus(),
    TaiUtcDeltaSet: ({ taiUtcDeltaNew: nextDelta, taiOfDeltaChange: deltaChange }) => {
      this.device.time.set({ nextDelta, deltaChange });
      return this.deltaStatus();
    },
    TimeRoleGet: () => Messages.TimeRoleStatus(this.memory.role),
    TimeRoleSet: ({ timeRole }) => {
      this.memory.role = timeRole;
      return Messages.TimeRoleStatus(timeRole);
    },
  };

  /** No device has a battery for its clock. */
  poweredUp(): void {
    this.device.time.set({ tai: 0 });
  }

  private status() {
    const { tai, delta, zone } = this.device.time;
    if (tai === undefined) return Messages.TimeStatus(0);
    const { uncertainty, isAuthority: timeAuthority } = this.memory;
    const seconds = Math.floor(tai);
    return Messages.TimeStatus(seconds, {
      subseconds: Math.floor((tai - seconds) * SUBSECONDS),
      uncertainty,
      timeAuthority,
      taiUtcDelta: delta,
      timezoneOffset: zone,
    });
  }

  private zoneStatus() {
    const { zone, known } = this.device.time;
    return Messages.TimeZoneStatus(zone, known.nextZone, known.zoneChange);
  }

  private deltaStatus() {
    const { delta, known } = this.device.time;
    return Messages.TaiUtcDeltaStatus(delta, known.nextDelta, known.deltaChange);
  }
}
