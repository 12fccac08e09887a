/*
 * Binds the models through which a battery-powered motion detector switches a group and, where the
 * element has the model, recalls scenes.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isOmbrixMotionType } from '@/catalogue/typePredicates';
import { BatteryDeviceMixin } from '../../model/BatteryDevice';
import { Device } from '../../model/Device';

const { GENERIC_ON_OFF_CLIENT, SCENE_CLIENT } = ModelId.mesh;

/** A motion detector with a battery. */
export class OmbrixMotion extends BatteryDeviceMixin(Device) {
  /** Alone, or as a part of a board. */
  override get elementCount(): number {
    // A real device counts the elements of its node; as a part of a board it has just one.
    return this.isRealDevice ? this.node.elements.length : 1;
  }

  override async bindModels(force = false): Promise<this> {
    if (!force && this.isModelKeyBound) return this;
    await this.tryToBindBattery(force);
    const address = this.deviceMeshAddress.asNumber;
    await this.mesh.bindElementApplicationKey(GENERIC_ON_OFF_CLIENT, address);
    // The scene client is optional, so its absence doesn't fail the binding.
    if (this.hasModelAt(address, SCENE_CLIENT)) {
      await this.mesh.bindElementApplicationKey(SCENE_CLIENT, address);
    }
    // Reached only when each binding before it has succeeded.
    this.note({ isModelKeyBound: true });
    return this;
  }
}

export const isOmbrixMotion = (device: { type: string }): device is OmbrixMotion =>
  isOmbrixMotionType(device.type);
