/*
 * Runs a light through a cycle of on, dimmed and standby, started by an on message or by a
 * sensor's report of motion. The end of the first countdown dims the light and starts the second,
 * whose end puts the light on standby. Levels, fades and times are read from the properties at
 * each step, so a newly written value counts from the next step that reads it. The class makes its
 * own changes through one method that notes the lightness asked for, and a change towards any
 * other lightness stops both countdowns.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { LightLCPropertyKey as Key, PropertyId } from '@/bluetooth-mesh/values/properties';
import type { Appliance } from '../Appliance';
import type { Answers, Behaviour } from '../Behaviour';
import { Countdown } from '../Countdown';
import type { Element } from '../Element';
import { toBytes, toNumber } from '../littleEndian';
import type { Light } from '../outputs/Light';
import { changeOf } from './timing';

const SECOND = 1000;

/** The number of bytes and the factory value of each property. Times are in milliseconds. */
const PROPERTIES: Record<Key, readonly [width: number, value: number]> = {
  [Key.LightControlAmbientLuxLevelOn]: [2, 0],
  [Key.LightControlAmbientLuxLevelProlong]: [2, 0],
  [Key.LightControlAmbientLuxLevelStandby]: [2, 0],
  [Key.LightControlLightnessOn]: [2, 0xffff],
  [Key.LightControlLightnessProlong]: [2, 0x7fff],
  [Key.LightControlLightnessStandby]: [2, 0],
  [Key.LightControlRegulatorAccuracy]: [1, 4],
  [Key.LightControlRegulatorKid]: [4, 0],
  [Key.LightControlRegulatorKiu]: [4, 0],
  [Key.LightControlRegulatorKpd]: [4, 0],
  [Key.LightControlRegulatorKpu]: [4, 0],
  [Key.LightControlTimeFade]: [3, SECOND],
  [Key.LightControlTimeFadeOn]: [3, 0],
  [Key.LightControlTimeFadeStandbyAuto]: [3, SECOND],
  [Key.LightControlTimeFadeStandbyManual]: [3, 0],
  [Key.LightControlTimeOccupancyDelay]: [3, 0],
  [Key.LightControlTimeProlong]: [3, 10 * SECOND],
  [Key.LightControlTimeRunOn]: [3, 60 * SECOND],
};

/** Keeps a light on for a while after a motion, then dims it, then switches it off. */
export class LightControlServer implements Behaviour {
  readonly models = [ModelId.mesh.LIGHT_LC_SERVER, ModelId.mesh.LIGHT_LC_SETUP_SERVER];
  private readonly memory: { mode: boolean; takesSensors: boolean; isOn: boolean; lightness: number };
  private readonly settings: Record<number, readonly number[]>;
  private readonly bright: Countdown;
  private readonly dimmed: Countdown;
  private mainElement: Element | undefined;

  constructor(
    private readonly device: Appliance,
    private readonly light: Light,
  ) {
    this.memory = device.remember('light control', {
      mode: true,
      takesSensors: true,
      isOn: false,
      lightness: 0,
    });
    // With the factory values the light stays at 0xffff for 60 s, then fades to 0x7fff within 1 s.
    // The 10 s of the second countdown start together with that fade, not after it, so the fade to
    // standby begins 70 s after the start.
    this.bright = new Countdown(device, () => {
      this.dim(Key.LightControlLightnessProlong, this.read(Key.LightControlTimeFade));
      this.dimmed.start(this.read(Key.LightControlTimeProlong));
    });
    this.dimmed = new Countdown(device, () => this.standBy(Key.LightControlTimeFadeStandbyAuto));
    // During a transition the target counts, not the present value, or else the steps of the
    // class's own fade would look like somebody else's change and end the cycle.
    light.lightness.changes.subscribe(() => {
      const { target, present } = light.lightness;
      if ((target ?? present) !== this.memory.lightness) this.leaveAlone();
    });
    this.settings = device.remember(
      'light control properties',
      Object.fromEntries(
        Object.entries(PROPERTIES).map(([key, [width, value]]) => [key, toBytes(value, width)]),
      ),
    );
  }

