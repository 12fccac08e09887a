import { Device } from '../../model/Device';
import { JungDeviceMixin, type JungPropertyStatus } from './JungDeviceMixin';
import { JUNG_ADMIN_PROPERTY, JUNG_PROPERTY_USER_ACCESS } from './jungProtocol';

/** A socket with a coloured light of its own. */
export class JungSocket extends JungDeviceMixin(Device) {
  protected override readonly createActuator = false;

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
