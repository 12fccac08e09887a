import { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import { APPLICATION_KEY, NETWORK_KEY, networkJson } from '@/bluetooth-mesh/device/testHome';
import { MeshBridge } from '@/bluetooth-mesh/MeshBridge';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { parseAccessMessage } from '@/bluetooth-mesh/messages/parse';
import { ApplicationKey } from '@/bluetooth-mesh/values/ApplicationKey';
import { type Bytes, fromHex } from '@/bluetooth-mesh/values/bytes';
import type { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { newId } from '@/simulator/newId';
import { joinNetwork } from './joinNetwork';
import type { SimulatedDevice } from './SimulatedDevice';
import { Simulator } from './Simulator';
import type { Piece } from './seedNode';

const keyOf = (key: string) => ApplicationKey.fromJSON({ index: 0, boundNetKey: 0, key });

/** A phone for tests, with the mesh library and nothing else of the app. Devices know only what it tells them. */
export class TestPhone {
  readonly library: BleMeshLibrary;
  private applicationKey = keyOf(APPLICATION_KEY);
  private readonly deviceKeys = new Map<number, readonly number[]>();

  constructor(
    private readonly simulator: Simulator,
    store = openKeyValueStore(newId()),
  ) {
    this.library = new BleMeshLibrary(new MeshBridge(simulator.radio, store));
  }

  /** Opens a network that has no devices yet, or one that was seeded. */
  async start(network?: NetworkDocument, proxy = this.simulator.devices[0]!): Promise<void> {
    if (!network) {
      await this.library.asyncImportJson(networkJson());
      return;
    }
    this.applicationKey = keyOf(network.appKeys[0]!.key);
    for (const { unicastAddress, deviceKey } of network.nodes) {
      this.deviceKeys.set(Number.parseInt(unicastAddress, 16), fromHex(deviceKey!));
    }
    const unicastAddress = network.kvo_network.provisionerMeshAddress;
    await this.library.asyncImportJson(JSON.stringify({ ...network, unicastAddress }));
    await this.connect(proxy);
  }

  /**
   * Makes a device a member, without any set-up, and stays connected to it. Answers its address, or rejects with
   * the event that ends the attempt.
   */
  async provision(device: SimulatedDevice): Promise<number> {
    const { source, deviceKey } = await joinNetwork(this.library, device, NETWORK_KEY);
    this.deviceKeys.set(source, fromHex(deviceKey));
    return source;
  }

  /** Settles when messages can pass. */
  async connect({ id }: SimulatedDevice): Promise<void> {
    await this.library.connectDevice(id);
  }

  /** Gives a device the application key. */
  async addKey(address: number): Promise<void> {
    await this.configure(address, Messages.AppKeyAdd(this.applicationKey, 0));
  }

  async bind(element: number, ...models: ModelId[]): Promise<void> {
    for (const model of models)
      await this.configure(element, Messages.ModelAppBind(element, model, this.applicationKey));
  }

  async publish(element: number, model: ModelId, address: number): Promise<void> {
    const [period, retransmit] = [
      { steps: 0, resolution: 0 },
      { count: 0, intervalSteps: 0 },
    ];
    await this.configure(
      element,
      Messages.ModelPublicationSet(element, address, 0, false, 255, period, retransmit, model),
    );
  }

  /** A message under the device's own key, to the node that has the element. Answers the answer. */
  async configure(element: number, message: AccessMessage): Promise<AccessMessage> {
    const address = this.simulator.device(element).address!;
    return this.exchange(address, message, true, this.deviceKeys.get(address) ?? []);
  }

  /** The same under the application key, to the element itself. */
  ask = (element: number, message: AccessMessage): Promise<AccessMessage> =>
    this.exchange(element, message, false, this.applicationKey.raw);

  async send(destination: number, { opcode, payload }: AccessMessage): Promise<void> {
    const key = this.applicationKey.raw;
    await this.library.asyncSendAccessMessageUnacknowledged(destination, opcode.value, payload, false, key);
  }

  private async exchange(
    destination: number,
    { opcode, payload }: AccessMessage,
    isDeviceKey: boolean,
    bytes: Bytes,
  ): Promise<AccessMessage> {
    const { data } = await this.library.asyncSendAccessMessage(
      destination,
      opcode.value,
      payload,
      isDeviceKey,
      bytes,
    );
    const answer = parseAccessMessage(data.opcode, data.payload);
    if (!answer) throw new Error(`The answer to ${opcode.debugDescription} can't be read`);
    return answer;
  }
}

/** Lets messages cross the home. */
export const settled = (milliseconds = 100): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));

/** A home that is set up, with a phone in it that is connected to the first device. */
export async function homeWith(...pieces: (DeviceType | Piece)[]) {
  const simulator = new Simulator();
  const network = simulator.seed(pieces);
  const phone = new TestPhone(simulator);
  await phone.start(network);
  const [first, second] = simulator.devices;
  const group = network.kvo_groups[1]!.multicastAddress;
  return { simulator, phone, network, first: first!, second: second!, group, address: first!.address! };
}
