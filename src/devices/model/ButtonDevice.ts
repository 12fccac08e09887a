import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import { ControlDeviceWithSceneTrigger } from './ControlDeviceWithSceneTrigger';
import type { QuickSetup } from './modules/controlDeviceGuards';
import type { DeviceContext } from './record/DeviceContext';

/** A switch of any make: as long as its buttons do nothing, they can all be chosen in one go. */
export abstract class ButtonDevice extends ControlDeviceWithSceneTrigger implements QuickSetup {
  /** The button that the device's page shows. */
  uiSelectedModuleId = 0;
  useQuickSetup: boolean;

  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    this.useQuickSetup = !record.modules?.some(({ target }) => target);
    makeObservable(this, {
      uiSelectedModuleId: observable,
      useQuickSetup: observable,
      showQuickSetup: computed,
      setUiSelectedModuleId: action,
      onPressModuleId: actionBound,
      setQuickSetup: action,
    });
  }

  /** Chooses what all buttons do to a group. The device learns of it in the next configuration. */
  abstract quickSetup(groupId: string): void;

  get showQuickSetup(): boolean {
    return this.useQuickSetup && this.uiIsEmpty;
  }

  setUiSelectedModuleId(id: number): void {
    this.uiSelectedModuleId = id;
  }

  onPressModuleId(id: number): void {
    this.setUiSelectedModuleId(id);
  }

  setQuickSetup(isOn: boolean): void {
    this.useQuickSetup = isOn;
  }

  /** Quick set-up is offered again once no button does anything. */
  resetQuickSetup(): void {
    this.logger.verbose('reset quick setup');
    this.setQuickSetup(!this.modules.some(({ current }) => current));
  }

  override async restoreUses(backup: KvoDeviceWithBackupJson): Promise<void> {
    await super.restoreUses(backup);
    this.resetQuickSetup();
  }
}
