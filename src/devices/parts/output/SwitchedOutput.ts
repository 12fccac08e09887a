import type { DeviceKind } from '@/catalogue/DeviceKind';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { kindOf } from '@/catalogue/kindOf';
import type { DeviceCategory } from '@/catalogue/VendorEntry';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { ShownValue } from './ShownValue';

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

/** All other devices are lights, which come back as they were. */
const switchingRules: { readonly [kind in DeviceKind]?: SwitchingRule } = {
  lift: tvLift,
  motor,
  wallControllerActuator: socket,
  socketActuator: socket,
  jungSocket: socket,
  ledvanceSocket: socket,
};

const neverSwitched: ReadonlySet<DeviceCategory> = new Set(['zentrio', 'unknown', 'permanent']);

/** Switches the device, and keeps what it shows in step. */
export abstract class SwitchedOutput extends ShownValue {
  onPressToggleDevice = (): void => {
    this.toggleOnOffGeneric().catch((error) => this.device.logger.error('could not switch', error));
  };

  async toggleOnOffGeneric(): Promise<void> {
    if (!this.device.network.isNetworkConnected || this.device.isSensor) return;
    if (neverSwitched.has(vendorUtils.getCategory(this.device.type))) return;
    await (this.isDeviceOn ? this.setGenericOff() : this.setGenericOn());
    await this.device.saveToStorage();
  }

  async setGenericOn(): Promise<void> {
    const rule = switchingRules[kindOf(this.device.type)]?.on;
    await this.device.mesh.setGenericOnOffUnack(...(rule?.sends ?? [true]));
    if (rule) this.device.setValue([rule.shows]);
    else this.handleGenericOn();
  }

  async setGenericOff(): Promise<void> {
    const rule = switchingRules[kindOf(this.device.type)]?.off;
    this.noteLastLight();
    await this.device.mesh.setGenericOnOffUnack(...(rule?.sends ?? [false]));
    if (rule) this.device.setValue([rule.shows]);
    else this.handleGenericOff();
  }

  /** The device was switched on, perhaps with its group: it shows its last light. */
  handleGenericOn(): void {
    const wasOff = !this.device.lastValue[0];
    this.showLevel(wasOff ? deviceFormatter.getDefaultOnValues(this.device.type) : this.device.lastValue);
  }

  handleGenericOff(): void {
    this.noteLastLight();
    this.showLevel(deviceFormatter.getDefaultOffValues(this.device.type));
  }

  /** A group is also switched off while some of its members are off already: they keep what they showed before. */
  private noteLastLight(): void {
    if (this.isDeviceOn) this.device.setLastValue(this.device.value);
  }

  /** Colours stay as they are. */
  private showLevel([level]: readonly number[]): void {
    this.device.setValue([level!, ...this.device.value.slice(1)]);
  }

  /** The value as a scene stores it. */
  getSceneValue(value: readonly number[]): readonly number[] {
    return this.device.getSceneValue(value);
  }

  setSceneValue(value: readonly number[]): void {
    this.device.setValue(value);
  }

  /** Asks a light what it shows. */
  async queryStatus(): Promise<void> {
    const { isHsl, isCtl, isLightness, mesh } = this.device;
    if (isHsl) await mesh.getLightHsl();
    else if (isCtl) await mesh.getLightCtl();
    else if (isLightness) await mesh.getLightness();
  }

  /** Sends a light what the app shows. */
  async syncValue(): Promise<void> {
    const { lightness, temperature, hue, saturation } = this;
    if (this.device.isHsl) await this.device.mesh.setHslUnack(lightness, hue, saturation);
    else if (this.device.isCtl) await this.device.mesh.setCtlUnack(lightness, temperature);
    else if (this.device.isLightness) await this.device.mesh.setLightnessUnack(lightness);
  }
}
