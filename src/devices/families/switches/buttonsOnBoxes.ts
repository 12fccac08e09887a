/*
 * Binds the buttons wired to a box: two for a relay, one for a port of a driver. Both classes
 * leave each button to the inherited `bindSwitch`.
 */
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { SwitchControls } from './SwitchControls';

const { PRE_SHARED_KEY_SERVER } = Vendors.orvanta;

/** The two buttons in front of a relay. */
export class WallControllerControls extends SwitchControls {
  override async bind(force: boolean): Promise<void> {
    await super.bind(force);
    const address = this.device.deviceMeshAddress.asNumber;
    const { primaryDevice } = this.device.node;
    // Bound on the node's primary device, yet at this device's own address. Nobody awaits the
    // promise, so a failure is only logged and the buttons below are bound regardless.
    if (primaryDevice?.hasModelAt(address, PRE_SHARED_KEY_SERVER)) {
      // The buttons work without it.
      primaryDevice.models
        .bindElementApplicationKey(PRE_SHARED_KEY_SERVER, address)
        .catch((error) => this.device.logger.error('could not bind the pre-shared key', error));
    }
    for (const button of [0, 1]) await this.bindSwitch(button);
  }
}

/** On a port of a driver. */
export class PushButtonControls extends SwitchControls {
  override get showQuickSetup(): boolean {
    return false;
  }

  override bind(): Promise<void> {
    return this.bindSwitch(0);
  }
}
