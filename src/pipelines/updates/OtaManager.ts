import {
  action,
  actionBound,
  computed,
  makeObservable,
  observable,
  observableRef,
  observableShallow,
  when,
} from 'mobx';
import { Logger } from '@/core/logger/Logger';
import type { Group } from '@/network/groups/Group';
import type { OtaTask } from './OtaTask';

const logger = new Logger('ota:manager');

/** What an update has done of its share; the bootloader counts as much as the firmware. */
function shareOf({ isComplete, state, percent, needsBootloaderUpgrade }: OtaTask): number {
  if (isComplete) return 1;
  if (state === 'updateBootloader') return percent / 2;
  if (state === 'updateFirmware') return needsBootloaderUpgrade ? percent / 2 + 0.5 : percent;
  return 0;
}

/** Updates one device, or several of a room one after the other. */
export class OtaManager {
  tasks: OtaTask[] = [];
  currentTaskIndex = 0;
  room: Group | null = null;

  constructor() {
    makeObservable(this, {
      tasks: observableShallow,
      currentTaskIndex: observable,
      room: observableRef,
      activeTask: computed,
      progress: computed,
      isMultiComplete: computed,
      isUpdateActive: computed,
      loadTask: action,
      loadTasks: action,
      onPressDoneBattery: actionBound,
      onPressSkipDevice: actionBound,
    });
  }

  get activeTask(): OtaTask | null {
    return this.tasks[this.currentTaskIndex] ?? null;
  }

  get nextDeviceAvailable(): boolean {
    return this.currentTaskIndex < this.tasks.length - 1;
  }

  get progress(): { total: string; done: string; percent: number } {
    const { tasks } = this;
    const sum = tasks.reduce((total, task) => total + shareOf(task), 0);
    return {
      total: String(tasks.length),
      done: String(tasks.filter(({ isComplete }) => isComplete).length),
      percent: tasks.length > 0 ? sum / tasks.length : 0,
    };
  }

  get isMultiComplete(): boolean {
    return this.isUpdateMultiple && this.tasks.every(({ isComplete }) => isComplete);
  }

  get isUpdateActive(): boolean {
    return this.tasks.some(({ state }) => state !== 'idle');
  }

  get isUpdateMultiple(): boolean {
    return this.tasks.length > 1;
  }

  loadTask(task: OtaTask): void {
    this.tasks = [task];
    this.currentTaskIndex = 0;
  }

  loadTasks(tasks: readonly OtaTask[], room: Group): void {
    logger.verbose(`load tasks: ${tasks.length}`);
    this.tasks = [...tasks];
    this.currentTaskIndex = 0;
    this.room = room;
  }

  start(): void {
    this.startNextTask();
  }

  onPressSkipDevice(): void {
    logger.verbose('pressed skip device');
    this.activeTask?.abortOta();
  }

  /** Whoever has held a button of the device can let go of it. */
  onPressDoneBattery(): void {
    logger.verbose('done battery');
    this.currentTaskIndex += 1;
    this.startNextTask();
  }

  /** Leaves out whatever hasn't begun. */
  abort(): void {
    logger.verbose('abort all ota tasks');
    for (const task of this.tasks) task.abortOta();
  }

  private startNextTask(): void {
    const task = this.activeTask;
    if (!task) return;
    logger.verbose('start next ota task');
    if (!task.isComplete) task.startOta();
    if (task.device.isBatteryDevice || !this.nextDeviceAvailable) return;
    void when(() => task.isComplete).then(() => {
      // Others may have been loaded meanwhile.
      if (this.activeTask === task) this.onPressDoneBattery();
    });
  }
}
