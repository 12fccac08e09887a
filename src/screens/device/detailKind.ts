/*
 * Maps a device to the kind of page it gets. An ordered table pairs each kind with the predicates
 * that lead to it, and detailKind takes the first row with a predicate that accepts the type. Two
 * rows hold a function in place of a kind, for types where a property of the device decides. What
 * no row accepts gets the plain page, "other".
 */
import {
  isEnoceanSwitchType,
  isFlapFittingType,
  isFurnitureSensorType,
  isFurnitureSwitchType,
  isGatewayType,
  isJungMotionSensorType,
  isJungRelayType,
  isJungSocketType,
  isJungSwitchDoubleType,
  isJungSwitchSingleType,
  isLedvanceSocketType,
  isLightCtlType,
  isLightHslType,
  isLightingPadLightType,
  isLightingPadSensorType,
  isLightingPadType,
  isLightLightnessType,
  isMotorType,
  isMultiSensorType,
  isPermanentPowerType,
  isPushbuttonType,
  isPushlockType,
  isRemoteEcoType,
  isRemoteType,
  isSengledBulbType,
  isSensorType,
  isSocketType,
  isSteinelSensorType,
  isTVLiftType,
  isWallControllerActuatorType,
  isWallControllerType,
  isWallswitchModernType,
  isWallswitchType,
  isWallswitchUSType,
  oneOf,
  type TypePredicate,
} from '@/catalogue/typePredicates';
import type { Device } from '@/devices/model/Device';

/** The kinds of device that have a page of their own. */
export type DetailKind =
  | 'flapFitting'
  | 'portBox'
  | 'box'
  | 'remote'
  | 'remoteEco'
  | 'wallSwitch'
  | 'furnitureSwitch'
  | 'light'
  | 'tunableLight'
  | 'colorLight'
  | 'gateway'
  | 'jungSocket'
  | 'furnitureSensor'
  | 'jungSensor'
  | 'sensor'
  | 'steinelSensor'
  | 'lightingPadSensor'
  | 'onOff'
  | 'permanentPower'
  | 'lift'
  | 'motor'
  | 'newEnoceanSwitch'
  | 'lightingPad'
  | 'lock'
  | 'other';

/**
 * Just the properties that the table reads, so a caller can pass a small object in place of a
 * whole Device.
 */
type KnownDevice = Pick<Device, 'type' | 'isHsl' | 'enoceanTeachedInList'>;

/**
 * The 2wire variants of these names are not listed here but under isBoxType, so they get the page
 * of a box.
 */
const isPortBoxType = oneOf(
  'com.orvanta.12v.quendra',
  'com.orvanta.12v.quendra.v2',
  'com.orvanta.24v.quendra',
  'com.orvanta.24v.quendra.v2',
);

/** Some are lights or sockets too: their page is the list of what is plugged in. */
const isBoxType = oneOf(
  'com.orvanta.zentrio.esp.monochrome.1c',
  'com.orvanta.zentrio.esp.mw.1c',
  'com.orvanta.zentrio.esp.tw.1c',
  'com.orvanta.zentrio.esp.rgb.1c',
  'com.orvanta.zentrio.eco.2wire.4c',
  'com.orvanta.zentrio.eco.2wire.4cs',
  'com.orvanta.zentrio.eco.2wire.4csh',
  'com.orvanta.zentrio.eco.monochrome.4c',
  'com.orvanta.zentrio.eco.monochrome.4cs',
  'com.orvanta.zentrio.eco.mw.1c',
  'com.orvanta.zentrio.eco.mw.1cs',
  'com.orvanta.zentrio.eco.rgb.1c',
  'com.orvanta.zentrio.eco.rgb.1cs',
  'com.orvanta.12v.quendra.2wire',
  'com.orvanta.24v.quendra.2wire',
  'com.orvanta.quorell.nibra',
  'com.orvanta.quorell.nibraw',
  'com.orvanta.dali.mono',
  'com.orvanta.dali.mw',
  'com.orvanta.dali.relay',
  'io.mirelo.ombrix',
  'com.nordic.devkit',
  'de.steinel.sc.800series',
  'de.steinel.sc.rseries',
  'de.steinel.sc.rqseries',
  'de.steinel.sc.cubeseries',
);

/**
 * The first element is the kind, or a function that finds it from the device; the type asks for at
 * least no less than a kind, and a row without predicates would never match. One fitting predicate
 * is enough, they need not all agree.
 */
type Row = readonly [DetailKind | ((device: KnownDevice) => DetailKind), ...TypePredicate[]];

/** A type may satisfy several rows: the first one holds. */
const rows: readonly Row[] = [
  ['flapFitting', isFlapFittingType],
  ['portBox', isPortBoxType],
  ['box', isBoxType],
  ['remote', isRemoteType],
  ['remoteEco', isRemoteEcoType],
  [
    'wallSwitch',
    isWallswitchType,
    isWallswitchModernType,
    isWallswitchUSType,
    isJungSwitchDoubleType,
    isJungSwitchSingleType,
    isWallControllerType,
    isMultiSensorType,
    isPushbuttonType,
  ],
  ['furnitureSwitch', isFurnitureSwitchType],
  [({ isHsl }) => (isHsl ? 'colorLight' : 'light'), isSengledBulbType],
  ['light', isLightLightnessType],
  ['tunableLight', isLightCtlType, isLightingPadLightType],
  ['colorLight', isLightHslType],
  ['gateway', isGatewayType],
  ['jungSocket', isJungSocketType],
  ['furnitureSensor', isFurnitureSensorType],
  ['jungSensor', isJungMotionSensorType],
  ['sensor', isSensorType],
  ['steinelSensor', isSteinelSensorType],
  ['lightingPadSensor', isLightingPadSensorType],
  ['onOff', isWallControllerActuatorType, isSocketType, isLedvanceSocketType, isJungRelayType],
  ['permanentPower', isPermanentPowerType],
  ['lift', isTVLiftType],
  ['motor', isMotorType],
  [
    ({ enoceanTeachedInList }) => (enoceanTeachedInList.length > 0 ? 'wallSwitch' : 'newEnoceanSwitch'),
    isEnoceanSwitchType,
  ],
  ['lightingPad', isLightingPadType],
  ['lock', isPushlockType],
];

export function detailKind(device: KnownDevice): DetailKind {
  // The search stops at the first match, so a new row has to stand above every broader one that
  // accepts the same types. For "com.orvanta.dali.relay" the box row answers before the later rows
  // for lights and sockets are tried. Without a match the fallback has the shape of a row, so the
  // destructuring works the same.
  const [kind] = rows.find(([, ...predicates]) => predicates.some((fits) => fits(device.type))) ?? ['other'];
  // Functions run only now, after their row has been picked, so they can't pass a device on to a
  // later row. An EnOcean switch with an empty enoceanTeachedInList gives "newEnoceanSwitch", and
  // one with a single entry gives "wallSwitch".
  return typeof kind === 'function' ? kind(device) : kind;
}
