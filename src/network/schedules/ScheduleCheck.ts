import type { Network } from '../networks/Network';

/** Since another phone was heard last: it may be about to plan something. */
const QUIET = 60_000;
/** Devices that only other phones know can be heard all day. */
const PAUSE = 60 * 60_000;

/**
 * When devices are asked whether they still follow their schedules: on the first connection of a day, and after another
 * phone has been heard. In a large home that takes hundreds of messages.
 */
export class ScheduleCheck {
  private companyAt = 0;
  private startedAt = 0;

  constructor(private readonly network: Network) {}

  noteCompany(): void {
    this.companyAt = Date.now();
    if (this.checkedAt !== undefined) this.noteCheck(undefined);
  }

  /** Another phone was heard, and is quiet again. */
  get isAlone(): boolean {
    const now = Date.now();
    return this.companyAt > this.startedAt && now - this.companyAt > QUIET && now - this.startedAt > PAUSE;
  }

  /** Does nothing if devices have been asked today. */
  async run(connection: AbortSignal): Promise<void> {
    const isDone = this.checkedAt !== undefined && isToday(this.checkedAt);
    if (isDone || connection.aborted) return;
    this.startedAt = Date.now();
    await this.network.scheduleStore.upkeep.check(connection);
    if (!connection.aborted && this.companyAt < this.startedAt) this.noteCheck(this.startedAt);
  }

  private get checkedAt(): number | undefined {
    return this.network.networkOverview?.record.schedulesCheckedAt;
  }

  private noteCheck(time: number | undefined): void {
    const { networkOverview, ctx } = this.network;
    if (!networkOverview) return;
    networkOverview.update({ schedulesCheckedAt: time });
    void ctx.networkStore.list.save();
  }
}

const isToday = (time: number): boolean => new Date(time).toDateString() === new Date().toDateString();