  readonly answers: Answers = {
    LightLCModeGet: () => Messages.LightLCModeStatus(this.memory.mode),
    LightLCModeSet: ({ mode }) => {
      this.memory.mode = mode;
      // Leaving the mode only stops the countdowns: the light stays as it is. Entering it starts
      // nothing until the next on message or motion.
      if (!mode) this.leaveAlone();
      return Messages.LightLCModeStatus(mode);
    },
    LightLCOMGet: () => Messages.LightLCOMStatus(this.memory.takesSensors),
    LightLCOMSet: ({ mode }) => {
      this.memory.takesSensors = mode;
      return Messages.LightLCOMStatus(mode);
    },
    LightLCLightOnOffGet: () => Messages.LightLCLightOnOffStatus(this.memory.isOn),
    LightLCLightOnOffSet: ({ on, ...timing }) => {
      if (this.memory.mode) this.run(on, changeOf(timing).duration);
      return Messages.LightLCLightOnOffStatus(this.memory.isOn);
    },
    // Motion is any byte above 0 in a motion value. Reports of no motion change nothing, as the
    // countdowns alone decide when the light goes down. Nothing is answered.
    SensorStatus: ({ values }) => {
      const isMotion = values.some(
        ({ propertyId, raw }) => propertyId === PropertyId.MotionSensed && raw.some((byte) => byte > 0),
      );
      if (isMotion && this.memory.mode && this.memory.takesSensors) this.run(true, 0);
      return undefined;
    },
    LightLCPropertyGet: ({ propertyId }) =>
      Messages.LightLCPropertyStatus(propertyId, this.settings[propertyId] ?? []),
    LightLCPropertySet: ({ propertyId, propertyValue }) => {
      const value = this.settings[propertyId];
      // A value is taken only with the width that the property already has. An unknown property
      // has no width to match, so it is never added, and its status carries no bytes.
      if (value?.length === propertyValue.length) this.settings[propertyId] = propertyValue;
      return Messages.LightLCPropertyStatus(propertyId, this.settings[propertyId] ?? []);
    },
  };

  /**
   * The light is expected on the element just before this one. On the first element there is none,
   * and the list of groups stays empty.
   */
  placed({ index }: Element): void {
    this.mainElement = this.device.elements[index - 1];
  }

  /** It hears the sensors of the groups that its light is in. */
  get groups(): readonly number[] {
    return this.mainElement?.model(ModelId.mesh.LIGHT_LIGHTNESS_SERVER)?.subscriptions ?? [];
  }

  private run(isOn: boolean, fade: number): void {
    // Both countdowns of an earlier run have to end first, or they would dim the light in the
    // middle of the new one.
    this.leaveAlone();
    if (!isOn) {
      this.standBy(Key.LightControlTimeFadeStandbyManual);
      return;
    }
    this.memory.isOn = true;
    // A fade of 0, which motion always passes, gives way to the fade time in the properties.
    this.dim(Key.LightControlLightnessOn, fade || this.read(Key.LightControlTimeFadeOn));
    this.bright.start(this.read(Key.LightControlTimeRunOn));
  }

  private standBy(fadeTime: Key): void {
    this.memory.isOn = false;
    this.dim(Key.LightControlLightnessStandby, this.read(fadeTime));
  }

  private dim(lightness: Key, duration: number): void {
    // Noted before the light is set, because the listener in the constructor compares against it
    // and would otherwise stop the cycle.
    this.memory.lightness = this.read(lightness);
    this.light.lightness.set(this.memory.lightness, { delay: 0, duration });
  }

  /** Somebody else decides about the light now. */
  private leaveAlone(): void {
    this.bright.stop();
    this.dimmed.stop();
  }

  private read = (key: Key): number => toNumber(this.settings[key] ?? [], 0, PROPERTIES[key][0]);
}
