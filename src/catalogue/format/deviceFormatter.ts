import { sigModelIds as MeshSigModel } from '@/bluetooth-mesh/values/sigModelIds';
import { checkFeature, gte, isValid } from '@/core/stdlib/version';
import type { FurnitureSensorSettings } from '@/mesh/formats/deviceSettings';
import { isFurnitureSensorType } from '../typePredicates';
import type { IconId, VendorEntry } from '../VendorEntry';
import { vendorFeatureFlags } from '../vendorFeatureFlags';
import { type DeviceType, vendorMap } from '../vendorMap';
import { isVendorEntryActuator, vendorUtils } from '../vendorUtils';
import {
  buildConfigArrayFromConfig,
  parseConfigArrayToConfig,
  sortConfigArray,
} from './boxConfigurationBytes';
import {
  is2WireQuendra,
  isConfigurable,
  isConfigurableSensorOnly,
  isEcoZentrio,
  isMonoQuendra,
  isMWQuendra,
  isOmbrix,
  isPreconfiguredDevice,
  isPreconfiguredPartiallyDevice,
  isPreconfiguredWithOwnModels,
  isQuendra,
  isRGBQuendra,
} from './boxKinds';
import { decodeTypeFromNames, decodeTypeFromNativeName } from './decodeName';
import { getDeviceBackgrounColor, getDeviceColor } from './deviceColor';
import { modulesForDevice } from './modulesForDevice';

type Text = string | null | undefined;

interface TypedDevice {
  type?: string | null;
}

/** The richest model of a node says what it is. */
const typesByModel: readonly [model: number, type: DeviceType][] = [
  [MeshSigModel.LIGHT_HSL_SERVER, 'com.orvanta.led.rgb'],
  [MeshSigModel.LIGHT_CTL_SERVER, 'com.orvanta.led.multiwhite.spot'],
  [MeshSigModel.LIGHT_LIGHTNESS_SERVER, 'com.orvanta.led.white'],
  [MeshSigModel.GENERIC_ON_OFF_CLIENT, 'com.orvanta.wallswitch'],
];

const defaultSensorSettings: FurnitureSensorSettings = {
  followUpTime: 180,
  maxBrightness: 65535,
  offDimming: 5,
  switchOnDelay: 30,
};

const getIcon = (type: Text): IconId => vendorMap.get(type)?.icon ?? 'devices/bulb';

const getIsActuator = ({ type }: TypedDevice): boolean => vendorMap.get(type)?.isActuator ?? true;

/** What a device type means for the rest of the app, beyond the single facts of `vendorUtils`. */
export const deviceFormatter = {
  decodeTypeFromNativeName,
  decodeTypeFromNames,

  getVendorEntry: (type: Text): VendorEntry | null => vendorMap.get(type) ?? null,
  getVendorForType: (type: Text) => vendorMap.get(type)?.vendor ?? 'Orvanta',
  getIconForType: getIcon,
  getIcon,
  getImageForType: (type: Text) => {
    const icon = getIcon(type);
    return { type: 'icon', source: icon, name: icon } as const;
  },
  getType: (device: TypedDevice): string => device.type || 'com.orvanta.12v.quendra',
  getName: (device: { name?: unknown } | null | undefined): string =>
    typeof device?.name === 'string' && device.name !== '' ? device.name : 'Namenloses Gerät',
  getIsActuator,
  getIsSensor: (device: TypedDevice): boolean =>
    !isConfigurable(device.type) &&
    !isPreconfiguredDevice(device.type) &&
    !getIsActuator(device) &&
    device.type !== 'com.orvanta.gateway',
  getSlotCountRequirement: ({ type }: TypedDevice): number => vendorUtils.requiredSlotCountForType(type),
  getSlotCountRequirementForType: vendorUtils.requiredSlotCountForType,
  getEnoceanSlots: (type: Text): number => vendorMap.get(type)?.enoceanSlots ?? 0,
  getConfigurableActuators: (type: Text) => vendorMap.get(type)?.configurableActuators,
  getConfigurableSensors: (type: Text) => vendorMap.get(type)?.configurableSensors,
  getDefaultOnValues: (type: Text): readonly number[] => {
    const entry = vendorMap.get(type);
    return (isVendorEntryActuator(entry) && entry?.defaultOnValue) || [65535];
  },
  getDefaultOffValues: (type: Text): readonly number[] => {
    const entry = vendorMap.get(type);
    return (isVendorEntryActuator(entry) && entry?.defaultOffValue) || [0];
  },
  getDefaultSensorSettings: (type: Text): FurnitureSensorSettings | null =>
    isFurnitureSensorType(type) ? { ...defaultSensorSettings } : null,
  /** Whether a device has to be configured again once it is updated from this firmware version. */
  getOtaReconfigurationNeeded: (type: Text, firmwareVersion: Text): boolean => {
    const last = vendorMap.get(type)?.otaVersionReconfigurationNeeded;
    return Boolean(last && isValid(firmwareVersion) && gte(last, firmwareVersion));
  },
  getHasPowerDefaultModel: (type: Text, firmwareVersion: Text): boolean =>
    Boolean(vendorMap.get(type)?.hasPowerDefaultModel) &&
    checkFeature(firmwareVersion, vendorFeatureFlags.powerManagementDefault),

  isQuendra,
  isOmbrix,
  isEcoZentrio,
  is2WireQuendra,
  isMonoQuendra,
  isMWQuendra,
  isRGBQuendra,
  isPreconfiguredWithOwnModels,
  isPreconfiguredDevice,
  isPreconfiguredPartiallyDevice,
  isConfigurable,
  isConfigurableSensorOnly,

  modulesForDevice,
  deviceTypeSupportsSceneControl: (type: Text, firmwareVersion?: string | null): boolean =>
    Boolean(vendorMap.get(type)?.controlsScenes) &&
    checkFeature(firmwareVersion, vendorFeatureFlags.supportsScenes),
  isLegacySwitchBehaviourWithSceneSupport: (type: Text, firmwareVersion: Text): boolean =>
    vendorUtils.getCategory(type) === 'switch' &&
    vendorUtils.getSwitchBehaviour(type) === 'legacy' &&
    checkFeature(firmwareVersion, vendorFeatureFlags.legacySwitchBehaviourHasSceneSupport),
  /** The type that fits a node of another maker. */
  parseGenericTypeFromModels: (models: Readonly<Record<number, unknown>>): DeviceType | null =>
    typesByModel.find(([model]) => model in models)?.[1] ?? null,

  getDeviceColor,
  getDeviceBackgrounColor,

  buildConfigArrayFromConfig,
  parseConfigArrayToConfig,
  sortConfigArray,
};
