import type { MeshNodeState } from '@/bluetooth-mesh/stack/MeshNode';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { modulesForDevice } from '@/catalogue/format/modulesForDevice';
import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import { v4 } from '@/core/stdlib/uuid';
import { encodeAddress } from '@/mesh/formats/addressText';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import { randomBytes } from '@/platform/random';
import { Appliance } from '../devices/Appliance';
import { HomeClock } from '../devices/HomeClock';
import type { Model, Publication } from '../devices/Model';
import type { DeviceRecord } from './DeviceRecord';
import { withColons } from './identity';
import { newRecord } from './newRecord';

/** A device of a home that is set up. */
export interface Piece {
  type: DeviceType;
  /** What its owners call it, or each of the devices that the app sees in it; else what it advertises. */
  names?: readonly string[];
  /** Its first button switches and dims the room. */
  switchesRoom?: boolean;
}

/** A group or room, the addresses of its four roles, and the devices in it. */
export interface SeededGroup {
  id: string;
  type: 'all' | 'room';
  name: string;
  addresses: readonly number[];
  members: string[];
}

interface NetworkKeys {
  network: string;
  application: string;
}

const KEY = 0;
const PUBLICATION = {
  applicationKeyIndex: KEY,
  credentialFlag: false,
  ttl: 255,
  period: { steps: 0, resolution: 0 },
  retransmit: { count: 1, intervalSteps: 0 },
};

/** A device that is set up for all these groups, and what the network knows of it. */
export function seedNode(
  { type, names = [], switchesRoom = false }: Piece,
  address: number,
  keys: NetworkKeys,
  groups: readonly SeededGroup[],
): { device: DeviceRecord; node: unknown } {
  const device = newRecord(type);
  device.label = names.at(-1);
  const applicationKeys = [{ index: KEY, key: keys.application }];
  const none = () => {};
  const host = { address, applicationKeys, addApplicationKey: none, removeApplicationKey: none, send: none };
  const appliance = new Appliance(type, device.memory, host, new HomeClock());
  const deviceKey = toHex(randomBytes(16));
  device.node = {
    address,
    elementCount: appliance.elements.length,
    networkKey: keys.network,
    deviceKey,
    applicationKeys,
    iv: { ivIndex: 0, isIvUpdating: false },
    sequence: { ivIndex: 0, next: 0 },
  } satisfies MeshNodeState;

  const models = appliance.elements.flatMap((element) => element.models);
  for (const { id, settings } of models) {
    if (id !== ModelId.mesh.CONFIGURATION_SERVER) settings.bind.push(KEY);
  }
  const room = groups.find((group) => group.type === 'room');
  const target = switchesRoom && room ? connectButton(appliance, room) : null;
  const subscribed = new Map<Model, string[]>();
  const devices = appliance.parts.map((part, index) => {
    const id = v4();
    if (vendorMap.get(part.type).isActuator) {
      for (const group of groups) {
        group.members.push(id);
        join(appliance, part.offset, part.type, group, subscribed);
      }
    }
    const known = deviceOf(part.type, address + part.offset, part.ports);
    const modules = known.modules?.map((module) =>
      module.id === 0 ? { ...module, target, current: target } : module,
    );
    return {
      id,
      ...known,
      name: names[index] ?? known.name,
      modules: modules ?? null,
      roomId: room?.id ?? null,
    };
  });
  const { macAddress, firmware, bootloader } = device.memory.settings;
  const { companyIdentifier, productIdentifier, vendorIdentifier } = appliance.composition;
  return {
    device,
    node: {
      UUID: withHyphens(device.uuid),
      unicastAddress: encodeAddress(address),
      security: 'secure',
      deviceKey,
      cid: encodeAddress(companyIdentifier),
      pid: encodeAddress(productIdentifier),
      vid: encodeAddress(vendorIdentifier),
      elements: appliance.elements.map((element) => ({
        index: element.index,
        location: '0000',
        name: '',
        models: element.models.map((model) => ({
          modelId: model.id.asString,
          bind: model.settings.bind,
          subscribe: subscribed.get(model) ?? [],
          publish: model.settings.publish && publishJson(model.settings.publish),
        })),
      })),
      configComplete: true,
      netKeys: [{ index: KEY, updated: false }],
      appKeys: [{ index: KEY, updated: false }],
      excluded: false,
      kvo_node: {
        type,
        firmwareVersion: firmware,
        bootloaderVersion: bootloader,
        hardwareVersion: '10',
        macBytes: macAddress.slice(-6),
        proxyBleAddress: withColons(macAddress),
        provisionerBleAddress: withColons(macAddress),
        networkTransmitCount: defaultNetworkConfig.networkTransmitCount,
        networkTransmitInterval: defaultNetworkConfig.networkTransmitInterval,
        relayState: 1,
        relayCount: defaultNetworkConfig.relayCount,
        relayInterval: defaultNetworkConfig.relayInterval,
      },
      kvo_devices: devices,
    },
  };
}

