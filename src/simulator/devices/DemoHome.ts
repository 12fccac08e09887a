/*
 * Plays the devices of a demo network for the mesh library. `respond` turns a message into a PDU,
 * hands it to the members that hold its key and returns the first answer. Members are built from
 * the network document on first need and then live on with their own state. What they send goes
 * through `send`, which collects answers to the phone and passes the rest on among the members.
 */
import type { DemoResponder } from '@/bluetooth-mesh/BleMeshLibrary';
import { parseAccessMessage } from '@/bluetooth-mesh/messages/parse';
import { encodePdu, parsePdu } from '@/bluetooth-mesh/messages/pdu';
import { ALL_NODES } from '@/bluetooth-mesh/stack/addresses';
import type { NodeMessage } from '@/bluetooth-mesh/stack/MeshNode';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import type { ModelPublishJson } from '@/mesh/formats/configModel';
import type { KvoJungSwitchSettings } from '@/mesh/formats/jungSettings';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { Appliance, type ApplianceHost, type ApplianceMemory } from './Appliance';
import { HomeClock } from './HomeClock';
import type { Publication } from './Model';
import { newMemory } from './newMemory';

type DemoNetwork = Pick<NetworkDocument, 'appKeys' | 'nodes'>;
type DemoNode = DemoNetwork['nodes'][number];

/**
 * `applicationKeys` is the same array that the appliance's host holds, so keys added or removed by
 * a message count for the next one.
 */
interface Member {
  address: number;
  deviceKey: string | undefined;
  applicationKeys: { index: number; key: string }[];
  appliance: Appliance;
}

/** By code. */
const BUTTON_LAYOUTS: readonly KvoJungSwitchSettings['layout'][] = [
  'singleGangButtons',
  'singleGangRocker',
  'doubleGangButtonsButtons',
  'doubleGangRockerButtons',
  'doubleGangButtonsRocker',
  'doubleGangRockerRocker',
];
/**
 * Source of all requests from `respond`; `send` recognises answers by it.
 */
const PHONE = 0x7fff;

/** The devices of a demo network. Nobody has provisioned them, and no radio is between them and the phone. */
export class DemoHome {
  private readonly clock = new HomeClock();
  private readonly members = new Map<string, Member>();
  private readonly answers: Uint8Array[] = [];

  /** The network is read again whenever a message is for a device that isn't known yet. */
  constructor(private readonly readNetwork: () => DemoNetwork) {}

  /** The `demoResponder` of the mesh library. */
  readonly respond: DemoResponder = async ({ opcode, payload }, destination, useDeviceKey, key) => {
    // One member that listens is enough: a message to all nodes or to a known group doesn't bring
    // in nodes added since.
    const isKnown = [...this.members.values()].some((member) => concerns(member, destination));
    if (!isKnown) this.takeIn(this.readNetwork());
    const pdu = Uint8Array.from(encodePdu(opcode.value, payload));
    const hex = toHex(key);
    // Shared by all calls. Nothing is awaited from here to the reading of the answer, so two calls
    // can't mix theirs.
    this.answers.length = 0;
    for (const member of this.members.values()) {
      const found = member.applicationKeys.find((known) => known.key === hex)?.index;
      const name = useDeviceKey ? member.deviceKey === hex && 'device' : found;
      // Compared explicitly because 0 is a valid key index.
      if (name !== undefined && name !== false)
        deliver(member, { source: PHONE, destination, pdu, key: name });
    }
    // If several devices answer, as they may for a group, the first in the order of the members
    // wins.
    const answer = parsePdu(this.answers[0] ?? []);
    return answer && parseAccessMessage(answer.opcode, answer.payload);
  };

  private takeIn({ nodes, appKeys }: DemoNetwork): void {
    for (const node of nodes) {
      // Known members stay as they are, or reading the network again would undo what messages have
      // changed.
      if (!this.members.has(node.UUID)) this.members.set(node.UUID, this.createMember(node, appKeys));
    }
  }

