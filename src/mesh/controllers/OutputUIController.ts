/*
 * Commands a model's on/off state and level, and takes the device's status messages back into
 * both. An acknowledged command waits for the answer, which reaches the state through
 * processMeshMessage; an unacknowledged set or delta writes the expected value itself once the
 * message is sent. Both ways end in updateOnOffState or updateLevelState, which subclasses supply
 * together with the storage.
 */
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelUIControllerWithTransaction } from './ModelUIControllerWithTransaction';

/** Something that is switched and set to a level. Each model holds one of the two, or makes both of another state. */
export abstract class OutputUIController extends ModelUIControllerWithTransaction {
  abstract get onOffState(): boolean;
  /** From -32768 to 32767. */
  abstract get level(): number;
  abstract updateOnOffState(isOn: boolean): void;
  abstract updateLevelState(level: number): void;

  /**
   * The number is drawn anew on each call, so a second command with the same value still counts as
   * a new one.
   */
  setOnOff = (isOn: boolean) =>
    this.request(Messages.GenericOnOffSet(isOn, this.nextTransactionId), 'Failed to set on off state');

  setOnOffUnacknowledged = async (isOn: boolean): Promise<void> => {
    await this.tell(
      Messages.GenericOnOffSetUnacknowledged(isOn, this.nextTransactionId),
      'Failed to set on off state',
    );
    // No answer will come, so the state is set to what was asked for. If sending fails, the await
    // throws first and the state stays as it was.
    this.updateOnOffState(isOn);
  };

  getOnOff = () => this.request(Messages.GenericOnOffGet(), 'Failed to get on off state');

  setLevel = (level: number) =>
    this.request(Messages.GenericLevelSet(level, this.nextTransactionId), 'Failed to set level state');

  setLevelUnacknowledged = async (level: number): Promise<void> => {
    await this.tell(
      Messages.GenericLevelSetUnacknowledged(level, this.nextTransactionId),
      'Failed to send level set unacknowledged',
    );
    this.updateLevelState(level);
  };

  setDelta = (delta: number) =>
    this.request(Messages.GenericDeltaSet(delta, this.nextTransactionId), 'Failed to set delta level');

  setDeltaUnacknowledged = async (delta: number): Promise<void> => {
    await this.tell(
      Messages.GenericDeltaSetUnacknowledged(delta, this.nextTransactionId),
      'Failed to send level delta unacknowledged',
    );
    // The sum starts from the level known here after the send, not from one the device confirms:
    // 1000 and a delta of -200 give 800.
    this.updateLevelState(this.level + delta);
  };

  /** Lets the level run on by itself; 0 stops it. */
  moveUnacknowledged = (deltaLevel: number): Promise<void> =>
    this.tell(
      Messages.GenericMoveSetUnacknowledged(deltaLevel, this.nextTransactionId),
      'Failed to send level move unacknowledged',
    );

  /**
   * moveUnacknowledged leaves the level here untouched, so it takes a status message, such as the
   * answer to this, to catch up.
   */
  getLevel = () => this.request(Messages.GenericLevelGet(), 'Failed to get level state');

  protected override processMeshMessage(message: AccessMessage): void {
    // A status sent during a transition also names its target, and that is what counts: present 0
    // with target 500 gives level 500. The ?? keeps a target of false or 0, which || would drop.
    if (Messages.isGenericOnOffStatus(message)) this.updateOnOffState(message.target ?? message.present);
    else if (Messages.isGenericLevelStatus(message)) this.updateLevelState(message.target ?? message.present);
    else super.processMeshMessage(message);
  }
}
