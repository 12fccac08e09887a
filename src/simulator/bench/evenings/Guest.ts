import { Messages } from '@/bluetooth-mesh/messages/Messages';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { Simulator } from '../../home/Simulator';
import { settled, TestPhone } from '../../home/TestPhone';

/** Like that of any phone that has got the network as a file. */
const OWN_ADDRESS = '7F01';

/** Somebody else at home who switches lights with a phone of their own while the owner's app is open. */
export class Guest {
  private readonly phone: TestPhone;
  private messages = 0;

  constructor(private readonly home: Simulator) {
    this.phone = new TestPhone(home);
  }

  /** Answers how that went. */
  async switch(network: NetworkDocument, address: number, isOn: boolean): Promise<string> {
    const proxy = this.home.devices.find(
      ({ isFoundByPhones, antenna, record }) => isFoundByPhones && !antenna.hasLink && record.node,
    );
    if (!proxy) return 'no way in';
    const kvo_network = { ...network.kvo_network, provisionerMeshAddress: OWN_ADDRESS };
    await this.phone.start({ ...network, kvo_network }, proxy);
    await this.phone.send(address, Messages.GenericOnOffSetUnacknowledged(isOn, ++this.messages));
    await settled();
    // As the app does, which wants to know what has become of it.
    await this.phone.send(address, Messages.LightLightnessGet());
    await this.phone.send(address, Messages.GenericOnOffGet());
    await settled();
    await this.phone.library.disconnect();
    return 'done';
  }
}
