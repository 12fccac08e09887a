/*
 * Binds the buttons of switches on a wall and, where the model is there, the pre-shared key first.
 * One class goes through four fixed buttons, the others through the modules they have.
 */
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { SwitchControls } from './SwitchControls';

const { PRE_SHARED_KEY_SERVER } = Vendors.orvanta;

/** Has the elements of four buttons, whichever of them are there to be pressed. */
export class WallSwitchControls extends SwitchControls {
  override async bind(): Promise<void> {
    await super.bind(false);
    const { device } = this;
    const address = device.deviceMeshAddress.asNumber;
    // Awaited, so a failure here rejects before any button is bound.
    if (device.hasModelAt(address, PRE_SHARED_KEY_SERVER)) {
      await device.models.bindElementApplicationKey(PRE_SHARED_KEY_SERVER, address);
    }
    for (const button of [0, 1, 2, 3]) await this.bindSwitch(button);
  }
}

export class ModernWallSwitchControls extends SwitchControls {
  override async bind(force: boolean): Promise<void> {
    await super.bind(force);
    const { device } = this;
    // Stands after `super.bind`, so the inherited binding is called even for a device that is
    // already noted as bound.
    if (!force && device.isModelKeyBound) return;
    if (device.hasModel(PRE_SHARED_KEY_SERVER)) {
      await device.models.bindElementApplicationKey(PRE_SHARED_KEY_SERVER, device.deviceMeshAddress.asNumber);
    }
    for (const { id } of this.modules) await this.bindSwitch(id);
    // Noted last: if a button fails, the flag isn't set here, and a later call without `force`
    // goes through the buttons again.
    device.note({ isModelKeyBound: true });
  }
}

/** Its buttons are counted in another order than they are used. */
export class USWallSwitchControls extends ModernWallSwitchControls {
  /**
   * Four modules at positions 0 to 3 are handed on as 0, 3, 1, 2. With fewer modules the gaps are
   * filtered out, so three give 0, 1, 2.
   */
  override quickSetup(groupId: string): void {
    this.device.logger.verbose('start quick setup for modules');
    const [first, second, third, fourth] = this.modules;
    const inOrderOfUse = [first, fourth, second, third].filter((module) => module !== undefined);
    this.quickSetupModules(inOrderOfUse, groupId);
  }
}
