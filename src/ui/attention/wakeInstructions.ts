/*
 * Finds the picture and the text that show how to wake a device of a given type. The type is first
 * reduced to its kind, and the kind is looked up in a table with a general switch as the fallback.
 */
import type { DeviceKind } from '@/catalogue/DeviceKind';
import { kindOf } from '@/catalogue/deviceTypes';
import type { SleepingKind } from '@/catalogue/vendorMap';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import type { Artboard } from '../pictures/animations/artboards';

/** How to wake a device: a picture and a text. */
interface WakeInstructions {
  artboard: Artboard;
  text: TextKey;
}

const { wakeup } = tk.device_config;
/**
 * Shared by several kinds, and also the answer for any kind without an entry of its own.
 */
const anySwitch: WakeInstructions = { artboard: 'Jung Switch 4 Buttons', text: wakeup.wallswitch };

/**
 * The first half of the type demands an entry for every sleeping kind, so a new one fails to
 * compile until it is added here. Other kinds may be left out.
 */
const instructions: Readonly<Record<SleepingKind, WakeInstructions>> & {
  readonly [kind in DeviceKind]?: WakeInstructions;
} = {
  wallSwitch: { artboard: 'Wall Switch', text: wakeup.wallswitch },
  wallSwitchUS: { artboard: 'Wall Switch US', text: wakeup.wallswitch },
  modernWallSwitch: anySwitch,
  multiSensor: anySwitch,
  ombrixSwitch: anySwitch,
  lift: anySwitch,
  remote: { artboard: 'Remote Control', text: wakeup.remote },
  remoteEco: { artboard: 'Remote Control Eco', text: wakeup.remote },
  furnitureSwitch: { artboard: 'Furniture Switch', text: wakeup.furnitureSwitch },
  batteryFurnitureSensor: { artboard: 'GIRBO Back', text: wakeup.furnitureSensor },
  // These are always awake: it is their picture that is asked for.
  furnitureSensor: { artboard: 'GIRMA', text: wakeup.furnitureSensor },
  enoceanSwitch: { artboard: 'EnOcean Switch 2 Buttons', text: wakeup.wallswitch },
  enoceanDoubleSwitch: { artboard: 'EnOcean Switch 4 Buttons', text: wakeup.wallswitch },
};

export const wakeInstructions = (type: string): WakeInstructions => instructions[kindOf(type)] ?? anySwitch;
