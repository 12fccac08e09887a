/*
 * Reads and writes a presence detector's settings over the mesh and keeps the app's copy in the
 * device record. Setters go through `write`, which runs `tell` under the setting's name; `tell`
 * looks up the property, sends the bytes and puts the new value in the copy once sending has
 * succeeded. Reads go through `readByte` and return the value, which only `askModes` puts in the
 * copy. The settings page changes a draft laid over that copy, and `writeSettings` sends from the
 * draft. `tellAll` sends a whole set again, leaving out what has changed meanwhile.
 */
import { actionBound, computed, makeObservable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Draft } from '@/core/stdlib/Draft';
import type { KvoJungSensorSettings } from '@/mesh/formats/jungSettings';
import type { Group } from '@/network/groups/Group';
import { InOrder } from '@/platform/InOrder';
import type { Device } from '../../model/Device';
import { DeviceControls } from '../../parts/controls/DeviceControls';
import type { DeviceModule } from '../../parts/controls/DeviceModule';
import { SettingWrites } from '../../parts/controls/SettingWrites';
import { bindByPlan } from '../bindByPlan';
import { JungProperties, JungPropertyDoesNotExistError } from './JungProperties';
import {
  JUNG_ADMIN_PROPERTY,
  JUNG_PM_MODE,
  JUNG_PROPERTY_USER_ACCESS,
  JUNG_VENDOR_MODEL,
  uint16,
} from './jungProtocol';

type Settings = KvoJungSensorSettings;
type Sensitivity = Settings['sensitivityPIR1'];
/**
 * Literals rather than `number`, so that `sensitivityPIR${sensor}` can only name a setting that
 * exists.
 */
type SensorNumber = 1 | 2 | 3;

/**
 * Stands in while the record has no settings, is the base for the first one stored, and tells
 * `tellAll` which values nobody has changed.
 */
const DEFAULT_SETTINGS: Settings = {
  presenceTestEnabled: false,
  presenceAlarmEnabled: false,
  presenceControlEnabled: false,
  mode: JUNG_PM_MODE.guard,
  presenceSimulation: false,
  sensitivityPIR1: 100,
  sensitivityPIR2: 100,
  sensitivityPIR3: 100,
  hysteresisOffset: 20,
  minBrightnessChange: 25,
  minHysteresis: 100,
  minSwitchOffBrightness: 100,
  switchOnBrightness: 150,
  delayTime: 0,
  alarmFunction: false,
  impulseMode: false,
  dynamicDelayTime: false,
  switchOffWarning: false,
  daymode: false,
};

/**
 * Sent along with the value in each write. `read` does not stop this class from writing a setting,
 * since it writes them as admin properties.
 */
const { read, readWrite } = JUNG_PROPERTY_USER_ACCESS;
const {
  pmAlarmEnable,
  pmAlarmFunction,
  pmControlEnable,
  pmDaymode,
  pmDelayTime,
  pmDynamicDelayTime,
  pmHysteresisOffset,
  pmImpulseMode,
  pmMinBrightnessChange,
  pmMinHysteresis,
  pmMinSwitchOffBrightness,
  pmMode,
  pmPresenceSimulation,
  pmSensitivity,
  pmSwitchOffWarning,
  pmSwitchOnBrightness,
  pmTestEnable,
} = JUNG_ADMIN_PROPERTY;

/** Where the detector keeps each setting, and what its user may do with it there. */
const PROPERTIES = {
  presenceTestEnabled: [pmTestEnable, readWrite],
  presenceAlarmEnabled: [pmAlarmEnable, read],
  presenceControlEnabled: [pmControlEnable, read],
  mode: [pmMode, readWrite],
  presenceSimulation: [pmPresenceSimulation, readWrite],
  sensitivityPIR1: [pmSensitivity, read],
  sensitivityPIR2: [pmSensitivity + 1, read],
  sensitivityPIR3: [pmSensitivity + 2, read],
  hysteresisOffset: [pmHysteresisOffset, read],
  minBrightnessChange: [pmMinBrightnessChange, read],
  minHysteresis: [pmMinHysteresis, read],
  minSwitchOffBrightness: [pmMinSwitchOffBrightness, read],
  switchOnBrightness: [pmSwitchOnBrightness, read],
  delayTime: [pmDelayTime, read],
  alarmFunction: [pmAlarmFunction, read],
  impulseMode: [pmImpulseMode, read],
  dynamicDelayTime: [pmDynamicDelayTime, read],
  switchOffWarning: [pmSwitchOffWarning, read],
  daymode: [pmDaymode, read],
} as const satisfies Record<keyof Settings, readonly [number, number]>;