/** Subscribes the models that the catalogue names for each role of a group. */
function join(
  { elements }: Appliance,
  offset: number,
  type: DeviceType,
  { addresses }: SeededGroup,
  subscribed: Map<Model, string[]>,
): void {
  const facts = vendorMap.get(type);
  const roles = [
    facts.groupSubscribeBindings,
    facts.groupSubscribeBindings2_multi2,
    facts.groupSubscribeBindings2_multi3,
    facts.groupSubscribeBindings3_multi4,
  ];
  for (const [role, ids = []] of roles.entries()) {
    for (const id of ids) {
      const found = elements.slice(offset).find((element) => element.model(ModelId.fromNumber(id)));
      const model = found?.model(ModelId.fromNumber(id));
      if (!model) continue;
      if (!model.subscriptions.includes(addresses[role]!)) model.subscriptions.push(addresses[role]!);
      subscribed.set(model, [...(subscribed.get(model) ?? []), encodeAddress(addresses[role]!)]);
    }
  }
}

/** As the app does it for somebody who chooses the room and leaves the gestures as they are. */
function connectButton({ elements }: Appliance, { id, addresses }: SeededGroup): ModuleTarget {
  for (const client of [ModelId.mesh.GENERIC_ON_OFF_CLIENT, ModelId.mesh.GENERIC_LEVEL_CLIENT]) {
    const model = elements[0]?.model(client);
    if (model) model.settings.publish = { ...PUBLICATION, address: addresses[0]! };
  }
  return {
    type: 'group',
    groupId: id,
    isRoom: true,
    tap: { type: 'toggle' },
    hold: { type: 'brightnessUpDown' },
    tapTap: { type: 'none' },
    tapHold: { type: 'none' },
  };
}

const publishJson = ({ address, applicationKeyIndex, ttl, retransmit }: Publication) => ({
  address: encodeAddress(address),
  index: applicationKeyIndex,
  ttl,
  period: { numberOfSteps: 0, resolution: 100 },
  retransmit: { count: retransmit.count, interval: 50 * (retransmit.intervalSteps + 1) },
  credentials: 0,
});

function deviceOf(type: DeviceType, meshAddress: number, ports: readonly number[]) {
  const off = deviceFormatter.getDefaultOffValues(type);
  const modules = modulesForDevice(type);
  return {
    type,
    icon: vendorMap.get(type).icon,
    name: `${vendorMap.get(type).vendorNames[0] ?? 'Device'} ${meshAddress}`,
    meshAddress,
    value: off,
    lastValue: deviceFormatter.getDefaultOnValues(type),
    ports,
    lastMigration: null,
    modules: modules.length > 0 ? modules : null,
    isFavorite: false,
    powerManagementDefault: 'lastState',
    powerManagementDefaultValue: off,
    enoceanTeachedInList: null,
    boxConfiguration: null,
    furnitureSensorSettings: null,
    gatewaySettings: null,
    scheduleData: null,
  };
}

const withHyphens = (uuid: string): string => uuid.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
