/*
 * Switches the sensor of a lamp on or off and remembers the choice. Both actions and the restoring
 * of a backup end in switchSensor, which writes to the mesh first and stores the result
 * afterwards.
 */
import { actionBound, makeObservable } from 'mobx';
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import type { Device } from '../../model/Device';
import { DevicePart } from '../../parts/DevicePart';

/** The sensor of a lamp, which can be switched off. */
export class LightingPad extends DevicePart {
  constructor(device: Device) {
    super(device);
    makeObservable(this, { enableSensor: actionBound, disableSensor: actionBound });
  }

  get isSensorEnabled(): boolean {
    // A record without the setting counts as switched on.
    return this.device.record.lightingPadSensor ?? true;
  }

  enableSensor(): Promise<void> {
    return this.switchSensor(true);
  }

  disableSensor(): Promise<void> {
    return this.switchSensor(false);
  }

  override restore({ lightingPadSensor }: KvoDeviceWithBackupJson): Promise<void> {
    // A backup without the setting gives undefined, which is not false, so the sensor is switched
    // on.
    return this.switchSensor(lightingPadSensor !== false);
  }

  private async switchSensor(isEnabled: boolean): Promise<void> {
    const { mesh, draft, deviceMeshAddress } = this.device;
    draft.uiSetIsProcessing(true);
    try {
      const { SensorEnabled } = KvoProperty.ids;
      await mesh.kvoPropertySet(SensorEnabled, [isEnabled ? 1 : 0], deviceMeshAddress.asNumber);
      // Reached only when the mesh write has resolved, so a failed write leaves the record as it
      // was.
      this.device.update({ lightingPadSensor: isEnabled });
      await this.device.saveToStorage();
    } finally {
      draft.uiSetIsProcessing(false);
    }
  }
}