/** The others are single bytes. */
const WIDE_SETTINGS: ReadonlySet<keyof Settings> = new Set([
  'minSwitchOffBrightness',
  'switchOnBrightness',
  'delayTime',
]);

const SENSITIVITY_STEP = 25;
const { GENERIC_ON_OFF_CLIENT } = ModelId.mesh;

const limited = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

/**
 * A presence detector, which switches lights on in the dark. The app keeps a copy of its settings, which holds
 * only what the detector has confirmed; `ui` fields are what the settings page shows, and is about to write.
 */
export class JungDetectorControls extends DeviceControls {
  private readonly properties = new JungProperties(this.device);
  /**
   * Single writes and `tellAll` both queue here under the setting's name, so a new way of writing
   * has to go through it too.
   */
  private readonly writes = new InOrder();
  /**
   * Takes a function because `store` replaces the settings object on each change; an object handed
   * over once would go stale.
   */
  readonly draft = new Draft(() => this.sensorSettings);

  constructor(device: Device) {
    super(device);
    makeObservable(this, {
      controlDeviceAddress: computed,
      setUiSensorThreshold: actionBound,
      toggleUiDaymode: actionBound,
      setUiDelay: actionBound,
      setUiSensitivity: actionBound,
    });
  }

  /** Of the element that switches others. What the detector sits on comes before it. */
  get controlDeviceAddress(): number {
    // Without such an element the device's own address is used, which makes the offset in
    // `elementOffsetOf` 0.
    const element = this.device.node.findElementForModel(GENERIC_ON_OFF_CLIENT);
    return (element?.elementMeshAddress ?? this.device.deviceMeshAddress).asNumber;
  }

  /**
   * Until something is stored these are the defaults, not values read from the detector.
   */
  get sensorSettings(): Settings {
    return this.device.record.jungSensorSettings ?? DEFAULT_SETTINGS;
  }

  get uiSensorThreshold(): number {
    return this.draft.values.switchOnBrightness;
  }

  get uiDaymode(): boolean {
    return this.draft.values.daymode;
  }

  get uiDelay(): number {
    return this.draft.values.delayTime;
  }

  get uiSensitivity(): readonly Sensitivity[] {
    const { sensitivityPIR1, sensitivityPIR2, sensitivityPIR3 } = this.draft.values;
    return [sensitivityPIR1, sensitivityPIR2, sensitivityPIR3];
  }

  /**
   * With the device at address 16 and the switching element at 18, the offset is 2.
   */
  override elementOffsetOf(): number {
    return this.controlDeviceAddress - this.device.deviceMeshAddress.asNumber;
  }

  /**
   * The admin server is bound in both places because `readByte` asks the switching element, while
   * writes go to the first one.
   */
  override async bind(): Promise<void> {
    const { adminPropertyServer, manufacturerPropertyServer } = JUNG_VENDOR_MODEL;
    await bindByPlan(() => [
      // Settings are written to the node's first element, which may belong to what the detector sits on.
      [0, adminPropertyServer],
      [this.elementOffsetOf(), GENERIC_ON_OFF_CLIENT, adminPropertyServer, manufacturerPropertyServer],
    ])(this.device, true);
  }

  override async moduleAddToGroup(group: Group, module: DeviceModule): Promise<void> {
    await this.device.membership.addToGroup(group, module.elementModuleOffset, module.publishOptions);
  }

  override async moduleRemoveFromGroup(module: DeviceModule, group: Group | null): Promise<void> {
    await this.device.membership.removeFromGroup(group, module.elementModuleOffset);
  }

