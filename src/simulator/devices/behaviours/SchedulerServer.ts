/*
 * Switches an output or recalls a scene at the times held in its registers. For each register it
 * works out the next occurrence, sets one timer on the device's clock, and plans again when the
 * timer has fired. A change of the device's time plans all registers anew, as does the start, so
 * remembered schedules go on.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import type { Appliance } from '../Appliance';
import type { Answers, Behaviour } from '../Behaviour';
import type { Output } from '../outputs/Output';
import { nextOccurrence } from './nextOccurrence';
import type { SceneServer } from './SceneServer';
import { changeOf } from './timing';

const REGISTERS = 16;

enum Action {
  TurnOff = 0,
  TurnOn = 1,
  RecallScene = 2,
  None = 15,
}

/**
 * The answer for a register that was never set.
 */
const NOTHING: ScheduledTime = {
  year: 0,
  month: 0,
  day: 0,
  hour: 0,
  minute: 0,
  second: 0,
  dayOfWeek: 0,
  action: Action.None,
  transition: { steps: 0, resolution: 0 },
  scene: 0,
};

/** Switches by the device's own clock, whether or not a phone is near. */
export class SchedulerServer implements Behaviour {
  readonly models = [ModelId.mesh.SCHEDULER_SERVER, ModelId.mesh.SCHEDULER_SETUP_SERVER];
  private readonly registers: Record<number, ScheduledTime>;
  private readonly cancel = new Map<number, () => void>();

  constructor(
    private readonly device: Appliance,
    private readonly target: Output,
    private readonly scenes: SceneServer,
  ) {
    this.registers = device.remember('schedules', {});
    device.time.changes.subscribe(() => this.planAll());
    this.planAll();
  }

  readonly answers: Answers = {
    SchedulerGet: () => {
      const used = Object.entries(this.registers).filter(([, { action }]) => action !== Action.None);
      // One bit for each register in use: registers 0 and 3 give 1 + 8 = 9.
      return Messages.SchedulerStatus(used.reduce((bits, [index]) => bits | (1 << Number(index)), 0));
    },
    SchedulerActionGet: ({ index }) => (index < REGISTERS ? this.status(index) : undefined),
    SchedulerActionSet: ({ index, scheduledTime }) => {
      this.registers[index] = scheduledTime;
      this.plan(index);
      return this.status(index);
    },
  };

  /** What happens by itself, by register. */
  get planned(): readonly (readonly [index: number, ScheduledTime])[] {
    return Object.entries(this.registers).flatMap(([index, register]) =>
      register.action === Action.None ? [] : [[Number(index), register]],
    );
  }

  private status = (index: number) => Messages.SchedulerActionStatus(index, this.registers[index] ?? NOTHING);

  private planAll(): void {
    for (const index of Object.keys(this.registers)) this.plan(Number(index));
  }

  private plan(index: number, last?: 'acted' | 'clock moved'): void {
    // The former timer has to go first, or a register that was replaced would still act at its old
    // time.
    this.cancel.get(index)?.();
    const register = this.registers[index];
    const { local, untilZoneChange = Number.POSITIVE_INFINITY } = this.device.time;
    // Without a local time nothing can be planned; the listener in the constructor tries again
    // when the time changes.
    if (!register || register.action === Action.None || local === undefined) return;
    // What is due at the time to which the clock was just put forward is yet to happen.
    const after = last === 'clock moved' ? local - 1 : local;
    const next = nextOccurrence(register, after, last === 'acted');
    const wait = next === undefined ? Number.POSITIVE_INFINITY : next - local;
    // Neither an occurrence nor a change of zone lies ahead, so there is nothing to wait for.
    if (Math.min(wait, untilZoneChange) === Number.POSITIVE_INFINITY) return;
    // The clock on the wall is moved before the time comes: what is left until then has to be counted anew.
    const act = wait <= untilZoneChange ? () => this.act(register) : () => {};
    // The timer runs to whichever comes first. If the occurrence is 5000 away and the zone changes
    // in 3000, it fires after 3000, does nothing, and plans again with the new local time. If both
    // fall together, it acts.
    const cancel = this.device.clock.after(Math.min(wait, untilZoneChange), () => {
      act();
      this.plan(index, wait <= untilZoneChange ? 'acted' : 'clock moved');
    });
    this.cancel.set(index, cancel);
  }

  private act({ action, transition, scene }: ScheduledTime): void {
    // A register with no action doesn't get here, since no timer is set for it.
    const change = changeOf({ transition });
    if (action === Action.RecallScene) this.scenes.recall(scene, change);
    else this.target.switch(action === Action.TurnOn, change);
  }
}
