import type { DeviceType } from '@/catalogue/vendorMap';

/** What somebody finds who opens the page for the first time: a few devices of each kind, still to be set up. */
export const firstHome: readonly DeviceType[] = [
  'de.rozize.zen',
  'de.rozize.q.four.multiwhite',
  'com.orvanta.tirsa.mw',
  'com.orvanta.zentrio.eco.rgb.1c',
  'com.orvanta.zentrio.eco.monochrome.4c',
  'com.orvanta.24v.quendra.v2',
  'com.orvanta.socket.actuator',
  'com.orvanta.wallcontroller.actuator',
  'com.orvanta.furniture.sensor.mains',
  // These sleep until somebody presses one of their buttons.
  'com.orvanta.wallswitch',
  'com.orvanta.remote.eco',
  'com.orvanta.furniture.sensor.battery',
  'com.orvanta.gateway',
];
