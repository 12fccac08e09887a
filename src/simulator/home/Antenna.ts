/*
 * Stands between a phone and a device's mesh peripheral. It decides whether the phone sees the
 * device and can connect, and passes the traffic on in both directions. On the way it lets planned
 * faults and accidents spoil provisioning steps, and lets a listener follow what the phone writes
 * to the proxy.
 */
import type { Advertisement } from '@/bluetooth-mesh/bearer/GattRadio';
import { PROVISIONING_SERVICE, PROXY_SERVICE } from '@/bluetooth-mesh/bearer/gattServices';
import type { GattPeripheral, GattServer, PhoneLink } from '@/bluetooth-mesh/bearer/MemoryRadio';
import type { MeshPeripheral } from '@/bluetooth-mesh/device/MeshPeripheral';
import { ProxyPduType } from '@/bluetooth-mesh/stack/proxy/ProxyPdu';
import type { Faults, ProvisioningStep } from './Faults';
import { manufacturerData } from './identity';
import { PhoneListener } from './PhoneListener';
import type { DeviceSurroundings, SimulatedDevice } from './SimulatedDevice';

/**
 * Keyed by the second byte of a provisioning message. Steps that aren't listed pass without using
 * up a fault.
 */
const PROVISIONING_STEPS: Readonly<Record<number, ProvisioningStep>> = {
  0: 'ProvisioningInvite',
  2: 'ProvisioningStart',
};
const PROVISIONING_COMPLETE = 8;
const PROVISIONING_FAILED = [ProxyPduType.Provisioning, 9, 7];

/** A device as phones meet it. */
export class Antenna implements GattPeripheral {
  /** A phone is connected. */
  hasLink = false;
  /** Without it, phones see a device of which they know nothing but the name. */
  offersMesh = true;

  constructor(
    private readonly device: SimulatedDevice,
    private readonly peripheral: MeshPeripheral,
    private readonly faults: Faults,
    private readonly home: DeviceSurroundings,
  ) {}

  get id(): string {
    return this.device.id;
  }

  get name(): string {
    return this.device.name;
  }

  advertisement(): Omit<Advertisement, 'id'> | undefined {
    const { type, record, isFoundByPhones } = this.device;
    const advertisement = isFoundByPhones ? this.peripheral.advertisement() : undefined;
    if (!advertisement) return undefined;
    // Leaves before the manufacturer data is added, so the type and the address stay hidden too.
    if (!this.offersMesh) return { ...advertisement, serviceUuids: [], serviceData: {} };
    const data = manufacturerData(type, record.memory.settings.macAddress);
    return { ...advertisement, ...(data && { manufacturerData: data }) };
  }

  accept(link: PhoneLink): GattServer | undefined {
    const isOpen = this.device.isFoundByPhones && this.offersMesh;
    // The peripheral gets the wrapped link, so that its last provisioning message can be held
    // back.
    const server = isOpen ? this.peripheral.accept(this.faultyLink(link)) : undefined;
    if (!server) return undefined;
    const { node } = this.device.record;
    const { nodes, log } = this.home;
    // Depends on the node at the moment of connecting. A device that joins during this connection
    // has no listener until the next one.
    const listener = node && new PhoneListener(node, nodes, (message) => log.add(message));
    this.hasLink = true;
    return {
      ...server,
      write: (characteristic, value) => {
        if (characteristic === PROXY_SERVICE.dataIn) listener?.write(value);
        // A spoilt message ends here, and the peripheral never learns of it.
        if (characteristic === PROVISIONING_SERVICE.dataIn && this.spoils(value, link)) return;
        server.write(characteristic, value);
      },
      closed: () => {
        // Cleared first, so that the device no longer counts as connected when it wakes.
        this.hasLink = false;
        listener?.stop();
        server.closed();
        this.device.wake();
      },
    };
  }

  /** A device that has joined may be unable to say so. */
  private faultyLink(link: PhoneLink): PhoneLink {
    return {
      close: () => link.close(),
      notify: (characteristic, value) => {
        const [type, step] = value;
        const isLast = type === ProxyPduType.Provisioning && step === PROVISIONING_COMPLETE;
        // Faults are only asked about the last step, since each meeting uses up one of their
        // times.
        const fault = isLast ? this.meet('ProvisioningComplete') : undefined;
        if (fault === 'drop the link') link.close();
        // Any fault swallows the message, whatever its kind; dropping the link also closes it.
        if (!fault) link.notify(characteristic, value);
      },
    };
  }

  /** Whether a fault keeps a step of the provisioning from the device. */
  private spoils([type, step = -1]: Uint8Array, link: PhoneLink): boolean {
    // A message of a single byte gets step -1, which has no name, and passes.
    const name = type === ProxyPduType.Provisioning ? PROVISIONING_STEPS[step] : undefined;
    const fault = name && this.meet(name);
    // Only a refusal is answered. With a lost message or a lost answer the phone hears nothing.
    if (fault === 'refuse') link.notify(PROVISIONING_SERVICE.dataOut, Uint8Array.from(PROVISIONING_FAILED));
    if (fault === 'drop the link') link.close();
    return fault !== undefined;
  }

  private meet(step: ProvisioningStep) {
    // The device's own faults go first; the home is asked for an accident only if none fits.
    return this.faults.meet(step) ?? this.home.accident(step);
  }
}
