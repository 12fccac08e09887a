import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isJungSocketType } from '@/catalogue/typePredicates';
import { bindByPlan, sceneServers } from '../../model/bindByPlan';
import { Device } from '../../model/Device';
import { JungDeviceMixin, type JungPropertyStatus } from './JungDeviceMixin';
import { JUNG_ADMIN_PROPERTY, JUNG_PROPERTY_USER_ACCESS, JUNG_VENDOR_MODEL } from './jungProtocol';

/** A socket with a coloured light of its own. */
export class JungSocket extends JungDeviceMixin(Device) {
  override readonly canBeFavorited = true;
  protected override readonly followsSchedules = true;
  protected override readonly createActuator = false;

  override get elementCount(): number {
    return this.node.elements.length;
  }

  override bindModels(force = false): Promise<this> {
    return bindByPlan(this, force, [
      [0, ModelId.mesh.GENERIC_ON_OFF_SERVER, ...sceneServers, JUNG_VENDOR_MODEL.adminPropertyServer],
    ]);
  }

  /** How the socket's own light looks while the socket is on. */
  setLedOnColor(...color: [number, number, number, number]): Promise<JungPropertyStatus> {
    return this.meshSetAdminProperty(
      JUNG_ADMIN_PROPERTY.ledOnMode,
      JUNG_PROPERTY_USER_ACCESS.readWrite,
      color,
    );
  }

  setLedOnMode(): Promise<JungPropertyStatus> {
    return this.setLedOnColor(100, 0, 0, 0);
  }
}

export const isJungSocket = (device: { type: string }): device is JungSocket => isJungSocketType(device.type);
