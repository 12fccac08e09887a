import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { CompositionPage } from '@/bluetooth-mesh/messages/codec/compositionPage';
import { parseAccessMessage } from '@/bluetooth-mesh/messages/parse';
import { encodePdu, parsePdu } from '@/bluetooth-mesh/messages/pdu';
import type { NodeMessage } from '@/bluetooth-mesh/stack/MeshNode';
import { MessageStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { VendorEntry } from '@/catalogue/VendorEntry';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import type { Behaviour, Control } from './Behaviour';
import type { Telegram } from './behaviours/EnOceanSender';
import { DeviceClock } from './DeviceClock';
import { Element } from './Element';
import type { HomeClock } from './HomeClock';
import { companyIds } from './kinds/companies';
import { elementsOf, type PlacedPart, partsOf } from './kinds/elementsOf';
import { MeshTime } from './MeshTime';
import type { ModelSettings } from './Model';
import type { Output } from './outputs/Output';
import { productIdOf } from './productIdOf';

/** What a device is, whatever network it belongs to. */
export interface ApplianceSettings {
  /** 12 hexadecimal digits. */
  macAddress: string;
  firmware: string;
  bootloader: string;
  isBatteryLow: boolean;
  /** What sits on the ports of a box, in the box's own bytes; it counts from the next reset on. */
  boxConfiguration: number[];
  /** The keys of a Jung switch. */
  buttonLayout: number;
  /** What sits behind a Jung switch or detector: its actuator function. */
  insert: number;
}

/** Everything that a device keeps without power, in a form that JSON can hold. */
export interface ApplianceMemory {
  settings: ApplianceSettings;
  /** The configuration and the keys that the device was started with. */
  build: Pick<ApplianceSettings, 'boxConfiguration' | 'buttonLayout'>;
  models: Record<string, ModelSettings>;
  states: Record<string, object>;
}

const RELAY = 1;
const PROXY = 2;
const LOW_POWER = 8;

export type Fate = 'normal' | 'lost' | 'unanswered' | 'refused';

/** What surrounds a device: its radio, its power, a scenario. */
export interface ApplianceHost {
  /** Of the first element; nothing while the device belongs to no network. */
  readonly address: number | undefined;
  readonly applicationKeys: readonly { index: number; key: string }[];
  addApplicationKey(index: number, key: readonly number[]): void;
  removeApplicationKey(index: number): void;
  send(message: NodeMessage): void;
  /** What becomes of a message that the device should hear. */
  fateOf?(message: AccessMessage, destination: number): Fate;
  /** The groups that the device listens to are others now. */
  subscriptionsChanged?(): void;
  proxyChanged?(isOn: boolean): void;
  /** Something may have changed that has to be stored and shown. */
  changed?(): void;
  drawAttention?(seconds: number): void;
  /** For receivers of battery-less switches. */
  radiate?(telegram: Telegram): void;
  /** These two must wait until the device has sent its answer. */
  leaveNetwork?(): void;
  startBootloader?(): void;
}

/** A device without its radio: what it is made of, and how that behaves. */
export class Appliance {
  readonly facts: VendorEntry;
  readonly clock: DeviceClock;
  readonly time: MeshTime;
  readonly parts: readonly PlacedPart[];
  readonly elements: readonly Element[];
  private readonly remembered = new Map<string, number>();
  /** Others would take the numbers of the time before a restart for repetitions. */
  private transactions = Math.floor(Math.random() * 256);

  constructor(
    readonly type: DeviceType,
    private readonly memory: ApplianceMemory,
    readonly host: ApplianceHost,
    homeClock: HomeClock,
  ) {
    this.facts = vendorMap.get(type);
    this.clock = new DeviceClock(homeClock, () => host.changed?.());
    this.time = new MeshTime(this);
    this.parts = partsOf(this);
    this.elements = elementsOf(this, this.parts).map(
      (behaviours, index) => new Element(this, index, behaviours),
    );
    for (const element of this.elements) {
      for (const behaviour of element.behaviours) behaviour.placed?.(element);
    }
  }

  get settings(): ApplianceSettings {
    return this.memory.settings;
  }

  get build(): ApplianceMemory['build'] {
    return this.memory.build;
  }

  get behaviours(): readonly Behaviour[] {
    return this.elements.flatMap(({ behaviours }) => behaviours);
  }

  get outputs(): readonly Output[] {
    return outputsOf(this.behaviours);
  }

  get controls(): readonly Control[] {
    return this.behaviours.flatMap(({ controls = [] }) => controls);
  }

  /** Every group that one of the models listens to. */
  get groups(): ReadonlySet<number> {
    const models = this.elements.flatMap((element) => element.models);
    return new Set(models.flatMap(({ subscriptions }) => subscriptions));
  }

  /** What the device tells about itself when it has joined a network. */
  get composition(): CompositionPage {
    const isAsleep = this.facts.needsAttention;
    return {
      companyIdentifier: companyIds[this.facts.vendor] ?? Vendors.ids.orvanta,
      productIdentifier: productIdOf(this.type),
      vendorIdentifier: 1,
      replayListSize: 200,
      features: isAsleep ? LOW_POWER | PROXY : RELAY | PROXY,
      elements: this.elements.map(({ models }) => {
        const ids = models.map(({ id }) => id);
        return {
          location: 0,
          sigModels: ids.filter(({ isVendorModel }) => !isVendorModel),
          vendorModels: ids.filter(({ isVendorModel }) => isVendorModel),
        };
      }),
    };
  }

  elementAt(address: number): Element | undefined {
    return this.elements[address - (this.host.address ?? 0)];
  }

  /**
   * A record that the device keeps until it leaves its network. Each call makes another one, so those of the
   * same name have to be asked for in the same order whenever the device starts.
   */
  remember<Values extends object>(name: string, initial: Values): Values {
    const count = (this.remembered.get(name) ?? 0) + 1;
    this.remembered.set(name, count);
    const key = `${name} ${count}`;
    const values = Object.assign(initial, this.memory.states[key]);
    this.memory.states[key] = values;
    return values;
  }

  modelSettings(element: number, model: number): ModelSettings {
    const key = `${element}/${model.toString(16)}`;
    this.memory.models[key] ??= { bind: [], subscribe: [] };
    return this.memory.models[key];
  }

  nextTransaction(): number {
    return ++this.transactions;
  }

  receive({ source, destination, pdu, key }: NodeMessage): void {
    const message = read(pdu);
    if (!message) return;
    const fate = this.host.fateOf?.(message, destination) ?? 'normal';
    if (fate === 'lost') return;
    const request = {
      source,
      destination,
      key,
      ...(fate === 'refused' && { refusal: MessageStatusCode.TemporarilyUnableToChangeState }),
    };
    for (const element of this.elements) {
      const answer = element.receive(message, request);
      if (!answer || fate === 'unanswered') continue;
      const answerPdu = Uint8Array.from(encodePdu(answer.opcode.value, answer.payload));
      this.host.send({ source: element.address, destination: source, pdu: answerPdu, key });
    }
    this.host.changed?.();
  }

  poweredUp(): void {
    for (const behaviour of this.behaviours) behaviour.poweredUp?.();
  }
}

/** Several behaviours may share one. */
export function outputsOf(behaviours: readonly Behaviour[]): readonly Output[] {
  const outputs = behaviours.map(({ output }) => output);
  return [...new Set(outputs)].filter((output) => output !== undefined);
}

const messages = new WeakMap<Uint8Array, AccessMessage | 'unreadable'>();

/** A message to a group is read once for all its receivers. */
function read(pdu: Uint8Array): AccessMessage | undefined {
  let message = messages.get(pdu);
  if (!message) {
    const parts = parsePdu(pdu);
    message = (parts && parseAccessMessage(parts.opcode, parts.payload)) ?? 'unreadable';
    messages.set(pdu, message);
  }
  return message === 'unreadable' ? undefined : message;
}
