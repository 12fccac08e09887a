import type { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { Device } from '../../model/Device';

/**
 * Writes a device's own settings between the other steps of its configuration. A setting that the device refuses
 * doesn't keep it from everything else, but in the end fails the whole.
 */
export class SettingWrites {
  private readonly failures: unknown[] = [];

  constructor(private readonly device: Device) {}

  async set(property: KvoPropertyId, bytes: readonly number[], element: number): Promise<void> {
    if (this.hasSettings(element))
      await this.attempt(this.device.mesh.kvoPropertySet(property, bytes, element));
  }

  async setScenes(numbers: readonly number[], element: number): Promise<void> {
    if (this.hasSettings(element)) await this.attempt(this.device.mesh.setSceneIds(numbers, element));
  }

  async attempt(write: Promise<unknown>): Promise<void> {
    await write.catch((failure) => this.failures.push(failure));
  }

  /** Throws unless the device took all of them. */
  confirm(): void {
    if (this.failures.length > 0) throw this.failures[0];
  }

  private hasSettings(element: number): boolean {
    return this.device.hasModelAt(element, Vendors.orvanta.KVO_PROPERTIES_SERVER);
  }
}
