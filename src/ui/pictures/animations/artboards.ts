/*
 * Turns the names of a resource, an artboard and, where there is one, an animation into the name
 * of the drawing to show. The tables nest in that order, and the exported key types are taken from
 * them, so a new entry widens the types by itself. `drawingOf` walks down the tables and stops
 * early at an artboard that has a single drawing.
 */
import type { DrawingName } from '../DrawingSource';

/** What an animation of the gateway shows, by its name. */
const gateway = {
  Off: 'gateway/off',
  Powered: 'gateway/powered',
  'BLE Connecting': 'gateway/bleConnecting',
  'BLE Connected': 'gateway/bleConnected',
  'Internet Connecting': 'gateway/internetConnecting',
  'Internet Connected': 'gateway/internetConnected',
} as const satisfies Record<string, DrawingName>;

/** How to wake each kind of device. */
const wakeup = {
  'Wall Switch': 'wakeup/wallSwitch',
  'Wall Switch US': 'wakeup/wallSwitchUS',
  'Remote Control': 'wakeup/remote',
  'Remote Control Eco': 'wakeup/remoteEco',
  GIRMA: 'wakeup/furnitureSensor',
  'GIRBO Back': 'wakeup/furnitureSensorBattery',
  'Furniture Switch': 'wakeup/furnitureSwitch',
  'EnOcean Switch 2 Buttons': 'wakeup/enoceanSwitch2',
  'EnOcean Switch 4 Buttons': 'wakeup/enoceanSwitch4',
  'Jung Switch 4 Buttons': 'wakeup/jungSwitch4',
  'EnOcean Switch Teach-In Mode': 'wakeup/enoceanTeachIn4',
  'EnOcean Switch Single Teach-In Mode': 'wakeup/enoceanTeachIn2',
  Gateway: gateway,
} as const satisfies Record<string, DrawingName | Record<string, DrawingName>>;

const resources = { wakeup };

export type AnimationResource = keyof typeof resources;
export type Artboard = keyof typeof wakeup;
export type GatewayAnimation = keyof typeof gateway;

/** An artboard with several animations shows its first one unless another is named. */
export function drawingOf(resource: AnimationResource, artboard: Artboard, animation?: string): DrawingName {
  const found = resources[resource][artboard];
  if (typeof found === 'string') return found;
  // Only the gateway gets here. `animation` may be any string, and a Map finds own entries alone,
  // so a name like "toString" doesn't hit something inherited. "Powered" gives "gateway/powered";
  // undefined or an unknown name gives "gateway/off".
  return new Map<string | undefined, DrawingName>(Object.entries(found)).get(animation) ?? found.Off;
}
