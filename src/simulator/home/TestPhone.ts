import { filter, firstValueFrom } from 'rxjs';
import { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import { APPLICATION_KEY, NETWORK_KEY, networkJson } from '@/bluetooth-mesh/device/testHome';
import { MeshBridge } from '@/bluetooth-mesh/MeshBridge';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { parseAccessMessage } from '@/bluetooth-mesh/messages/parse';
import { ApplicationKey } from '@/bluetooth-mesh/values/ApplicationKey';
import { fromHex } from '@/bluetooth-mesh/values/bytes';
import type { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { openKeyValueStore } from '@/platform/keyValueStore';
import type { SimulatedDevice } from './SimulatedDevice';
import type { Simulator } from './Simulator';

const key = ApplicationKey.fromJSON({ index: 0, boundNetKey: 0, key: APPLICATION_KEY });
const keyBytes = fromHex(APPLICATION_KEY);

/** A phone for tests, with the mesh library and nothing else of the app. Devices know only what it tells them. */
export class TestPhone {
  readonly library: BleMeshLibrary;
  private readonly deviceKeys = new Map<number, readonly number[]>();

  constructor(
    private readonly simulator: Simulator,
    store = openKeyValueStore(crypto.randomUUID()),
  ) {
    this.library = new BleMeshLibrary(new MeshBridge(simulator.radio, store));
  }

  /** Opens a network without devices. */
  async start(): Promise<void> {
    await this.library.asyncImportJson(networkJson());
  }

  /** Makes a device a member, without any set-up, and stays connected to it. Answers its address. */
  async provision(device: SimulatedDevice): Promise<number> {
    const { library } = this;
    device.wake();
    await this.connect(device);
    const next = (type: string) =>
      firstValueFrom(library.rxProvisioningEventsShared.pipe(filter((event) => event.type === type)));
    const capabilities = next('PROVISIONING_CAPABILITIES');
    library.identifyNode(NETWORK_KEY, 5, device.record.uuid);
    await capabilities;
    const complete = next('PROVISIONING_COMPLETE');
    library.startProvisioningWithNoOOB();
    const { data } = (await complete) as { data: { source: number; deviceKey: string } };
    this.deviceKeys.set(data.source, fromHex(data.deviceKey));
    await library.disconnect();
    await this.connect(device);
    return data.source;
  }

  /** Settles when messages can pass. */
  async connect({ id }: SimulatedDevice): Promise<void> {
    await this.library.connectDevice(id);
  }

  /** Gives a device the application key. */
  async addKey(address: number): Promise<void> {
    await this.configure(address, Messages.AppKeyAdd(key, 0));
  }

  async bind(element: number, ...models: ModelId[]): Promise<void> {
    for (const model of models) await this.configure(element, Messages.ModelAppBind(element, model, key));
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
    this.exchange(element, message, false, keyBytes);

  async send(destination: number, { opcode, payload }: AccessMessage): Promise<void> {
    const { library } = this;
    await library.asyncSendAccessMessageUnacknowledged(destination, opcode.value, payload, false, keyBytes);
  }

  private async exchange(
    destination: number,
    { opcode, payload }: AccessMessage,
    isDeviceKey: boolean,
    bytes: readonly number[],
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
