/*
 * Adds to a tunable-white lamp a sensor flag that lives in memory, in the device record and in a
 * property on the device itself. Switching on, switching off and restoring all end in one private
 * routine, which writes to the device first and touches flag and storage only once that write has
 * succeeded.
 */
import { action, actionBound, makeObservable, observable } from 'mobx';
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import { isLightingPadType } from '@/catalogue/typePredicates';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import { LightCtl } from './LightCtl';
import type { DeviceContext } from './record/DeviceContext';

/** A lamp with a sensor that can be switched off. */
export class LightingPad extends LightCtl {
  isSensorEnabled: boolean;

  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    // A record without this field counts as enabled.
    this.isSensorEnabled = record.lightingPadSensor ?? true;
    makeObservable(this, {
      isSensorEnabled: observable,
      setSensorEnabled: action,
      enableSensor: actionBound,
      disableSensor: actionBound,
    });
  }

  override get asKvoJson(): KvoDeviceJson {
    return { ...super.asKvoJson, lightingPadSensor: this.isSensorEnabled };
  }

  setSensorEnabled(isEnabled: boolean): void {
    this.isSensorEnabled = isEnabled;
  }

  enableSensor(): Promise<void> {
    return this.switchSensor(true);
  }

  disableSensor(): Promise<void> {
    return this.switchSensor(false);
  }

  override async restoreWithBackup(backup: KvoDeviceWithBackupJson): Promise<void> {
    await super.restoreWithBackup(backup);
    // Only an explicit false switches the sensor off, as in the constructor. A failed write makes
    // the restore reject.
    await this.switchSensor(backup.lightingPadSensor !== false);
  }

  private async switchSensor(isEnabled: boolean): Promise<void> {
    this.draft.uiSetIsProcessing(true);
    try {
      const { SensorEnabled } = KvoProperty.ids;
      const address = this.deviceMeshAddress.asNumber;
      await this.mesh.kvoPropertySet(SensorEnabled, [isEnabled ? 1 : 0], address);
      // Reached only when the device write resolved, so after a failure the flag still holds its
      // old value.
      this.setSensorEnabled(isEnabled);
      await this.saveToStorage();
    } finally {
      this.draft.uiSetIsProcessing(false);
    }
  }
}

export const isLightingPad = (device: { type: string }): device is LightingPad =>
  isLightingPadType(device.type);
