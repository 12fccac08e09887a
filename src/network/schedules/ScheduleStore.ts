import { makeObservable, observableShallow } from 'mobx';
import type { timeService } from '@/core/services/TimeService';
import type { ScheduleDatabase } from '@/mesh/formats/schedule';
import type { Network } from '../networks/Network';

interface ScheduleStoreContext {
  network: Network;
  timeService: typeof timeService;
}

/** The schedules of a network. */
export class ScheduleStore {
  scheduleList: { asJson: ScheduleDatabase }[];

  constructor(
    readonly ctx: ScheduleStoreContext,
    records: readonly ScheduleDatabase[],
  ) {
    this.scheduleList = records.map((asJson) => ({ asJson }));
    makeObservable(this, { scheduleList: observableShallow });
  }

  willDeleteDevice(_device: { id: string }): void {}
}
