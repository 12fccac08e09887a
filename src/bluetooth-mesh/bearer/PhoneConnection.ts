import type { BleManager, Device, Subscription } from 'react-native-ble-plx';
import { fromBase64, toBase64 } from './base64';
import type { GattConnection } from './GattRadio';

const WRITE_HEADER = 3;

/** A connection of the phone's own Bluetooth. */
export class PhoneConnection implements GattConnection {
  readonly id: string;
  readonly name: string | null;
  longestWrite: number;
  services: string[] = [];
  private readonly end: Subscription;
  private isOpen = true;

  constructor(
    private readonly manager: BleManager,
    { id, name, mtu }: Device,
    closed: () => void,
  ) {
    this.id = id;
    this.name = name;
    this.longestWrite = mtu - WRITE_HEADER;
    this.end = manager.onDeviceDisconnected(id, () => {
      this.letGo();
      closed();
    });
  }

  async readServices(): Promise<void> {
    const device = await this.manager.discoverAllServicesAndCharacteristicsForDevice(this.id);
    // iPhones know only now how much the device takes at once.
    this.longestWrite = Math.max(this.longestWrite, device.mtu - WRITE_HEADER);
    const { serviceUUIDs } = device;
    this.services = (serviceUUIDs ?? []).map((uuid) => uuid.toUpperCase());
  }

  async write(service: string, characteristic: string, value: Uint8Array): Promise<void> {
    const { manager, id } = this;
    await manager.writeCharacteristicWithoutResponseForDevice(id, service, characteristic, toBase64(value));
  }

  /** The phone queues what is written afterwards behind the subscription, and never tells that this worked. */
  async listen(
    service: string,
    characteristic: string,
    listener: (value: Uint8Array) => void,
  ): Promise<void> {
    this.manager.monitorCharacteristicForDevice(this.id, service, characteristic, (error, changed) => {
      if (changed?.value) listener(fromBase64(changed.value));
      // A device that can't be heard is no use.
      if (error && this.isOpen) this.hangUp();
    });
  }

  /** Ends the connection; whoever waits for its end isn't told. */
  async abandon(): Promise<void> {
    this.letGo();
    await this.hangUp();
  }

  private letGo(): void {
    this.isOpen = false;
    this.end.remove();
  }

  /** It fails only if the connection has ended by itself. */
  private async hangUp(): Promise<void> {
    await this.manager.cancelDeviceConnection(this.id).catch(() => {});
  }
}
