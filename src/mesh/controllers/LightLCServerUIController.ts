/*
 * Reads and switches a light's self-control, its occupancy mode and its on/off state. The methods
 * only send requests; the three observable fields change when a status arrives in
 * processMeshMessage, so they show what the light has reported, not what was asked of it. Other
 * messages go on to the base class.
 */
import { makeObservable, observable } from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import type { MeshDbModel } from '../nodes/MeshDbModel';
import { ModelUIControllerWithTransaction } from './ModelUIControllerWithTransaction';

/** A light that controls itself by its sensors. */
export class LightLCServerUIController extends ModelUIControllerWithTransaction {
  lcMode = false;
  /** Whether sensors may switch the light on. */
  occupancyMode = false;
  lightOnOff = false;

  constructor(context: { model: MeshDbModel }) {
    super(context);
    makeObservable(this, {
      lcMode: observable,
      occupancyMode: observable,
      lightOnOff: observable,
    });
  }

  setLcMode = (mode: boolean) =>
    this.request(Messages.LightLCModeSet(mode), 'Failed to send Light LC Mode Set');

  setOccupancyMode = (mode: boolean) => this.request(Messages.LightLCOMSet(mode), 'Failed to send lc om set');

  /**
   * Unlike the two mode messages, this one carries a transaction number, by which a light can tell
   * a new command from a repeat of the last.
   */
  setLightOnOff = (isOn: boolean) =>
    this.request(
      Messages.LightLCLightOnOffSet(isOn, this.nextTransactionId),
      'Failed to send lc light on off set',
    );

  getLCMode = () => this.request(Messages.LightLCModeGet(), 'Failed to send lc mode get');

  getOccupancyMode = () => this.request(Messages.LightLCOMGet(), 'Failed to send lc occupacny mode get');

  getLightOnOff = () => this.request(Messages.LightLCLightOnOffGet(), 'Failed to send lc light on off get');

  protected override processMeshMessage(message: AccessMessage): void {
    // During a transition the target counts, so the field shows where the light is heading:
    // present true with target false gives false. Without a target, the present state holds.
    if (Messages.isLightLCLightOnOffStatus(message)) this.lightOnOff = message.target ?? message.present;
    else if (Messages.isLightLCModeStatus(message)) this.lcMode = message.mode;
    else if (Messages.isLightLCOMStatus(message)) this.occupancyMode = message.mode;
    else super.processMeshMessage(message);
  }
}
