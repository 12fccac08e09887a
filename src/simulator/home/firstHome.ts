import type { DeviceType } from '@/catalogue/vendorMap';
import type { Piece } from './seedNode';

/** A room that somebody lives in: its devices are a network, and the switch at the door works. */
export const livingRoom: readonly Piece[] = [
  { type: 'de.rozize.zen', names: ['Floor lamp'], tellsRoom: true },
  { type: 'de.rozize.esp.r1m', names: ['Ceiling light'], tellsRoom: true },
  { type: 'com.orvanta.zentrio.eco.rgb.1c', names: ['Shelf box', 'Shelf light'], tellsRoom: true },
  { type: 'com.orvanta.socket.actuator', names: ['Fairy lights'], tellsRoom: true },
  { type: 'com.orvanta.wallswitch', names: ['Door switch'], switchesRoom: true },
];

/** What its owners have bought and not set up yet. */
export const newDevices: readonly DeviceType[] = [
  'com.orvanta.tirsa.mw',
  'com.orvanta.zentrio.eco.monochrome.4c',
  'com.orvanta.24v.quendra.v2',
  'com.orvanta.furniture.sensor.mains',
  // These sleep until somebody presses one of their buttons.
  'com.orvanta.remote.eco',
  'com.orvanta.furniture.sensor.battery',
  'com.orvanta.enocean.switch.double',
];
