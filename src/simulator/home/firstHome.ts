import type { DeviceType } from '@/catalogue/vendorMap';
import type { Piece } from './seedNode';

/** A network in which nobody has chosen anything yet but that the switch at the door works. */
export const plainRoom: readonly Piece[] = [
  { type: 'de.rozize.zen', names: ['Floor lamp'], tellsRoom: true },
  { type: 'de.rozize.esp.r1m', names: ['Ceiling light'], tellsRoom: true },
  { type: 'com.orvanta.zentrio.eco.rgb.1c', names: ['Shelf box', 'Shelf light'], tellsRoom: true },
  { type: 'com.orvanta.socket.actuator', names: ['Fairy lights'], tellsRoom: true },
  { type: 'com.orvanta.wallswitch', names: ['Door switch'], switchesRoom: true },
];

/** The room that a first visitor finds, before its owners have made themselves at home. */
export const livingRoom: readonly Piece[] = [
  ...plainRoom.map((piece) =>
    piece.names?.includes('Fairy lights') ? { ...piece, firmware: '5.1.0' } : piece,
  ),
  { type: 'com.orvanta.furniture.sensor.mains', names: ['Motion sensor'] },
];

/** Somebody else's, who has prepared its network for the guests. */
export const holidayFlat: Record<string, readonly Piece[]> = {
  'Holiday flat': [
    { type: 'de.rozize.zen', names: ['Reading lamp'] },
    { type: 'com.orvanta.led.white', names: ['Hall light'] },
  ],
};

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
