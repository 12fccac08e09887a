/*
 * Collects the large pictures for pages, grouped by the occasion on which they are shown. Each
 * leaf is a source made by `drawn`, so pages pass an entry straight on to a picture component and
 * needn't know the name of the drawing. Some drawings also serve `artboards.ts`, such as those
 * under `wakeup` and `gateway`, so a renamed drawing has to be changed in both.
 */
import type { DrawingName, DrawingSource } from './DrawingSource';

/**
 * Only names of known drawings compile here. With `as const` below, the keys stay exact and
 * readonly, so a page that asks for a picture that isn't listed fails to compile too.
 */
const drawn = (drawing: DrawingName): DrawingSource => ({ drawing });

/** What pages show large where something is empty, waited for, done or gone wrong. */
export const illustrations = {
  error: { robot: drawn('error/robot') },
  battery: { empty: drawn('battery/empty'), full: drawn('battery/full') },
  update: { available: drawn('update/available'), upToDate: drawn('update/upToDate') },
  connect: {
    devices1: drawn('connect/devices1'),
    group1: drawn('connect/group1'),
    room1: drawn('connect/room1'),
    scene1: drawn('connect/scene1'),
  },
  empty: {
    devices: drawn('empty/devices'),
    favorites: drawn('empty/favorites'),
    groups: drawn('empty/groups'),
    zentrio: drawn('empty/zentrio'),
    scenes: drawn('empty/scenes'),
    schedule: drawn('empty/schedule'),
    sensor: drawn('empty/sensor'),
    scan: drawn('empty/scan'),
    dashboard: drawn('empty/dashboard'),
    flapFitting: drawn('empty/flapFitting'),
  },
  wakeup: {
    enoceanSwitch2: drawn('wakeup/enoceanSwitch2'),
    enoceanSwitch4: drawn('wakeup/enoceanSwitch4'),
    furnitureSwitch: drawn('wakeup/furnitureSwitch'),
    zentrio: drawn('wakeup/zentrio'),
    remote: drawn('wakeup/remote'),
    remoteEco: drawn('wakeup/remoteEco'),
    wallSwitch: drawn('wakeup/wallSwitch'),
    wallSwitchUS: drawn('wakeup/wallSwitchUS'),
  },
  location: { pin: drawn('location/pin') },
  devicecloud: drawn('cloud/devicecloud'),
  gateway: {
    online: drawn('gateway/internetConnected'),
    told: drawn('gateway/bleConnected'),
    telling: drawn('gateway/bleConnecting'),
  },
  networkcloud: drawn('cloud/networkcloud'),
  process: drawn('process'),
  failure: drawn('failure'),
  problem: drawn('problem'),
  success: drawn('success'),
  lock: drawn('lock'),
  pin: drawn('pin'),
  camera: drawn('camera/camera'),
  flapFitting: { wood: drawn('flapFittingWood'), glass: drawn('flapFittingGlass') },
} as const;
