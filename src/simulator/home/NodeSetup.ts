/*
 * Builds an appliance from a device's record and configures it by handing it encoded mesh messages
 * directly, with no radio in between. What the appliance sends back ends in a check that throws if
 * a status reports a refusal. Beside the messages, notes for each model collect bindings,
 * subscriptions and publication, and the getter at the end joins them with the appliance's
 * elements. Binding comes before anything sent under the application key, because a mesh model
 * accepts such messages only under a key bound to it.
 */
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { parseAccessMessage } from '@/bluetooth-mesh/messages/parse';
import { encodePdu, parsePdu } from '@/bluetooth-mesh/messages/pdu';
import type { MeshNodeState, NodeKey, NodeMessage } from '@/bluetooth-mesh/stack/MeshNode';
import { ApplicationKey } from '@/bluetooth-mesh/values/ApplicationKey';
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Retransmit } from '@/bluetooth-mesh/values/Retransmit';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { encodeAddress } from '@/mesh/formats/addressText';
import { Appliance } from '../devices/Appliance';
import { HomeClock } from '../devices/HomeClock';
import { toBytes } from '../devices/littleEndian';
import type { Model } from '../devices/Model';
import type { DeviceRecord } from './DeviceRecord';

const PHONE = 0x7fff;
const DEFAULT_TTL = 255;
const { KVO_PROPERTIES_SERVER } = Vendors.orvanta;

/** What the app knows of a model. */
interface Notes {
  bind: number[];
  subscribe: string[];
  publish?: object;
}

/** Sets up a member of a network with the messages that the app sends, and keeps the notes that the app keeps. */
export class NodeSetup {
  readonly appliance: Appliance;
  private readonly notes = new Map<Model, Notes>();

  constructor(
    { type, memory }: DeviceRecord,
    readonly address: number,
    private readonly applicationKeys: MeshNodeState['applicationKeys'],
  ) {
    // The appliance reads the network's application keys from the start, so requests to add or
    // remove one may do nothing here.
    const none = () => {};
    const keys = { applicationKeys, addApplicationKey: none, removeApplicationKey: none };
    this.appliance = new Appliance(type, memory, { address, ...keys, send: checkAnswer }, new HomeClock());
  }

  /** Under the device's own key. */
  configure(message: AccessMessage): void {
    this.send(this.address, message, 'device');
  }

  /** Under the network's application key. */
  tell(element: number, message: AccessMessage): void {
    this.send(element, message, 0);
  }

  write(element: number, property: KvoPropertyId, value: readonly number[]): void {
    this.tell(element, Messages.KvoPropertySet(property, value));
  }

  has(element: number, model: ModelId): boolean {
    return this.appliance.elementAt(element)?.model(model) !== undefined;
  }

  /** The app notes the binding of models only where a device binds all of them at once. */
  bindAllModels(): void {
    // Flattened with the address of the owning element, since a binding names both the element and
    // the model.
    const models = this.appliance.elements.flatMap(({ address, models }) =>
      models.map((model) => ({ address, model })),
    );
    if (this.has(this.address, KVO_PROPERTIES_SERVER)) {
      // This one binding has to come first: the property written next travels under the
      // application key, not the device key.
      this.bind(this.address, KVO_PROPERTIES_SERVER);
      this.write(this.address, KvoPropertyId.ModelUnBindAll, [...toBytes(0), 0]);
      // One write stands for all bindings, so key index 0 is noted for each model, the
      // configuration server included. A second call would note it twice.
      for (const { model } of models) this.notesOn(model).bind.push(0);
      return;
    }
    // Model by model, nothing goes into the notes. The configuration server is left out because it
    // works with the device key.
    for (const { address, model } of models) {
      if (model.id !== ModelId.mesh.CONFIGURATION_SERVER) this.bind(address, model.id);
    }
  }

  /** The model on the first element that has it, from the given one on. */
  subscribe(id: ModelId, from: number, group: number): void {
    // Where no element from there on has the model, neither a message nor a note results.
    const element = this.find(id, from);
    if (!element) return;
    this.configure(Messages.ModelSubscriptionAdd(element.address, group, id));
    this.notesOn(element.model(id)!).subscribe.push(encodeAddress(group));
  }

  publish(id: ModelId, from: number, destination: number, retransmissions: number): void {
    const element = this.find(id, from);
    if (!element) return;
    const [period, retransmit] = [{ steps: 0, resolution: 0 }, Retransmit.fromCount(retransmissions, 0)];
    const target = [element.address, destination, 0, false, DEFAULT_TTL] as const;
    this.configure(Messages.ModelPublicationSet(...target, period, retransmit, id));
    // Replaces earlier notes, whereas subscriptions add up. The units differ from the message:
    // resolution 0 there is 100 ms here, and interval step 0 is 50 ms, as steps count from one: (0
    // + 1) × 50.
    this.notesOn(element.model(id)!).publish = {
      address: encodeAddress(destination),
      index: 0,
      ttl: DEFAULT_TTL,
      period: { numberOfSteps: 0, resolution: 100 },
      retransmit: { count: retransmissions, interval: 50 },
      credentials: 0,
    };
  }

  /** As the network's document has them. */
  get elements() {
    // Models that were never configured get empty lists here, and no `publish`.
    return this.appliance.elements.map(({ index, models }) => ({
      index,
      location: '0000',
      name: '',
      models: models.map((model) => ({ modelId: model.id.asString, ...this.notesOn(model) })),
    }));
  }

  /**
   * Needs at least one application key in the network; the first is used.
   */
  private bind(element: number, model: ModelId): void {
    const key = ApplicationKey.fromJSON({ ...this.applicationKeys[0]!, boundNetKey: 0 });
    this.configure(Messages.ModelAppBind(element, model, key));
  }

  /**
   * Element addresses run on from the device's own, so the difference is an index: with address
   * 10, a search from 12 skips two elements. `from` must not be below the address, as a negative
   * start would count from the end.
   */
  private find(id: ModelId, from: number) {
    return this.appliance.elements.slice(from - this.address).find((element) => element.model(id));
  }

  private send(destination: number, { opcode, payload }: AccessMessage, key: NodeKey): void {
    const pdu = Uint8Array.from(encodePdu(opcode.value, payload));
    this.appliance.receive({ source: PHONE, destination, pdu, key });
  }

  /**
   * Keyed by the model object, not its id, so the same model on two elements has separate notes.
   */
  private notesOn(model: Model): Notes {
    if (!this.notes.has(model)) this.notes.set(model, { bind: [], subscribe: [] });
    return this.notes.get(model)!;
  }
}

/**
 * Answers that can't be parsed or carry no status pass, as does status 0; any other status throws.
 */
function checkAnswer({ pdu }: NodeMessage): void {
  const parts = parsePdu(pdu);
  const answer = parts && parseAccessMessage(parts.opcode, parts.payload);
  if (answer && 'status' in answer && answer.status !== 0) {
    throw new Error(`A device refuses its set-up: ${answer.opcode.debugDescription} ${answer.status}`);
  }
}
