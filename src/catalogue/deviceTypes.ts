import { sigModelIds as MeshSigModel } from '@/bluetooth-mesh/values/sigModelIds';
import { checkFeature, gte, isValid } from '@/core/stdlib/version';
import type { FurnitureSensorSettings } from '@/mesh/formats/deviceSettings';
import { commonFacts } from './commonFacts';
import { type DeviceKind, movingKinds } from './DeviceKind';
import { firmwareFileName, ownFirmware } from './firmware';
import type { CommonFacts, DeviceCategory, IconId, VendorEntry } from './VendorEntry';
import { vendorFeatureFlags } from './vendorFeatureFlags';
import { type DeviceType, vendorMap } from './vendorMap';

// What a type of device is and can do. Every question about a type is asked here, and answered for types too that
// only newer apps know. What differs from type to type stands in its entry, in the folder `entries`.

type Type = string | null | undefined;
type Version = string | null | undefined;

export type TypePredicate = (type: Type) => boolean;

/** Reads one fact of a type; `absent` stands in where the type is unknown or its entry lacks the fact. */
const fact =
  <Name extends keyof VendorEntry, const Absent>(name: Name, absent: Absent) =>
  (type: Type): NonNullable<VendorEntry[Name]> | Absent =>
    vendorMap.get(type)?.[name] ?? absent;

/** The same for a fact whose usual value also holds for unknown types. */
const commonFact = <Name extends keyof CommonFacts>(name: Name) => fact(name, commonFacts[name]);

const ofKind = (...kinds: DeviceKind[]): TypePredicate => {
  const wanted: ReadonlySet<DeviceKind> = new Set(kinds);
  return (type) => wanted.has(kindOf(type));
};

/** For what differs within a kind; nothing outside the catalogue tells types apart. */
const oneOf = (...types: DeviceType[]): TypePredicate => {
  const members: ReadonlySet<Type> = new Set(types);
  return (type) => members.has(type);
};

// What it is

export const kindOf = (type: Type): DeviceKind => vendorMap.get(type)?.kind ?? 'other';
export const getCategory = fact('category', 'unknown');
export const getFilterCategory = fact('filterCategory', 'other');
export const getVendor = fact('vendor', 'Unknown');
export const getIconForType = (type: Type): IconId => vendorMap.get(type)?.icon ?? 'devices/bulb';

/**
 * Whether phones may hear everything through it. The maker has built most devices with Nordic's mesh, which allows that. ESP32
 * devices don't, and with what others have built theirs, nobody knows.
 */
export const isLikelySoundProxy = (type: Type): boolean => {
  const firmware = vendorMap.get(type)?.firmware;
  return firmware ? ownFirmware.has(firmware) : getVendor(type) === 'Orvanta';
};

/** Does something itself, as a light or a lock does. */
export const isActuator = fact('isActuator', false);
/** The same, and what only newer apps know counts as one. */
export const mayBeActuator = (type: Type): boolean => vendorMap.get(type)?.isActuator ?? true;
/** Boxes are none either. */
export const isNoActuator = (type: Type): boolean => !mayBeActuator(type);
/** Has nothing to do but to tell others: a switch, a remote, a sensor. */
export const isSensor = (type: Type): boolean =>
  isNoActuator(type) &&
  !isLightType(type) &&
  !isConfigurable(type) &&
  !isPreconfiguredDevice(type) &&
  !isGatewayType(type);

// What people do with it

const controllable = new Set<DeviceCategory>([
  'genericOnOff',
  'genericLevel',
  'lightCtl',
  'lightHsl',
  'lightness',
]);

const lights = new Set<DeviceCategory>(['lightness', 'lightCtl', 'lightHsl']);

/** Any light, whatever its colours. */
export const isLightType: TypePredicate = (type) => lights.has(getCategory(type));
/** Can be switched, dimmed or moved. */
export const getIsControllable: TypePredicate = (type) => controllable.has(getCategory(type));
export const getKelvinMin = commonFact('kelvinMin');
export const getKelvinMax = commonFact('kelvinMax');
/** The device's value when it is on: lightness, then kelvin or hue and saturation. */
export const getDefaultOnValues = (type: Type): readonly number[] =>
  (isActuator(type) && vendorMap.get(type)?.defaultOnValue) || [65535];
