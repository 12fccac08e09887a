/*
 * Asks a device which schedule registers are in use and keeps the answer as a row of flags, one
 * for each register. A scheduler status rewrites the whole row, while the answer about a single
 * register goes to the caller and leaves the row alone.
 */
import { makeObservable, observableRef } from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { scheduleRegisterCount } from '../formats/scheduleRegister';
import type { MeshDbModel } from '../nodes/MeshDbModel';
import { ModelUIController } from './ModelUIController';

/** Which registers of a device hold a schedule. */
export class SchedulerServerUIController extends ModelUIController {
  /** Nothing for registers that the device hasn't told of. */
  scheduleRegisters: readonly (boolean | undefined)[] = Array(scheduleRegisterCount).fill(undefined);

  constructor(context: { model: MeshDbModel }) {
    super(context);
    makeObservable(this, {
      scheduleRegisters: observableRef,
    });
  }

  getScheduler = () => this.request(Messages.SchedulerGet(), 'Failed to send scheduler get');

  /**
   * Answers about other registers are of the same type, so the index decides which open question
   * an answer settles.
   */
  getSchedulerAction = (index: number) =>
    this.request(
      Messages.SchedulerActionGet(index),
      'Failed to send scheduler action get',
      (answer) => answer.index === index,
    );

  protected override processMeshMessage(message: AccessMessage): void {
    if (Messages.isSchedulerStatus(message)) {
      // Bit n of the mask belongs to register n: a mask of 5 marks registers 0 and 2 and sets the
      // others to false. The row is replaced, not changed in place, because observableRef notices
      // only a new array.
      this.scheduleRegisters = this.scheduleRegisters.map(
        (_, index) => (message.schedules & (1 << index)) !== 0,
      );
      this.logger.debug('Update Scheduler', this.scheduleRegisters);
    } else if (Messages.isSchedulerActionStatus(message)) {
      this.logger.debug('Update Scheduler Action', { index: message.index });
    } else {
      super.processMeshMessage(message);
    }
  }
}
