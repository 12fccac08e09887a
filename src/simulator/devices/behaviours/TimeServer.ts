/*
 * Keeps the device's clock in step over the mesh and answers messages about time, zone, TAI-UTC
 * delta and role. The time lives in device.time, while role, uncertainty and authority are
 * remembered beside it. A status without details counts as a call for help: an authority or relay
 * that knows the time answers after a random pause, unless another status arrives first. Nothing
 * can be published before `placed` has stored the element.
 */
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import type { Answers, Behaviour } from '../Behaviour';
import type { Element } from '../Element';

type Details = NonNullable<Message<'TimeStatus'>['rest']>;

/**
 * Subseconds count 1/256 of a second: 10.75 s goes out as 10 and floor(0.75 * 256) = 192, and is
 * taken back as 10 + 192 / 256.
 */
const SUBSECONDS = 256;

const { TIME_SERVER, TIME_SETUP_SERVER, TIME_CLIENT } = ModelId.mesh;

/** The time roles: the first two pass on what they know, the last two take it from others. */
const [AUTHORITY, RELAY, CLIENT] = [1, 2, 3];
const LONGEST_PAUSE = 1000;

/** Takes the time from phones, and from the other devices after a power cut. */
export class TimeServer implements Behaviour {
  readonly models = [TIME_SERVER, TIME_SETUP_SERVER, TIME_CLIENT];
  private readonly memory;
  private element: Element | undefined;
  /**
   * Calls off the answer that helpOut has planned; does nothing until there has been one.
   */
  private keepQuiet = () => {};

  constructor(private readonly device: Appliance) {
    this.memory = device.remember('time source', { role: 0, uncertainty: 0, isAuthority: false });
  }

  readonly answers: Answers = {
    TimeGet: () => this.status(),
    TimeSet: ({ taiSeconds, ...rest }) => {
      this.take(taiSeconds, rest);
      return this.status();
    },
    TimeStatus: ({ taiSeconds, rest }) => {
      // Comes before helpOut, which may plan a new answer that must not be called off by the same
      // message.
      this.keepQuiet();
      // Details from another device are taken just when the time is unknown and the role is relay
      // or client, so a running clock is left alone. Role 0 neither helps nor takes.
      if (!rest) this.helpOut();
      else if (this.device.time.tai === undefined && [RELAY, CLIENT].includes(this.memory.role))
        this.take(taiSeconds, rest);
      return undefined;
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

  placed(element: Element): void {
    this.element = element;
  }

  /** No device has a battery for its clock. */
  poweredUp(): void {
    this.device.time.set({ tai: 0 });
    this.tell();
  }

  private tell = (): void => void this.element?.publish(TIME_SERVER, () => this.status());

  /** Another device doesn't know the time. Whoever is first tells it, and the others stay silent. */
  private helpOut(): void {
    if (this.device.time.tai === undefined || ![AUTHORITY, RELAY].includes(this.memory.role)) return;
    // The pause stays below 1000, and its random length keeps devices that heard the same message
    // from answering together.
    this.keepQuiet = this.device.clock.after(Math.random() * LONGEST_PAUSE, this.tell);
  }

  private take(
    tai: number,
    { subseconds, uncertainty, timeAuthority, taiUtcDelta, timezoneOffset }: Details,
  ) {
    Object.assign(this.memory, { uncertainty, isAuthority: timeAuthority });
    this.device.time.set({
      tai: tai + subseconds / SUBSECONDS,
      heardAt: this.device.clock.now,
      delta: taiUtcDelta,
      zone: timezoneOffset,
    });
  }

  private status() {
    const { tai, delta, zone } = this.device.time;
    // An unknown time goes out as 0 without details, which is what makes others help out.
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
