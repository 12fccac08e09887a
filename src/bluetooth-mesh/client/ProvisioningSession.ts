import { Provisioner } from '../stack/provisioning/Provisioner';
import type { ProvisioningCapabilities } from '../stack/provisioning/ProvisioningCapabilities';
import type { ProvisioningData } from '../stack/provisioning/ProvisioningData';
import {
  ProvisioningDialogue,
  ProvisioningFailure,
  ProvisioningRefusal,
} from '../stack/provisioning/ProvisioningDialogue';
import { type ProxyPdu, ProxyPduType } from '../stack/proxy/ProxyPdu';
import type { DeviceSession } from './DeviceConnection';
import type { ImportedNode } from './ImportedNetwork';
import type { Appearance } from './Scanner';

export type ProvisionedNode = ImportedNode & Required<Pick<ImportedNode, 'deviceKey'>> & Appearance;

/** The network that a device is to join. */
interface Admission {
  /** Nothing when no addresses are left. */
  provisioningData(elementCount: number): ProvisioningData | undefined;
  /** From now on the device may be a node, whether or not it can still say so. */
  admit(node: ProvisionedNode): void;
  /** The device is no node. */
  dismiss(uuid: string): void;
}

/** The connection to a device that belongs to no network yet. */
export class ProvisioningSession implements DeviceSession {
  /** Once the connection has ended, that end is what everybody hears of; nothing else failed. */
  hasEnded = false;
  private readonly dialogue: ProvisioningDialogue;
  private readonly provisioner: Provisioner;
  private elementCount = 0;
  private uuid = '';

  constructor(
    send: (pdu: ProxyPdu) => Promise<void>,
    private readonly appearance: Appearance = {},
  ) {
    this.dialogue = new ProvisioningDialogue((bytes) => send({ type: ProxyPduType.Provisioning, bytes }));
    this.provisioner = new Provisioner(this.dialogue);
  }

  receive({ type, bytes }: ProxyPdu): void {
    if (type === ProxyPduType.Provisioning) this.dialogue.receive(bytes);
  }

  prepare = async (): Promise<void> => {};

  end(): void {
    this.hasEnded = true;
    this.dialogue.end('The connection has ended');
  }

  async identify(attentionSeconds: number, uuid: string): Promise<ProvisioningCapabilities> {
    const capabilities = await this.provisioner.identify(attentionSeconds);
    if (capabilities.numberElements === 0) throw new ProvisioningFailure('The device has no elements');
    this.uuid = uuid;
    this.elementCount = capabilities.numberElements;
    return capabilities;
  }

  /** `onAdmission` comes before the device gets its keys. */
  async provision(
    network: Admission,
    onAdmission: (node: ProvisionedNode) => void,
  ): Promise<ProvisionedNode> {
    const { uuid, appearance, elementCount } = this;
    const data = network.provisioningData(elementCount);
    if (!data) throw new ProvisioningFailure('The network has no addresses left for the device');
    const device = { uuid, ...appearance, address: data.address, elementCount };
    try {
      const deviceKey = await this.provisioner.provision(data, (key) => {
        const node = { ...device, deviceKey: key };
        network.admit(node);
        onAdmission(node);
      });
      return { ...device, deviceKey };
    } catch (error) {
      if (error instanceof ProvisioningRefusal) network.dismiss(uuid);
      throw error;
    }
  }
}
