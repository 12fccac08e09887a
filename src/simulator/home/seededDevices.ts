/*
 * Works out which devices the app would show for one node and writes the stored record of each.
 * devicesOn comes first and gives every device its type and element address; deviceRecordOf then
 * takes one of them together with the id, name and room that the caller chose. The setup has to be
 * configured by then, as the record depends on the models found at the address.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { DeviceKind } from '@/catalogue/DeviceKind';
import { getDefaultOffValues, getDefaultOnValues, isEnoceanSwitchType } from '@/catalogue/deviceTypes';
import { parseConfigArrayToConfig } from '@/catalogue/format/boxConfigurationBytes';
import { modulesForDevice } from '@/catalogue/format/modulesForDevice';
import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { Appliance } from '../devices/Appliance';
import type { NodeSetup } from './NodeSetup';

/** Something that the app shows as a device of its own. */
export interface AppDevice {
  type: DeviceType;
  address: number;
  /** Of the box that it is on. */
  ports: readonly number[] | null;
}

/**
 * The offset is added to the node's address: a socket with offset 1 on a node at 5 is found at 6.
 */
interface Companion {
  type: DeviceType;
  offset: number;
  ports: readonly number[];
}

/**
 * With offset 0 the insert shares the element of the node itself, so two devices have the same
 * address and differ by type and ports.
 */
const insert: Companion = { type: 'de.jung.inset.relay', offset: 0, ports: [0] };
/** What the app finds on a node without a box configuration. */
const companions: { readonly [kind in DeviceKind]?: Companion } = {
  socketActuator: { type: 'com.orvanta.socket', offset: 1, ports: [] },
  jungSwitch: insert,
  jungDoubleSwitch: insert,
  jungMotionSensor: insert,
};

/** The node itself, then what is on it. EnOcean switches appear when somebody teaches them in. */
export function devicesOn({ appliance, address }: NodeSetup): AppDevice[] {
  const companion = companions[appliance.facts.kind];
  // The first part is left out because the node's own entry stands for it. A kind without a
  // companion adds nothing.
  const parts = [...appliance.parts.slice(1), ...(companion ? [companion] : [])];
  // The node has to stay first: seedNode gives the device at index 0 the node's UUID and the
  // others random ids.
  return [
    { type: appliance.type, address, ports: null },
    ...parts
      .filter(({ type }) => !isEnoceanSwitchType(type))
      .map(({ type, offset, ports }) => ({ type, address: address + offset, ports })),
  ];
}

interface Choices {
  id: string;
  name: string;
  roomId: string;
  /** Of the device's first button. */
  target?: ModuleTarget;
}

/** The record of a device that was set up and switched off. */
export function deviceRecordOf(
  { type, address, ports }: AppDevice,
  setup: NodeSetup,
  { id, name, roomId, target }: Choices,
): KvoDeviceJson {
  const { appliance } = setup;
  const facts = vendorMap.get(type);
  const on = getDefaultOnValues(type);
  const off = getDefaultOffValues(type);
  const { publishRetransmitCount, publishRetransmitIntervalSteps } = defaultNetworkConfig;
  // The firmware is looked up on the whole node, the exception on the device's own type, and the
  // model at the device's own element. If one of the three fails, the record says 'turnOff'.
  const restoresState =
    appliance.facts.firmware !== undefined &&
    !facts.onPowerUpSettingsNotSupported &&
    setup.has(address, ModelId.mesh.GENERIC_POWER_ON_OFF_SERVER);
  // Only module 0 gets the target, and only if there is one; otherwise the modules keep their
  // defaults. An empty list of ports still marks a device as sitting on a node, so the box
  // configuration goes to the node's own record alone.
  return {
    id,
    type,
    icon: facts.icon,
    name,
    meshAddress: address,
    value: off,
    lastValue: on,
    ports,
    lastMigration: appliance.settings.firmware,
    modules: modulesForDevice(type).map((module) => ({
      ...module,
      ...(module.id === 0 && target && { target, current: target }),
      publishRetransmitCount,
      publishRetransmitIntervalSteps,
    })),
    isFavorite: false,
    powerManagementDefault: restoresState ? 'lastState' : 'turnOff',
    powerManagementDefaultValue: off,
    enoceanTeachedInList: [],
    boxConfiguration: ports ? [] : boxConfigurationOf(appliance),
    furnitureSensorSettings: null,
    gatewaySettings: null,
    scheduleData: null,
    roomId,
  };
}

/**
 * Fixed entries come before those from the bytes. An entry that doesn't say whether it is
 * configurable counts as configurable. EnOcean switches are marked to be skipped, in line with
 * devicesOn, which leaves them out.
 */
const boxConfigurationOf = ({ facts, build }: Appliance): BoxConfigurationEntryJson[] =>
  [...facts.configuration, ...parseConfigArrayToConfig(build.boxConfiguration)].map(
    ({ type, ports, configurable }) => ({
      type,
      ports,
      configurable: configurable !== false,
      skipCreation: isEnoceanSwitchType(type),
    }),
  );
