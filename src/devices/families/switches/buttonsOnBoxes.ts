import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { isPushbuttonType, isWallControllerType } from '@/catalogue/typePredicates';
import { Switch } from './Switch';

const { PRE_SHARED_KEY_SERVER } = Vendors.orvanta;

/** The two buttons in front of a relay. */
export class WallController extends Switch {
  override get buttonCount(): number {
    return 2;
  }

  override async bindModels(force = false): Promise<this> {
    await super.bindModels(force);
    const address = this.deviceMeshAddress.asNumber;
    const { primaryDevice } = this.node;
    if (primaryDevice?.hasModelAt(address, PRE_SHARED_KEY_SERVER)) {
      // The buttons work without it.
      primaryDevice.models
        .bindElementApplicationKey(PRE_SHARED_KEY_SERVER, address)
        .catch((error) => this.logger.error('could not bind the pre-shared key', error));
    }
    for (const button of [0, 1]) await this.bindSwitch(button);
    return this;
  }
}

/** On a port of a driver. */
export class Pushbutton extends Switch {
  override get buttonCount(): number {
    return 1;
  }

  override get showQuickSetup(): boolean {
    return false;
  }

  override async bindModels(_force = false): Promise<this> {
    await this.bindSwitch(0);
    return this;
  }
}

export const isWallController = (device: { type: string }): device is WallController =>
  isWallControllerType(device.type);
export const isPushbutton = (device: { type: string }): device is Pushbutton => isPushbuttonType(device.type);
