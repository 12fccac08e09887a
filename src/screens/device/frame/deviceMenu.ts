/*
 * Decides which actions a device's menu offers and how they look. A table gives each item a
 * condition made of the device's traits, the connection, the rooms and the flags, and the items
 * whose condition holds are returned in the table's order. The function reads no store, so
 * everything it depends on comes in as arguments.
 */
import {
  isEnoceanSwitchType,
  isGatewayType,
  isJungSwitchDoubleType,
  isJungSwitchSingleType,
} from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import type { Device } from '@/devices/model/Device';
import { testIds } from '@/ui/testIds';

export type DeviceMenuItem =
  | 'rename'
  | 'move'
  | 'battery'
  | 'configure'
  | 'orientation'
  | 'debug'
  | 'node'
  | 'settings'
  | 'mqtt'
  | 'delete'
  | 'forget';

/**
 * Narrowed to the fields the conditions read, so a plain object will do in place of a whole
 * `Device`.
 */
interface MenuDevice
  extends Pick<
    Device,
    | 'type'
    | 'isRealDevice'
    | 'hasConfigurablePorts'
    | 'isBatteryDevice'
    | 'supportsBlobTransfer'
    | 'enoceanTeachedInList'
  > {
  node: Pick<Device['node'], 'setupComplete'>;
}

/**
 * What the menu depends on apart from the device itself.
 */
interface Circumstances {
  isConnected: boolean;
  roomCount: number;
  isDebugMode: boolean;
  featureFlags: { moveRoomDevice: boolean; debugOptions: boolean };
}

/**
 * These switches can be configured without having configurable ports, and the header uses the same
 * check to choose their page.
 */
export const isJungSwitch = ({ type }: { type: string }): boolean =>
  isJungSwitchSingleType(type) || isJungSwitchDoubleType(type);

/** What the menu of a device's page offers, in its order. */
export function deviceMenuItems(
  device: MenuDevice,
  { isConnected, roomCount, isDebugMode, featureFlags }: Circumstances,
): DeviceMenuItem[] {
  const { type, isRealDevice } = device;
  // A device whose set-up was interrupted loses "battery", "configure" and "settings", but can
  // still be renamed and deleted.
  const isSetUp = device.node.setupComplete;
  // The order of these keys is the order of the menu. "delete" and "forget" exclude each other, as
  // they need opposite connections. A real lamp that is set up, offline and in the only room gets
  // "rename", "settings" and "forget".
  const conditions: Record<DeviceMenuItem, boolean> = {
    rename: true,
    move: featureFlags.moveRoomDevice && isRealDevice && roomCount > 1 && isConnected,
    battery: isSetUp && device.isBatteryDevice,
    configure: isSetUp && (device.hasConfigurablePorts || isJungSwitch(device)),
    orientation: isConnected && device.enoceanTeachedInList.length > 0,
    debug: isDebugMode,
    node: featureFlags.debugOptions,
    settings: isSetUp,
    mqtt: isGatewayType(type) && device.supportsBlobTransfer,
    // A part goes with its node, but for EnOcean switches, which a box can unlearn.
    delete: isConnected && (isRealDevice || isEnoceanSwitchType(type)),
    forget: !isConnected && isRealDevice,
  };
  // `Object.keys` returns string keys like these in the order they were written, and the filter
  // keeps it.
  return (Object.keys(conditions) as DeviceMenuItem[]).filter((item) => conditions[item]);
}

const { device_settings: texts, common, enocean, gateway } = tk;
const { menu } = testIds.device.actions;

/** The images are symbols that iPhones have. */
export const deviceMenuLooks = {
  rename: { title: common.rename, image: 'pencil', testID: menu.rename },
  move: { title: texts.move.title, image: 'arrow.left.arrow.right', testID: menu.move },
  battery: { title: texts.check.battery.default, image: 'battery.100', testID: menu.checkBattery },
  configure: { title: texts.edit_config, image: 'gear', testID: menu.config },
  orientation: { title: enocean.orientation.title, image: 'arrow.up.arrow.down', testID: menu.orientation },
  debug: { title: texts.debug_device.title, image: 'info.circle', testID: menu.debug },
  node: { title: texts.debug_node.title, image: 'info.circle', testID: menu.debug },
  settings: { title: texts.settings.title, image: 'gearshape.2', testID: menu.settings },
  mqtt: { title: gateway.mqtt.menu, image: 'key.icloud', testID: menu.mqtt },
  delete: { title: common.delete, image: 'trash', testID: menu.delete },
  forget: { title: texts.forget, image: 'trash', testID: menu.forget },
} as const;
