import type { Urgency } from '@/bluetooth-mesh/client/Turns';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { DeviceKind, MovingKind } from '@/catalogue/DeviceKind';
import { getCategory, getDefaultOffValues, getDefaultOnValues } from '@/catalogue/deviceTypes';
import type { DeviceCategory } from '@/catalogue/VendorEntry';
import { stdlib } from '@/core/stdlib/stdlib';
import { OUTDATED_ANSWERS } from './DeviceCommands';
import { ShownValue } from './ShownValue';

/** Milliseconds. */
const CONFIRMATION_TIMEOUT = 2000;

/** The message that switches a device, and what it shows afterwards. */
interface Switching {
  sends: [isOn: boolean, transitionSeconds?: number];
  shows: number;
}

interface SwitchingRule {
  on: Switching;
  off: Switching;
}

/** One push, whichever way the device moves. */
const tvLift: SwitchingRule = {
  on: { sends: [false, 0], shows: 0 },
  off: { sends: [false, 0], shows: 0 },
};
/** A pulse of two seconds starts the motor, and another one stops it. */
const motor: SwitchingRule = {
  on: { sends: [true, 2], shows: 1 },
  off: { sends: [true, 2], shows: 0 },
};
const socket: SwitchingRule = {
  on: { sends: [true], shows: 1 },
  off: { sends: [false], shows: 0 },
};

/** Plain "on" and "off": it comes back as it was. */
const asLights = undefined;

/**
 * All other devices are lights, or boxes, which only carry others. What moves always says how: a motor that is
 * switched on like a light never stops.
 */
const switchingRules: Readonly<Record<MovingKind, SwitchingRule | undefined>> & {
  readonly [kind in DeviceKind]?: SwitchingRule;
} = {
  lift: tvLift,
  motor,
  lock: asLights,
  closingLock: asLights,
  flapFitting: socket,
  curtain: asLights,
  wallControllerActuator: socket,
  socketActuator: socket,
  jungSocket: socket,
  ledvanceSocket: socket,
  relayDriver: socket,
};

const neverSwitched: ReadonlySet<DeviceCategory> = new Set(['zentrio', 'unknown', 'permanent']);

/** Switches the device, and keeps what it shows in step. */
export abstract class SwitchedOutput extends ShownValue {
  onPressToggleDevice = (): void => {
    this.toggleOnOffGeneric().catch((error) => this.device.logger.error('could not switch', error));
  };

  async toggleOnOffGeneric(): Promise<void> {
    if (!this.device.network.link.isConnected || this.device.isSensor) return;
    const { type, kind } = this.device;
    if (!switchingRules[kind] && neverSwitched.has(getCategory(type))) return;
    await (this.isDeviceOn ? this.setGenericOff() : this.setGenericOn());
    await this.device.saveToStorage();
  }

  async setGenericOn(): Promise<void> {
    const rule = switchingRules[this.device.kind]?.on;
    await this.device.mesh.setGenericOnOffUnack(...(rule?.sends ?? [true]));
    if (rule) this.device.setValue([rule.shows]);
    else this.handleGenericOn();
  }

  async setGenericOff(): Promise<void> {
    const rule = switchingRules[this.device.kind]?.off;
    await this.device.mesh.setGenericOnOffUnack(...(rule?.sends ?? [false]));
    if (rule) this.device.setValue([rule.shows]);
    else this.handleGenericOff();
  }

  /** As bright as it was before it was switched off. */
  get lastLevel(): number {
    return this.device.lastValue[0] || getDefaultOnValues(this.device.type)[0]!;
  }

  /** The device was switched on, perhaps with its group. */
  handleGenericOn(): void {
    this.showLevel(this.lastLevel);
  }

  handleGenericOff(): void {
    this.showLevel(getDefaultOffValues(this.device.type)[0]!);
  }

  /** Colours stay as they are. */
  private showLevel(level: number): void {
    this.device.setValue([level, ...this.device.value.slice(1)]);
  }

  /** The value as a scene stores it. */
  getSceneValue(value: readonly number[]): readonly number[] {
    return this.device.getSceneValue(value);
  }

  /** Asks the device what it does. The answer is taken like whatever else it reports. */
  async queryStatus(timeout?: number, urgency?: Urgency): Promise<void> {
    const { isHsl, isCtl, isLightness, mesh, commands } = this.device;
    if (commands.areAhead) await stdlib.promise.timeout(OUTDATED_ANSWERS);
    const manner = { timeout, urgency };
    if (isHsl) await mesh.getLightHsl(manner);
    else if (isCtl) await mesh.getLightCtl(manner);
    else if (isLightness) await mesh.getLightness(manner);
    else if (this.device.hasModel(ModelId.mesh.GENERIC_ON_OFF_SERVER)) await mesh.getOnOff(manner);
  }

  /** Makes the device do what the app shows, and resolves once it has confirmed that. */
  async syncValue(): Promise<void> {
    const { device, lightness, temperature, hue, saturation } = this;
    const transaction = device.network.numbers.nextTID();
    // Nobody has pressed anything, and whoever does now comes first.
    const manner = { timeout: CONFIRMATION_TIMEOUT, urgency: 'setup' } as const;
    if (device.isHsl) {
      await device.mesh.ask(Messages.LightHslSet(lightness, hue, saturation, transaction), manner);
    } else if (device.isCtl) {
      await device.mesh.ask(Messages.LightCtlSet(lightness, temperature, 0, transaction), manner);
    } else if (device.isLightness) {
      await device.mesh.ask(Messages.LightLightnessSet(lightness, transaction), manner);
    } else {
      const isOn = lightness > 0;
      await device.mesh.ask(Messages.GenericOnOffSet(isOn, transaction), {
        ...manner,
        accepts: ({ present, target }) => (target ?? present) === isOn,
      });
    }
  }
}
