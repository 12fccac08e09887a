import { type DeviceType, vendorMap } from './vendorMap';

export type TypePredicate = (type: string | null | undefined) => boolean;

export const oneOf = (...types: DeviceType[]): TypePredicate => {
  const members: ReadonlySet<string | null | undefined> = new Set(types);
  return (type) => members.has(type);
};

const anyOf =
  (...predicates: TypePredicate[]): TypePredicate =>
  (type) =>
    predicates.some((predicate) => predicate(type));

export const isLightLightnessType: TypePredicate = (type) => vendorMap.get(type)?.category === 'lightness';
export const isLightHslType = oneOf('com.orvanta.led.rgb', 'com.orvanta.led.rgb.spot', 'com.generic.led.rgb');
export const isSengledBulbType = oneOf('com.sengled.bulb');
export const isSteinelLightType = oneOf('de.steinel.light');
export const isLeggeraType = oneOf('de.rozize.leggera');
export const isQClassicType = oneOf('de.rozize.q.classic.multiwhite');
export const isQCubicType = oneOf('de.rozize.q.cubic.multiwhite');
export const isQFourType = oneOf('de.rozize.q.four.multiwhite');
export const isZenType = oneOf('de.rozize.zen');
export const isLSeriesType = oneOf('de.rozize.esp.l9mw', 'de.rozize.esp.l4mw', 'de.rozize.esp.lsmw');
/** Only the tunable-white light of the series; the other one is dimmed like any lamp. */
export const isR1Type = oneOf('de.rozize.esp.r1mw');
export const isLightCtlType = anyOf(
  isQClassicType,
  isQCubicType,
  isQFourType,
  isZenType,
  isLSeriesType,
  isR1Type,
  oneOf(
    'com.orvanta.quorell.nibraw',
    'com.orvanta.dali.mw',
    'com.orvanta.led.multiwhite.spot',
    'com.orvanta.led.multiwhite.2200K',
    'com.orvanta.led.multiwhite.2700K',
    'com.orvanta.led.multiwhite.2wire.mw.spot',
    'com.orvanta.led.multiwhite.2wire.mw.stripe',
    'com.orvanta.led.multiwhite.2wire.mw.spot.multiport',
    'com.orvanta.led.multiwhite.2wire.mw.stripe.multiport',
    'com.orvanta.tirsa.mw',
    'com.orvanta.q.dev.multiwhite',
  ),
);
export const isLightingPadType = oneOf('de.rozize.lighting.pad');
export const isLightingPadLightType = oneOf(
  'de.rozize.lighting.pad.direct',
  'de.rozize.lighting.pad.indirect',
);
export const isLightingPadSensorType = oneOf('de.rozize.lighting.pad.sensor');

export const isTVLiftType = oneOf('com.orvanta.tvlift', 'io.mirelo.ombrix.updown');
export const isMotorType = oneOf('com.orvanta.motor', 'com.orvanta.lift.wardrobe');
export const isPushlockType = oneOf('com.orvanta.pushlock', 'com.orvanta.pushlock.5s');
export const isFlapFittingType = oneOf('de.kesseboehmer.flapfitting');
export const isPermanentPowerType = oneOf('com.orvanta.power.permanent');
export const isSocketType = oneOf('com.orvanta.socket', 'com.orvanta.dali.relay');
export const isLedvanceSocketType = oneOf('de.ledvance.socket');

export const isWallswitchType = oneOf('com.orvanta.wallswitch');
export const isWallswitchUSType = oneOf('com.orvanta.wallswitch.us');
export const isWallswitchModernType = oneOf(
  'de.fela.wallswitch.1button.battery',
  'de.fela.wallswitch.2button.battery',
  'de.fela.wallswitch.4button.battery',
  'de.fela.wallswitch.1button.mains',
  'de.fela.wallswitch.2button.mains',
  'de.fela.wallswitch.4button.mains',
);
export const isMultiSensorType = oneOf('com.orvanta.multisensor');
export const isEnoceanSwitchType = oneOf(
  'com.orvanta.enocean.switch.double',
  'com.orvanta.enocean.switch.single',
);
export const isPushbuttonType = oneOf('com.orvanta.pushbutton');
export const isWallControllerType = oneOf('com.orvanta.wallcontroller');
export const isWallControllerActuatorType = oneOf(
  'com.orvanta.wallcontroller.actuator',
  'com.orvanta.socket.actuator',
);
export const isSwitchLikeType = anyOf(
  isWallswitchType,
  isWallswitchUSType,
  isWallswitchModernType,
  isMultiSensorType,
  isEnoceanSwitchType,
  isPushbuttonType,
  isWallControllerType,
);

export const isRemoteType = oneOf('com.orvanta.remote', 'com.orvanta.remote.v2');
export const isRemoteEcoType = oneOf('com.orvanta.remote.eco');
export const isFurnitureSwitchType = oneOf('com.orvanta.furniture.switch');

export const isFurnitureSensorBatteryType = oneOf('com.orvanta.furniture.sensor.battery');
export const isFurnitureSensorMainsType = oneOf('com.orvanta.furniture.sensor.mains');
export const isFurnitureSensorType = anyOf(isFurnitureSensorBatteryType, isFurnitureSensorMainsType);
export const isSteinelSensorType = oneOf(
  'de.steinel.sensor.motion',
  'de.steinel.sensor.quattro',
  'de.steinel.sensor.truepresence',
);
export const isOmbrixMotionType = oneOf('io.mirelo.ombrix.motion');
export const isOmbrixSwitchType = oneOf('io.mirelo.ombrix.switch', 'io.mirelo.ombrix.button');
export const isSensorType = oneOf(
  'com.orvanta.ir.dimmer',
  'com.orvanta.ir.dimmer.modular',
  'com.orvanta.ir.switch',
  'com.orvanta.motion.sensor',
  'com.orvanta.capacitive.dimmer',
  'com.orvanta.door.sensor',
  'com.orvanta.dimmer',
  'com.orvanta.dimmer.v0',
  'com.orvanta.motion',
  'com.orvanta.switch',
  'com.orvanta.switch.v0',
  'de.rozize.leggera.switch',
  'de.rozize.leggera.slider',
  'io.mirelo.tandrel.motionsensor',
);
export const isGatewayType = oneOf('com.orvanta.gateway');

/** Also true for types that the catalogue doesn't know yet. */
export const isJungDeviceType: TypePredicate = (type) => type?.startsWith('de.jung.') ?? false;
export const isJungSocketType = oneOf('de.jung.socket');
export const isJungRelayType = oneOf('de.jung.inset.relay');
export const isJungSwitchSingleType = oneOf('de.jung.wallswitch.1button.mains');
export const isJungSwitchDoubleType = oneOf('de.jung.wallswitch.2button.mains');
export const isJungMotionSensorType = oneOf('de.jung.sensor.motion.1m', 'de.jung.sensor.motion.2m');
