import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import { isEnoceanSwitchType, isFurnitureSensorType, type TypePredicate } from '@/catalogue/deviceTypes';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import { isOfKind } from '../../families/DeviceOfKind';
import { isEnoceanSwitch } from '../../families/enocean/isEnoceanSwitch';
import { defaultFurnitureSensorSettings, sensorRecord } from '../../families/sensors/furnitureSensorSettings';
import type { Device } from '../../model/Device';

interface DeviceSetting<Value> {
  /** What the device does as long as nothing is stored; null where somebody has to choose first. */
  default: Value | null;
  /** Tells the device. Without it, the app alone knows the setting. */
  write?: (device: Device, value: Value) => Promise<unknown>;
  /** Whoever tells it remembers by himself what came to no end. */
  notesWhatIsOpen?: boolean;
  /** Somebody is showing the device what it is to be. */
  isBeingShown?: (device: Device) => boolean;
  /** For a setting that other devices have in their records without any use for it. */
  isFor?: TypePredicate;
}

const { FurnitureSwitchSensorStateConfiguration, SensorEnabled } = KvoProperty.ids;

const addressOf = ({ deviceMeshAddress }: Device) => deviceMeshAddress.asNumber;

/** Fields of the record that people choose. Each is told to the device, stored, and back after an update. */
export const deviceSettings = {
  /** The sensor of a lighting pad can be switched off. */
  lightingPadSensor: {
    default: true,
    write: (device, isOn) => device.mesh.kvoPropertySet(SensorEnabled, [isOn ? 1 : 0], addressOf(device)),
  },
  flapFittingSettings: { default: null },
  /** Of a presence detector, whose pages write them one by one. */
  jungSensorSettings: {
    default: null,
    write: async (device, settings) => {
      if (isOfKind(device, 'jungMotionSensor')) await device.controls.tellAll(settings);
    },
  },
  /** What a box has learnt of an EnOcean switch. */
  enoceanTeachedInList: {
    default: [],
    write: async (device, switches) => {
      if (isEnoceanSwitch(device)) await device.own.setCommissions(switches);
    },
    notesWhatIsOpen: true,
    isBeingShown: (device) => isEnoceanSwitch(device) && device.own.isListening,
    isFor: isEnoceanSwitchType,
  },
  furnitureSensorSettings: {
    default: defaultFurnitureSensorSettings,
    write: (device, settings) =>
      device.mesh.kvoPropertySet(
        FurnitureSwitchSensorStateConfiguration,
        sensorRecord(settings),
        addressOf(device),
      ),
    // The parts of a box take over what the box has.
    isFor: isFurnitureSensorType,
  },
} satisfies { [Name in keyof KvoDeviceJson]?: DeviceSetting<NonNullable<KvoDeviceJson[Name]>> };

export type SettingName = keyof typeof deviceSettings;
export type SettingValue<Name extends SettingName> = NonNullable<KvoDeviceJson[Name]>;

/** The same rows, for code that doesn't know which of them it works on. */
export const settingOf = <Name extends SettingName>(name: Name) =>
  deviceSettings[name] as unknown as DeviceSetting<SettingValue<Name>>;
