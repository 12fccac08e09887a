import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Device } from './Device';

/** A light, perhaps with a controller of its own that dims it by daylight and presence. */
export abstract class LightDevice extends Device {
  override readonly canBeFavorited = true;
  protected override readonly followsSchedules = true;

  get hasLightController(): boolean {
    return this.hasModelAt(this.deviceMeshAddress.asNumber + 1, ModelId.mesh.LIGHT_LC_SERVER);
  }
}