export const getDefaultOffValues = (type: Type): readonly number[] =>
  (isActuator(type) && vendorMap.get(type)?.defaultOffValue) || [0];
export const getSwitchBehaviour = commonFact('switchBehaviour');
/** Its buttons can recall scenes. */
export const deviceTypeSupportsSceneControl = (type: Type, firmwareVersion?: Version): boolean =>
  Boolean(vendorMap.get(type)?.controlsScenes) &&
  checkFeature(firmwareVersion, vendorFeatureFlags.supportsScenes);
/** Hears when a scene is recalled, and people may put it into one. */
export const canJoinScenes: TypePredicate = (type) => {
  const entry = vendorMap.get(type);
  return (
    !entry?.isLeftOutOfScenes && Boolean(entry?.groupSubscribeBindings?.includes(MeshSigModel.SCENE_SERVER))
  );
};
export const isLegacySwitchBehaviourWithSceneSupport = (type: Type, firmwareVersion: Version): boolean =>
  getCategory(type) === 'switch' &&
  getSwitchBehaviour(type) === 'legacy' &&
  checkFeature(firmwareVersion, vendorFeatureFlags.legacySwitchBehaviourHasSceneSupport);
export const getHasPowerDefaultModel = (type: Type, firmwareVersion: Version): boolean =>
  Boolean(vendorMap.get(type)?.hasPowerDefaultModel) &&
  checkFeature(firmwareVersion, vendorFeatureFlags.powerManagementDefault);
export const getDefaultSensorSettings = (type: Type): FurnitureSensorSettings | null =>
  isFurnitureSensorType(type)
    ? { followUpTime: 180, maxBrightness: 65535, offDimming: 5, switchOnDelay: 30 }
    : null;

// Its ports, if it is a box; the port that it takes, if it sits on one

/** Any box, whoever chooses what sits on its ports. */
export const isBoxType: TypePredicate = (type) => getCategory(type) === 'zentrio';
/** Boxes whose ports are all the user's to configure. */
export const isFreeBoxType = ofKind('portBox');
export const isOmbrix = ofKind('ombrix');

/** The user chooses what sits on its ports. */
export const hasConfigurablePorts = fact('hasConfigurablePorts', false);

/** The device acts itself, besides the parts that its fixed configuration lists. */
export const isPreconfiguredWithOwnModels: TypePredicate = (type) =>
  vendorMap.get(type)?.preconfigured === 'withOwnModels';

/** The catalogue has a fixed configuration for the type. */
export const isPreconfiguredDevice: TypePredicate = (type) =>
  isPreconfiguredWithOwnModels(type) || vendorMap.get(type)?.preconfigured === 'completely';

/**
 * The user can add to the fixed configuration, if only an EnOcean switch. `hasConfigElement`: the node has the
 * model that takes box configurations.
 */
export const isPreconfiguredPartiallyDevice = (type: Type, hasConfigElement = true): boolean => {
  const entry = vendorMap.get(type);
  if (!hasConfigElement || !entry?.preconfigured) return false;
  return entry.preconfigured === 'partially' || entry.enoceanSlots > 0;
};

/** Takes a box configuration. */
export const isConfigurable = (type: Type, hasConfigElement = true): boolean =>
  isFreeBoxType(type) || isOmbrix(type) || isPreconfiguredPartiallyDevice(type, hasConfigElement);

/** What sits on the ports from the beginning. */
export const getConfiguration = commonFact('configuration');
export const getActuatorSlots = commonFact('actuatorSlots');
export const getSensorSlots = commonFact('sensorSlots');
/** Its first hardware revision understands EnOcean switches only with newer firmware. */
export const hadOldEnocean = fact('hadOldEnocean', false);
export const getEnoceanSlots = commonFact('enoceanSlots');
export const getConfigurableActuators = commonFact('configurableActuators');
export const getConfigurableSensors = commonFact('configurableSensors');
/** How many ports it takes, one after the other. */
export const requiredSlotCountForType = fact('requiredSlotCount', 1);
export const getSkipConfigPorts = fact('skipConfigPorts', false);
/** One number or none, as it stands in the bytes of a box configuration. */
export const getExtraConfigType = (type: Type): number[] => {
  const kind = vendorMap.get(type)?.extraConfigType;
  return kind === undefined ? [] : [kind];
};
export const getExtraConfigParams = fact('extraConfigParams', []);

