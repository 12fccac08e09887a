import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Retransmit } from '@/bluetooth-mesh/values/Retransmit';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { getCategory, getIsControllable, isLeggeraType, publishModels } from '@/catalogue/deviceTypes';
import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import type { DeviceType } from '@/catalogue/vendorMap';
import { v4 } from '@/core/stdlib/uuid';
import { encodeAddress } from '@/mesh/formats/addressText';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import { presetSceneValueFor } from '@/mesh/lights/lightPresets';
import { currentTime } from '@/mesh/schedules/clockMessages';
import { randomBytes } from '@/platform/random';
import { toBytes } from '../devices/littleEndian';
import { macBytesOf, withColons, withHyphens } from './identity';
import { joinGroup } from './joinGroup';
import { NodeSetup } from './NodeSetup';
import { newRecord } from './newRecord';
import type { SeededNetwork } from './SeededNetwork';
import { type AppDevice, deviceRecordOf, devicesOn } from './seededDevices';

/** A device of a home that is set up. */
export interface Piece {
  type: DeviceType;
  /** What its owners call it, or each of the devices that the app sees in it; else what it is, and a number. */
  names?: readonly string[];
  /** Its first button switches and dims the room. */
  switchesRoom?: boolean;
  /** Tells the room what it does, so that the app knows what others make of it. */
  tellsRoom?: boolean;
  /** What sits on the ports of a box, in the box's own bytes. */
  boxConfiguration?: number[];
  /** An older version than the newest. */
  firmware?: string;
  /** Twelve hexadecimal digits, else random ones. */
  macAddress?: string;
}

const { mesh } = ModelId;
const { GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, TIME_SERVER } = mesh;
const LIGHT_SWITCH_CLIENTS = [
  mesh.SCENE_CLIENT,
  GENERIC_ON_OFF_CLIENT,
  GENERIC_LEVEL_CLIENT,
  mesh.LIGHT_LIGHTNESS_CLIENT,
  mesh.LIGHT_CTL_CLIENT,
  mesh.LIGHT_HSL_CLIENT,
];
const ALL_NODES = 0xffff;
const TIME_RELAY = 2;
const AS_BEFORE = 2;

/** A device that is set up completely, and what the network knows of it. */
export function seedNode(
  { type, names = [], switchesRoom = false, tellsRoom = false, ...settings }: Piece,
  address: number,
  network: SeededNetwork,
) {
  const device = newRecord(type, settings, network.macAddresses);
  network.macAddresses.add(device.memory.settings.macAddress);
  device.label = names.at(-1);
  const applicationKeys = [{ index: 0, key: network.applicationKey }];
  const setup = new NodeSetup(device, address, applicationKeys);
  const { appliance } = setup;
  const deviceKey = toHex(randomBytes(16));
  device.node = {
    address,
    elementCount: appliance.elements.length,
    networkKey: network.networkKey,
    deviceKey,
    applicationKeys,
    iv: { ivIndex: 0, isIvUpdating: false },
    sequence: { ivIndex: 0, next: 0 },
  };

  const uuid = withHyphens(device.uuid);
  const relay = configure(setup);
  const target = switchesRoom ? connectButton(setup, network.room) : undefined;
  const devices = devicesOn(setup).map((part, index) => {
    const id = index === 0 ? uuid : v4();
    const name = names[index] ?? network.nameFor(part.type);
    if (setup.has(part.address, mesh.GENERIC_POWER_ON_OFF_SERVER)) {
      setup.tell(part.address, Messages.GenericOnPowerUpSet(AS_BEFORE));
    }
    if (getIsControllable(part.type)) {
      for (const { addresses, members } of network.groups) {
        joinGroup(setup, part, addresses);
        members.push(id);
      }
      for (const model of (tellsRoom && publishModels(part.type)) || []) {
        setup.publish(ModelId.fromNumber(model), part.address, network.room.addresses[0]!, 0);
      }
    }
    storePresets(setup, part, id, network);
    return deviceRecordOf(part, setup, { id, name, roomId: network.room.id, target });
  });
  for (const output of appliance.outputs) output.switch(false);

  const { macAddress, firmware, bootloader } = device.memory.settings;
  const { companyIdentifier, productIdentifier, vendorIdentifier } = appliance.composition;
  return {
    device,
    node: {
      UUID: uuid,
      unicastAddress: encodeAddress(address),
      security: 'secure',
      deviceKey,
      cid: encodeAddress(companyIdentifier),
      pid: encodeAddress(productIdentifier),
      vid: encodeAddress(vendorIdentifier),
      elements: setup.elements,
      configComplete: true,
      netKeys: [{ index: 0, updated: false }],
      // Every node has the one application key; the app keeps no note of that.
      appKeys: [],
      excluded: false,
      kvo_node: {
        type,
        firmwareVersion: firmware,
        bootloaderVersion: bootloader,
        hardwareVersion: '10',
        macBytes: macBytesOf(type, macAddress),
        proxyBleAddress: withColons(macAddress),
        provisionerBleAddress: withColons(macAddress),
        networkTransmitCount: defaultNetworkConfig.networkTransmitCount,
        networkTransmitInterval: defaultNetworkConfig.networkTransmitInterval,
        relayState: relay.state,
        relayCount: relay.count,
        relayInterval: relay.interval,
      },
      kvo_devices: devices,
    },
  };
}