  /**
   * The setters are arrow fields, so they keep `this` when handed over as callbacks.
   */
  setTestEnabled = (isOn: boolean) => this.write('presenceTestEnabled', isOn);
  setAlarmEnabled = (isOn: boolean) => this.write('presenceAlarmEnabled', isOn);
  setPresenceControlEnabled = (isOn: boolean) => this.write('presenceControlEnabled', isOn);
  setMode = (mode: Settings['mode']) => this.write('mode', mode);
  setPresenceSimulationActive = (isOn: boolean) => this.write('presenceSimulation', isOn);
  setSensitivity = (sensor: SensorNumber, percent: Sensitivity) =>
    this.write(`sensitivityPIR${sensor}`, percent);
  /**
   * The limited value is both sent and stored: 130 goes out as 100, and the copy then says 100 as
   * well.
   */
  setHysteresisOffset = (value: number) => this.write('hysteresisOffset', limited(value, 0, 100));
  setMinBrightnessChange = (value: number) => this.write('minBrightnessChange', limited(value, 0, 100));
  /**
   * This setting travels as a single byte, which holds no more than 255.
   */
  setMinHysteresis = (value: number) => this.write('minHysteresis', limited(value, 0, 255));
  setMinSwitchOffBrightness = (lux: number) => this.write('minSwitchOffBrightness', lux);
  setSwitchOnBrightness = (lux: number) => this.write('switchOnBrightness', lux);
  setDelay = (seconds: number) => this.write('delayTime', seconds);
  setAlarmFunction = (isOn: boolean) => this.write('alarmFunction', isOn);
  setImpulseMode = (isOn: boolean) => this.write('impulseMode', isOn);
  setDynamicDelay = (isOn: boolean) => this.write('dynamicDelayTime', isOn);
  setSwitchOffWarning = (isOn: boolean) => this.write('switchOffWarning', isOn);
  setDaymode = (isOn: boolean) => this.write('daymode', isOn);

  /** The test ends by itself, and another phone may have begun or ended either mode. */
  async askModes(): Promise<void> {
    for (const name of ['presenceTestEnabled', 'presenceAlarmEnabled'] as const) {
      // One read at a time; if the first rejects, the second is not asked and the copy stays as it
      // was.
      const isOn = await this.readFlag(name);
      if (isOn !== this.sensorSettings[name]) this.store(name, isOn);
    }
  }

  readAlarmEnabled = () => this.readFlag('presenceAlarmEnabled');
  readPresenceControlEnabled = () => this.readFlag('presenceControlEnabled');
  /**
   * Only 0 means guard; any other byte counts as the other mode. An empty answer is taken as 0,
   * and so as guard.
   */
  readMode = () =>
    this.readByte('mode', (byte) => (byte === 0 ? JUNG_PM_MODE.guard : JUNG_PM_MODE.prescense));
  readPresenceSimulation = () => this.readFlag('presenceSimulation');
  readSensitivity = (sensor: SensorNumber) => this.readByte(`sensitivityPIR${sensor}`, (byte) => byte);
  readHysteresisOffset = () => this.readByte('hysteresisOffset', (byte) => byte);
  readMinBrightnessChange = () => this.readByte('minBrightnessChange', (byte) => byte);
  readMinHysteresis = () => this.readByte('minHysteresis', (byte) => byte);

  /**
   * Changes the draft only, and nothing is sent yet. A choice of 2 becomes 5, and 499.6 becomes
   * 500.
   */
  setUiSensorThreshold(lux: number): void {
    this.draft.choose({ switchOnBrightness: Math.round(limited(lux, 5, 1000)) });
  }

  toggleUiDaymode(): void {
    this.draft.choose({ daymode: !this.uiDaymode });
  }

  setUiDelay(seconds: number): void {
    this.draft.choose({ delayTime: Math.round(limited(seconds, 0, 3600)) });
  }

  setUiSensitivity(percent: number, sensor: SensorNumber): void {
    // Rounds to the nearest multiple of 25: 60 is 2.4 steps and gives 50, while 65 is 2.6 steps
    // and gives 75.
    const steps = Math.round(limited(percent, 0, 100) / SENSITIVITY_STEP);
    this.draft.choose({ [`sensitivityPIR${sensor}`]: steps * SENSITIVITY_STEP });
  }

