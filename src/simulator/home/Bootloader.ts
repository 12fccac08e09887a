/*
 * Plays a device in firmware update mode, with an advertisement and an id of its own. An upload
 * reads the package, checks that it suits the device, and then moves forward on the home's clock,
 * where lost contact or a planned failure can end it. Only after the last step is the new version
 * written to the settings, which are the same object as in the device's record.
 */
import type { Advertisement } from '@/bluetooth-mesh/bearer/GattRadio';
import { FIRMWARE_UPDATE_SERVICE } from '@/bluetooth-mesh/bearer/gattServices';
import type { GattPeripheral, GattServer } from '@/bluetooth-mesh/bearer/MemoryRadio';
import { getFirmware } from '@/catalogue/deviceTypes';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { FirmwareUpload } from '@/platform/firmwareUploader';
import type { ApplianceSettings } from '../devices/Appliance';
import type { HomeClock } from '../devices/HomeClock';
import type { DeviceRecord } from './DeviceRecord';
import { readFirmwarePackage } from './readFirmwarePackage';

const BOOTLOADER = 'bootloader';
/**
 * From 0 to 100 in fives makes 21 rounds, so an upload takes 21 times STEP_TIME on the home's
 * clock.
 */
const STEP = 5;
const STEP_TIME = 100;

/** An upload that a scenario lets fail. */
export interface UploadFailure {
  /**
   * Strikes at the first step that reaches it. With 12, the progress goes 0, 5, 10, and the upload
   * fails at 15.
   */
  percent: number;
  message: string;
  code?: string;
}

/** A device that waits for firmware. Phones know it by another id meanwhile, as with many real ones. */
export class Bootloader implements GattPeripheral {
  readonly id: string;
  failure: UploadFailure | undefined;
  private readonly type: DeviceType;
  private readonly settings: ApplianceSettings;

  constructor(
    readonly name: string,
    { type, memory: { settings } }: DeviceRecord,
    private readonly clock: HomeClock,
    /** It has power, and phones are near enough. */
    private readonly isFoundByPhones: () => boolean,
    /** The new firmware is there, and the device starts with it. */
    private readonly finished: () => void,
  ) {
    // One above the device's own address, so phones take it for another device.
    this.id = nextAddress(settings.macAddress);
    this.type = type;
    this.settings = settings;
  }

  advertisement(): Omit<Advertisement, 'id'> | undefined {
    if (!this.isFoundByPhones()) return undefined;
    const { name } = this;
    return { name, localName: name, rssi: -50, serviceUuids: [FIRMWARE_UPDATE_SERVICE], serviceData: {} };
  }

  accept(): GattServer | undefined {
    if (!this.isFoundByPhones()) return undefined;
    // Connecting works, but writes have no effect; firmware arrives through `install`.
    return { services: [FIRMWARE_UPDATE_SERVICE], write: () => {}, listening: () => {}, closed: () => {} };
  }

  /** Takes a package that is meant for this type of device. */
  async install({ filePath }: FirmwareUpload, onProgress: (percent: number) => void): Promise<void> {
    const { type, version } = await readFirmwarePackage(filePath).catch((error) => {
      throw uploadError(String(error), 'DFUErrorFileInvalid');
    });
    const isBootloader = type === BOOTLOADER;
    // The package's type must match the name of the firmware file in the catalogue. A bootloader
    // package is taken for any type.
    if (!isBootloader && `${type}.zip` !== getFirmware(this.type)) {
      throw uploadError(`${type} is no firmware for this device`, 'DFUErrorFileInvalid');
    }
    for (let percent = 0; percent <= 100; percent += STEP) {
      await new Promise<void>((resolve) => this.clock.after(STEP_TIME, resolve));
      // Checked after each wait, so a device that vanished meanwhile reports no further progress.
      if (!this.isFoundByPhones()) throw uploadError('DFU DEVICE DISCONNECTED', 'DFUErrorDeviceDisconnected');
      if (this.failure && percent >= this.failure.percent) {
        throw uploadError(this.failure.message, this.failure.code);
      }
      onProgress(percent);
    }
    if (isBootloader) {
      this.settings.bootloader = version;
    } else {
      // Written before `finished`, so the device starts with the new version in its settings.
      this.settings.firmware = version;
      this.finished();
    }
  }
}

const uploadError = (message: string, code?: string): Error => Object.assign(new Error(message), { code });

function nextAddress(macAddress: string): string {
  // Expects hexadecimal digits without separators. 0000000000FF becomes 100, is filled up to
  // 000000000100, and ends as 00:00:00:00:01:00. Without the filling, leading zeros would be lost
  // and the pairs would shift.
  const next = (Number.parseInt(macAddress, 16) + 1).toString(16).toUpperCase().padStart(12, '0');
  return next.match(/../g)!.join(':');
}
