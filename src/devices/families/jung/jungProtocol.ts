import { vendorOpcode } from '@/bluetooth-mesh/messages/pdu';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { KvoJungSwitchSettings } from '@/mesh/formats/jungSettings';

export const JUNG_VENDOR_ID = 1319;

/** Jung keeps the settings of its devices in properties of its own, which follow the generic ones of the mesh. */
export const JUNG_VENDOR_MODEL = {
  propertyClient: ModelId.ofVendor(JUNG_VENDOR_ID, 0x1010),
  adminPropertyServer: ModelId.ofVendor(JUNG_VENDOR_ID, 0x1011),
  manufacturerPropertyServer: ModelId.ofVendor(JUNG_VENDOR_ID, 0x1012),
  userPropertyServer: ModelId.ofVendor(JUNG_VENDOR_ID, 0x1013),
} as const;

export const JUNG_VENDOR_OP_CODES = {
  adminProperties: { get: 0, status: 1 },
  adminProperty: { get: 2, set: 3, setUnacknowledged: 4, status: 5 },
  manufacturerProperties: { get: 6, status: 7 },
  manufacturerProperty: { get: 8, set: 9, setUnacknowledged: 10, status: 11 },
  userProperties: { get: 12, status: 13 },
  userProperty: { get: 14, set: 15, setUnacknowledged: 16, status: 17 },
} as const;

/** The opcode as messages carry it. */
export const jungOpcode = (number: number): number => vendorOpcode(JUNG_VENDOR_ID, number);

/** What the user may do with a property. */
export const JUNG_PROPERTY_USER_ACCESS = { none: 0, read: 1, write: 2, readWrite: 3 } as const;
export type JungUserAccess = (typeof JUNG_PROPERTY_USER_ACCESS)[keyof typeof JUNG_PROPERTY_USER_ACCESS];

export const JUNG_MANUFACTURER_PROPERTY = {
  actuatorFunction: 0x0002,
  bootloaderVersion: 0x0004,
  applicationImageVersion: 0x0005,
  coProcessorSchemaVersion: 0x000d,
  pmBrightness: 0x6004,
  pmControl: 0x6005,
} as const;

/** Those that begin with "pm" belong to the presence detectors. */
export const JUNG_ADMIN_PROPERTY = {
  transmissionSettings: 0x0f00,
  deviceButtonLayout: 0x5001,
  sensorKeyModeSceneConfig: 0x5002,
  sensorKeyMode: 0x5003,
  pmTestEnable: 0x6001,
  pmAlarmEnable: 0x6002,
  pmControlEnable: 0x6003,
  pmMode: 0x6006,
  pmPresenceSimulation: 0x6007,
  /** Of the first sensor; those of the others follow. */
  pmSensitivity: 0x6008,
  pmHysteresisOffset: 0x600b,
  pmMinBrightnessChange: 0x600c,
  pmMinHysteresis: 0x600d,
  pmMinSwitchOffBrightness: 0x600e,
  pmSwitchOnBrightness: 0x600f,
  pmDelayTime: 0x6010,
  pmAlarmFunction: 0x6011,
  pmImpulseMode: 0x6012,
  pmDynamicDelayTime: 0x6013,
  pmSwitchOffWarning: 0x6014,
  pmDaymode: 0x6015,
  /** Of the first channel; each of the others comes three after the one before it. */
  ledChSelection: 0xa000,
  ledOnMode: 0xa001,
  ledOffMode: 0xa002,
} as const;

export const JUNG_CH_SELECTION_VALUE = { off: 254, on: 255 } as const;

/** What a key sends. */
export const JUNG_SENSOR_KEY_MODE = {
  light: 0,
  move: 1,
  scene: 2,
  property: 3,
  rtr: 4,
  actor: 5,
  gateway: 6,
} as const;

/** Whether each half of a switch is a rocker or has two buttons. */
export const JUNG_BUTTON_LAYOUT = {
  singleGangButtons: 0,
  singleGangRocker: 1,
  doubleGangButtonsButtons: 2,
  doubleGangRockerButtons: 3,
  doubleGangButtonsRocker: 4,
  doubleGangRockerRocker: 5,
} as const satisfies Record<KvoJungSwitchSettings['layout'], number>;

/** How a presence detector works. */
export const JUNG_PM_MODE = { guard: 0, prescense: 1 } as const;

/** What sits behind the keys or the detector. */
export const JUNG_ACTUATOR_FUNCTION_ID = {
  relay: 0,
  relayTwoChannel: 1,
  dimmer: 2,
  dimmerTwoChannel: 3,
  dimmerTW: 4,
  curtain: 5,
  satellite: 6,
  none: 7,
  rtr: 8,
  gateway: 9,
} as const;

/** 16 bits, the lower byte first. */
export const uint16 = (value: number): number[] => [value & 0xff, (value >> 8) & 0xff];

export const readUint16 = ([low = 0, high = 0]: readonly number[]): number => low + high * 256;