  /** Rejects unless the detector has taken all that the settings page shows. */
  async writeSettings(): Promise<void> {
    this.device.logger.debug('writing settings to device');
    const { switchOnBrightness, daymode, delayTime, sensitivityPIR1, sensitivityPIR2 } = this.draft.values;
    const writes = new SettingWrites(this.device);
    // Each write is awaited before the next setter is called, because calling a setter already
    // starts its write.
    await writes.attempt(this.setSwitchOnBrightness(switchOnBrightness));
    await writes.attempt(this.setDaymode(daymode));
    await writes.attempt(this.setDelay(delayTime));
    await writes.attempt(this.setSensitivity(1, sensitivityPIR1));
    await writes.attempt(this.setSensitivity(2, sensitivityPIR2));
    // Saved before `confirm`, so that what the detector did take is kept even if `confirm` throws
    // over another setting.
    await this.device.saveToStorage();
    writes.confirm();
    // Reached only once `confirm` has passed; after a failure the chosen values stay in the draft
    // for another try.
    this.draft.forget();
  }

  /** All that lasts: a test ends by itself. What somebody chooses meanwhile stays. */
  async tellAll(settings: Settings): Promise<void> {
    // Stays as it is during the loop, because `store` builds a new object instead of changing this
    // one.
    const before = this.sensorSettings;
    for (const name of Object.keys(PROPERTIES) as (keyof Settings)[]) {
      if (name === 'presenceTestEnabled') continue;
      const tellUnchanged = async () => {
        // Compared when the task runs, not when it is queued. If the delay was 60 at the start and
        // somebody has since set 120, the two differ and the 120 stays. `tell` is called directly,
        // as `write` would queue the same name again from within its own task.
        if (this.sensorSettings[name] === before[name]) await this.tell(name, settings[name]);
      };
      await this.writes.run(name, tellUnchanged).catch((error) => {
        // A detector with fewer sensors lacks some, which nobody has ever changed.
        const isUnused = settings[name] === DEFAULT_SETTINGS[name];
        // A missing third sensor is passed over if its sensitivity is the default 100, but with 50
        // the error is thrown. That ends the loop: settings told before it stay told, and later
        // ones are not sent.
        if (!isUnused || !(error instanceof JungPropertyDoesNotExistError)) throw error;
      });
    }
  }

  private write<Name extends keyof Settings>(name: Name, value: Settings[Name]): Promise<void> {
    return this.writes.run(name, () => this.tell(name, value));
  }

  /**
   * The copy gets the new value only after the detector has accepted it; if sending rejects,
   * `store` is not reached and the old value remains.
   */
  private async tell<Name extends keyof Settings>(name: Name, value: Settings[Name]): Promise<void> {
    const [property, access] = PROPERTIES[name];
    // Flags become 0 or 1. A delay of 3600 would not fit in one byte, which is why the wide
    // settings go through `uint16`.
    const bytes = WIDE_SETTINGS.has(name) ? uint16(Number(value)) : [Number(value)];
    const write = async () => {
      await this.properties.meshSetAdminProperty(property, access, bytes);
      this.store(name, value);
    };
    // It ends by itself.
    if (name === 'presenceTestEnabled') return write();
    // What the detector is told again, should nobody hear its answer.
    this.store(name, this.sensorSettings[name]);
    // The whole settings record is named here, though `write` sends just the one property.
    await this.device.settings.tell('jungSensorSettings', write);
  }

  /**
   * Spreads the current copy, so other settings stored in the meantime survive. The first call on
   * an empty record also fills in the defaults for the rest.
   */
  private store<Name extends keyof Settings>(name: Name, value: Settings[Name]): void {
    this.device.update({ jungSensorSettings: { ...this.sensorSettings, [name]: value } });
  }

  private readFlag(name: keyof Settings): Promise<boolean> {
    return this.readByte(name, (byte) => byte > 0);
  }

  /**
   * Looks at the first byte alone, so it does not suit the settings in `WIDE_SETTINGS`. An empty
   * answer counts as 0, which `readFlag` turns into false.
   */
  private async readByte<Value>(name: keyof Settings, meaning: (byte: number) => Value): Promise<Value> {
    const { value } = await this.properties.meshGetAdminProperty(
      PROPERTIES[name][0],
      this.controlDeviceAddress,
    );
    return meaning(value[0] ?? 0);
  }
}
