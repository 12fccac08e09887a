import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isJungRelayType } from '@/catalogue/typePredicates';
import { bindByPlan, sceneServers } from '../../model/bindByPlan';
import { Device } from '../../model/Device';
import { JungDeviceMixin } from './JungDeviceMixin';

/** A channel of the relay behind a switch or a detector. */
export class JungRelay extends JungDeviceMixin(Device) {
  override readonly canBeFavorited = true;
  protected override readonly followsSchedules = true;

  override get elementCount(): number {
    return 1;
  }

  override bindModels(force = false): Promise<this> {
    return bindByPlan(this, force, [[0, ModelId.mesh.GENERIC_ON_OFF_SERVER, ...sceneServers]]);
  }
}

export const isJungRelay = (device: { type: string }): device is JungRelay => isJungRelayType(device.type);
