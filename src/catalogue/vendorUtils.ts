/*
 * Reads single facts about a device type out of the catalogue and gives a usable answer where
 * there is none. Most members of vendorUtils are made by fact or commonFact, which look the type
 * up in vendorMap on each call and fall back to a value fixed beforehand. The few written by hand
 * need more than a plain fallback, such as a choice between two defaults or a second table.
 */
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import { commonFacts } from './commonFacts';
import { firmwareFileName } from './firmware';
import { SlotType } from './SlotType';
import { typeForBoxCode } from './typeForBoxCode';
import { isEnoceanSwitchType, isFurnitureSensorType } from './typePredicates';
import type { CommonFacts, DeviceCategory, VendorEntry } from './VendorEntry';
import { type DeviceType, vendorMap } from './vendorMap';

type TypeId = string | null | undefined;

/** Reads one fact of a type; `absent` stands in where the type is unknown or its entry lacks the fact. */
const fact =
  <Name extends keyof VendorEntry, const Absent>(name: Name, absent: Absent) =>
  (type: TypeId): NonNullable<VendorEntry[Name]> | Absent =>
    vendorMap.get(type)?.[name] ?? absent;

/** The same for a fact whose usual value also holds for unknown types. */
const commonFact = <Name extends keyof CommonFacts>(name: Name) => fact(name, commonFacts[name]);

const isActuator = fact('isActuator', false);
/**
 * Not the opposite of isActuator: only an entry that says false makes a sensor. For an unknown
 * type both are false.
 */
const isSensor = (type: TypeId): boolean => vendorMap.get(type)?.isActuator === false;
const getCategory = fact('category', 'unknown');

/**
 * An unknown type has the category 'unknown', which isn't in this set, so getIsControllable is
 * false for it.
 */
const controllable = new Set<DeviceCategory>([
  'genericOnOff',
  'genericLevel',
  'lightCtl',
  'lightHsl',
  'lightness',
]);

/** Parts that have more elements than ports. */
const elementCounts = new Map<string, number>([
  ['com.orvanta.led.multiwhite.2wire.mw.spot', 3],
  ['com.orvanta.led.multiwhite.2wire.mw.stripe', 3],
  ['de.rozize.lighting.pad.indirect', 4],
] satisfies [DeviceType, number][]);

export const isVendorEntryActuator = (entry: VendorEntry | null | undefined): boolean =>
  entry?.isActuator ?? false;

/** What the catalogue says of a device type, with an answer for unknown types too. */
export const vendorUtils = {
  isConfigurable: fact('hasConfigurablePorts', false),
  getVendor: fact('vendor', 'Unknown'),
  getFilterCategory: fact('filterCategory', 'other'),
  getFirmware: fact('firmware', firmwareFileName),
  getOtaNotSupported: fact('otaNotSupported', false),
  getBootloaderOtaNotSupported: fact('bootloaderOtaNotSupported', false),
  getFirmwareVersion: commonFact('firmwareVersion'),
  getConfiguration: commonFact('configuration'),
  /** One number or none, as it stands in the bytes of a box configuration. */
  getExtraConfigType: (type: TypeId): number[] => {
    // Compared with undefined because 0 would be a number like any other: it has to give [0], not
    // an empty list.
    const kind = vendorMap.get(type)?.extraConfigType;
    return kind === undefined ? [] : [kind];
  },
  getExtraConfigParams: fact('extraConfigParams', []),
  // There are two fallbacks: an id without an icon in the catalogue gets the box, while null,
  // undefined or an empty id gets the Bluetooth module.
  getIcon: (type: TypeId) => vendorMap.get(type)?.icon ?? (type ? 'devices/quendra6' : 'modules/bluetooth'),
  getIsControllable: (type: TypeId): boolean => controllable.has(getCategory(type)),
  getCategory,
  requiredSlotCountForType: fact('requiredSlotCount', 1),
  requiredFirmwareForType: fact('requiredFirmware', '1.0.10'),
  isActuator,
  isEnocean: isEnoceanSwitchType,
  isFurnitureSensor: isFurnitureSensorType,
  isSlotType: (slot: SlotType, type: TypeId): boolean => {
    // A slot for both takes either one, not only a type that is both. An unknown type is neither
    // actuator nor sensor and so fits no slot at all.
    switch (slot) {
      case SlotType.actuator:
        return isActuator(type);
      case SlotType.sensor:
        return isSensor(type);
      case SlotType.actuatorSensor:
        return isActuator(type) || isSensor(type);
      default:
        return false;
    }
  },
  getElementOffset: commonFact('elementCount'),
  publishModels: fact('groupPublishBindings', undefined),
  publishModelsSecondGroup: fact('groupPublishBindings2', []),
  sigModels: fact('sigModels', undefined),
  vendorModels: fact('vendorModelIds', undefined),
  subscribeModels: fact('groupSubscribeBindings', undefined),
  isSensor,
  getActuatorSensorSlots: commonFact('actuatorSensorSlots'),
  getActuatorSlots: commonFact('actuatorSlots'),
  getSensorSlots: commonFact('sensorSlots'),
  getSkipConfigPorts: fact('skipConfigPorts', false),
  getLatestFirmware: commonFact('latestFirmware'),
  getNeedsAttention: commonFact('needsAttention'),
  getSwitchBehaviour: commonFact('switchBehaviour'),
  getSkipInConfigList: fact('skipInConfigList', false),
  getKelvinMin: commonFact('kelvinMin'),
  getKelvinMax: commonFact('kelvinMax'),
  getVendorTypeFromConfig: typeForBoxCode,
  isQuendraSensor: fact('isQuendraSensor', false),
  getCanEditIcon: fact('canEditIcon', false),
  isSingleDevice: fact('isSingleDevice', false),
  // Binding is the rule, and an entry has to opt out of it. An unknown type therefore gives true.
  getNeedsAutoBinding: (type: TypeId): boolean => !vendorMap.get(type)?.skipsAutoBinding,
  // The table goes before the ports: 'de.rozize.lighting.pad.indirect' has 4 elements however many
  // ports its entry lists, while a type outside the table with two ports has 2. This counts a
  // configured part, whereas getElementOffset reads elementCount from the catalogue.
  getElementCount: ({ type, ports }: BoxConfigurationEntryJson): number =>
    elementCounts.get(type) ?? ports.length,
  getDeviceCategory: getCategory,
};
