import sortBy from 'lodash/sortBy';
import { compareShallow, reaction } from 'mobx';
import { Transition } from '@/bluetooth-mesh/values/Transition';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { timeService } from '@/core/services/TimeService';
import { isEnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import type { Device } from '@/devices/model/Device';
import type { Network } from '../networks/Network';
import { DeviceClocks } from '../schedules/DeviceClocks';
import { isActive } from '../schedules/planRegisters';
import { ScheduleCheck } from '../schedules/ScheduleCheck';
import { Leftovers } from './Leftovers';
import { StateInquiry } from './StateInquiry';
import { surroundingsOf } from './surroundingsOf';

const logger = new Logger('store:scheduler', { level: 'verbose' });

const MINUTE = 60_000;
/** The clocks of devices may be slow, and what turns on waits a second for what turns off. */
const CLOCK_ERROR = 2000;
/** Timers are late by less than that, unless the phone has slept or its clock was put right. */
const LATEST_TIMER = 1000;
/** In which a scene or a group gets the last of its new members, and the last device comes back. */
const TIME_TO_SETTLE = 1000;

/** What the network does by itself while it is connected: sets the clocks of its devices, and asks what they do. */
export class NetworkTaskScheduler {
  readonly clocks: DeviceClocks;
  readonly states: StateInquiry;
  readonly leftovers: Leftovers;
  readonly check: ScheduleCheck;
  private connection = new AbortController();
  private nextMinute?: ReturnType<typeof setTimeout>;
  private afterReturns?: ReturnType<typeof setTimeout>;

  constructor(private readonly network: Network) {
    this.clocks = new DeviceClocks(network);
    this.states = new StateInquiry(network);
    this.leftovers = new Leftovers(network);
    this.check = new ScheduleCheck(network);
  }

  /** Somebody looks at the home, or comes back to it. The device whose page is open matters most. */
  resume(deviceId?: string): void {
    logger.verbose('resume scheduler');
    this.states.isWanted = true;
    this.states.watchedId = deviceId;
    this.states.noteActivity();
    this.askAll();
    // Who got firmware while the network stayed connected may be back.
    const { unfinishedDevices } = this.network.deviceStore;
    if (unfinishedDevices.some(({ node }) => node.backups.isForUpdate)) this.clearLeftovers();
  }

  /** The page of a device has opened, or another one without any. */
  watch(deviceId?: string): void {
    this.states.watchedId = deviceId;
    this.askWatched();
  }

  pause(): void {
    logger.verbose('pause scheduler');
    this.states.isWanted = false;
  }

  networkConnected(): void {
    this.connection = new AbortController();
    this.states.start();
    this.askAll();
    // The phone may have had no room for them when they joined.
    void this.network.deviceStore.admission.takeJoined();
    for (const device of this.network.deviceStore.devices) {
      if (isEnoceanSwitch(device)) device.own.resumeAutocommission();
    }
    const { signal } = this.connection;
    void this.setClocks()
      .then(() => this.states.untilKnown())
      .then(() => this.leftovers.clear(signal))
      .then(() => this.network.scheduleStore.offerOpenWork())
      .then(() => this.check.run(signal));
    this.waitForMinute();
    reaction(
      () => surroundingsOf(this.network).groups(),
      () => this.network.bleMeshLibrary.groupsChanged(),
      { signal, delay: TIME_TO_SETTLE, equals: compareShallow },
    );
    reaction(
      () => this.leftovers.outdatedModules,
      ({ length }) => length > 0 && this.clearLeftovers(),
      { signal, delay: TIME_TO_SETTLE, equals: compareShallow },
    );
  }

  networkDisconnected(): void {
    this.connection.abort();
    clearTimeout(this.nextMinute);
    clearTimeout(this.afterReturns);
    this.states.stop();
  }

  /** Something was deleted, or devices can be reached again. */
  readonly clearLeftovers = (): void => {
    if (this.network.link.isConnected) void this.leftovers.clear(this.connection.signal);
  };

  /**
   * Devices are heard again that were silent, or had no power. They may do anything by now, and have missed what others
   * were told. Those that tell of a power cut are asked in a moment in any case. `known` has just said what it does.
   */
  welcomeBack(devices: readonly Device[], wereSilent: boolean, known?: Device): void {
    if (wereSilent) this.states.welcomeBack(devices, known);
    for (const device of devices) if (isEnoceanSwitch(device)) device.own.takeBack();
    // After a power cut, the whole home comes back at once.
    clearTimeout(this.afterReturns);
    this.afterReturns = setTimeout(this.clearLeftovers, TIME_TO_SETTLE);
  }

  private askAll(): void {
    const { devices } = this.network.deviceStore;
    this.states.ask(sortBy(devices, ({ id }) => id !== this.states.watchedId));
  }

  private askWatched(): void {
    this.states.ask(this.network.deviceStore.devices.filter(({ id }) => id === this.states.watchedId));
  }

  /** Those that follow schedules have to confirm it. */
  private setClocks(): Promise<void> {
    const scheduled = this.network.scheduleStore.scheduledDevices.filter(
      ({ schedules }) => schedules.scheduleRegistersCount > 0,
    );
    const nodes = [...new Set(scheduled.map(({ node }) => node))];
    const { signal } = this.connection;
    return runPromiseSafe(this.clocks.setAll(nodes), { signal }).catch(() => {});
  }

  private waitForMinute(): void {
    clearTimeout(this.nextMinute);
    // A connection that is made in the first seconds of a minute must not skip what happens in them.
    const wait = MINUTE - ((Date.now() - CLOCK_ERROR) % MINUTE);
    const due = Date.now() + wait;
    const offset = timeService.getTimezoneOffset();
    this.nextMinute = setTimeout(() => {
      const { clock, upkeep } = this.network.scheduleStore;
      this.followSchedules();
      // After a change of the clocks, devices have yet to hear of the next one.
      const isOutdated = clock.isBehind || timeService.getTimezoneOffset() !== offset;
      if (isOutdated || Math.abs(Date.now() - due) > LATEST_TIMER) void this.setClocks();
      if (upkeep.isDue) this.clearLeftovers();
      if (this.check.isAlone) void this.check.run(this.connection.signal);
      void this.network.numbers.keepBeingHeard();
      // It may be another remote's turn to be heard.
      this.network.bleMeshLibrary.groupsChanged();
      this.waitForMinute();
    }, wait);
  }

  /** Devices that do what their schedules say tell nobody. */
  private followSchedules(): void {
    const fits = (wanted: number, value: number, highest: number) => wanted === value || wanted > highest;
    const { scheduleStore } = this.network;
    const now = scheduleStore.clock.currentTime;
    for (const { entries } of scheduleStore.scheduleList) {
      for (const entry of entries) {
        const { hour, minute, second, transitionTime } = entry.scheduleRegister;
        const isDue = fits(hour, now.hour, 23) && fits(minute, now.minute, 59);
        const time = (second > 59 ? 0 : 1000 * second) + (Transition.milliseconds(transitionTime) ?? 0);
        // Some have left its target, or have yet to hear that it is off.
        const holders = () =>
          scheduleStore.scheduledDevices.filter(({ schedules }) => {
            const info = schedules.scheduleInfo(entry);
            return info && (isActive(entry) || info.state !== 'set');
          });
        if (isDue) this.states.expectChange(`schedule ${entry.id}`, holders, time);
      }
    }
  }
}
