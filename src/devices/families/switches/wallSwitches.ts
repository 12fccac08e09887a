import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import {
  isMultiSensorType,
  isWallswitchModernType,
  isWallswitchType,
  isWallswitchUSType,
} from '@/catalogue/typePredicates';
import { Switch } from './Switch';

const { PRE_SHARED_KEY_SERVER } = Vendors.orvanta;

/** Has the elements of four buttons, whichever of them are there to be pressed. */
export class Wallswitch extends Switch {
  override get buttonCount(): number {
    return 4;
  }

  override async bindModels(_force = false): Promise<this> {
    await super.bindModels();
    const address = this.deviceMeshAddress.asNumber;
    if (this.hasModelAt(address, PRE_SHARED_KEY_SERVER)) {
      await this.mesh.bindElementApplicationKey(PRE_SHARED_KEY_SERVER, address);
    }
    for (const button of [0, 1, 2, 3]) await this.bindSwitch(button);
    return this;
  }
}

export class WallswitchModern extends Switch {
  override get buttonCount(): number {
    return 4;
  }

  override async bindModels(force = false): Promise<this> {
    await super.bindModels(force);
    if (!force && this.isModelKeyBound) return this;
    if (this.hasModel(PRE_SHARED_KEY_SERVER)) {
      await this.mesh.bindElementApplicationKey(PRE_SHARED_KEY_SERVER, this.deviceMeshAddress.asNumber);
    }
    try {
      for (const { id } of this.modules) await this.bindSwitch(id);
    } catch (error) {
      this.logger.debug('failed binding modern switch: ', error);
      throw error;
    }
    this.note({ isModelKeyBound: true });
    return this;
  }
}

export class MultiSensor extends WallswitchModern {}

/** Its buttons are counted in another order than they are used. */
export class WallswitchUS extends WallswitchModern {
  override quickSetup(groupId: string): void {
    this.logger.verbose('start quick setup for modules');
    const [first, second, third, fourth] = this.moduleList;
    const inOrderOfUse = [first, fourth, second, third].filter((module) => module !== undefined);
    this.quickSetupModules(inOrderOfUse, groupId);
  }
}

type Typed = { type: string };

export const isWallswitch = (device: Typed): device is Wallswitch => isWallswitchType(device.type);
export const isWallswitchModern = (device: Typed): device is WallswitchModern =>
  isWallswitchModernType(device.type);
export const isMultiSensor = (device: Typed): device is MultiSensor => isMultiSensorType(device.type);
export const isWallswitchUS = (device: Typed): device is WallswitchUS => isWallswitchUSType(device.type);
