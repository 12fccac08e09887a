/*
 * Answers yes or no to questions about a device type id. Most predicates come from ofKind, which
 * turns the id into a kind by kindOf and looks that up in a fixed set; oneOf compares the id
 * itself, for types that share a kind with others. The sets are built once, when the module loads.
 * The groups overlap on purpose of their lists: a 'colorBulb' satisfies both isLightLightnessType
 * and isSengledBulbType, so the order in which a caller asks can matter.
 */
import type { DeviceKind } from './DeviceKind';
import { kindOf } from './kindOf';
import type { DeviceType } from './vendorMap';

export type TypePredicate = (type: string | null | undefined) => boolean;

/**
 * What a predicate says of null or of an id outside the catalogue rests on the kind that kindOf
 * gives for it.
 */
const ofKind = (...kinds: DeviceKind[]): TypePredicate => {
  const wanted: ReadonlySet<DeviceKind> = new Set(kinds);
  return (type) => wanted.has(kindOf(type));
};

/** For what differs within a kind; nothing outside the catalogue tells types apart. */
export const oneOf = (...types: DeviceType[]): TypePredicate => {
  // The set is typed wider than its contents so that has() accepts whatever a caller holds. Only
  // catalogue ids go in, so null, undefined and unknown ids give false.
  const members: ReadonlySet<string | null | undefined> = new Set(types);
  return (type) => members.has(type);
};

/**
 * A colour bulb counts as a lightness light here, while isLightHslType takes 'colorLight' alone
 * and is false for it.
 */
export const isLightLightnessType = ofKind('light', 'controlledLight', 'colorBulb');
export const isLightCtlType = ofKind('tunableLight', 'tunableDriver');
export const isLightHslType = ofKind('colorLight');
export const isGenericTunableLightType = oneOf('com.generic.led.multiwhite');
export const isSengledBulbType = ofKind('colorBulb');
export const isSteinelLightType = oneOf('de.steinel.light');
export const isLeggeraType = ofKind('leggera');
export const isQClassicType = oneOf('de.rozize.q.classic.multiwhite');
export const isQCubicType = oneOf('de.rozize.q.cubic.multiwhite');
export const isQFourType = oneOf('de.rozize.q.four.multiwhite');
export const isZenType = oneOf('de.rozize.zen');
export const isLSeriesType = oneOf('de.rozize.esp.l9mw', 'de.rozize.esp.l4mw', 'de.rozize.esp.lsmw');
/** Only the tunable-white light of the series; the other one is dimmed like any lamp. */
export const isR1Type = oneOf('de.rozize.esp.r1mw');
export const isLightingPadType = ofKind('lightingPad');
export const isLightingPadLightType = ofKind('padDownlight', 'padUplight');
export const isLightingPadSensorType = ofKind('padSensor');

export const isTVLiftType = ofKind('lift');
export const isMotorType = ofKind('motor');
export const isPushlockType = ofKind('lock', 'closingLock');
export const isFlapFittingType = ofKind('flapFitting');
/** Somebody may be leaning on it, or reach into it. */
export const isMovingType = ofKind('lift', 'motor', 'lock', 'closingLock', 'flapFitting');
export const isPermanentPowerType = ofKind('permanentPower');
/**
 * Relay drivers count as sockets too. The kinds 'ledvanceSocket' and 'jungSocket' don't: they have
 * predicates of their own.
 */
export const isSocketType = ofKind('socket', 'relayDriver');
export const isLedvanceSocketType = ofKind('ledvanceSocket');

export const isWallswitchType = ofKind('wallSwitch');
export const isWallswitchUSType = ofKind('wallSwitchUS');
export const isWallswitchModernType = ofKind('modernWallSwitch');
export const isMultiSensorType = ofKind('multiSensor');
export const isEnoceanSwitchType = ofKind('enoceanSwitch', 'enoceanDoubleSwitch');
export const isPushbuttonType = ofKind('pushButton');
export const isWallControllerType = ofKind('wallController');
export const isWallControllerActuatorType = ofKind('wallControllerActuator', 'socketActuator');
/**
 * Joins the kinds of the predicates from isWallswitchType to isWallControllerType, but leaves out
 * the actuators of wall controllers. The list is written out, so a kind added to one of those
 * predicates has to be added here as well.
 */
export const isSwitchLikeType = ofKind(
  'wallSwitch',
  'wallSwitchUS',
  'modernWallSwitch',
  'multiSensor',
  'enoceanSwitch',
  'enoceanDoubleSwitch',
  'pushButton',
  'wallController',
);

export const isRemoteType = ofKind('remote');
export const isRemoteEcoType = ofKind('remoteEco');
export const isFurnitureSwitchType = ofKind('furnitureSwitch');

export const isFurnitureSensorBatteryType = ofKind('batteryFurnitureSensor');
export const isFurnitureSensorMainsType = ofKind('furnitureSensor');
export const isFurnitureSensorType = ofKind('batteryFurnitureSensor', 'furnitureSensor');
export const isSteinelSensorType = ofKind('steinelSensor');
export const isOmbrixMotionType = ofKind('ombrixMotion');
export const isOmbrixSwitchType = ofKind('ombrixSwitch');
/**
 * Covers these five kinds only. Furniture, Steinel and Ombrix sensors give false here and have to
 * be asked for by their own predicates.
 */
export const isSensorType = ofKind(
  'switchInput',
  'dimmerInput',
  'motionInput',
  'leggeraSwitch',
  'leggeraSlider',
);
export const isGatewayType = ofKind('gateway');

/** Also true for types that the catalogue doesn't know yet. */
export const isJungDeviceType: TypePredicate = (type) => type?.startsWith('de.jung.') ?? false;
export const isJungSocketType = ofKind('jungSocket');
export const isJungRelayType = ofKind('jungRelay');
export const isJungSwitchSingleType = ofKind('jungSwitch');
export const isJungSwitchDoubleType = ofKind('jungDoubleSwitch');
export const isJungMotionSensorType = ofKind('jungMotionSensor');
