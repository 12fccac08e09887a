import type { DeviceType } from '@/catalogue/vendorMap';
import type { KvoSceneDeviceValues, LightPreset } from '@/mesh/formats/sceneRecord';

/** A group or room, the addresses of its four roles, and the ids of the devices in it. */
export interface SeededGroup {
  id: string;
  type: 'all' | 'room';
  name: string;
  icon: string;
  addresses: readonly number[];
  members: string[];
}

/** A scene that every light knows, and what each of them does then. */
export interface SeededPreset {
  sceneNumber: number;
  lightPreset: LightPreset;
  deviceSettings: Record<string, KvoSceneDeviceValues[string]>;
}

/** A network that devices are being added to. */
export interface SeededNetwork {
  networkKey: string;
  applicationKey: string;
  /** All devices are in all of them. */
  groups: readonly SeededGroup[];
  room: SeededGroup;
  presets: readonly SeededPreset[];
  /** A name that no other device has. */
  nameFor(type: DeviceType): string;
  /** Of all devices in the home. */
  macAddresses: Set<string>;
}
