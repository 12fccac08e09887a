import isEqualWith from 'lodash/isEqualWith';
import omit from 'lodash/omit';
import type { NodeJson } from '../formats/configNode';
import type { KvoDeviceJson } from '../formats/deviceRecord';
import type { KvoNodeJson, KvoNodeProperties } from '../formats/nodeRecord';

/**
 * What a device does at the moment, how far it has been told what it should, and how its battery is. A gateway's place in
 * the cloud lies beside the copy.
 */
const NOTES_ON_DEVICE: readonly (keyof KvoDeviceJson)[] = [
  'value',
  'lastValue',
  'isDimmedOff',
  'openSettings',
  'isEnoceanChanging',
  'scheduleData',
  'gatewaySettings',
  'hasBatteryWarning',
  'batteryAskedAt',
];

/** What the node answered last, and how this phone finds it. */
const NOTES_ON_NODE: readonly (keyof KvoNodeProperties)[] = [
  'networkTransmitCount',
  'networkTransmitInterval',
  'relayState',
  'relayCount',
  'relayInterval',
  'proxyBleAddress',
  'provisionerBleAddress',
];

/** Each phone asks by itself for what nobody knows yet. */
const FOUND_OUT: ReadonlySet<unknown> = new Set<keyof KvoNodeProperties | keyof KvoDeviceJson>([
  'firmwareVersion',
  'bootloaderVersion',
  'hardwareVersion',
  'macBytes',
  'lastMigration',
]);

/** What the app adds to what mesh tools know of a node, and where and how that is reached. */
type Section = Exclude<keyof KvoNodeJson, keyof NodeJson> | 'unicastAddress' | 'deviceKey';

const contentOf = ({
  unicastAddress,
  deviceKey,
  kvo_node,
  kvo_devices,
}: KvoNodeJson): Record<Section, unknown> => ({
  unicastAddress,
  deviceKey,
  kvo_node: omit(kvo_node, NOTES_ON_NODE),
  kvo_devices: kvo_devices.map((device) => ({
    ...omit(device, NOTES_ON_DEVICE),
    // Records of earlier versions say it with the setting alone.
    hasOwnPowerSetting: device.hasOwnPowerSetting ?? device.powerManagementDefault !== 'turnOff',
    // Earlier versions stored none of what came from the former app, until it was saved again.
    boxConfiguration: device.boxConfiguration ?? [],
    // Then they had 0 for an address that nobody knows.
    meshAddress: device.meshAddress || null,
    // A detector ends its test by itself.
    jungSensorSettings: omit(device.jungSensorSettings, 'presenceTestEnabled'),
    // With what a switch has been told, perhaps in vain: whoever has a copy believes the next one in that.
    modules: device.modules?.map(({ sceneChoice = [], ...module }) => ({ ...module, sceneChoice })),
  })),
});

/** Whether somebody with the former record would lack nothing of the latest one. */
export const isSameNode = (former: KvoNodeJson, latest: KvoNodeJson): boolean =>
  isEqualWith(contentOf(former), contentOf(latest), (value, _, key) =>
    value === null && FOUND_OUT.has(key) ? true : undefined,
  );

/** The same of stored texts. Nobody has anything of one that is damaged. */
export function isSameStoredNode(former: string, latest: string): boolean {
  try {
    return isSameNode(JSON.parse(former), JSON.parse(latest));
  } catch {
    return false;
  }
}
