import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isSocketType, isWallControllerActuatorType } from '@/catalogue/typePredicates';
import { bindByPlan, sceneServers } from '../../model/bindByPlan';
import { Device } from '../../model/Device';

/** A socket or relay. */
export class Socket extends Device {
  override readonly canBeFavorited = true;
  protected override readonly followsSchedules = true;

  override get elementCount(): number {
    return 1;
  }

  /** A socket behind another element is driven by the relay at the start of its node. */
  override bindModels(force = false): Promise<this> {
    const plan = [[0, ModelId.mesh.GENERIC_ON_OFF_SERVER, ...sceneServers]] as const;
    return bindByPlan(this, force, plan, { from: this.nodeMeshAddress });
  }
}

/** A relay with a switch beside it, which comes next in its node. */
export class WallControllerActuator extends Socket {
  override get initialElementOffsetForConfiguredDevices(): number {
    return 1;
  }
}

export const isSocket = ({ type }: { type: string }): boolean => isSocketType(type);
export const isWallControllerActuator = ({ type }: { type: string }): boolean =>
  isWallControllerActuatorType(type);