  private createMember(node: DemoNode, appKeys: DemoNetwork['appKeys']): Member {
    const address = Number.parseInt(node.unicastAddress, 16);
    const applicationKeys = appKeys.map(({ index, key }) => ({
      index: Number(index),
      key: key.toUpperCase(),
    }));
    const host: ApplianceHost = {
      address,
      applicationKeys,
      addApplicationKey: (index, key) => applicationKeys.push({ index, key: toHex(key) }),
      removeApplicationKey: (index) => {
        const others = applicationKeys.filter((key) => key.index !== index);
        // Emptied and refilled in place, since the member and its host share this array.
        applicationKeys.splice(0, applicationKeys.length, ...others);
      },
      send: (message) => this.send(message),
      leaveNetwork: () => {
        // Waits until the answer is out and the loop over the members is done. If the network
        // still lists the node, a later message to its address builds it afresh.
        setTimeout(() => this.members.delete(node.UUID));
      },
    };
    const type = vendorMap.has(node.kvo_node.type as DeviceType) ? node.kvo_node.type : GENERIC_TYPE;
    const appliance = new Appliance(type as DeviceType, memoryOf(type as DeviceType, node), host, this.clock);
    // Needs the finished appliance, whose elements and models exist only after its constructor.
    setUp(appliance, node);
    return { address, deviceKey: node.deviceKey?.toUpperCase(), applicationKeys, appliance };
  }

  private send(message: NodeMessage): void {
    if (message.destination === PHONE) {
      this.answers.push(message.pdu);
      return;
    }
    // Delivered after the current message has been dealt with, so no device is called while it is
    // still answering. Anything that this makes a device send to the phone comes too late for the
    // running request and is dropped by the next one. Messages under a device key reach nobody, as
    // 'device' equals no index.
    queueMicrotask(() => {
      for (const member of this.members.values()) {
        if (member.applicationKeys.some(({ index }) => index === message.key)) deliver(member, message);
      }
    });
  }
}

/** The device as the network remembers it. */
function memoryOf(type: DeviceType, { kvo_node, kvo_devices }: DemoNode): ApplianceMemory {
  const { macBytes, firmwareVersion, bootloaderVersion } = kvo_node;
  const { boxConfiguration: box, jungSwitchSettings: keys } = kvo_devices[0] ?? {};
  // Values that the network lacks are left out rather than passed as undefined. A short MAC
  // address is filled up from the left: 'AB12' becomes '00000000AB12'. The layout is stored as its
  // place in the list, so 'doubleGangButtonsButtons' gives 2.
  return newMemory(type, {
    macAddress: (macBytes ?? '').padStart(12, '0'),
    ...(firmwareVersion && { firmware: firmwareVersion }),
    ...(bootloaderVersion && { bootloader: bootloaderVersion }),
    ...(box && { boxConfiguration: buildConfigArrayFromConfig(box) }),
    ...(keys && { buttonLayout: BUTTON_LAYOUTS.indexOf(keys.layout) }),
  });
}

/**
 * Subscribes and publishes as the network has it, and gives lights the state that they were left in. Which keys
 * a model has, the network knows of some devices only.
 */
function setUp(appliance: Appliance, { elements, kvo_devices }: DemoNode): void {
  const keys = appliance.host.applicationKeys.map(({ index }) => index);
  // Every model gets every application key, so none stays deaf for want of a binding.
  for (const { models } of appliance.elements) for (const { settings } of models) settings.bind.push(...keys);
  for (const { index, models } of elements) {
    for (const { modelId, subscribe, publish } of models) {
      const model = appliance.elements[index]?.model(ModelId.fromString(modelId));
      // The network may list models that the simulated device doesn't have.
      if (!model) continue;
      const groups = subscribe.map((group) => Number.parseInt(group, 16));
      // Groups are hexadecimal text, so 'C001' becomes 49153. Those already subscribed to aren't
      // added twice.
      model.subscriptions.push(...groups.filter((group) => !model.subscriptions.includes(group)));
      if (publish) model.settings.publish = toPublication(publish);
    }
  }
  for (const { meshAddress, value } of kvo_devices) {
    // Without an address this looks up 0, which lies before the first element and finds nothing.
    const behaviours = appliance.elementAt(meshAddress ?? 0)?.behaviours ?? [];
    behaviours.find(({ output }) => output)?.output?.recall(value);
  }
}

/**
 * Takes over the address, key index and ttl only; period and retransmission are set to zero
 * whatever the network says.
 */
const toPublication = ({ address, index, ttl }: ModelPublishJson): Publication => ({
  address: Number.parseInt(address, 16),
  applicationKeyIndex: index,
  credentialFlag: false,
  ttl,
  period: { steps: 0, resolution: 0 },
  retransmit: { count: 0, intervalSteps: 0 },
});

/**
 * Each element has an address of its own, counted up from the first: a device at 5 with two
 * elements hears 5 and 6, but not 7. Groups are read anew each time, so changed subscriptions
 * count at once.
 */
const concerns = ({ address, appliance }: Member, destination: number): boolean =>
  destination === ALL_NODES ||
  appliance.groups.has(destination) ||
  (destination >= address && destination < address + appliance.elements.length);

function deliver(member: Member, message: NodeMessage): void {
  if (concerns(member, message.destination)) member.appliance.receive(message);
}
