import { DevicePart } from '../../parts/DevicePart';
import { JungProperties, type JungPropertyStatus } from './JungProperties';
import { JUNG_ADMIN_PROPERTY, JUNG_PROPERTY_USER_ACCESS } from './jungProtocol';

/** The coloured light of a socket. */
export class JungSocket extends DevicePart {
  readonly properties = new JungProperties(this.device);

  /** How the socket's own light looks while the socket is on. */
  setLedOnColor(...color: [number, number, number, number]): Promise<JungPropertyStatus> {
    const { ledOnMode } = JUNG_ADMIN_PROPERTY;
    return this.properties.meshSetAdminProperty(ledOnMode, JUNG_PROPERTY_USER_ACCESS.readWrite, color);
  }

  setLedOnMode(): Promise<JungPropertyStatus> {
    return this.setLedOnColor(100, 0, 0, 0);
  }
}