/** What every node gets, whatever is on it. Answers how it relays. */
function configure(setup: NodeSetup) {
  const { networkTransmitCount, networkTransmitInterval, relayCount, relayInterval } = defaultNetworkConfig;
  const relay = setup.appliance.facts.needsAttention
    ? { state: 0, count: 0, interval: 0 }
    : { state: 1, count: relayCount, interval: relayInterval };
  setup.configure(
    Messages.NetworkTransmitSet(Retransmit.fromCount(networkTransmitCount, networkTransmitInterval)),
  );
  setup.configure(Messages.RelaySet(relay.state, Retransmit.fromCount(relay.count, relay.interval)));
  setup.bindAllModels();
  setup.publish(TIME_SERVER, setup.address, ALL_NODES, 0);
  setup.tell(setup.address, Messages.TimeRoleSet(TIME_RELAY));
  setup.tell(setup.address, currentTime());
  if (setup.appliance.facts.kind === 'leggera') connectOwnSwitch(setup);
  return relay;
}

/** A lamp whose own switch and slider act on it alone. */
function connectOwnSwitch(setup: NodeSetup): void {
  const { address } = setup;
  for (const client of LIGHT_SWITCH_CLIENTS) setup.publish(client, address + 2, address, 1);
  setup.publish(GENERIC_LEVEL_CLIENT, address + 3, address + 1, 1);
}

/** Gives a light the state that it has in each preset. */
function storePresets(
  setup: NodeSetup,
  { type, address }: AppDevice,
  id: string,
  { presets }: SeededNetwork,
) {
  const models = [mesh.SCENE_SERVER, Vendors.orvanta.KVO_PROPERTIES_SERVER];
  if (!models.every((model) => setup.has(address, model))) return;
  const endOfTemperature = getCategory(type) === 'lightCtl' && !isLeggeraType(type) ? [0] : [];
  const record: number[] = [];
  for (const { sceneNumber, lightPreset, deviceSettings } of presets) {
    const sceneValue = presetSceneValueFor(type, lightPreset);
    if (!sceneValue) return;
    deviceSettings[id] = { sceneValue, lightControllerValue: 0, status: 'completed' };
    const numbers = [sceneNumber, ...sceneValue, ...endOfTemperature];
    record.push(...numbers.flatMap((number) => toBytes(number)), 0);
  }
  setup.write(address, KvoPropertyId.SceneRegisterAllStates, [presets.length, ...record]);
}

const SPEED = toBytes(7281);
const RANGE = [0, 0, 0xff, 0xff];
const TOGGLE_AND_DIM = [3, 0, 0, 4, 0, ...SPEED, 0, 0, ...RANGE];
const NOTHING = [0, 0, 0, 0, 0, ...SPEED, 0, 0, ...RANGE];

/** As the app does it for somebody who chooses the room for the first button. */
function connectButton(setup: NodeSetup, { id, addresses }: SeededNetwork['room']): ModuleTarget {
  const { address } = setup;
  setup.write(address, KvoPropertyId.SwitchMode, TOGGLE_AND_DIM);
  setup.write(address + 1, KvoPropertyId.SwitchMode, NOTHING);
  setup.publish(GENERIC_ON_OFF_CLIENT, address, addresses[0]!, 1);
  setup.publish(GENERIC_LEVEL_CLIENT, address, addresses[0]!, 0);
  return {
    type: 'group',
    groupId: id,
    tap: { type: 'toggle' },
    hold: { type: 'brightnessUpDown' },
    tapTap: { type: 'none' },
    tapHold: { type: 'none' },
  };
}
