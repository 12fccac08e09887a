import type { Device } from '@/devices/model/Device';
import { isCommand, messageIn } from '@/mesh/messages/Command';

/** Notices whether anybody else talks to or with a lamp, or to one of its groups, until it is told to stop. */
export class Interference {
  isHeard = false;
  /** The lamp may have done something else for a moment, whatever it does now. */
  isCommanding = false;
  private readonly subscription;

  constructor(private readonly device: Device) {
    this.subscription = device.network.bleMeshLibrary.rxTold.subscribe(({ source, destination, pdu }) => {
      if (source === undefined || destination === this.ownAddress) return;
      if (!this.concerns(source) && !this.concerns(destination)) return;
      this.isHeard = true;
      const message = messageIn(pdu);
      if (message && isCommand(message) && device.understands(message)) this.isCommanding = true;
    });
  }

  stop(): void {
    this.subscription.unsubscribe();
  }

  private get ownAddress(): number {
    return this.device.network.numbers.provisionerMeshAddress.asNumber;
  }

  private concerns(address: number): boolean {
    const { node, network } = this.device;
    const isOf = ({ asNumber }: { asNumber: number }) => asNumber === address;
    return (
      node.hasElementWithMeshAddress(address) ||
      network.groupStore.groups.some(
        ({ members, addresses }) => members.has(this.device) && addresses.some(isOf),
      )
    );
  }
}
