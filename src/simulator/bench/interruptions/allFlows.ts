/*
 * Builds the catalogue of flows by name, combining the makers of flows with the device types that
 * suit each of them. The types to add are filtered from the vendor map, so a new entry there that
 * passes the filter gets its flows without a change here, while the controls and the types to
 * update are listed by hand.
 */
import { getNeedsAutoBinding } from '@/catalogue/deviceTypes';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import { orvantaWhiteList } from '@/link/scan/whiteLists';
import { standsAlone } from '../../home/identity';
import {
  adding,
  addingAgain,
  changingKeys,
  changingPorts,
  controlling,
  deleting,
  type Flow,
  grouping,
  makingScene,
  moving,
  scheduling,
  updating,
} from './flows';

/** Those that the app adds in one go. */
export const types = ([...vendorMap.keys()] as DeviceType[]).filter(
  (type) =>
    standsAlone(type) && getNeedsAutoBinding(type) && orvantaWhiteList({ isPrerelease: false }, type, null),
);

/**
 * Makes pairs for the Map, such as 'add com.orvanta.led.white' with its flow. Names have to
 * differ, as a later pair would replace an earlier one of the same name.
 */
const forEach = (list: readonly DeviceType[], name: string, flowOf: (type: DeviceType) => Flow) =>
  list.map((type) => [`${name} ${type}`, flowOf(type)] as const);

/**
 * Each of them is tried in both directions: from room to scene and from scene to room.
 */
const controls: readonly DeviceType[] = [
  'com.orvanta.wallswitch',
  'com.orvanta.remote',
  'com.orvanta.remote.eco',
  'com.orvanta.furniture.sensor.mains',
  'com.orvanta.furniture.sensor.battery',
  'de.fela.wallswitch.2button.battery',
];
/** What a switch of Jung can sit on. */
export const inserts = [0, 1, 2, 3, 4, 5];
/**
 * Gets one flow for each insert, from 'on 0' to 'on 5'.
 */
export const jungSwitch = 'de.jung.wallswitch.2button.mains';

/** Whatever an owner does, with every type of device that it can be done with. */
export const allFlows: ReadonlyMap<string, Flow> = new Map([
  ...forEach(types, 'add', (type) => adding(type)),
  ...forEach(types, 'add again', (type) => addingAgain(type)),
  ...inserts.map((insert) => [`add ${jungSwitch} on ${insert}`, adding(jungSwitch, { insert })] as const),
  ...forEach(controls, 'scene for', (type) => controlling(type, true)),
  ...forEach(controls, 'room for', (type) => controlling(type, false)),
  ...forEach(['com.orvanta.led.white', 'com.orvanta.remote', 'de.rozize.zen'], 'update', (type) =>
    updating(type, '5.1.0'),
  ),
  ['ports', changingPorts],
  ['keys', changingKeys],
  ['delete', deleting],
  ['move', moving],
  ['group', grouping],
  ['scene', makingScene],
  ['schedule', scheduling],
]);
