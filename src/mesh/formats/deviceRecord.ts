import { Schema } from 'effect';
import { ScheduledDevice } from './deviceSchedule';
import {
  BoxConfigurationEntry,
  EnoceanTeachedIn,
  FurnitureSensorSettings,
  GatewayCertificate,
  GatewayMqttSettings,
  GatewaySettings,
  KvoFlapFittingSettingsJsonSchema,
  PowerManagementDefault,
} from './deviceSettings';
import { impliedBy } from './impliedBy';
import { KvoJungSensorSettingsJsonSchema, KvoJungSwitchSettingsJsonSchema } from './jungSettings';
import { ModuleTarget } from './moduleTarget';

/** The scenes on the buttons A to D of a remote. */
export const KvoSceneIdListJsonSchema = Schema.Tuple([
  Schema.Finite,
  Schema.Finite,
  Schema.Finite,
  Schema.Finite,
]);

/** One button pair, channel or sensor input of a device that controls others. */
export const KvoDeviceModuleJsonSchema = Schema.Struct({
  id: Schema.Finite,
  icon: Schema.String,
  /** What the user chose. */
  target: Schema.NullOr(ModuleTarget),
  /** What the device has been configured with. */
  current: Schema.NullOr(ModuleTarget),
  /** Sent without success: the device may hold parts of it. */
  unconfirmed: Schema.optional(ModuleTarget),
  /** What the remote recalls. */
  sceneIdList: Schema.NullOr(KvoSceneIdListJsonSchema),
  /** What the user chose for these buttons, until the remote has confirmed it; null for those that stay as they are. */
  sceneChoice: Schema.optional(Schema.Array(Schema.NullOr(Schema.Finite))),
  publishRetransmitCount: Schema.NullOr(Schema.Finite),
  publishRetransmitIntervalSteps: Schema.NullOr(Schema.Finite),
});
export type KvoDeviceModuleJson = typeof KvoDeviceModuleJsonSchema.Type;

/** Scenes that were chosen took the place of those on the remote, which lacked them as long as it was `unconfirmed`. */
const StoredModule = KvoDeviceModuleJsonSchema.pipe(
  Schema.decode(
    impliedBy<KvoDeviceModuleJson>(
      ({ target, unconfirmed, sceneIdList, sceneChoice }) =>
        target && unconfirmed && sceneIdList && !sceneChoice ? { sceneChoice: sceneIdList } : undefined,
      { sceneChoice: [] },
    ),
  ),
);

/** Lightness first (0 to 65535), then kelvin or hue and saturation, by the kind of light. */
export const KvoDeviceValueJsonSchema = Schema.Array(Schema.Finite);

/** The one record of every family of devices; each fills the sections that concern it. */
export const KvoDeviceJsonSchema = Schema.Struct({
  id: Schema.String,
  type: Schema.String,
  icon: Schema.String,
  name: Schema.String,
  meshAddress: Schema.NullOr(
    Schema.Finite.annotate({ description: 'Element unicast address of main element' }),
  ),
  value: KvoDeviceValueJsonSchema,
  /** The value before the device was last switched off. */
  lastValue: KvoDeviceValueJsonSchema,
  /** A finger has dimmed it until it was off: by itself, it would come back with its last, faint step. */
  isDimmedOff: Schema.optional(Schema.Boolean),
  ports: Schema.NullOr(Schema.Array(Schema.Finite)),
  lastMigration: Schema.NullOr(Schema.String),
  modules: Schema.NullOr(Schema.Array(StoredModule)),
  isFavorite: Schema.Boolean,
  powerManagementDefault: PowerManagementDefault,
  /** Its owner has chosen it for this device, so that the network's setting doesn't hold. */
  hasOwnPowerSetting: Schema.optional(Schema.Boolean),
  powerManagementDefaultValue: Schema.NullOr(KvoDeviceValueJsonSchema),
  /** Names of fields here that the device may hold otherwise: it was silent, or another phone has told it something else. */
  openSettings: Schema.optional(Schema.Array(Schema.String)),
  enoceanTeachedInList: Schema.NullOr(Schema.Array(EnoceanTeachedIn)),
  /** The box was about to learn its EnOcean switch anew, and may not know it as the list says. */
  isEnoceanChanging: Schema.optional(Schema.Boolean),
  boxConfiguration: Schema.NullOr(Schema.Array(BoxConfigurationEntry)),
  /** What the box is to have instead, as long as it may not have left the network for that. */
  plannedPorts: Schema.optional(Schema.Array(BoxConfigurationEntry)),
  furnitureSensorSettings: Schema.NullOr(FurnitureSensorSettings),
  gatewaySettings: Schema.NullOr(GatewaySettings),
  jungSensorSettings: Schema.optional(KvoJungSensorSettingsJsonSchema),
  jungSwitchSettings: Schema.optional(KvoJungSwitchSettingsJsonSchema),
  gatewayMqttSettings: Schema.optional(GatewayMqttSettings),
  gatewayMqttSettingsServerCertificate: Schema.optional(GatewayCertificate),
  gatewayMqttSettingsClientCertificate: Schema.optional(GatewayCertificate),
  gatewayMqttSettingsClientKey: Schema.optional(GatewayCertificate),
  flapFittingSettings: Schema.optional(KvoFlapFittingSettingsJsonSchema),
  scheduleData: Schema.NullOr(ScheduledDevice),
  /** Reads as enabled when absent. */
  lightingPadSensor: Schema.optional(Schema.NullOr(Schema.Boolean)),
  /** By its last report. */
  hasBatteryWarning: Schema.optional(Schema.Boolean),
  /** In milliseconds, as phones count them. */
  batteryAskedAt: Schema.optional(Schema.Finite),
  roomId: Schema.NullOr(Schema.String),
});
export type KvoDeviceJson = typeof KvoDeviceJsonSchema.Type;
