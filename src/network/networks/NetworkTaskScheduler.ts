import { Effect } from 'effect';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { TaiSeconds, TaiUtcDelta, TimeZoneOffset } from '@/bluetooth-mesh/values/meshTime';
import { Logger } from '@/core/logger/Logger';
import { type AppServices, runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { TimeService } from '@/core/services/TimeService';
import type { DeviceStore } from '@/devices/store/DeviceStore';
import type { ScheduleStore } from '../schedules/ScheduleStore';
import type { NetworkLink } from './NetworkLink';

interface SchedulerContext {
  deviceStore: DeviceStore;
  scheduleStore: ScheduleStore;
  meshNetwork: NetworkLink;
}

type Task = Effect.Effect<void, never, AppServices>;

const logger = new Logger('store:scheduler', { level: 'verbose' });

const ALL_NODES = 0xffff;
/** Leaves the mesh free for what the user does. */
const PAUSE = 1000;

/**
 * Sets the clocks of all devices and asks the lights for their states, once for each network object, while the
 * home tabs are shown and the network is connected.
 */
export class NetworkTaskScheduler {
  shouldRun = false;
  connected = false;
  state: 'paused' | 'running' = 'paused';
  tasks: Task[];
  private abortHandle?: AbortController;

  constructor(private readonly ctx: SchedulerContext) {
    this.tasks = this.loadTasks();
  }

  loadTasks(): Task[] {
    return [this.updateTimeAndTimezone(), ...this.queryAll()];
  }

  queryAll(): Task[] {
    return this.ctx.deviceStore.actuatorDevices.map((device) =>
      Effect.ignore(Effect.tryPromise(() => device.output.queryStatus())),
    );
  }

  /** The devices keep their schedules by these clocks, and change to summer time by themselves. */
  updateTimeAndTimezone(): Task {
    const { meshNetwork } = this.ctx;
    return Effect.gen(function* () {
      logger.trace('set time and timezone');
      const now = new Date();
      const time = Messages.TimeSet(
        TaiSeconds.fromDate(now),
        Math.floor((now.getMilliseconds() * 256) / 1000),
        0,
        false,
        TaiUtcDelta.fromCurrent(),
        TimeZoneOffset.fromDateTimezoneOffset(now.getTimezoneOffset()),
      );
      yield* meshNetwork.meshSendAccessMessageUnacknowledged(time, ALL_NODES);
      const timeService = yield* TimeService;
      const timezone = yield* timeService.currentTimeZone;
      const change = yield* timeService.nextTimezoneOffsetChange(now, timezone);
      const zone = Messages.TimeZoneSet(
        TimeZoneOffset.fromMinutes(change.offset),
        TaiSeconds.fromDate(change.at),
      );
      yield* meshNetwork.meshSendAccessMessageUnacknowledged(zone, ALL_NODES);
    }).pipe(
      Effect.catchCause((cause) =>
        Effect.sync(() => logger.error('error updating time and timezone', cause)),
      ),
    );
  }

  resume(): void {
    logger.verbose('resume scheduler');
    this.shouldRun = true;
    if (this.connected) this.start();
  }

  async pause(): Promise<void> {
    logger.verbose('pause scheduler');
    this.shouldRun = false;
    await this.stop();
  }

  networkConnected(): void {
    this.connected = true;
    if (this.shouldRun) this.start();
  }

  networkDisconnected(): void {
    this.connected = false;
    this.stop();
  }

  /** Does nothing while it runs. */
  async start(): Promise<void> {
    if (this.state === 'running') return;
    this.state = 'running';
    this.abortHandle = new AbortController();
    logger.verbose(`start network task scheduler with delay ${PAUSE}`);
    // Interrupted, it goes on at the next start.
    await runPromiseSafe(this.run(), { signal: this.abortHandle.signal }).catch(() => {});
  }

  async stop(): Promise<void> {
    logger.verbose(`stop network task scheduler while in state ${this.state}`);
    if (this.state !== 'running') return;
    this.abortHandle?.abort();
    this.state = 'paused';
  }

  /** A task stays the first until its pause is over: interrupted, it starts again. */
  private run(): Task {
    const { tasks } = this;
    return Effect.gen(function* () {
      while (tasks[0]) {
        yield* tasks[0];
        yield* Effect.sleep(PAUSE);
        tasks.shift();
      }
    });
  }
}
