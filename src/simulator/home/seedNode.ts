import type { MeshNodeState } from '@/bluetooth-mesh/stack/MeshNode';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { modulesForDevice } from '@/catalogue/format/modulesForDevice';
import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import { v4 } from '@/core/stdlib/uuid';
import { encodeAddress } from '@/mesh/formats/addressText';
import { randomBytes } from '@/platform/random';
import { Appliance } from '../devices/Appliance';
import { HomeClock } from '../devices/HomeClock';
import type { Model } from '../devices/Model';
import type { DeviceRecord } from './DeviceRecord';
import { withColons } from './identity';
import { newRecord } from './newRecord';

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

/** A device that is set up for all these groups, and what the network knows of it. */
export function seedNode(
  type: DeviceType,
  address: number,
  keys: NetworkKeys,
  groups: readonly SeededGroup[],
): { device: DeviceRecord; node: unknown } {
  const device = newRecord(type);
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
  const subscribed = new Map<Model, string[]>();
  const devices = appliance.parts.map((part) => {
    const id = v4();
    const room = groups.find((group) => group.type === 'room');
    if (vendorMap.get(part.type).isActuator) {
      for (const group of groups) {
        group.members.push(id);
        join(appliance, part.offset, part.type, group, subscribed);
      }
    }
    return { id, ...deviceOf(part.type, address + part.offset, part.ports), roomId: room?.id ?? null };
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