// Its set-up, its models and its firmware

/** Joins the network with its controller, not by itself. */
export const joinsWithController = fact('joinsWithController', false);
/** What was backed up as one of these types may come back as this one, and the other way round. */
export const getInterchangeableTypes = commonFact('interchangeableWith');
/** A battery device that sleeps: it has to be woken before the app talks to it. */
export const getNeedsAttention = commonFact('needsAttention');
/** The one device of its node as long as no box configuration says otherwise. */
export const isSingleDevice = fact('isSingleDevice', false);
export const getNeedsAutoBinding = (type: Type): boolean => !vendorMap.get(type)?.skipsAutoBinding;
/** Elements from one button, rocker or channel of the device to the next. */
export const getElementOffset = commonFact('elementCount');
/** The models that tell a group what the device does, or what it is to do. */
export const publishModels = commonFact('groupPublishBindings');
/** Whether the device does what its groups are told, besides showing their scenes. */
export const followsGroups = (type: Type): boolean =>
  Boolean(vendorMap.get(type)?.groupSubscribeBindings?.length);
export const publishModelsSecondGroup = fact('groupPublishBindings2', []);

export const getFirmware = fact('firmware', firmwareFileName);
/** The version inside the firmware package. */
export const getFirmwareVersion = commonFact('firmwareVersion');
/** Nodes below this version are offered an update. */
export const getLatestFirmware = commonFact('latestFirmware');
export const getOtaNotSupported = fact('otaNotSupported', false);
export const getBootloaderOtaNotSupported = fact('bootloaderOtaNotSupported', false);
/** Whether a device has to be configured again once it is updated from this firmware version. */
export const getOtaReconfigurationNeeded = (type: Type, firmwareVersion: Version): boolean => {
  const last = vendorMap.get(type)?.otaVersionReconfigurationNeeded;
  return Boolean(last && isValid(firmwareVersion) && gte(last, firmwareVersion));
};

/** The richest model of a node of another maker says what it is. */
const typesByModel: readonly [model: number, type: DeviceType][] = [
  [MeshSigModel.LIGHT_HSL_SERVER, 'com.orvanta.led.rgb'],
  [MeshSigModel.LIGHT_CTL_SERVER, 'com.orvanta.led.multiwhite.spot'],
  [MeshSigModel.LIGHT_LIGHTNESS_SERVER, 'com.orvanta.led.white'],
  [MeshSigModel.GENERIC_ON_OFF_CLIENT, 'com.orvanta.wallswitch'],
];
export const parseGenericTypeFromModels = (models: Readonly<Record<number, unknown>>): DeviceType | null =>
  typesByModel.find(([model]) => model in models)?.[1] ?? null;

// Kinds by name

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
export const isMovingType = ofKind(...movingKinds);
export const isPermanentPowerType = ofKind('permanentPower');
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

export const isEcoZentrio: TypePredicate = (type) => type?.includes('zentrio.eco') ?? false;
export const is2WireQuendra = oneOf(
  'com.orvanta.zentrio.eco.2wire.4c',
  'com.orvanta.zentrio.eco.2wire.4cs',
  'com.orvanta.zentrio.eco.2wire.4csh',
  'com.orvanta.zentrio.esp.tw.1c',
);
export const isMonoQuendra = oneOf(
  'com.orvanta.zentrio.eco.monochrome.4c',
  'com.orvanta.zentrio.eco.monochrome.4cs',
  'com.orvanta.zentrio.esp.monochrome.1c',
);
export const isMWQuendra = oneOf(
  'com.orvanta.zentrio.eco.mw.1c',
  'com.orvanta.zentrio.eco.mw.1cs',
  'com.orvanta.zentrio.esp.mw.1c',
);
export const isRGBQuendra = oneOf(
  'com.orvanta.zentrio.eco.rgb.1c',
  'com.orvanta.zentrio.eco.rgb.1cs',
  'com.orvanta.zentrio.esp.rgb.1c',
);
